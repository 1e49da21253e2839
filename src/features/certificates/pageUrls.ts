import config from '@/config';

import type { Admission, Certificate } from './api';

export const certificateUrl = ({ webviewDetailUrl, id }: Certificate) =>
  webviewDetailUrl || `${config.WEB_URL}/app/attesten-en-toelatingen/${id}`;

export const admissionUrl = ({ webviewDetailUrl, id }: Admission) =>
  webviewDetailUrl || `${config.WEB_URL}/app/themas/toelatingen/referentie/${id}`;
