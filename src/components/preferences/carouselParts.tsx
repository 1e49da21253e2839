import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { KsUiInfoTileEmptyState, KsUiTitle } from '@/kit/second';
import { Text } from '@/platform/text';
import { colorsRaw, spacing, textStyles } from '@/theme';

type Props = { namespace: 'events' | 'news' | 'jobVacancies' };

/** The title and intro of a "Voor u" block. The children go beside the title. */
export function PreferencesHeading({ namespace, children }: Props & { children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <View style={styles.heading}>
      <View style={styles.titleRow}>
        <KsUiTitle
          variant="h4"
          modNoSpaceBottom
          accessibilityLabel={t(`${namespace}:personalPreferences.carousel.title.a11yLabel`)}
        >
          {t(`${namespace}:personalPreferences.carousel.title.value`)}
        </KsUiTitle>
        {children}
      </View>
      <Text style={[textStyles['body-xsmall'], styles.intro]}>
        {t(`${namespace}:personalPreferences.carousel.intro.value`)}
      </Text>
    </View>
  );
}

/** Replaces the cards of a "Voor u" block when nothing matches the preferences. */
export function NoMatchesTile(props: Props & { illustration: ReactNode; onPressEdit?: () => void }) {
  const { namespace, illustration, onPressEdit } = props;
  const { t } = useTranslation();
  return (
    <KsUiInfoTileEmptyState
      illustration={illustration}
      title={t(`${namespace}:personalPreferences.carousel.empty.body.value`)}
      subtitle={t(`${namespace}:personalPreferences.carousel.empty.link.value`)}
      accessibilityLabelSubtitle={t(`${namespace}:personalPreferences.carousel.empty.link.a11yLabel`)}
      onSubtitlePress={onPressEdit}
    />
  );
}

const margin = spacing['ks-spacing-small'];

const styles = StyleSheet.create({
  heading: { paddingHorizontal: margin },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: margin,
  },
  intro: { color: colorsRaw['ks-pale-sky'] },
});
