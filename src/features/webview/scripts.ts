// Scripts that run inside web pages. They are strings because Hermes keeps no source of functions, and each is a
// function call so that it adds nothing to the page's global scope.

const inOwnScope = (body: string) => `(() => {
  const post = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));
  const addToHead = (tag, fields) => document.head.append(Object.assign(document.createElement(tag), fields));
  ${body}
})();`;

const hiddenParts = [
  '.ks-header__container',
  '.ksw',
  '.zd-header-wrapper',
  '.zd-page-heading__parent',
  '.zd-icon-navigation',
  '.ks-footer__container',
];

/** Hides the web application's own frame, and reports its titles, its window messages and the files it downloads. */
export const CVT_WEB_INIT_SCRIPT = inOwnScope(`
  addToHead('style', { textContent: '${hiddenParts.join(', ')} { display: none !important }' });

  window.addEventListener('message', ({ data, origin }) => {
    // A forwarded message has this page's origin, which another site's frame must not borrow to open a form or to
    // offer a file. The type may be a String object, which becomes plain text in JSON.
    if ((String(data?.type) !== 'cvt-open-embed' && !data?.href) || origin === location.origin) post(data);
  }, true);

  for (const [field, selector, attribute] of [
    ['pageTitle', '[data-anchor-title]', 'data-anchor-title'],
    ['childParentTitle', 'meta[name="parent"]', 'content'],
    ['pageTitleMeta', 'meta[name="title"]', 'content'],
  ]) {
    const element = document.querySelector(selector);
    if (element) post({ [field]: element.getAttribute(attribute) });
  }

  function postDownload() {
    if (this.responseType !== 'blob' || this.status !== 200) return;
    const { response: file, responseURL: originalHref } = this;
    const header = this.getResponseHeader('Content-Disposition') ?? '';
    const name = header.includes('attachment') && /filename[^;=\\n]*=((['"]).*?\\2|[^;\\n]*)/.exec(header);
    const filename = name ? name[1].replace(/['"]/g, '') : '';
    const reader = new FileReader();
    reader.onloadend = () =>
      post({ filetype: file.type, filesize: file.size, filename, originalHref, href: reader.result });
    reader.readAsDataURL(file);
  }
  const open = XMLHttpRequest.prototype.open;
  XMLHttpRequest.prototype.open = function (...parameters) {
    this.addEventListener('load', postDownload);
    return open.apply(this, parameters);
  };

  // A form that was built before this script ran reports itself again.
  if (typeof window.postWindowResized === 'function') window.postWindowResized();
`);

/** Zooms the page to the citizen's font size. */
export const CVT_WEB_INIT_SCRIPT_SCALE_VIEWPORT = (scale: number) =>
  inOwnScope(`
    addToHead('style', { textContent: '* { overflow-wrap: break-word }' });
    addToHead('meta', { name: 'viewport', content: 'width=100vw, initial-scale=${scale}, user-scalable=yes' });
  `);

/** Reports the file names of the page's download links. */
export const CVT_WEB_VACCINE_FILENAMES_SCRIPT = inOwnScope(`
  for (const { href, dataset } of document.querySelectorAll('a[data-file-name]')) {
    if (dataset.fileName) post({ href, dataFileName: dataset.fileName });
  }
`);

/** Passes an embed's window messages on to the app. Those of another site's frame would arrive as the embed's own. */
export const POSTMESSAGE_FORWARDING = inOwnScope(`
  window.addEventListener('message', ({ data, origin }) => data && origin === location.origin && post(data), true);
`);
