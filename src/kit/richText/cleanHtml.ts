import { type Element, isDomElement } from '@native-html/render';
import { removeElement, textContent } from 'domutils';

const elementsIn = (element: Element) => element.children.filter(isDomElement);

const unwanted = ['script', 'style', 'select', 'option', 'label'];

/** Makes an element ready to be drawn, once its content is. Whatever holds no text goes, pictures and rules too. */
export function cleanElement(element: Element) {
  const isEmpty = element.name !== 'br' && !textContent(element);
  if (isEmpty || unwanted.includes(element.name)) return removeElement(element);

  if (element.name === 'ol' || element.name === 'ul') {
    const inItems = elementsIn(element).flatMap(elementsIn);
    for (const child of inItems) {
      if (child.name === 'p') child.attribs.class = 'li-p';
      if (child.name === 'ol' && element.name === 'ol') child.attribs.class = 'ol-ol';
    }
  }
  for (const child of elementsIn(element)) {
    if (child.name === 'font') child.name = 'span';
  }
}
