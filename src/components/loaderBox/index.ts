export { LoaderBox } from './LoaderBox';
