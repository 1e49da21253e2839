export { findPlace, type Places } from './findPlace';
export { embedTiles, libraryEntrance, type ServiceTile, serviceTiles, type Target } from './tiles';
export { useServices } from './useServices';
