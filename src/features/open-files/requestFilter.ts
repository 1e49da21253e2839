import type { NewRequestDetailParams } from '@/routes/params/open-files';
import type { LumexTheme, UserAddress } from '@/store';

import type { ServiceRequest } from './api';

export type MunicipalityChoice = { name: string; nisCode: string };

/** A municipality with the codes to filter on: a tenant can span several. */
export type Place = { municipality?: MunicipalityChoice; nisCodes: string[] };

export type RequestFilter = Place & { themeCodes: string[] };

/** The municipality of the app's edition; undefined in the regional one. */
export type OwnMunicipality = { name: string; nisCodes: readonly (number | string)[] } | undefined;

/** The place of a choice. Without one it is the edition's own municipality, if it has one. */
export function placeOf(own: OwnMunicipality, choice?: MunicipalityChoice): Place {
  if (choice) return { municipality: choice, nisCodes: [choice.nisCode] };
  const nisCodes = own?.nisCodes.map(String) ?? [];
  return { municipality: own && { name: own.name, nisCode: nisCodes[0] ?? '' }, nisCodes };
}

/** The regional edition starts in the municipality where the citizen lives. */
export function defaultPlace(
  own: OwnMunicipality,
  address: Pick<UserAddress, 'municipality' | 'municipalityId'> | null,
): Place {
  if (own || !address) return placeOf(own);
  const nisCode = address.municipalityId ?? '';
  return { municipality: { name: address.municipality ?? '', nisCode }, nisCodes: nisCode ? [nisCode] : [] };
}

export const isMunicipalityClosable = (own: OwnMunicipality, chosen?: MunicipalityChoice) =>
  !own || chosen?.nisCode !== placeOf(own).municipality?.nisCode;

export function filterRequests(
  requests: readonly ServiceRequest[],
  { themeCodes, nisCodes }: RequestFilter,
  themes: readonly Pick<LumexTheme, 'code' | 'productIds'>[],
  search: string,
) {
  const productIds = new Set<string | undefined>(
    themes.flatMap(({ code, productIds = [] }) => (themeCodes.includes(code) ? productIds : [])),
  );
  return requests.filter(
    (request) =>
      (themeCodes.length === 0 || productIds.has(request.productId)) &&
      (!request.nisCodes?.length || request.nisCodes.some((code) => nisCodes.includes(code))) &&
      request.title.toLowerCase().includes(search.toLowerCase()),
  );
}

/** Municipalities share products, so a request is identified together with its first NIS code. */
export const findRequest = (
  requests: readonly ServiceRequest[],
  { id, productId, nisCode }: NewRequestDetailParams,
) =>
  requests.find(
    (request) =>
      ((!!id && request.id === id) || (!!productId && request.productId === productId)) &&
      (nisCode ? request.nisCodes?.[0] === nisCode : !request.nisCodes?.length),
  );

export const providerName = (request: ServiceRequest, municipalityName?: string) =>
  (request.nisCodes?.length && municipalityName) || request.provider;
