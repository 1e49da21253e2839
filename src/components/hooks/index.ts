export { useErrorHandlingRedux } from './useErrorHandlingRedux';
export { useFailureToast } from './useFailureToast';
export { useLinking } from './useLinking';
export { useMessageAction } from './useMessageAction';
