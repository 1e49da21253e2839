import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/kit/base/Pressable';
import { SpokenText } from '@/kit/base/SpokenText';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { rem, spacing } from '@/theme';

type Social = {
  /** Must be unique in the list. */
  description: string;
  /** The accessibility label. */
  text: string;
  url: string;
  icon: IconName;
};

type SocialsProps = {
  title: string;
  a11yTitle?: string;
  socials: Social[];
  /** The role of each entry. */
  role?: 'button' | 'link';
  testID?: string;
};

/** A list of social media links. */
export function Socials({ title, a11yTitle, socials, role = 'button', testID }: SocialsProps) {
  const textStyles = useThemeAwareObject(ksUiTheme.textStyles);
  const color = useKsUiContext().themeAwareColors['ks-action-color'];
  const size = rem(2.4) * useFontSizeMultiplier();
  return (
    <View style={styles.block} {...tID('socials', { testID })}>
      <SpokenText label={a11yTitle} style={textStyles['body-small']} {...tID('socials.title', { testID })}>
        {title}
      </SpokenText>
      <View style={styles.row}>
        {socials.map(({ description, text, url, icon }) => (
          <Pressable
            key={description}
            role={role}
            aria-label={text}
            hitSlop={10}
            onPress={() => openOutside(url)}
            style={({ pressed }) => [styles.button, { width: size, height: size }, pressed && styles.pressed]}
            {...tID(`socials.${text}`, { testID })}
          >
            <KsUiIcon name={icon === 'facebook' ? 'facebook-round' : icon} size={rem(2)} color={color} />
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { padding: spacing['ks-spacing-small'], backgroundColor: ksUiTheme.colorsRaw['ks-white'] },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: spacing['ks-spacing-normal'],
    marginTop: spacing['ks-spacing-small'],
  },
  button: { alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
});
