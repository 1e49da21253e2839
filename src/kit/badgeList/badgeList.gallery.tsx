import { View } from 'react-native';

import { BadgeList } from './BadgeList';

const badges = [
  { icon: 'user', variant: 'action' },
  { icon: 'calendar', variant: 'accent' },
  { text: '+3' },
] as const;

export default [
  {
    title: 'Badges die overlappen',
    render: () => (
      <View style={{ gap: 10 }}>
        {(['small', 'medium', 'large'] as const).map((size) => (
          <BadgeList key={size} badges={badges.map((badge) => ({ ...badge, size }))} />
        ))}
      </View>
    ),
  },
];
