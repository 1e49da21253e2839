import { View } from 'react-native';

import { Skeleton } from './Skeleton';

export default [
  {
    title: 'Plaats van een tekst die laadt',
    render: () => (
      <View style={{ gap: 10 }}>
        <Skeleton width="54%" height={20} />
        <Skeleton />
        <Skeleton width="65%" />
      </View>
    ),
  },
];
