import type { ReactNode } from 'react';
import { View } from 'react-native';

import { SecondPageHeader } from '@/kit/pageHeader/second';
import { Text } from '@/platform/text';

import { FileList } from './FileList';
import { StickyList } from './StickyList';

const Frame = ({ children, height = 400 }: { children: ReactNode; height?: number }) => (
  <View style={{ height }}>{children}</View>
);

const data = ['Geboorte', 'Huwelijk', 'Verblijf'].map((title) => ({
  title,
  data: [
    'Afschrift',
    'Uittreksel',
    'Meertalig uittreksel, ook geldig in andere landen van de Europese Unie',
  ].map((row) => ({ title: row })),
}));
const ignore = () => undefined;

export default [
  {
    title: 'Documenten',
    render: () => (
      <Frame>
        <FileList
          data={data}
          onPress={ignore}
          listHeaderComponent={<SecondPageHeader title="Attesten" modColorConfig />}
        />
      </Frame>
    ),
  },
  {
    title: 'Ingesprongen rijen',
    render: () => (
      <Frame>
        <StickyList data={data} onPress={ignore} />
      </Frame>
    ),
  },
  {
    title: 'Laden',
    render: () => (
      <Frame height={120}>
        <FileList data={[]} isLoading onPress={ignore} />
      </Frame>
    ),
  },
  {
    title: 'Leeg, zonder kleurband',
    render: () => (
      <Frame height={60}>
        <FileList
          data={[]}
          modAccentHeader={false}
          onPress={ignore}
          listEmptyComponent={<Text>Nog geen attesten.</Text>}
        />
      </Frame>
    ),
  },
];
