import { CollapsibleFileList } from '@/kit/fileList/CollapsibleFileList';
import { MenuListItem } from '@/kit/menuList/MenuListItem';
import { PageHeader } from '@/kit/pageHeader/PageHeader';
import { Search } from '@/kit/search/Search';
import { ExampleScreen } from '@/kit/topBar/ExampleScreen';
import { Text } from '@/platform/text';

import { CollapsibleList } from './CollapsibleList';

const vacancies = Array.from({ length: 40 }, (_, index) => ({ title: `Groenarbeider, ploeg ${index + 1}` }));
const ignore = () => undefined;

export default [
  {
    title: 'Lijst met vaste zoekbalk',
    render: () => (
      <ExampleScreen height={400}>
        <CollapsibleList
          data={vacancies}
          renderItem={({ item }) => <MenuListItem {...item} onPress={ignore} />}
          headerTitle="Vacatures"
          headerComponent={<PageHeader title="Vacatures" titleVariant="h1" modColorConfig />}
          stickyComponent={<Search placeholder="Zoek een vacature" />}
        />
      </ExampleScreen>
    ),
  },
  {
    title: 'Fout',
    render: () => (
      <ExampleScreen height={400}>
        <CollapsibleList
          data={[]}
          renderItem={null}
          headerTitle="Vacatures"
          headerComponent={<PageHeader title="Vacatures" titleVariant="h1" modColorConfig />}
          errorComponent={<Text>Er ging iets mis. Probeer het later opnieuw.</Text>}
        />
      </ExampleScreen>
    ),
  },
  {
    title: 'Documenten',
    render: () => (
      <ExampleScreen height={400}>
        <CollapsibleFileList
          data={[{ title: 'Open', data: vacancies }]}
          onPress={ignore}
          headerTitle="Attesten"
          listHeaderComponent={<PageHeader title="Attesten" titleVariant="h1" modColorConfig />}
        />
      </ExampleScreen>
    ),
  },
];
