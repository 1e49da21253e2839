import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  KsUiLink,
  KsUiLoginModal,
  type KsUiLoginModalHandle,
  KsUiStatusBar,
  SnapCarousel,
  statusBarOptions,
} from '@/components';
import { isKestria } from '@/config';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useOnboardingNavigation } from '@/routes/navigation';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { tID } from '@/shared/testId';
import { colorsRaw, isLight, spacing } from '@/theme';

import { ButtonPair } from '../components/ButtonPair';
import { PageButton } from '../components/PageButton';
import { DOTS_HEIGHT, Slide, usePictureHeight } from '../components/Slide';
import { firstUseSlideColors, firstUseSlides } from '../slides';

export function FirstUse({ route }: ScreenProps<'first-use'>) {
  const { t } = useTranslation();
  const navigation = useOnboardingNavigation<'first-use'>();
  const isFocused = useIsFocused();
  const isLandscape = useIsLandscape();
  const pictureHeight = usePictureHeight();
  const insets = useSafeAreaInsets();
  const signIn = useRef<KsUiLoginModalHandle>(null);
  // A param, so that the app can tell whether it may restart.
  const index = route.params?.slide ?? 0;
  const setIndex = (slide: number) => navigation.setParams({ slide });

  const slides = firstUseSlides(t);
  const current = slides[index];
  const hasPicture = pictureHeight > 0;
  const isOnDark = hasPicture && !!current && !isLight(firstUseSlideColors[current.name]);
  const statusBar = isOnDark ? 'light' : 'dark';
  useLayoutEffect(() => navigation.setOptions(statusBarOptions(statusBar)), [navigation, statusBar]);
  // "Volgende" disappears with its slide, so the new slide must be announced.
  useAnnounce(index > 0 && current?.title.a11yLabel);

  const nextButton = (name: 'slide0' | 'slide1', position: number) => (
    <PageButton
      accessibilityLabel={t(`onboarding:firstUse.${name}.button.a11yLabel`)}
      onPress={() => setIndex(position + 1)}
      {...tID(`first-use.slide.${position}.next`)}
    >
      {t(`onboarding:firstUse.${name}.button.label`)}
    </PageButton>
  );

  const signInButtons = (
    <ButtonPair isRow={isLandscape}>
      <PageButton
        accessibilityLabel={t('onboarding:firstUse.slide2.buttons.login.a11yLabel')}
        onPress={() => signIn.current?.showModal()}
        {...tID('first-use.slide.2.login')}
      >
        {t('onboarding:firstUse.slide2.buttons.login.label')}
      </PageButton>
      <PageButton
        variant="secondary"
        modNarrow
        accessibilityLabel={t('onboarding:firstUse.slide2.buttons.skipLogin.a11yLabel')}
        onPress={() => navigation.navigate('address-check-entry')}
        {...tID('first-use.slide.2.skip-login')}
      >
        {t('onboarding:firstUse.slide2.buttons.skipLogin.label')}
      </PageButton>
    </ButtonPair>
  );

  return (
    <View style={styles.page}>
      <KsUiStatusBar variant={isFocused ? statusBar : 'dark'} />
      <SkipLink isOnDark={isOnDark} onPress={() => navigation.navigate('onboarding-notifications')} />
      <SnapCarousel
        index={index}
        onIndexChange={setIndex}
        hideOtherPages
        dots={{
          modGrow: true,
          restOpacity: 0.6,
          color: colorsRaw[hasPicture ? 'ks-white' : 'ks-black'],
          style: [styles.dots, hasPicture ? { top: pictureHeight - DOTS_HEIGHT } : { bottom: insets.bottom }],
        }}
        style={styles.page}
        {...tID('first-use.carousel')}
      >
        {slides.map((slide, position) => (
          <Slide
            key={slide.name}
            slide={slide}
            buttons={slide.name === 'slide2' ? signInButtons : nextButton(slide.name, position)}
            {...tID(`first-use.slide.${position}`)}
          />
        ))}
      </SnapCarousel>
      <KsUiLoginModal
        ref={signIn}
        onError={(hasFailed) => hasFailed && navigation.navigate('unauthorized')}
        onSuccess={() => navigation.navigate('address-check-entry')}
        {...tID('first-use')}
      />
    </View>
  );
}

function SkipLink({ isOnDark, onPress }: { isOnDark: boolean; onPress: () => void }) {
  const { t } = useTranslation('onboarding');
  const isLandscape = useIsLandscape();
  const { top, right } = useSafeAreaInsets();
  const hasPicture = usePictureHeight() > 0;
  const keepsLinkColor = isKestria() || !hasPicture;
  return (
    <View
      style={[
        styles.skip,
        { top: top + 7, right: isLandscape ? Math.max(right, 45) : spacing['ks-spacing-small'] },
        keepsLinkColor && hasPicture && styles.backdrop,
      ]}
    >
      <KsUiLink
        accessibilityRole="button"
        accessibilityLabel={t('firstUse.header.skip.a11yLabel')}
        modTextDecoration={isKestria()}
        textStyle={!keepsLinkColor && { color: colorsRaw[isOnDark ? 'ks-white' : 'ks-black'] }}
        onPress={onPress}
        {...tID('first-use.skip')}
      >
        {t('firstUse.header.skip.label')}
      </KsUiLink>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorsRaw['ks-white'] },
  dots: { position: 'absolute' },
  skip: { position: 'absolute', zIndex: 1, paddingVertical: spacing['ks-spacing-xxsmall'] },
  // The link's own colour can't be read on the pictures.
  backdrop: {
    paddingHorizontal: spacing['ks-spacing-small'],
    borderRadius: spacing['ks-spacing-medium'],
    backgroundColor: colorsRaw['ks-white'],
  },
});
