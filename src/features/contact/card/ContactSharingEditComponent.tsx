import { useState } from 'react';

import {
  KsUiButton,
  KsUiCheckboxTile,
  KsUiContainer,
  KsUiDivider,
  KsUiScrollView,
  KsUiSpacing,
  KsUiTitle,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { textStyles } from '@/theme';

import { type ContactSharingParams, type Field, fields, toggleField, valueOf } from './fields';
import { cardStyles } from './styles';

type Props = {
  contactInfo: ContactSharingParams;
  contactInfoEnabled: readonly Field[];
  onPressApply: (choice: readonly Field[]) => void;
};

/** Lets the citizen choose the fields of the QR code. */
export function ContactSharingEditComponent({ contactInfo, contactInfoEnabled, onPressApply }: Props) {
  const { t } = useTranslation();
  const [choice, setChoice] = useState(contactInfoEnabled);
  return (
    <KsUiScrollView contentContainerStyle={cardStyles.page}>
      <KsUiContainer style={cardStyles.content}>
        <Text style={textStyles.paragraph}>{t('contact.edit.intro')}</Text>
        <KsUiTitle variant="h5" modNoSpaceBottom>
          {t('contact.sharing.dataSharing')}
        </KsUiTitle>
        <Text style={cardStyles.label}>{t('contact.sharing.galdrum')}</Text>
        <KsUiDivider style="diagonal-stripes" />
        {fields
          .filter((field) => valueOf(contactInfo, field))
          .map((field) => (
            <KsUiCheckboxTile
              key={field}
              title={t(`contact.fields.${field}`)}
              accessibilityLabel={`${t(`contact.fields.${field}`)} ${valueOf(contactInfo, field)}`}
              info={valueOf(contactInfo, field)}
              checked={choice.includes(field)}
              onPress={() => setChoice(toggleField(choice, field))}
            />
          ))}
        <KsUiButton modBlock modLarge onPress={() => onPressApply(choice)}>
          {t('contact.edit.save')}
        </KsUiButton>
        <KsUiSpacing size="small" />
      </KsUiContainer>
    </KsUiScrollView>
  );
}
