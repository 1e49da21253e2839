export { useGetNewsQuery } from './api';
export { NewsTeaser } from './components/NewsTeaser';
export { newsPreferencesToQuery } from './filter';
