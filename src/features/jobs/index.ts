export { JobVacanciesTeaser } from './components/JobVacanciesTeaser';
