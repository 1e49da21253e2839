import { findPlace } from './findPlace';

const url = 'https://korvaal.example.org/melding';
const answer = { data: null, isLoading: false };
const error = { status: 500 };

test.each([
  ['no feature for it', [], answer, { kind: 'none' }],
  ['no answer yet', ['report'], { isLoading: true }, { kind: 'none' }],
  ['no outside address', ['report'], answer, { kind: 'app' }],
  ['an outside address', ['report'], { ...answer, data: url }, { kind: 'outside', url }],
  ['reports about roads too', ['report', 'report-roads-traffic'], { ...answer, data: url }, { kind: 'app' }],
  ['a failed request', ['report'], { ...answer, error }, { kind: 'unknown', error }],
])('reports with %s', (_, features, given, place) => {
  expect(findPlace('reports', features, given)).toEqual(place);
});
