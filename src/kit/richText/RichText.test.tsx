import { fireEvent, render, screen } from '@testing-library/react-native';

import { openWithSystem } from '@/platform/links';

import { RichText } from './RichText';

jest.mock('@/platform/links', () => ({ openWithSystem: jest.fn() }));

test('HTML renders only its text: no scripts, form controls, or empty paragraphs and items', () => {
  const html = `<p>Het park opent.</p><p><br></p><p> </p><img src="x.jpg"><hr><script>alert(1)</script>
    <select><option>Kies</option></select><ul><li><p></p></li><li><font>Speeltuin</font></li></ul>`;
  render(<RichText source={{ html }} />);
  expect(screen.getAllByText(/\w/).map((text) => text.props.children)).toEqual([
    'Het park opent.',
    'Speeltuin',
  ]);
});

test('a link in HTML opens outside the app; a script URL never runs', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const html = '<p><a href="https://korvaal.example/">Park</a> <a href="javascript:alert(1)">Val</a></p>';
  render(<RichText source={{ html }} />);
  fireEvent.press(screen.getByRole('link', { name: 'Val' }));
  fireEvent.press(screen.getByRole('link', { name: 'Park' }));
  expect(jest.mocked(openWithSystem).mock.calls).toEqual([['https://korvaal.example/']]);
});

test.each([
  ['a tag named after a prototype member', '<p>Het <constructor>park</constructor></p>'],
  ['prototype names as class and id', '<p class="constructor __proto__" id="toString">Het park</p>'],
  ['very deep nesting', `${'<div><b>'.repeat(3000)}Het <i>park</i>`],
  ['a top-level font', '<font color="red">Het park</font>'],
  ['a center', '<center>Het park</center>'],
  ['unknown tags', '<story><p>Het <st1:place>park</st1:place></p></story>'],
  ['a form', '<form><button>Het park</button></form>'],
  ['a whole document', '<html><head><title>Titel</title></head><body><p>Het park</p></body></html>'],
])('HTML with %s keeps its text', (_, html) => {
  render(<RichText source={{ html }} />);
  expect(screen.root).toHaveTextContent('Het park');
});
