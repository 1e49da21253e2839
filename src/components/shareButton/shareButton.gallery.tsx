import { FilterButton } from '@/components/filter';
import { KsUiTopBar } from '@/kit/second';
import { shareText } from '@/platform/share';

import { ShareButton } from './ShareButton';

const navigation = { goBack: () => undefined };
const share = () =>
  shareText({ message: 'Nieuws delen - Nieuwe fietsbrug', url: 'https://example.org/fietsbrug' });

export default [
  { title: 'Delen', button: <ShareButton onShare={share} /> },
  { title: 'Filter', button: <FilterButton onPress={() => undefined} /> },
].map(({ title, button }) => ({
  title,
  render: () => (
    <KsUiTopBar navigation={navigation} route={{}} options={{ title: 'Nieuws', headerRight: () => button }} />
  ),
}));
