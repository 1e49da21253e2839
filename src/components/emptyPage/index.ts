export { EmptyPage } from './EmptyPage';
export { SignedOutPage } from './SignedOutPage';
