import { render, screen } from '@testing-library/react-native';

import { FunctionalCarousel } from './FunctionalCarousel';

test('after a reconnect, tiles with stale data refetch, hidden ones too', () => {
  const refresh = jest.fn();
  const tiles = [
    { title: 'Afvalkalender', needsDataRefresh: true, dataRefreshAction: () => refresh('recycling') },
    { title: 'Melding doen', dataRefreshAction: () => refresh('report') },
    { title: 'Kaart', needsDataRefresh: true },
    { title: 'Bib', hidden: true, needsDataRefresh: true, dataRefreshAction: () => refresh('library') },
  ];
  render(<FunctionalCarousel tiles={tiles} />);
  expect(refresh).not.toHaveBeenCalled();
  expect(screen.queryByRole('button', { name: 'Bib' })).toBeNull();

  screen.rerender(<FunctionalCarousel tiles={tiles} online />);
  expect(refresh.mock.calls).toEqual([['recycling'], ['library']]);
});
