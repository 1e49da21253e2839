import { StyleSheet, View } from 'react-native';

import { useTranslation } from '@/i18n';
import { useKsUiContext } from '@/kit/context';
import { Link } from '@/kit/link/Link';
import { RichText } from '@/kit/richText/RichText';
import { Title } from '@/kit/title/Title';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import { StepMarker, type StepMarkerProps } from './StepMarker';

export type StepProps = StepMarkerProps & {
  title?: string;
  /** HTML. */
  body?: string;
  /** The link shows only with both. */
  linkName?: string;
  linkUrl?: string;
  openLink?: (url: string) => unknown;
  testID?: string;
};

/** One step of a timeline. Consecutive steps are joined by a line. */
export function Step({
  title,
  body,
  linkName,
  linkUrl,
  openLink = openOutside,
  testID,
  ...marker
}: StepProps) {
  const { t } = useTranslation();
  const lineColor = useKsUiContext().themeAwareColors['ks-border-color'];
  return (
    <View style={styles.step} {...tID('step', { testID })}>
      <View style={styles.side}>
        <StepMarker {...marker} />
        <View style={[styles.line, { backgroundColor: lineColor }]} />
      </View>
      <View style={styles.content}>
        <Title variant="h5">{title}</Title>
        {body && <RichText source={{ html: body }} />}
        {linkName && linkUrl && (
          <Link
            icon="external"
            iconPosition="after"
            accessibilityLabel={linkName}
            accessibilityHint={t('general.opensExternal')}
            onPress={() => openLink(linkUrl)}
          >
            {linkName}
          </Link>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row' },
  side: { alignItems: 'center' },
  line: { flex: 1, width: 3, marginVertical: spacing['ks-spacing-xxsmall'] },
  content: { flex: 1, paddingLeft: spacing['ks-spacing-small'], paddingBottom: spacing['ks-spacing-medium'] },
});
