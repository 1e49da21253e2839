import { NavigationContext } from '@react-navigation/native';
import { type ContextType, type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { CollapsibleFileList } from '@/kit/fileList/CollapsibleFileList';
import { MenuListItem } from '@/kit/menuList/MenuListItem';
import { PageHeader } from '@/kit/pageHeader/PageHeader';
import { Search } from '@/kit/search/Search';
import { TopBar } from '@/kit/topBar/TopBar';
import { Text } from '@/platform/text';

import { CollapsibleList } from './CollapsibleList';

/** A screen with its top bar. */
function Screen({ children }: { children: ReactNode }) {
  const [options, setOptions] = useState({});
  const [navigation] = useState(() => ({ setOptions, goBack: () => undefined }));
  return (
    <View style={{ height: 400 }}>
      <TopBar navigation={navigation} route={{}} options={options} />
      <NavigationContext value={navigation as unknown as ContextType<typeof NavigationContext>}>
        {children}
      </NavigationContext>
    </View>
  );
}

const vacancies = Array.from({ length: 40 }, (_, index) => ({ title: `Groenarbeider, ploeg ${index + 1}` }));
const ignore = () => undefined;

export default [
  {
    title: 'Lijst met vaste zoekbalk',
    render: () => (
      <Screen>
        <CollapsibleList
          data={vacancies}
          renderItem={({ item }) => <MenuListItem {...item} onPress={ignore} />}
          headerTitle="Vacatures"
          headerComponent={<PageHeader title="Vacatures" titleVariant="h1" />}
          stickyComponent={<Search placeholder="Zoek een vacature" />}
        />
      </Screen>
    ),
  },
  {
    title: 'Fout',
    render: () => (
      <Screen>
        <CollapsibleList
          data={[]}
          renderItem={null}
          headerTitle="Vacatures"
          headerComponent={<PageHeader title="Vacatures" titleVariant="h1" />}
          errorComponent={<Text>Er ging iets mis. Probeer het later opnieuw.</Text>}
        />
      </Screen>
    ),
  },
  {
    title: 'Documenten',
    render: () => (
      <Screen>
        <CollapsibleFileList
          data={[{ title: 'Open', data: vacancies }]}
          onPress={ignore}
          headerTitle="Attesten"
          listHeaderComponent={<PageHeader title="Attesten" titleVariant="h1" />}
        />
      </Screen>
    ),
  },
];
