import { StyleSheet, View } from 'react-native';

import { KsUiPill, SpokenText } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';
import { colorsRaw, rem, spacing, textStyles, typography } from '@/theme';

import { formatEidBarcode } from '../identityCard';

type Props = {
  titleValue: string;
  titleA11yLabel: string;
  contentValue: string;
  contentPill?: { title: string; accessibilityLabel: string };
  testID?: string;
};

export const LabelItem = ({ titleValue, titleA11yLabel, contentValue, contentPill, testID }: Props) => (
  <View style={labelItemStyles.item}>
    <SpokenText
      label={titleA11yLabel}
      style={labelItemStyles.title}
      {...tID('wallet-label-item.title', { testID })}
    >
      {titleValue}
    </SpokenText>
    <View style={labelItemStyles.content}>
      <SpokenText
        label={`${titleA11yLabel}: ${contentValue}`}
        style={labelItemStyles.value}
        {...tID('wallet-label-item.content', { testID })}
      >
        {contentValue}
      </SpokenText>
      {contentPill && (
        <View>
          <KsUiPill status="warning" {...contentPill} {...tID('wallet-label-item.contentPill', { testID })} />
        </View>
      )}
    </View>
  </View>
);

const eidFields = ['nationalRegisterNumber', 'cardNumber', 'validUntil'] as const;

/** The fields in an identity card's barcode, which must have passed `dataMatrixEidValidation`. */
export function EidSection({ barcode = '' }: { barcode?: string }) {
  const { t } = useTranslation('wallet');
  const values = formatEidBarcode(barcode);
  return eidFields.map((field) => (
    <LabelItem
      key={field}
      titleValue={t(`digitalWalletCardDetail.eid.${field}.value`)}
      titleA11yLabel={t(`digitalWalletCardDetail.eid.${field}.a11yLabel`)}
      contentValue={values[field]}
    />
  ));
}

const labelItemStyles = StyleSheet.create({
  item: { paddingTop: rem(0.5), paddingBottom: spacing['ks-spacing-xsmall'] },
  title: {
    ...textStyles.fontRegular,
    fontSize: typography['ks-base-font-size'],
    lineHeight: rem(1.92),
    color: colorsRaw['ks-pale-sky'],
  },
  content: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: rem(0.5),
    paddingVertical: rem(1.2),
  },
  value: { ...textStyles['body-small'], marginBottom: 0 },
});
