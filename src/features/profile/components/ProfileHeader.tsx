/*
 * Draws the coloured band on top of the profile, with a login or logout link, a round picture and
 * the name. Whether someone is signed in decides on each of these; the link calls the store's
 * logout or the caller's onPressLogin. ProfileHeader and Picture both read the user from the
 * store, so the picture needs no user props.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { circle, KsUiImage, KsUiLink, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { AddonUnknown, UserPlaceholder } from '@/illustrations';
import { Text } from '@/platform/text';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { colors, colorsContrast, colorsRaw, rem, spacing, textStyles } from '@/theme';

import { fullName, initials } from '../names';

type Props = { onPressLogin: () => void; testID?: string };

export function ProfileHeader({ onPressLogin, testID }: Props) {
  const { t } = useTranslation('profile');
  const { isLoggedIn, person, logout } = useUser();
  // The insets are padding inside the band: its colour runs to the screen's edges while the
  // content stays clear of a notch in landscape.
  const { left, right } = useSafeAreaInsets();
  // With large text the link gets a row of its own above the picture; otherwise it is positioned
  // absolutely and could overlap.
  const isTextLarge = useIsTextLarge();
  // Selects the translation keys and the test ID alike: 'logout' gives header.logout.label.
  const action = isLoggedIn ? 'logout' : 'login';
  // The general label steps in when signed out, while the person is unknown and, thanks to ||,
  // also when the full name is an empty string.
  const name = (isLoggedIn && person && fullName(person)) || t('header.profile.a11yLabel');
  return (
    <View style={[styles.band, { paddingLeft: left, paddingRight: right }]}>
      <View style={styles.content}>
        <View style={isTextLarge ? styles.linkAbove : styles.linkBeside}>
          <KsUiLink
            accessibilityRole="button"
            accessibilityLabel={t(`header.${action}.a11yLabel`)}
            modTextDecoration={false}
            textStyle={styles.link}
            onPress={isLoggedIn ? logout : onPressLogin}
            {...tID(action, { testID })}
          >
            {t(`header.${action}.label`)}
          </KsUiLink>
        </View>
        <Picture testID={testID} />
        <KsUiTitle
          variant="h2"
          align="center"
          modColorConfig
          modNoSpaceBottom
          accessibilityLabel={name}
          {...tID('user-name', { testID })}
        >
          {name}
        </KsUiTitle>
      </View>
    </View>
  );
}

/**
 * Hidden from screen readers, as the title below already gives the name. Signed in without a
 * photo, it shows initials, or an empty circle until the person is known.
 */
function Picture({ testID }: { testID?: string }) {
  const { isLoggedIn, person } = useUser();
  // Bare base64 without a prefix; the data URI is put together where the image is rendered.
  const photo = person?.photos?.profilePhoto;
  if (!isLoggedIn) {
    return (
      <View aria-hidden {...tID('profile-picture-placeholder', { testID })}>
        <View style={styles.frame}>
          <UserPlaceholder />
        </View>
        <AddonUnknown width={rem(3.6)} height={rem(3.6)} style={styles.badge} />
      </View>
    );
  }
  return (
    <View aria-hidden style={styles.frame}>
      {photo ? (
        <KsUiImage
          source={{ uri: `data:image/jpeg;base64,${photo}` }}
          style={styles.photo}
          {...tID('profile-picture', { testID })}
        />
      ) : (
        <Text maxFontSizeMultiplier={1} style={styles.initials} {...tID('profile-initials', { testID })}>
          {person && initials(person)}
        </Text>
      )}
    </View>
  );
}

/**
 * The frame clips its content to the circle, so the badge, which sticks out by rem(0.8) on the
 * right, has to be a sibling of the frame and not its child. The initials do not grow with the
 * system's font size, because the circle does not grow with them.
 */
const styles = StyleSheet.create({
  band: { backgroundColor: colors['ks-accent-color'] },
  content: {
    alignItems: 'center',
    gap: spacing['ks-spacing-small'],
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingTop: spacing['ks-spacing-normal'],
    paddingBottom: spacing['ks-spacing-medium'],
  },
  linkBeside: { position: 'absolute', top: spacing['ks-spacing-normal'], right: spacing['ks-spacing-small'] },
  linkAbove: { alignSelf: 'flex-end' },
  link: { color: colorsContrast.primary },
  frame: {
    ...circle(rem(10)),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: rem(0.3),
    borderColor: colorsRaw['ks-white'],
    backgroundColor: colorsRaw['ks-athens-gray-blue'],
  },
  photo: { width: '100%', height: '100%' },
  initials: { ...textStyles.fontMedium, fontSize: rem(3.2), color: colorsRaw['ks-mine-shaft'] },
  badge: { position: 'absolute', top: 0, right: -rem(0.8) },
});
