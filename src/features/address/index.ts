export { EmptyAddress } from './components/EmptyAddress';
export { KnownAddress } from './components/KnownAddress';
