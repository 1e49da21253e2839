import type { ReactNode } from 'react';

import { type TextKey, useTranslation } from '@/i18n';
import { KsUiButton, KsUiFilterHeader, KsUiModalFullScreen } from '@/kit/second';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { useDraft } from '@/shared/hooks/useDraft';
import { tID } from '@/shared/testId';

import { EditorBody } from './EditorBody';

type Props<Filter> = {
  visible: boolean;
  /** Called however the sheet closes. */
  onClose: () => void;
  /** The filter that the sections edit. "Sluiten" passes its value at opening to `onRestore`. */
  value: Filter;
  onRestore: (snapshot: Filter) => void;
  /** "Wis filters"; the sheet stays open. */
  onClear: () => void;
  /** The result button, for a filter that is edited as a draft (`useDraft`). */
  onApply?: () => void;
  /** Going back or leaving the screen restores the snapshot too; by default they keep the changes. */
  restoresOnDismiss?: boolean;
  /** The number of results. Without it the button reads "Toon resultaten". */
  count?: number;
  isCounting?: boolean;
  /** Replaces the text of the result button. */
  applyLabel?: string;
  /** The sections. They are mounted anew at each opening. */
  children: ReactNode;
  testID?: string;
  /** In place of the ids that follow from `testID`. */
  testIDs?: { header?: string; submit?: string };
};

/** The full-screen filter of a list. */
export function FilterSheet<Filter>(props: Props<Filter>) {
  const { visible, onClose, value, onRestore, onClear, onApply, count, children, testID, testIDs } = props;
  const { t } = useTranslation();
  const [snapshot] = useDraft(value, visible);

  function cancel() {
    onRestore(snapshot);
    onClose();
  }
  function apply() {
    onApply?.();
    onClose();
  }
  const withCount = (key: TextKey) =>
    count === undefined ? t('general.filter.actions.resultWithoutCount') : t(key, { count });
  const spokenResults = withCount('general.filter.actions.result.a11yLabel.title');
  useAnnounce(visible && count !== undefined && !props.isCounting && spokenResults);

  return (
    <KsUiModalFullScreen
      visible={visible}
      onRequestClose={props.restoresOnDismiss ? cancel : onClose}
      accessibilityLabel={t('filters.header.title.a11yLabel')}
      testID={testID}
    >
      <KsUiFilterHeader onPressClose={cancel} onPressClear={onClear} testID={testIDs?.header ?? testID} />
      <EditorBody
        button={
          <KsUiButton
            modBlock
            modLarge
            status={props.isCounting ? 'loading' : 'default'}
            accessibilityLabel={props.applyLabel ?? spokenResults}
            onPress={apply}
            {...(testIDs?.submit ? tID(testIDs.submit) : tID('filter.submit', { testID }))}
          >
            {props.applyLabel ?? withCount('general.filter.actions.result.value.title')}
          </KsUiButton>
        }
      >
        {children}
      </EditorBody>
    </KsUiModalFullScreen>
  );
}
