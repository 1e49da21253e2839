import { KsUiLink } from '@/components';
import { AppLogger } from '@/platform/log';
import { openOutside } from '@/shared/openOutside';

type Props = { url: string; label: string; testID?: string };

/** A link within a paragraph that opens in the system's browser. */
export function ExternalLink({ url, label, testID }: Props) {
  async function open() {
    if (!(await openOutside(url))) AppLogger.error('Error opening url');
  }
  return (
    <KsUiLink
      modInline
      icon="external"
      modIconAfter
      accessibilityLabel={label}
      onPress={open}
      testID={testID}
    >
      {label}
    </KsUiLink>
  );
}
