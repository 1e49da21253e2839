export { KsUiToast, KsUiToastContext } from './KsUiToast';
export { useToast } from './ToastHost';
export { ToastProvider } from './ToastProvider';
export type { ToastOptions } from './toastService';
