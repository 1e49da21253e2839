import { KsUiContainer, KsUiLink } from '@/components';
import { useTranslation } from '@/i18n';

import { Hint } from './notices';
import { styles } from './styles';

/** Asks the citizen to choose a municipality. */
export function NewRequestAlert({ onLinkPress }: { onLinkPress: () => void }) {
  const { t } = useTranslation('openFiles');
  const linkLabel = t('newRequest.alert.link.a11yLabel');
  return (
    <KsUiContainer style={styles.padded}>
      <Hint
        accessibilityLabel={t('newRequest.alert.body.a11yLabel', { link: linkLabel })}
        inlineLink={
          <KsUiLink modInline accessibilityRole="button" accessibilityLabel={linkLabel} onPress={onLinkPress}>
            {t('newRequest.alert.link.value')}
          </KsUiLink>
        }
      >
        {/* `Mark` replaces the placeholder with its link, so it must survive the translation. */}
        {t('newRequest.alert.body.value', { link: '{{link}}' })}
      </Hint>
    </KsUiContainer>
  );
}
