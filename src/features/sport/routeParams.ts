import * as v from 'valibot';

import { translate } from '@/i18n';
import { DetailTabs } from '@/shared/records/sport';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';

import { branch, club, id } from './records';

const schema = v.object({
  id: lenient(id),
  title: v.fallback(v.string(), () => translate('sport:header.value')),
  backLabel: optionalText,
  activeTab: lenient(v.enum(DetailTabs)),
  subBranches: lenient(listOf(branch)),
  sportClubs: lenient(listOf(club)),
});

/** A tenant message can open any route with any params, so invalid ones are dropped. */
export const readParams = (params: object = {}) => v.parse(schema, params);
