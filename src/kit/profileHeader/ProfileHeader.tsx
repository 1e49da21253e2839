import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AddonUnknown } from '@/illustrations/addons/AddonUnknown';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Image, type ImageProps } from '@/kit/image/Image';
import { Link } from '@/kit/link/Link';
import { Title } from '@/kit/title/Title';
import { Text } from '@/platform/text';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing } from '@/theme';

type ProfileHeaderProps = {
  isLoggedIn?: boolean;
  firstName?: string;
  lastName?: string;
  /** Shown when there is no photo. */
  initials?: string;
  profilePhoto?: ImageProps['source'];
  /** The picture shown when signed out. */
  placeholderUser?: ImageProps['source'];
  loginLabel?: string;
  accessibilityLabelLogin?: string;
  onPressLogin?: () => void;
  logoutLabel?: string;
  accessibilityLabelLogout?: string;
  onPressLogout?: () => void;
  /** Shown when there is no name. */
  accessibilityLabelProfile?: string;
  testID?: string;
};

/** The profile page's header: the citizen's name, and sign-in or sign-out. */
export function ProfileHeader(props: ProfileHeaderProps) {
  const { isLoggedIn, firstName, lastName, testID } = props;
  const colors = useKsUiContext().themeAwareColors;
  // Large text doesn't fit beside the picture.
  const isTextLarge = useIsTextLarge();
  const name =
    isLoggedIn && firstName && lastName ? `${firstName} ${lastName}` : props.accessibilityLabelProfile;

  const link = (
    <Link
      accessibilityRole="button"
      accessibilityLabel={isLoggedIn ? props.accessibilityLabelLogout : props.accessibilityLabelLogin}
      onPress={isLoggedIn ? props.onPressLogout : props.onPressLogin}
      modTextDecoration={false}
      textStyle={{ color: colors['ks-accent-text-color'] }}
      {...tID(isLoggedIn ? 'logout' : 'login', { testID })}
    >
      {isLoggedIn ? props.logoutLabel : props.loginLabel}
    </Link>
  );

  return (
    <View style={[styles.band, { backgroundColor: colors['ks-accent-color'] }]}>
      <View style={styles.row}>
        <View style={styles.side} />
        {isLoggedIn ? <Portrait {...props} /> : <Unknown {...props} />}
        <View style={styles.side}>{!isTextLarge && link}</View>
      </View>
      <Title variant="h2" align="center" modColorConfig modNoSpaceBottom {...tID('user-name', { testID })}>
        {name}
      </Title>
      {isTextLarge && link}
    </View>
  );
}

function Portrait({ profilePhoto, initials, testID }: ProfileHeaderProps) {
  const colors = useKsUiContext().themeAwareColors;
  const { fontMedium } = useThemeAwareObject(ksUiTheme.textStyles);
  if (profilePhoto) {
    return (
      <Circle>
        <Image source={profilePhoto} style={styles.picture} {...tID('profile-picture', { testID })} />
      </Circle>
    );
  }
  return (
    <Circle borderColor={colors['ks-border-color']}>
      <Text
        aria-hidden
        maxFontSizeMultiplier={1.3}
        style={[fontMedium, styles.initials, { color: colors['ks-text-color'] }]}
        {...tID('profile-initials', { testID })}
      >
        {initials}
      </Text>
    </Circle>
  );
}

function Unknown({ placeholderUser, testID }: ProfileHeaderProps) {
  return (
    <View {...tID('profile-picture-placeholder', { testID })}>
      <Circle>
        {placeholderUser ? (
          <Image source={placeholderUser} style={styles.picture} />
        ) : (
          <KsUiIcon
            name="user"
            color={colorsRaw['ks-mischka']}
            style={styles.person}
            disableFontSizeScaling
          />
        )}
      </Circle>
      <AddonUnknown style={styles.badge} />
    </View>
  );
}

const Circle = ({
  borderColor = colorsRaw['ks-white'],
  children,
}: {
  borderColor?: string;
  children: ReactNode;
}) => <View style={[styles.circle, { borderColor }]}>{children}</View>;

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: spacing['ks-spacing-xsmall'],
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingTop: spacing['ks-spacing-xsmall'],
    paddingBottom: spacing['ks-spacing-normal'],
  },
  row: { flexDirection: 'row', width: '100%' },
  side: { flex: 1, alignItems: 'flex-end' },
  circle: {
    width: rem(10),
    height: rem(10),
    borderRadius: rem(5),
    borderWidth: 3,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: colorsRaw['ks-white'],
  },
  picture: { width: '100%', height: '100%' },
  // The placeholder's shoulders touch the edge.
  person: { fontSize: 112, lineHeight: 112, marginTop: 20 },
  initials: { fontSize: rem(3.2), textTransform: 'uppercase' },
  badge: { position: 'absolute', top: 0, right: -24 },
});
