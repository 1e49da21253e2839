import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type ViewInstance } from 'react-native';

import { useTranslation } from '@/i18n';
import { Pressable } from '@/kit/base/Pressable';
import { KsUiContainer, KsUiIcon } from '@/kit/core';
import { KsColumn, KsGrid, KsUiTitle } from '@/kit/second';
import { moveScreenReader } from '@/platform/display';
import { tID } from '@/shared/testId';
import type { LoginMethod } from '@/store';
import { colors, rem } from '@/theme';

import { MainButtons, OtherButtons } from './MethodButtons';
import { SlidingPanes } from './SlidingPanes';

type Props = {
  busyMethod?: LoginMethod;
  onChoose: (method: LoginMethod) => void;
  isTitleHidden?: boolean;
  testID?: string;
};

/** All sign-in methods, the default one first. */
export function LoginChooser({ isTitleHidden, testID, ...props }: Props) {
  const { t } = useTranslation();
  // Undefined until the first switch: opening the chooser moves no focus.
  const [showsOthers, setShowsOthers] = useState<boolean>();
  const backButton = useRef<ViewInstance>(null);
  const othersButton = useRef<ViewInstance>(null);
  useEffect(() => {
    if (showsOthers === undefined) return;
    const button = (showsOthers ? backButton : othersButton).current;
    if (button) moveScreenReader(button, { isSliding: true });
  }, [showsOthers]);

  const others = (
    <KsUiContainer>
      <KsGrid>
        <KsColumn size="ks-col--2-12">
          <Pressable
            ref={backButton}
            role="button"
            aria-label={t('loginModal.backA11yLabel')}
            hitSlop={15}
            onPress={() => setShowsOthers(false)}
            style={styles.back}
          >
            <KsUiIcon name="nav-left" size={24} color={colors['ks-action-color']} />
          </Pressable>
        </KsColumn>
        <KsColumn size="ks-col--8-12">
          <OtherOptionsTitle />
        </KsColumn>
      </KsGrid>
      <OtherButtons {...props} {...tID('login-modal.secondary-buttons', { testID })} />
    </KsUiContainer>
  );
  const main = (
    <KsUiContainer>
      {!isTitleHidden && (
        <KsUiTitle variant="h3" align="center" accessibilityLabel={t('loginModal.login.a11yLabel')}>
          {t('loginModal.login.value')}
        </KsUiTitle>
      )}
      <MainButtons
        {...props}
        othersRef={othersButton}
        onPressOthers={() => setShowsOthers(true)}
        {...tID('login-modal-main.buttons', { testID })}
      />
    </KsUiContainer>
  );
  return <SlidingPanes first={main} second={others} showsSecond={!!showsOthers} />;
}

export function OtherOptionsTitle() {
  const { t } = useTranslation();
  return (
    <KsUiTitle variant="h3" align="center" accessibilityLabel={t('loginModal.otherOptions.title.a11yLabel')}>
      {t('loginModal.otherOptions.title.value')}
    </KsUiTitle>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', marginTop: rem(0.3) },
});
