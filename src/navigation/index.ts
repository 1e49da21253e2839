export { NavigationLogger } from '@/routes/logger';

export { Navigation } from './Navigation';
