import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useHyphen } from '@/kit/base/useHyphen';
import type { ButtonProps } from '@/kit/button/Button';
import { KsUiButton } from '@/kit/second';
import { tID } from '@/shared/testId';
import type { LoginMethod } from '@/store';
import { colorsRaw, rem } from '@/theme';

type Props = {
  /** The method whose sign-in is pending. */
  busyMethod?: LoginMethod;
  onChoose: (method: LoginMethod) => void;
  testID?: string;
};

const WideButton = (props: ButtonProps) => <KsUiButton variant="secondary" modBlock modLarge {...props} />;

type MainProps = Props & {
  /** Without it there is no button for the other methods. */
  onPressOthers?: () => void;
  modHideOtherOptions?: boolean;
  othersRef?: ButtonProps['ref'];
};

/** The default sign-in method, and a button that shows the others. */
export function MainButtons({
  busyMethod,
  onChoose,
  onPressOthers,
  modHideOtherOptions,
  othersRef,
  testID,
}: MainProps) {
  const { t } = useTranslation();
  const hyphen = useHyphen(9);
  const isBusy = busyMethod === 'itsme';
  return (
    <View style={styles.buttons}>
      <WideButton
        icon="itsme"
        iconStyle={[styles.itsme, isBusy && styles.busy]}
        status={isBusy ? 'loading' : 'default'}
        accessibilityLabel={t('loginModal.itsme.a11yLabel')}
        onPress={() => onChoose('itsme')}
        {...tID('login-modal.itsme', { testID })}
      >
        {hyphen(t('loginModal.itsme.button'))}
      </WideButton>
      {onPressOthers && !modHideOtherOptions && (
        <WideButton
          ref={othersRef}
          accessibilityLabel={t('loginModal.otherOptions.button.a11yLabel')}
          onPress={onPressOthers}
          {...tID('login-modal.other', { testID })}
        >
          {t('loginModal.otherOptions.button.value')}
        </WideButton>
      )}
    </View>
  );
}

/** A security code by app or by text message. */
export function OtherButtons({ busyMethod, onChoose, testID }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.buttons}>
      <WideButton
        status={busyMethod === 'csamtotp' ? 'loading' : 'default'}
        accessibilityLabel={t('loginModal.mobileApp.a11yLabel')}
        onPress={() => onChoose('csamtotp')}
        {...tID('login-modal.mobile-app', { testID })}
      >
        {t('loginModal.mobileApp.button')}
      </WideButton>
      <WideButton
        status={busyMethod === 'csamsms' ? 'loading' : 'default'}
        accessibilityLabel={t('loginModal.sms.a11yLabel')}
        onPress={() => onChoose('csamsms')}
        {...tID('login-modal.sms', { testID })}
      >
        {t('loginModal.sms.button')}
      </WideButton>
    </View>
  );
}

const styles = StyleSheet.create({
  buttons: { width: '100%', gap: rem(2), marginTop: rem(0.5) },
  itsme: { marginVertical: rem(-0.8), fontSize: rem(3.2), color: '#FF4612' },
  busy: { color: colorsRaw['ks-white'] },
});
