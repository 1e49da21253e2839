/*
 * Renders the switches for eBox, waste collection and Galdrum, each bound to its own setting in
 * the store. A press goes through PermissionSwitch to handleNotificationChange, together with a
 * callback for the change. When called, the eBox and recycling callbacks first see whether
 * something else is missing, a login or a usable address, and put off the change until that is
 * settled. The setting itself is written last.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import {
  KsUiDivider,
  KsUiLoginModal,
  type KsUiLoginModalHandle,
  KsUiSpacing,
  KsUiSwitch,
} from '@/components';
import { isFeatureEnabled } from '@/config';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { FeatureFlags } from '@/shared/enums';
import { tID } from '@/shared/testId';
import {
  useEboxNotificationSettings,
  useEmbedNotificationSettings,
  useGaldrum,
  useRecyclingNotificationSettings,
  useUser,
} from '@/store';
import { textStyles } from '@/theme';

import { handleNotificationChange } from '../notificationPermission';
import { RecyclingReminder } from './RecyclingReminder';

/** The notification switches, each followed by a divider. The stack around it must have "change-address". */
export function NotificationControls({ hideEboxNotification }: { hideEboxNotification?: boolean }) {
  // The recycling and Galdrum switches bring their own closing divider, so leaving one out removes
  // its line as well.
  const { isGaldrumAddonActive, galdrumEmbedClient } = useGaldrum();
  return (
    <View>
      <KsUiSpacing size="xxsmall" />
      {!hideEboxNotification && <EboxSwitch />}
      <KsUiDivider verticalSpacing="normal" />
      {isFeatureEnabled(FeatureFlags.RECYCLE) && <RecyclingSwitch />}
      {isGaldrumAddonActive && <GaldrumSwitch embedId={galdrumEmbedClient} />}
    </View>
  );
}

type SwitchProps = {
  /**
   * Selects the texts as well as the test id, so it must match a key in the notifications
   * namespace.
   */
  name: 'ebox' | 'recycling' | 'galdrum';
  /**
   * Only enabled is required, so settings of different shapes can share one component.
   */
  setting: { enabled: boolean };
  /** The text that says what else the change needs. */
  requirement?: `ebox.switch.subtitle.${'activate' | 'deactivate'}` | 'recycling.switch.subtitle.activate';
  /**
   * Gets no new value; the caller works out the target from its own setting.
   */
  onChange: () => void;
};

/**
 * The checked state comes from the setting alone. A press that ends in a refused permission or an
 * abandoned login therefore leaves the switch where it was.
 */
function PermissionSwitch({ name, setting, requirement, onChange }: SwitchProps) {
  const { t } = useTranslation('notifications');
  return (
    <KsUiSwitch
      modVerticalCenter
      checked={setting.enabled}
      label={t(`${name}.switch.title.value`)}
      accessibilityLabel={t(`${name}.switch.title.a11yLabel`)}
      subLabel={requirement && t(`${requirement}.value`)}
      subLabelAccessibilityLabel={requirement && t(`${requirement}.a11yLabel`)}
      onPress={() => void handleNotificationChange(setting, onChange)}
      {...tID(`notification-controls.switch.${name}`)}
    />
  );
}

function EboxSwitch() {
  const { isLoggedIn } = useUser();
  const { eboxNotificationSettings: setting, updateEboxEnabled } = useEboxNotificationSettings();
  const signIn = useRef<KsUiLoginModalHandle>(null);
  // Bound to the value of this render: calling it twice from the same render writes the same value
  // twice instead of cancelling out.
  const toggle = () => updateEboxEnabled(!setting.enabled);
  const direction = setting.enabled ? 'deactivate' : 'activate';
  // Someone who is not logged in needs a login for turning off as well as on, hence the two
  // subtitles. The postponed change is carried out when the modal hides after a successful login;
  // hiding it without success drops the change.
  return (
    <>
      <PermissionSwitch
        name="ebox"
        setting={setting}
        requirement={isLoggedIn ? undefined : `ebox.switch.subtitle.${direction}`}
        onChange={() => (isLoggedIn ? toggle() : signIn.current?.showModal())}
      />
      <KsUiLoginModal
        ref={signIn}
        onHide={({ success }) => success && toggle()}
        {...tID('profile-address.empty')}
      />
    </>
  );
}

function RecyclingSwitch() {
  const { t } = useTranslation('notifications');
  const navigation = useAppNavigation();
  const { addressForValidation, canUseAddress } = useUser();
  const { recyclingNotificationSettings: setting, updateRecycleGlobalEnabled } =
    useRecyclingNotificationSettings();
  const toggle = () => updateRecycleGlobalEnabled(!setting.enabled);
  // Only turning on needs an address, and having one is not enough: its use must be allowed too.
  // With an address but another value of canUseAddress, a press still opens change-address, but
  // the subtitle is absent because that only appears when there is no address.
  const needsAddress = !setting.enabled && !(addressForValidation && canUseAddress === 'allowed');
  // The toggle handed to change-address was made while enabled was false, so confirming there
  // turns the setting on.
  return (
    <>
      <PermissionSwitch
        name="recycling"
        setting={setting}
        requirement={needsAddress && !addressForValidation ? 'recycling.switch.subtitle.activate' : undefined}
        onChange={() =>
          needsAddress ? navigation.navigate('change-address', { onConfirm: toggle }) : toggle()
        }
      />
      {setting.enabled && (
        <>
          <KsUiSpacing size="normal" />
          <Text
            style={textStyles.paragraph}
            {...tID('notification-controls.switch.recycling.enabled.title.when')}
          >
            {t('recycling.switch.enabled.when.value')}
          </Text>
          <KsUiSpacing size="small" />
          <RecyclingReminder />
        </>
      )}
      <KsUiDivider verticalSpacing="normal" />
    </>
  );
}

function GaldrumSwitch({ embedId }: { embedId: string }) {
  const {
    embedNotificationSettings: setting,
    updateEmbedNotificationsEnabled,
    resetEmbedNotifications,
  } = useEmbedNotificationSettings(embedId);
  const toggle = () => {
    // After a reset, the event's page may ask for consent again.
    if (setting.enabled) resetEmbedNotifications();
    // The reset does not alter setting within this call: if it was enabled, the value written here
    // is false, not true again. The reset must come first, or it would act on the setting after
    // this write.
    updateEmbedNotificationsEnabled(!setting.enabled);
  };
  return (
    <>
      <PermissionSwitch name="galdrum" setting={setting} onChange={toggle} />
      <KsUiDivider verticalSpacing="normal" />
    </>
  );
}
