import { tourEdition } from './checks.ts';

tourEdition('kestria');
