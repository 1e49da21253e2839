import { mix, rgba } from './colorFunctions';
import { contrast, makeColors } from './makeColors';
import { colorsRaw } from './palette';

test.each([
  [mix('#0055cc', '#ffffff', 10), '#e5eef9'],
  [mix('0055cc', 'ffffff', 65), '#5990dd'],
  [mix('#0055cc', '#ffffff'), '#7faae5'],
  [mix('#ffA10a', '#ffffff', 40), '#ffd99d'],
  [mix('#000102', '#000102', 30), '#000102'],
  [rgba('#ffe615', 0.3), 'rgba(255, 230, 21, 0.3)'],
  [rgba('#ffe615'), 'rgb(255, 230, 21)'],
  [contrast('#ffe615'), colorsRaw['ks-mine-shaft']],
  [contrast('#0055cc'), colorsRaw['ks-white']],
])('writes %s', (written, expected) => expect(written).toBe(expected));

test('colours follow the brand', () => {
  expect(makeColors({ primary: '#ffe615', action: '#0055cc' })).toMatchObject({
    'ks-accent-color-60': '#fff072',
    'ks-accent-text-color': '#333332',
    'ks-action-color-30': '#b2ccef',
    'ks-action-text-color': '#ffffff',
    'ks-input-hover-border-color': 'rgba(0, 85, 204, 0.65)',
    'ks-disabled-text-color': '#70706f',
    'ks-success-color-30': '#b2e1c7',
  });
});
