import type { ReactNode } from 'react';

import { ConnectionAlert, KsUiInfoTileEmptyState, LoaderBox } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiLink } from '@/kit/core';
import { ensureProtocol } from '@/shared/externalUrls';
import { openOutside } from '@/shared/openOutside';
import { rem } from '@/theme';

export const TeaserLoader = () => <LoaderBox height={rem(14.5)} />;

export const TeaserFailure = ({ testID }: { testID?: string }) => (
  <ConnectionAlert style={{ padding: 0 }} testID={testID} />
);

type Props = {
  illustration: ReactNode;
  title: string;
  accessibilityLabelTitle: string;
  site: string;
  /** The texts before the link, of the link, and after it. */
  sentence: [string, string, string];
  accessibilityLabelSubtitle: string;
  testID?: string;
};

/** An empty state that points to a web site with more of the same. */
export function SiteSuggestion({ site, sentence: [before, link, after], ...tile }: Props) {
  const { t } = useTranslation();
  return (
    <KsUiInfoTileEmptyState
      {...tile}
      subtitle={
        <>
          {before}{' '}
          <KsUiLink
            modInline
            size="small"
            icon="external"
            iconPosition="after"
            accessibilityHint={t('general.opensExternal')}
          >
            {link}
          </KsUiLink>{' '}
          {after}
        </>
      }
      accessibilityRole="link"
      hasNestedLink
      onSubtitlePress={() => openOutside(ensureProtocol(site))}
    />
  );
}
