import { View } from 'react-native';

import { Image } from './Image';

const photo =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200"><rect width="300" height="200" fill="#a1beec"/><circle cx="230" cy="60" r="28" fill="#ffe615"/><path d="M0 200 90 90l60 70 50-50 100 90z" fill="#238000"/></svg>',
  );

export default [
  {
    title: 'Foto',
    render: () => (
      <Image
        source={photo}
        accessibilityLabel="Heuvels in de zon"
        style={{ width: '100%', aspectRatio: 1.5 }}
      />
    ),
  },
  {
    title: 'Rond',
    render: () => <Image source={photo} style={{ width: 100, height: 100, borderRadius: 50 }} />,
  },
  {
    title: 'Helemaal in beeld',
    render: () => <Image source={photo} contentFit="contain" style={{ width: 200, height: 80 }} />,
  },
  {
    title: 'Vult wat er is',
    render: () => (
      <View style={{ width: 160, height: 90 }}>
        <Image source={photo} />
      </View>
    ),
  },
  {
    title: 'Komt nog, of komt nooit',
    render: () => <Image source="https://example.invalid/foto.jpg" style={{ height: 80 }} />,
  },
];
