export { EmptyAddress } from './components/EmptyAddress';
