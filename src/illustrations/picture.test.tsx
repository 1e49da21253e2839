/*
 * Checks `picture` and `Clipped` by the props that reach the rendered Svg and ClipPath: first that
 * clip ids differ between two copies of one picture, then which size, fill and test id win under
 * each setting.
 */
import { render } from '@testing-library/react-native';
import { Circle, ClipPath, Svg } from 'react-native-svg';

import { Clipped, picture, type PictureProps, type PictureSettings } from './picture';

const shape = <Circle r={1} />;

test('two pictures on one page do not clip each other', () => {
  const Badge = picture({ size: [36, 36] }, () => <Clipped to={shape}>{shape}</Clipped>);
  const screen = render(
    <>
      <Badge />
      <Badge />
    </>,
  );
  // Each mounted Badge has its own Clipped and so one ClipPath, which is why two are found here.
  const [first, second] = screen.UNSAFE_getAllByType(ClipPath).map((clip) => clip.props.id);
  expect(first).not.toBe(second);
});

/**
 * Has no height, so a row can show the default of 90 beside the caller's width of 200.
 */
const asked: PictureProps = { testID: 'news.empty', width: 200, fill: 'red' };

// A row holds a title, the settings, the caller's props and the expected Svg props. Only the props
// that a row names are compared.
test.each<[string, Partial<PictureSettings>, PictureProps, PictureProps]>([
  ['alone', { name: 'tree' }, {}, { testID: 'illustration-tree', width: 89, height: 90, fill: 'none' }],
  ['nameless', {}, {}, { testID: undefined, width: 89 }],
  ['without a width', {}, { width: undefined }, { width: 89 }],
  [
    'open to its caller',
    { name: 'tree' },
    asked,
    { testID: 'news.empty', width: 200, height: 90, fill: 'red' },
  ],
  [
    'that keeps its test id',
    { name: 'tree', testId: 'kept' },
    asked,
    { testID: 'news.empty.illustration-tree', width: 200, fill: 'red' },
  ],
  [
    'of any size',
    { name: 'tree', callerSets: 'size' },
    asked,
    { testID: 'news.empty.illustration-tree', width: 200, fill: 'none' },
  ],
  [
    'of one size',
    { name: 'tree', callerSets: 'nothing' },
    asked,
    { testID: 'news.empty.illustration-tree', width: 89, fill: 'none' },
  ],
])('a picture %s', (_, settings, props, expected) => {
  // The settings are spread after the size, so a row adds to it.
  const Tree = picture({ size: [89, 90], ...settings }, () => shape);
  expect(render(<Tree {...props} />).UNSAFE_getByType(Svg).props).toMatchObject(expected);
});
