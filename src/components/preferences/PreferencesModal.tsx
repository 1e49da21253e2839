import type { ReactNode } from 'react';

import { CheckboxFilter, type FilterOption, EditorBody } from '@/components/filter';
import { HeaderLink } from '@/components/sheetHeader';
import { useTranslation } from '@/i18n';
import { KsUiButton, KsUiModalFullScreen, KsUiModalHeader, KsUiTitle } from '@/kit/second';
import { Text } from '@/platform/text';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';
import { textStyles } from '@/theme';

type PreferenceGroup = { title: string; a11yLabel?: string; items: readonly FilterOption[] };

type Props = {
  visible: boolean;
  /** "Annuleer", and also going back or leaving the screen. */
  onPressClose: () => void;
  onPressClear: () => void;
  onPressSave: () => void;
  intro: string;
  preferences?: readonly PreferenceGroup[];
  /** Further sections, after the groups. */
  children?: ReactNode;
  testID?: string;
};

/** The editor of personal preferences. The caller holds them; `useDraft` gives it a working copy or a snapshot. */
export function PreferencesModal(props: Props) {
  const { visible, onPressClose, onPressClear, onPressSave, intro, preferences, children, testID } = props;
  const { t } = useTranslation();
  const [isExpanded, { toggle }] = useBoolean();
  const headerId = tID('preferences-modal.header', { testID });
  const title = t('personalPreferences.modal.title.value');
  const link = (label: string, onPress: () => void) => (
    <HeaderLink label={label} onPress={onPress} {...headerId} />
  );

  return (
    <KsUiModalFullScreen
      visible={visible}
      onRequestClose={onPressClose}
      accessibilityLabel={title}
      testID={testID}
    >
      <KsUiModalHeader
        headerLeft={link(t('personalPreferences.modal.cancel.value'), onPressClose)}
        title={
          <KsUiTitle variant="h5" align="center" modNoSpaceBottom accessibilityLabel={title} {...headerId}>
            {title}
          </KsUiTitle>
        }
        headerRight={link(t('personalPreferences.modal.erase.value'), onPressClear)}
        {...headerId}
      />
      <EditorBody
        intro={<Text style={textStyles['body-xsmall']}>{intro}</Text>}
        button={
          <KsUiButton
            modBlock
            modLarge
            onPress={onPressSave}
            {...tID('filter.categories.submit', { testID })}
          >
            {t('personalPreferences.modal.save.value')}
          </KsUiButton>
        }
      >
        {preferences?.map(({ items, ...group }, index) => (
          <CheckboxFilter
            key={group.title}
            {...group}
            options={items}
            showAllLink="whenLong"
            showAllTexts={{
              all: t('personalPreferences.modal.show.all'),
              less: t('personalPreferences.modal.show.less'),
            }}
            showAllTestID="personalPreferences.types.showAll"
            optionsTestID={tID(`personalPreferences.${index}.checkboxes`, { testID }).testID}
            expansion={{ isExpanded, toggle }}
            {...tID(`personalPreferences.${index}`, { testID })}
          />
        ))}
        {children}
      </EditorBody>
    </KsUiModalFullScreen>
  );
}
