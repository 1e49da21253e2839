export { LoginEmptyState as KsUiLoginModalEmptyState } from './LoginEmptyState';
export { LoginModal as KsUiLoginModal, type LoginModalHandle as KsUiLoginModalHandle } from './LoginModal';
export { LoginProvider, useLoginContext } from './LoginProvider';
export { LoginScrollView } from './LoginScrollView';
