export { InTopWindow } from './InTopWindow';
export { Modal } from './Modal';
export { ScreenWindow } from './ScreenWindow';
export { closeWindowsThen, inSystemWindow, noteTouch } from './turns';
