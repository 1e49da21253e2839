import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/platform/text';
import { textStyles } from '@/theme';

import { cardStyles } from './styles';

type Props = { label: string; value: ReactNode; a11yLabel?: string; a11yHint?: string };

export function PropertyItem({ label, value, a11yLabel, a11yHint }: Props) {
  return (
    <View>
      <Text style={cardStyles.label} aria-label={a11yLabel} accessibilityHint={a11yHint}>
        {label}
      </Text>
      {typeof value === 'string' ? <Text style={textStyles['body-small']}>{value}</Text> : value}
    </View>
  );
}
