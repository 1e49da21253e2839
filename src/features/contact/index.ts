export { KsUiContactKestrian } from './components/KsUiContactKestrian';
export { KsUiContactLocalOverview } from './components/KsUiContactLocalOverview';
export { KsUiLocalContactDetail } from './components/KsUiLocalContactDetail';
export { KsUiSocials } from './components/KsUiSocials';
