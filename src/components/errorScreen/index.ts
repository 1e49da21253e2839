export { ErrorScreen } from './ErrorScreen';
export { UnexpectedError } from './UnexpectedError';
