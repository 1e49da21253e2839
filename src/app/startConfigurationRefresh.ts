import { refreshConfiguration } from './refreshConfiguration';

void refreshConfiguration();
