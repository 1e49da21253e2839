import { View } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiDivider, KsUiInfoTile, KsUiLink } from '@/kit/core';
import type { LinkProps } from '@/kit/link/Link';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { spacing, textStyles } from '@/theme';

type BodyLink = Pick<LinkProps, 'accessibilityLabel' | 'accessibilityRole' | 'onPress'> & {
  title: string;
  external?: boolean;
};

type Props = { title: string; bodyText?: string; bodyLink?: BodyLink; modHideDivider?: boolean };

const id = 'preference-teaser-info-tile';
const gap = spacing['ks-spacing-xxsmall'];

/** An invitation between the rows of a list, such as to set preferences. */
export const PreferencesTeaser = ({ title, bodyText, bodyLink, modHideDivider }: Props) => (
  <>
    <KsUiInfoTile
      modAlt
      variant="large"
      titleSize="small"
      title={title}
      accessibilityLabel={title}
      subSection={
        <View style={{ gap, marginTop: gap }}>
          {bodyText && (
            <Text style={textStyles['body-xsmall']} {...tID(`${id}.body`)}>
              {bodyText}
            </Text>
          )}
          {bodyLink && <TeaserLink {...bodyLink} />}
        </View>
      }
      {...tID(id)}
    />
    {!modHideDivider && <KsUiDivider verticalSpacing="small" />}
  </>
);

function TeaserLink({ title, external, accessibilityLabel = title, ...link }: BodyLink) {
  const { t } = useTranslation();
  return (
    <KsUiLink
      {...link}
      {...(external && {
        icon: 'external',
        iconPosition: 'after',
        accessibilityHint: t('general.opensExternal'),
      })}
      size="small"
      accessibilityLabel={accessibilityLabel}
      {...tID(`${id}.body.link`)}
    >
      {title}
    </KsUiLink>
  );
}
