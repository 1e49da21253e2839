export { KsUiChat } from './components/KsUiChat';
export { Chat } from './screens/Chat';
