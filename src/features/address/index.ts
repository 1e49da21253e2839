export { EmptyAddress } from './components/EmptyAddress';
export { KnownAddress } from './components/KnownAddress';
export { OverviewAddress } from './screens/Address';
