export { FunctionalCarousel as KsUiFunctionalCarousel } from './FunctionalCarousel';
export { HeaderTiles } from './HeaderTiles';
