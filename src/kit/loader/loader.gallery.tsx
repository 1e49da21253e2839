import { View } from 'react-native';

import { Loader } from './Loader';

export default [
  { title: 'Laden', render: () => <Loader /> },
  { title: 'Met een bericht', render: () => <Loader message="Je berichten worden opgehaald" /> },
  { title: 'Bericht verborgen', render: () => <Loader message="Even geduld" modMessageHidden /> },
  { title: 'Klein, op één regel', render: () => <Loader modSmall modInline message="Aan het zoeken" /> },
  {
    title: 'Op een donkere grond',
    render: () => (
      <View style={{ backgroundColor: '#333', padding: 10 }}>
        <Loader modDark message="Even geduld" />
      </View>
    ),
  },
];
