import { defaultHTMLElementModels, type Element, HTMLContentModel, isDomElement } from '@native-html/render';
import { isText, removeElement, replaceElement, textContent } from 'domutils';

const elementsIn = (element: Element) => element.children.filter(isDomElement);

/** Dropped with their text. */
const unwanted = ['script', 'style', 'title', 'select', 'option', 'label'];

/** The renderer silently drops any other tag, with its text. */
const renderable = new Set([
  'html',
  'body',
  'br',
  'o:p',
  ...Object.values(defaultHTMLElementModels)
    .filter(({ contentModel, isOpaque }) => contentModel !== HTMLContentModel.none && !isOpaque)
    .map(({ tagName }) => tagName),
]);

/** The renderer is recursive: far deeper nesting overflows the stack. */
const maxDepth = 32;

function isTooDeep(element: Element) {
  let ancestor = element.parent;
  for (let depth = 0; ancestor && depth < maxDepth; depth++) ancestor = ancestor.parent;
  return !!ancestor;
}

/** Its children were flattened before it, so they are all text. */
function flatten(element: Element, text: string) {
  const node = element.children.find(isText);
  if (!node) return removeElement(element);
  node.data = text;
  replaceElement(element, node);
}

/** Prepares an element for rendering, after its children. Elements without text are removed, images and rules too. */
export function cleanElement(element: Element) {
  if (unwanted.includes(element.name)) return removeElement(element);
  const text = textContent(element);
  if (!text && element.name !== 'br') return removeElement(element);
  if (isTooDeep(element)) return flatten(element, text);

  // The renderer looks these up in plain objects, where "constructor" finds a function.
  delete element.attribs.class;
  delete element.attribs.id;
  if (!renderable.has(element.name)) element.name = element.name === 'center' ? 'div' : 'span';

  if (element.name === 'ol' || element.name === 'ul') {
    const inItems = elementsIn(element).flatMap(elementsIn);
    for (const child of inItems) {
      if (child.name === 'p') child.attribs.class = 'li-p';
      if (child.name === 'ol' && element.name === 'ol') child.attribs.class = 'ol-ol';
    }
  }
}
