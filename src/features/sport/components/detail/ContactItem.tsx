import { type Role, StyleSheet, View } from 'react-native';

import { type IconName, KsUiDivider, KsUiIcon, KsUiRichListItem } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiLink } from '@/kit/core';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { colors, spacing, textStyles } from '@/theme';

import type { Label } from '../../texts';
import { blockStyles } from '../styles';

export type ContactRow = {
  icon: IconName;
  title?: string;
  /** A link under the title. */
  subtitle?: Label & { a11yRole?: Role; onPress: () => unknown; isExternal?: boolean };
  /** Makes the whole row a link that leaves the app. */
  externalOnPress?: () => void;
};

/** The rows that have a title, with dividers between them and, with `showDivider`, below the last. */
export function ContactList({ rows, showDivider }: { rows: ContactRow[]; showDivider?: boolean }) {
  return rows
    .filter(({ title }) => title)
    .map((row, index, { length }) => (
      <View key={row.icon} style={[blockStyles.plain, blockStyles.inset]}>
        <ContactItem {...row} testID="contact-list" />
        {(showDivider || index < length - 1) && <KsUiDivider />}
      </View>
    ));
}

function ContactItem({ icon, title, subtitle, externalOnPress, testID }: ContactRow & { testID: string }) {
  const { t } = useTranslation();
  const opensExternal = t('general.opensExternal');
  if (externalOnPress) {
    return (
      <KsUiRichListItem
        icon={icon}
        title={title}
        external
        a11yRole="link"
        a11yHint={opensExternal}
        onPress={externalOnPress}
        testID={testID}
      />
    );
  }
  return (
    <View style={contactItemStyles.row}>
      <KsUiIcon
        name={icon}
        size={24}
        color={colors['ks-action-color']}
        {...tID('contact-list-item.arrow', { testID })}
      />
      <View style={contactItemStyles.texts}>
        <Text
          selectable
          style={[textStyles['body-small'], contactItemStyles.title]}
          {...tID('contact-list-item.title', { testID })}
        >
          {title}
        </Text>
        {subtitle && (
          <KsUiLink
            size="small"
            accessibilityLabel={subtitle.a11yLabel}
            accessibilityRole={subtitle.a11yRole ?? 'button'}
            accessibilityHint={opensExternal}
            onPress={subtitle.onPress}
            {...(subtitle.isExternal && { icon: 'external', iconPosition: 'after' })}
          >
            {subtitle.value}
          </KsUiLink>
        )}
      </View>
    </View>
  );
}

const contactItemStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['ks-spacing-small'],
    paddingVertical: spacing['ks-spacing-small'],
  },
  texts: { flex: 1 },
  title: { marginBottom: 0 },
});
