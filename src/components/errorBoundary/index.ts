export { ErrorBoundary, screenErrorBoundary } from './ErrorBoundary';
