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

export type ChoiceFilterProps = FilterSectionProps & {
  options: readonly FilterOption[];
  /** Shows six options and a "Toon alle" link: when there are more, or always. */
  showAllLink?: 'whenLong' | 'always';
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
        testID={props.testID}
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
                {...choiceId('radio', index, label, props)}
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

function useCollapsed({ options, showAllLink, expansion, testID }: ChoiceFilterProps) {
  const { t } = useTranslation();
  const [isOwnExpanded, own] = useBoolean();
  const { isExpanded, toggle } = expansion ?? { isExpanded: isOwnExpanded, toggle: own.toggle };
  const hasLink =
    showAllLink === 'always' || (showAllLink === 'whenLong' && options.length > COLLAPSED_LENGTH);
  const label = isExpanded ? t('general.filter.actions.show.less') : t('general.filter.actions.show.all');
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
          {...tID('showAll', { testID })}
        >
          {label}
        </KsUiLink>
      </View>
    ),
  };
}
