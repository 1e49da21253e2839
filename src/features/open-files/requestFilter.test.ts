import type { ServiceRequest } from './api';
import { defaultPlace, filterRequests, findRequest, type RequestFilter } from './requestFilter';

const requests: ServiceRequest[] = [
  { id: 'a', title: 'Parkeerkaart', productId: 'P1', nisCodes: ['1'] },
  { id: 'b', title: 'Parkeerkaart', productId: 'P1', nisCodes: ['2', '3'] },
  { id: 'c', title: 'Premie voor daken', productId: 'P2', nisCodes: [] },
  { id: 'd', title: 'Premie' },
];
const themes = [{ code: 'T1', productIds: ['P1'] }];

test.each<[Partial<RequestFilter>, string, string]>([
  [{}, '', 'cd'],
  [{ nisCodes: ['3'] }, '', 'bcd'],
  [{ nisCodes: ['1'], themeCodes: ['T1'] }, '', 'a'],
  [{ themeCodes: ['unknown'] }, '', ''],
  [{}, 'PREMIE', 'cd'],
  [{}, 'premie ', 'c'],
])('the filter %j with search "%s" lists "%s"', (filter, search, ids) => {
  const listed = filterRequests(requests, { themeCodes: [], nisCodes: [], ...filter }, themes, search);
  expect(listed.map(({ id }) => id).join('')).toBe(ids);
});

test.each([
  [{ productId: 'P1', nisCode: '2' }, 'b'],
  [{ productId: 'P1', nisCode: '3' }, undefined],
  [{ productId: 'P1' }, undefined],
  [{ productId: 'P2' }, 'c'],
  [{ id: 'd' }, 'd'],
  [{}, undefined],
])('the params %j find %s', (params, id) => {
  expect(findRequest(requests, params)?.id).toBe(id);
});

const address = { municipality: 'Korvaal', municipalityId: '1' };

test.each([
  [{ name: 'Lindemeer', nisCodes: [2, 3] }, address, { name: 'Lindemeer', nisCode: '2' }, ['2', '3']],
  [undefined, address, { name: 'Korvaal', nisCode: '1' }, ['1']],
  [undefined, { ...address, municipalityId: '' }, { name: 'Korvaal', nisCode: '' }, []],
  [undefined, null, undefined, []],
])('the edition of %j with address %j starts in %j', (own, home, municipality, nisCodes) => {
  expect(defaultPlace(own, home)).toEqual({ municipality, nisCodes });
});
