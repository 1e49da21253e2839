export { NavigationLogger } from './logger';
export { Navigation } from './Navigation';
