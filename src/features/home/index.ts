export { Overview } from './screens/Overview';
