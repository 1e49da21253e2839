export { HeaderRight } from './HeaderRight';
