import { KsUiLink } from '@/components';
import { openOutside } from '@/shared/openOutside';

type Props = { url: string; label: string; testID?: string };

/** A link within a paragraph that opens in the system's browser. */
export function ExternalLink({ url, label, testID }: Props) {
  return (
    <KsUiLink
      modInline
      icon="external"
      modIconAfter
      accessibilityLabel={label}
      onPress={() => openOutside(url)}
      testID={testID}
    >
      {label}
    </KsUiLink>
  );
}
