import { View } from 'react-native';

import { Banner } from './Banner';

export default [
  {
    title: 'Tip',
    render: () => (
      <View style={{ gap: 10 }}>
        {(['default', 'warning', 'error', 'success'] as const).map((variant) => (
          <Banner
            key={variant}
            variant={variant}
            body="Zet uw meldingen aan, dan weet u wanneer u uw afval moet buitenzetten."
            onPressClose={() => undefined}
          />
        ))}
        <Banner body="Het recyclagepark is open." />
      </View>
    ),
  },
];
