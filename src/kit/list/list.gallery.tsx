import { useState } from 'react';
import { View } from 'react-native';

import { Divider } from '@/kit/divider/Divider';
import { MenuListItem } from '@/kit/menuList/MenuListItem';
import { Search } from '@/kit/search/Search';
import { Title } from '@/kit/title/Title';
import { Text } from '@/platform/text';

import { FlatList } from './FlatList';

const clubs = Array.from({ length: 1000 }, (_, index) => ({
  title: index % 3 ? `Turnkring ${index + 1}` : `Koninklijke harmonie en wielerclub ${index + 1} van Korvaal`,
  subtitle: index % 2 ? 'Markt 1, 2300 Korvaal' : undefined,
}));

function Searchable() {
  const [query, setQuery] = useState('');
  return (
    <View style={{ height: 300 }}>
      <FlatList
        data={clubs.filter((club) => club.title.includes(query))}
        keyExtractor={(club) => club.title}
        renderItem={({ item }) => <MenuListItem {...item} onPress={() => undefined} />}
        ListHeaderComponent={
          <View style={{ padding: 5 }}>
            <Search value={query} onChangeText={setQuery} placeholder="Zoek op naam" />
          </View>
        }
        stickyHeaderIndices={[0]}
        testID="searchable-list"
      />
    </View>
  );
}

export default [
  { title: 'Vaste kop', render: () => <Searchable /> },
  {
    title: 'Duizend rijen',
    render: () => (
      <View style={{ height: 400 }}>
        <FlatList
          data={clubs}
          keyExtractor={(club) => club.title}
          renderItem={({ item }) => <MenuListItem {...item} icon="location" onPress={() => undefined} />}
          ItemSeparatorComponent={Divider}
          ListHeaderComponent={<Title variant="h3">Sportclubs</Title>}
          ListFooterComponent={<Text>Dat waren alle clubs.</Text>}
        />
      </View>
    ),
  },
  {
    title: 'Leeg',
    render: () => (
      <View style={{ height: 80 }}>
        <FlatList data={[]} renderItem={null} ListEmptyComponent={<Text>Er zijn nog geen clubs.</Text>} />
      </View>
    ),
  },
];
