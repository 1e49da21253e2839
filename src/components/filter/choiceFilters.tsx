import { Fragment, type ReactNode } from 'react';
import { View } from 'react-native';

import { useTranslation } from '@/i18n';
import { choiceId, groupStyles } from '@/kit/base/choiceGroup';
import { KsUiCheckboxGroup } from '@/kit/core';
import { KsUiLink, KsUiRadio } from '@/kit/second';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { tID } from '@/shared/testId';

import { FilterSection, type FilterSectionProps } from './FilterSection';
import type { FilterOption } from './options';

const COLLAPSED_LENGTH = 6;

type LinkStates = { all: string; less: string };

export type ChoiceFilterProps = FilterSectionProps & {
  options: readonly FilterOption[];
  /** Shows six options and a "Toon alle" link: when there are more, or always. */
  showAllLink?: 'whenLong' | 'always';
  /** The link's texts, for a feature that has its own. */
  showAllTexts?: LinkStates;
  /** In place of the link's default id, "showAll" below `testID`. */
  showAllTestID?: string | LinkStates;
  /** In place of `testID`, for the checkbox group or for each radio. */
  optionsTestID?: string;
  /** For sections that expand together; by default each has its own state. */
  expansion?: { isExpanded: boolean; toggle: () => void };
};

/** A section of checkboxes. Its children, such as a search field or a skeleton, come above the options. */
export function CheckboxFilter(props: ChoiceFilterProps) {
  const { shown, link } = useCollapsed(props);
  return (
    <FilterSection {...props}>
      {props.children}
      <KsUiCheckboxGroup
        modBlock
        checkboxes={shown.map(({ label, active, toggle }) => ({ label, checked: active, onPress: toggle }))}
        testID={props.optionsTestID ?? props.testID}
      />
      {link}
    </FilterSection>
  );
}

type RadioFilterProps = ChoiceFilterProps & {
  /** Rendered directly under the checked radio. */
  detail?: ReactNode;
};

/** A section of radios. Pressing the checked one does nothing. Its children come above the options. */
export function RadioFilter({ detail, ...props }: RadioFilterProps) {
  const { shown, link } = useCollapsed(props);
  return (
    <FilterSection {...props}>
      {props.children}
      <View role="radiogroup" aria-label={props.title} style={[groupStyles.group, groupStyles.block]}>
        {shown.map(({ key, label, active, toggle }, index) => (
          <Fragment key={key}>
            <View style={groupStyles.entry}>
              <KsUiRadio
                label={label}
                checked={active}
                onPress={() => active || toggle()}
                {...(props.optionsTestID ? tID(props.optionsTestID) : choiceId('radio', index, label, props))}
              />
            </View>
            {active && detail}
          </Fragment>
        ))}
      </View>
      {link}
    </FilterSection>
  );
}

function useCollapsed({
  options,
  showAllLink,
  showAllTexts,
  showAllTestID,
  expansion,
  testID,
}: ChoiceFilterProps) {
  const { t } = useTranslation();
  const [isOwnExpanded, own] = useBoolean();
  const { isExpanded, toggle } = expansion ?? { isExpanded: isOwnExpanded, toggle: own.toggle };
  const hasLink =
    showAllLink === 'always' || (showAllLink === 'whenLong' && options.length > COLLAPSED_LENGTH);
  const action = isExpanded ? 'less' : 'all';
  const usualTexts = {
    all: t('general.filter.actions.show.all'),
    less: t('general.filter.actions.show.less'),
  };
  const label = (showAllTexts ?? usualTexts)[action];
  const linkID = typeof showAllTestID === 'object' ? showAllTestID[action] : showAllTestID;
  return {
    shown: hasLink && !isExpanded ? options.slice(0, COLLAPSED_LENGTH) : options,
    link: hasLink && (
      <View style={groupStyles.entry}>
        <KsUiLink
          modBold
          modTextDecoration={false}
          accessibilityRole="button"
          accessibilityLabel={label}
          onPress={toggle}
          {...(linkID ? tID(linkID) : tID('showAll', { testID }))}
        >
          {label}
        </KsUiLink>
      </View>
    ),
  };
}
