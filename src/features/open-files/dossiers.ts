import { isSameYear } from 'date-fns/isSameYear';
import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import * as v from 'valibot';

import config from '@/config';
import { DossierActionStatus } from '@/shared/enums';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';

export const dossierList = listOf(
  v.object({
    id: optionalText,
    name: v.string(),
    createdAt: v.pipe(
      v.string(),
      v.check((text) => isValid(parseISO(text))),
    ),
    products: lenient(listOf(v.object({ title: v.string() }))),
    status: lenient(v.object({ action: lenient(v.boolean()), code: optionalText, label: optionalText })),
  }),
);

export type Dossier = v.InferOutput<typeof dossierList>[number];

export const creationDate = ({ createdAt }: Dossier) => parseISO(createdAt);

export const newestFirst = (dossiers: readonly Dossier[]) =>
  [...dossiers].sort((a, b) => creationDate(b).getTime() - creationDate(a).getTime());

export const dossiersOfYear = (dossiers: readonly Dossier[], year: Date) =>
  dossiers.filter((dossier) => isSameYear(creationDate(dossier), year));

export const displayState = ({ status }: Dossier) =>
  status?.action ? DossierActionStatus.ACTION_REQUIRED : status?.code;

export const dossierUrl = (id: string) => `${config.WEB_URL}/app/fyler/${id.replace(/=+$/, '')}`;
