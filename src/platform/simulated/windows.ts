const isOurs = (url: URL) => url.origin === window.location.origin;

/** Opens a URL in a new window, as a phone opens its browser. */
export function openWindow(url: URL) {
  const opened = window.open('about:blank');
  if (!opened) return offerLink(url);
  // Only same-origin pages, such as the sign-in page, keep `window.opener` to send a deep link back.
  if (!isOurs(url)) opened.opener = null;
  opened.location.href = url.href;
}

let bar: HTMLElement | undefined;

/** Browsers block popups without a user gesture. A bar at the bottom of the page then shows the link. */
function offerLink(url: URL) {
  bar?.remove();
  bar = document.createElement('div');
  bar.role = 'alert';
  bar.style.cssText =
    'position:fixed;inset:auto 0 0;z-index:9999;background:#fff;border-top:1px solid #767676';

  const link = document.createElement('a');
  link.href = url.href;
  link.target = '_blank';
  link.rel = isOurs(url) ? 'opener' : 'noopener';
  link.textContent = `Open ${url.host}`;
  link.style.cssText = 'display:block;padding:16px;font:16px/1.5 sans-serif;color:#0050b3;text-align:center';
  link.onclick = () => bar?.remove();

  bar.append(link);
  document.body.append(bar);
}
