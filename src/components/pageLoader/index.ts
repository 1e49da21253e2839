export { FADE_OUT_TIME, PageLoader } from './PageLoader';
