import { tourSignedOut } from './checks.ts';

tourSignedOut();
