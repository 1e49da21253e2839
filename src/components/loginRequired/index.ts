export { Unauthorized as KsUiUnauthorized } from './Unauthorized';
export { UnauthorizedIllustration as KsUiUnauthorizedIllustration } from './UnauthorizedIllustration';
