/*
 * Turns the route's parameters into a contact card that can be shown, narrowed and shared. The
 * stored choice decides through `chosenInfo` what the card component receives, while the share
 * button in the header sends the unfiltered `info` as a vCard. Editing happens in a modal that
 * gets the full `info` together with the current choice.
 */
import { HeaderLink, HeaderRight, KsUiModalFullScreen, KsUiModalHeader, ShareButton } from '@/components';
import { useTranslation } from '@/i18n';
import { shareFiles } from '@/platform/share';
import type { ScreenProps } from '@/routes/navigation';
import { useBoolean } from '@/shared/hooks/useBoolean';

import { ContactSharingComponent } from '../card/ContactSharingComponent';
import { ContactSharingEditComponent } from '../card/ContactSharingEditComponent';
import { chosenInfo, readParams } from '../card/fields';
import { useStoredChoice } from '../card/storedChoice';
import { propsToVcard } from '../card/vcard';

export function ContactSharingScreen({ route }: ScreenProps<'contact-sharing'>) {
  const { t } = useTranslation();
  const info = readParams(route.params);
  const [choice, storeChoice] = useStoredChoice();
  const [isEditing, editor] = useBoolean();

  // The file always holds every field: the choice is only about the QR code.
  const share = () =>
    shareFiles([{ name: 'contact.vcf', type: 'text/x-vcard', content: propsToVcard(info) }], {
      showAppsToView: true,
    });

  return (
    <>
      <HeaderRight>
        <ShareButton onShare={share} />
      </HeaderRight>
      <ContactSharingComponent contactInfo={chosenInfo(info, choice)} onPressEdit={editor.on} />
      <KsUiModalFullScreen
        visible={isEditing}
        onRequestClose={editor.off}
        accessibilityLabel={t('contact.sharing.dataSharing')}
      >
        <KsUiModalHeader headerLeft={<HeaderLink label={t('general.cancel.title')} onPress={editor.off} />} />
        <ContactSharingEditComponent
          contactInfo={info}
          contactInfoEnabled={choice}
          onPressApply={(newChoice) => {
            // The choice is stored only on apply. Cancelling or the system's close request just
            // hides the modal, which leaves the stored choice as it was.
            storeChoice(newChoice);
            editor.off();
          }}
        />
      </KsUiModalFullScreen>
    </>
  );
}
