import { endOfDay } from 'date-fns/endOfDay';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

import type { AdmissionStatus } from './api';

export type AdmissionValidity = 'valid' | 'soonExpired' | 'expired';

/** A date without a time of day is local midnight. */
export function readDate(text = '') {
  const date = parseISO(text);
  return isValid(date) ? date : undefined;
}

/** An end date without a time of day is the last day on which the admission is valid. */
function readEnd(text = '') {
  const date = readDate(text);
  return date && !/[T ]\d/.test(text) ? endOfDay(date) : date;
}

export function admissionValidity(status: AdmissionStatus | undefined, now: Date): AdmissionValidity {
  const end = readEnd(status?.endDate);
  if (!end) return 'valid';
  if (now >= end) return 'expired';
  const renewal = readDate(status?.renewalDate);
  return renewal && now >= renewal ? 'soonExpired' : 'valid';
}
