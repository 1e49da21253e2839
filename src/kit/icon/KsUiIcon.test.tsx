import { render, screen } from '@testing-library/react-native';

import { KsUiProvider } from '@/kit/context';

import { type IconName, projectIconFont } from './glyphs';
import { KsUiIcon } from './KsUiIcon';

const brand = { tenant: 'korvaal', colors: { primary: '#ffe615', action: '#0055cc' } };

test.each([
  ['organization-network', 'kestria-icon', 'an icon of both fonts comes from the kit'],
  ['sport-weight-lifting', 'cvt-icons', 'an icon that the kit lacks comes from the project'],
] as const)('%s is rendered with %s: %s', async (name, fontFamily, _why) => {
  render(
    <KsUiProvider value={{ ...brand, icons: projectIconFont }}>
      <KsUiIcon name={name} testID="icon" />
    </KsUiProvider>,
  );
  expect(screen.getByTestId('icon', { includeHiddenElements: true })).toHaveStyle({ fontFamily });
});

test.each(['sport-weight-lifting', 'constructor', undefined])(
  'an icon in neither font (%s) is reported and takes no space',
  (name) => {
    const report = jest.spyOn(console, 'error').mockImplementation();
    render(<KsUiIcon name={name as IconName} />);
    expect(screen.toJSON()).toBeNull();
    expect(report).toHaveBeenCalledWith(expect.stringContaining(`Icon not found ${name ?? ''}`.trim()));
  },
);
