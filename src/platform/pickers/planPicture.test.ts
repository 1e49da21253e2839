import { planPicture } from './planPicture';

const limits = { maxWidth: 4000, maxHeight: 2000 };

test.each([
  ['a.png', 'image/png', 800, 600, limits, [true, 'a.png', 800, 600]],
  ['a.png', 'image/png', 800, 600, { quality: 0.3 }, [false, 'a.jpg', 800, 600]],
  ['a.jpeg', 'image/jpeg', 3000, 4000, limits, [false, 'a.jpeg', 1500, 2000]],
  ['a.b.HEIC', 'image/heic', 800, 600, {}, [false, 'a.b.jpg', 800, 600]],
  // iOS hands over a JPEG under the name of the original.
  ['a.HEIC', 'image/jpeg', 800, 600, {}, [true, 'a.jpg', 800, 600]],
  [null, undefined, 8000, 1000, limits, [false, 'foto.jpg', 4000, 500]],
])('%s (%s, %d by %d) with %j', (name, type, width, height, options, expected) => {
  const { isUnchanged, picture } = planPicture({ name, type, width, height }, options);
  expect([isUnchanged, picture.fileName, picture.width, picture.height]).toEqual(expected);
});
