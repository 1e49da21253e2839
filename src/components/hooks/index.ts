export { useErrorHandlingRedux } from './useErrorHandlingRedux';
export { useLinking } from './useLinking';
export { useMessageAction } from './useMessageAction';
