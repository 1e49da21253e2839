import { StyleSheet, View } from 'react-native';

import { circle, KsUiContainer, KsUiInfoTilePressable } from '@/components';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { useNow } from '@/shared/hooks/useNow';
import { composeMail } from '@/shared/openOutside';
import { colors, rem, spacing, textStyles } from '@/theme';

import type { ContactChannel } from '../api';
import { channelClosedLabelFn } from '../openingHours';
import { openLink } from '../openLink';
import { contactStyles } from './styles';
import { TileBand } from './TileBand';

type Props = { phones: ContactChannel[]; mail?: ContactChannel; testID?: string };

/** The tiles to call and to mail a place. */
export function ContactTiles({ phones, mail, testID }: Props) {
  const { t } = useTranslation('contact');
  const now = useNow({ everyMinute: true });
  const dot = circle(rem(1) * useFontSizeMultiplier());
  const column = [contactStyles.tile, useIsTextLarge() ? styles.full : styles.half];
  const tile = { iconType: 'normal', modCentered: true, modShadow: true, testID } as const;

  return (
    <TileBand>
      <KsUiContainer style={[contactStyles.tileRow, styles.wrapping]}>
        {phones.map((phone, index) => {
          const { closed, label } = channelClosedLabelFn(phone, now);
          return (
            <View key={index} style={column}>
              <KsUiInfoTilePressable
                {...tile}
                iconName="phone"
                title={t('localHeaderButtons.call.title')}
                accessibilityLabel={[t('localHeaderButtons.call.a11yLabel'), label].filter(Boolean).join(' ')}
                accessibilityRole="link"
                onPress={() => void openLink(phone.url)}
                subSection={
                  <View style={styles.status}>
                    <View
                      style={[
                        dot,
                        { backgroundColor: colors[closed ? 'ks-error-color' : 'ks-success-color'] },
                      ]}
                    />
                    <Text style={[textStyles['body-xxsmall'], styles.note]}>{label}</Text>
                  </View>
                }
              />
            </View>
          );
        })}
        {mail && (
          <View style={column}>
            <KsUiInfoTilePressable
              {...tile}
              iconName="mail"
              title={t('localHeaderButtons.mail.title')}
              accessibilityLabel={[t('localHeaderButtons.mail.a11yLabel'), mail.information]
                .filter(Boolean)
                .join(' - ')}
              onPress={() => mail.url && composeMail({ to: mail.url })}
              subSection={
                <View style={styles.status}>
                  <Text style={[textStyles['body-xxsmall'], styles.note]}>{mail.information || ' '}</Text>
                </View>
              }
            />
          </View>
        )}
      </KsUiContainer>
    </TileBand>
  );
}

const styles = StyleSheet.create({
  wrapping: { flexWrap: 'wrap' },
  half: { width: '50%' },
  full: { width: '100%' },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing['ks-spacing-xxsmall'],
    marginTop: spacing['ks-spacing-xxsmall'],
  },
  note: { flexShrink: 1, textAlign: 'center' },
});
