import { tourEdition } from './checks.ts';

tourEdition('korvaal');
