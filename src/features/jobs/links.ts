/*
 * Opens the configured jobs site over https, outside the app.
 */
import { sites } from '@/config/settings';
import { openOutside } from '@/shared/openOutside';

export const openJobraSite = () => openOutside(`https://${sites.jobs}`);
