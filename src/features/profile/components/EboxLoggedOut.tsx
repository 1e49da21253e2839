/*
 * Shows the signed-out page for the eBox in the profile, with texts from the inbox namespace.
 */
import { SignedOutPage } from '@/components';
import { useTranslation } from '@/i18n';
import { Addon18PlusLarge, Documents } from '@/illustrations';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { rem } from '@/theme';

export function EboxLoggedOut() {
  const { t } = useTranslation('inbox');
  // The badge depends on the person still present in the user state; without one, or for a minor,
  // it is left out.
  const { person } = useUser();
  return (
    <SignedOutPage
      illustration={<Documents width={rem(13)} height={rem(13)} />}
      badge={person?.is18Plus ? <Addon18PlusLarge /> : undefined}
      title={t('eBox.loggedOut.title.value')}
      body={t('eBox.loggedOut.body')}
      bodyTestID="profile-eBox-loggedOut.intro"
      failureTestID={tID('profile-eBox').testID}
      {...tID('profile-eBox-loggedOut')}
    />
  );
}
