import { useState } from 'react';

import { KsUiModalFullScreen } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { useLumexThemes } from '@/store';

import { AddItemsModalOptions } from './AddItemsModalOptions';
import { DigitalWalletOptions } from './DigitalWalletOptions';
import { type AddSection, GaldrumOptions, OptionsOverview } from './OptionsOverview';

type Props = {
  isVisible: boolean;
  /** The initial section. */
  section: AddSection;
  hasAddedUitPasCard: boolean;
  onBackPress: () => void;
  onUitPasFetched: () => void;
  testID?: string;
};

/** Asks what the citizen wants to add, and leads to the flow that adds it. */
export function AddItemModal(props: Props) {
  const { isVisible, section, onBackPress, testID } = props;
  const { t } = useTranslation('wallet');
  // Here, so that the themes are loaded before the sheet opens.
  const getThemeCodes = useLumexThemes();
  // A sheet that is opened again while it slides away is still mounted, and would show where it was left.
  const [opening, setOpening] = useState({ isVisible, count: 0 });
  if (isVisible !== opening.isVisible) setOpening({ isVisible, count: opening.count + Number(isVisible) });
  return (
    <KsUiModalFullScreen
      visible={isVisible}
      onRequestClose={onBackPress}
      accessibilityLabel={t('addModal.header.value')}
      testID={testID}
    >
      <Sections key={`${section} ${opening.count}`} {...props} getThemeCodes={getThemeCodes} />
    </KsUiModalFullScreen>
  );
}

function Sections({
  section,
  getThemeCodes,
  ...props
}: Props & { getThemeCodes: ReturnType<typeof useLumexThemes> }) {
  const [shown, setShown] = useState(section);
  const common = { onDismiss: props.onBackPress, ...tID('add-wallet-item-modal', props) };
  const back = section === 'overview' ? () => setShown('overview') : undefined;

  switch (shown) {
    case 'overview':
      return <OptionsOverview {...common} onSection={setShown} getThemeCodes={getThemeCodes} />;
    case 'digital-wallet':
      return (
        <DigitalWalletOptions
          {...common}
          onBackPress={back}
          hasAddedUitPasCard={props.hasAddedUitPasCard}
          onUitPasFetched={props.onUitPasFetched}
        />
      );
    case 'documents':
      return <AddItemsModalOptions {...common} onBackPress={back} />;
    case 'galdrum':
      return <GaldrumOptions {...common} onBackPress={back} />;
  }
}
