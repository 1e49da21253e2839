/*
 * Explains which data is collected, in texts from the namespace the caller chooses. One feature
 * flag settles the whole variant: with analytics there is an intro, a bullet list and a body with
 * an inline link to the privacy policy; without it, an alternate intro and a plain body.
 */
import { StyleSheet, View } from 'react-native';

import { BulletList, KsUiLink } from '@/components';
import config, { isFeatureEnabled } from '@/config';
import { Trans, useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { FeatureFlags } from '@/shared/enums';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { spacing, textStyles } from '@/theme';

import { itemKeys } from '../itemKeys';

/**
 * Both namespaces need the same keys under collectUserData, since the paths differ only in this
 * prefix.
 */
type Props = {
  /** The text namespace, and the prefix of the test id. */
  namespace: 'onboarding' | 'profile';
};

/** What the citizen consents to: usage data and crash reports, or only the latter if the tenant has no analytics. */
export function ConsentExplanation({ namespace }: Props) {
  const { t } = useTranslation();
  const hasAnalytics = isFeatureEnabled(FeatureFlags.COLLECT_USER_DATA);
  const openPrivacyPolicy = () => config.privacyPolicy && openOutside(config.privacyPolicy);

  // Trans finds its components by index, so the link has to stay first in the array for the
  // translated text to reach it.
  return (
    <View style={styles.paragraphs}>
      <Text style={textStyles.paragraph} {...tID(`${namespace}-collect-user-data.intro-text`)}>
        {t(`${namespace}:collectUserData.${hasAnalytics ? 'intro' : 'alternateIntro'}`)}
      </Text>
      {hasAnalytics && (
        <BulletList items={itemKeys(`${namespace}:collectUserData.listItems`).map((key) => t(key))} />
      )}
      <Text style={textStyles.paragraph}>
        {hasAnalytics ? (
          <Trans
            i18nKey={`${namespace}:collectUserData.body`}
            components={[<KsUiLink key="policy" modInline onPress={openPrivacyPolicy} />]}
          />
        ) : (
          t(`${namespace}:collectUserData.alternateBody`)
        )}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ paragraphs: { gap: spacing['ks-spacing-small'] } });
