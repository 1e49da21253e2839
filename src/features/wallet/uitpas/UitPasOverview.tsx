import { useEffect, useRef, useState } from 'react';

import { KsUiButton, KsUiOffline, KsUiSpacing, KsUiTitle, LoginScrollView, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { UitPas, UitPasNotFound } from '@/illustrations';
import { Text } from '@/platform/text';
import { useConnectionContext } from '@/shared/connection';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { textStyles } from '@/theme';

import { SheetBody, SheetFooter, WalletSheetHeader } from '../components/Sheet';
import { WalletLogger } from '../logger';
import { useLazyGetUitpasQuery } from './api';
import { useUitpas } from './useUitpas';

type Props = { onDismiss: () => void; /** The pass has been stored. */ onFetch?: () => void };

/** The step of the add sheet that fetches the citizen's pass. */
export function UitPasOverview({ onDismiss, onFetch }: Props) {
  const { t } = useTranslation('uitpas');
  const toast = useToast();
  const { add } = useUitpas();
  const [getUitpas, { isFetching }] = useLazyGetUitpasQuery();
  const [hasNoPass, setHasNoPass] = useState(false);
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function fail(options: { duration: number; closeable?: boolean }) {
    onDismiss();
    toast.show(t('error.title'), {
      type: 'error',
      icon: 'alert-circle',
      subMessage: t('error.subTitle'),
      ...options,
    });
  }

  async function fetchPass() {
    if (isFetching) return;
    const { data, error } = await getUitpas();
    if (!isOpen.current) return;
    if (error && 'status' in error && error.status === 404) return setHasNoPass(true);
    if (error || !data) return fail({ duration: 0, closeable: true });
    try {
      add(data);
    } catch (failure) {
      WalletLogger.error('AddUitPas fetch error', failure);
      return fail({ duration: 5000 });
    }
    onDismiss();
    onFetch?.();
  }

  return hasNoPass ? (
    <EmptyUitPas onDismiss={onDismiss} />
  ) : (
    <AddUitPas onDismiss={onDismiss} onFetch={fetchPass} isFetching={isFetching} />
  );
}

function AddUitPas({
  onDismiss,
  onFetch,
  isFetching,
}: {
  onDismiss: () => void;
  onFetch: () => Promise<void>;
  isFetching: boolean;
}) {
  const { t } = useTranslation('uitpas');
  const { isLoggedIn } = useUser();
  const { offline } = useConnectionContext();
  return (
    <>
      <WalletSheetHeader
        title={t('title.value')}
        onDismiss={onDismiss}
        testIDs={{ title: 'add-uitpas-title', dismiss: 'add-uitpas-cancel' }}
      />
      {offline ? (
        <KsUiOffline />
      ) : (
        <SheetBody>
          <KsUiSpacing size="small" />
          <UitPas />
          <KsUiSpacing size="medium" />
          <KsUiTitle variant="h4" testID="add-uitpas-subtitle">
            {t('addSubtitle.value')}
          </KsUiTitle>
          <Text style={textStyles.paragraph} {...(isLoggedIn && tID('add-uitpas-automatic-fetch'))}>
            {isLoggedIn ? t('loggedIn.value') : t('login.value')}
          </Text>
          <SheetFooter>
            {isLoggedIn ? (
              <KsUiButton
                modBlock
                modLarge
                status={isFetching ? 'loading' : 'default'}
                onPress={onFetch}
                testID="add-uitpas-fetch-pass"
              >
                {t('addButton.value')}
              </KsUiButton>
            ) : (
              <LoginScrollView isTitleHidden onSuccess={onFetch} />
            )}
          </SheetFooter>
        </SheetBody>
      )}
    </>
  );
}

function EmptyUitPas({ onDismiss }: { onDismiss: () => void }) {
  const { t } = useTranslation('uitpas');
  useAnnounce(t('emptySubtitle.a11yLabel'));
  return (
    <>
      <WalletSheetHeader
        title={t('title.value')}
        dismiss="close"
        onDismiss={onDismiss}
        testIDs={{ title: 'empty-uitpas-title', dismiss: 'empty-uitpas-close' }}
      />
      <SheetBody isGrey>
        <UitPasNotFound />
        <KsUiSpacing size="small" />
        <KsUiTitle variant="h4" testID="empty-uitpas-subtitle">
          {t('emptySubtitle.value')}
        </KsUiTitle>
        <Text style={textStyles.paragraph} {...tID('empty-uitpas-body-text')}>
          {t('emptyBody.value')}
        </Text>
        <SheetFooter>
          <KsUiButton
            variant="secondary"
            modBlock
            modLarge
            accessibilityLabel={t('common:modal.close.a11yLabel')}
            onPress={onDismiss}
            testID="empty-uitpas-close"
          >
            {t('common:modal.close.value')}
          </KsUiButton>
        </SheetFooter>
      </SheetBody>
    </>
  );
}
