/*
 * Checks how translate combines a tenant's texts with the catalogue, picks plural forms and treats
 * placeholders, using a mocked configuration as the tenant.
 */
import { translate } from '.';

// Jest hoists this call above the import, so the mocked configuration is in place when the
// translations load.
jest.mock('@/config', () => ({
  __esModule: true,
  default: {
    translations: {
      common: { general: { back: { title: 'Vorige pagina' } } },
      wallet: {
        overview: { ownWord: 'Eigen woord', ownCount: '{{count}} pas', ownCount_plural: '{{count}} passen' },
      },
    },
  },
}));

test("a tenant's own texts replace the catalogue's one by one", () => {
  expect(translate('general.back.title')).toBe('Vorige pagina');
  // The tenant sets only title here, so the label still comes from the catalogue.
  expect(translate('general.back.a11yLabel')).toBe('Terug');
  // The tenant's own keys are not in the catalogue's types, hence the cast.
  const ownText = translate as unknown as (key: string, values?: object) => string;
  expect(ownText('wallet:overview.ownWord')).toBe('Eigen woord');
  // Dutch uses the singular for 1 only, so 0 takes the plural.
  expect([0, 1, 2].map((count) => ownText('wallet:overview.ownCount', { count }))).toEqual([
    '0 passen',
    '1 pas',
    '2 passen',
  ]);
});

test('plurals fall back to the singular; unknown placeholders are kept', () => {
  expect([1, 3].map((count) => translate('general.filter.actions.result.value.title', { count }))).toEqual([
    'Toon 1 resultaat',
    'Toon 3 resultaten',
  ]);
  expect(translate('nav:bottomNav.inbox.badgeA11yLabel', { count: 1 })).toBe('1 nieuwe berichten');
  expect(translate('general.filter.actions.result.value.title')).toContain('{{count}}');
});
