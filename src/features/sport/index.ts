export { EntrypointSport } from './components/EntrypointSport';
