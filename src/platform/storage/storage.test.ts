/** @jest-environment jsdom */
import { openStore } from './index.web';

test('stores in the browser are isolated', () => {
  const [settings, wallet] = [openStore(), openStore('wallet')];
  settings.set('key', 'a setting');
  wallet.set('key', 'a card');
  expect(wallet.keys()).toEqual(['key']);
  wallet.clear();
  expect([settings.getString('key'), wallet.getString('key')]).toEqual(['a setting', undefined]);
});
