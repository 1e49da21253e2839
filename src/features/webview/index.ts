export { WebViewStandaloneComponent } from './components/WebViewStandalone';
