export { FunctionalCarousel as KsUiFunctionalCarousel } from './FunctionalCarousel';
