/*
 * Serves the smart map page at its address in the web application.
 */
import { smartMapPage } from '../pages/smartMap.ts';
import { routes } from '../routing.ts';

export const smartMap = routes({ 'GET /web/slimme-kaart': smartMapPage });
