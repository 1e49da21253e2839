export { Overview } from './screens/Overview';
export { SlimMapOverview } from './screens/SlimMapOverview';
