/*
 * Provides the tiles with which jobs are presented on the overview: empty states for no vacancies
 * or no address, and pressable tiles that lead to vacancies. The empty states carry a link as
 * their way out, to the external jobs site or to the address screen. The pressable tiles share a
 * round logo badge and an optional centred layout, so that two of them line up side by side.
 */
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { circle, KsUiImage, KsUiInfoTileEmptyState, KsUiInfoTilePressable, KsUiLink } from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { Work } from '@/illustrations';
import { JOBRA } from '@/illustrations/logos';
import { Text } from '@/platform/text';
import { useAppNavigation } from '@/routes/navigation';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, rem, textStyles } from '@/theme';

import { openJobraSite } from '../links';

/**
 * The link sits in the running text of the subtitle. The explicit space before it is needed
 * because JSX drops the line break between the two.
 */
export function NoJobsTile() {
  const { t } = useTranslation('jobVacancies');
  return (
    <KsUiInfoTileEmptyState
      illustration={<Work />}
      title={t('homeTeaser.noJobs.title.value')}
      accessibilityLabelTitle={t('homeTeaser.noJobs.title.a11yLabel')}
      subtitle={
        <>
          {t('homeTeaser.noJobs.body.content')}{' '}
          <KsUiLink
            modInline
            icon="external"
            modIconAfter
            textStyle={styles.link}
            accessibilityLabel={t('homeTeaser.noJobs.body.a11yLabel')}
            onPress={openJobraSite}
          >
            {t('homeTeaser.noJobs.body.link')}
          </KsUiLink>
        </>
      }
      {...tID('overview-screen.jobs.empty')}
    />
  );
}

/**
 * Stays inside the app by going to the address screen, hence the button role on the link. The test
 * ID is the same as that of `NoJobsTile`, so a test must tell the two apart by their text.
 */
export function NoAddressTile() {
  const { t } = useTranslation('jobVacancies');
  const navigation = useAppNavigation();
  return (
    <KsUiInfoTileEmptyState
      illustration={<Work width={60} height={60} />}
      title={t('homeTeaser.noAddress.title.value')}
      accessibilityLabelTitle={t('homeTeaser.noAddress.title.a11yLabel')}
      subSection={
        <KsUiLink
          textStyle={styles.link}
          accessibilityRole="button"
          accessibilityLabel={t('homeTeaser.noAddress.link.a11yLabel')}
          onPress={() => navigation.navigate('address')}
        >
          {t('homeTeaser.noAddress.link.value')}
        </KsUiLink>
      }
      {...tID('overview-screen.jobs.empty')}
    />
  );
}

export function JobraTile({
  count,
  modCentered,
  modAlt,
}: {
  count: number;
  modCentered: boolean;
  modAlt: boolean;
}) {
  const { t } = useTranslation('jobVacancies');
  const navigation = useAppNavigation();
  // The centred form splits its text over a title and a subtitle, and the spoken label joins the
  // two again so that neither is lost. The horizontal form has everything in one title and no
  // `subSection`.
  const texts = modCentered
    ? {
        title: t('homeTeaser.jobra.centered.title.value', { count }),
        accessibilityLabel: `${t('homeTeaser.jobra.centered.title.a11yLabel', { count })} ${t('homeTeaser.jobra.centered.subTitle.a11yLabel')}`,
        subSection: <Text style={styles.jobraSubtitle}>{t('homeTeaser.jobra.centered.subTitle.value')}</Text>,
      }
    : {
        title: t('homeTeaser.jobra.horizontal.value', { count }),
        accessibilityLabel: t('homeTeaser.jobra.horizontal.a11yLabel', { count }),
      };
  return (
    <KsUiInfoTilePressable
      {...texts}
      variant="large"
      modAlt={modAlt}
      modShadow={!modAlt}
      modCentered={modCentered}
      style={modCentered && styles.pair}
      iconType="custom"
      icon={
        <LogoBadge>
          <JOBRA width={30} height={30} />
        </LogoBadge>
      }
      onPress={() => navigation.navigate('job-vacancies-overview', { backLabel: t('overview.backLabel') })}
      {...tID('overview-screen.jobs')}
    />
  );
}

/**
 * Leaves the app for the tenant's own page, so it has the link role and an external icon.
 */
export function LocalJobsTile({ modCentered }: { modCentered: boolean }) {
  const { t } = useTranslation('jobVacancies');
  const { localJobs, dashboardLogo, app, IOS_APP_NAME } = config;
  // With `||`, an empty label also falls back to the translated title, which contains the app
  // name.
  const title = localJobs.label || t('homeTeaser.localJobs.title.value', { tenant: IOS_APP_NAME });
  // The app icon is used when no dashboard logo is set, or when the setting is the literal
  // 'app-icon', which is a marker and not an image source. If that leaves nothing, the badge stays
  // empty.
  const logo = dashboardLogo && dashboardLogo !== 'app-icon' ? dashboardLogo : app.icon;
  return (
    <KsUiInfoTilePressable
      // The space keeps the external icon apart from the text.
      title={`${title} `}
      accessibilityLabel={title}
      accessibilityRole="link"
      variant="large"
      modAlt
      modExternal
      modCentered={modCentered}
      style={modCentered && styles.pair}
      transformExternalIcon={Platform.OS === 'ios' ? { x: modCentered ? 6 : 0, y: 0.05 } : { x: 0, y: 0.1 }}
      iconType="custom"
      icon={
        <LogoBadge>
          {!!logo && <KsUiImage source={logo} contentFit="contain" style={styles.logo} />}
        </LogoBadge>
      }
      onPress={() => openOutside(localJobs.url)}
      {...tID('overview-screen.localJobs')}
    />
  );
}

/**
 * Gives logos the same surroundings whatever their own size: the `JOBRA` mark of 30 and a tenant
 * logo of `rem(3)` both sit in the middle of an equal white badge.
 */
const LogoBadge = ({ children }: { children: ReactNode }) => (
  <View style={[styles.badge, circle(rem(4.5))]}>{children}</View>
);

const styles = StyleSheet.create({
  // Keeps the logos of two tiles level.
  pair: { justifyContent: 'flex-start' },
  jobraSubtitle: { ...textStyles['body-xsmall'], ...textStyles.textCenter },
  link: { fontSize: textStyles['body-xsmall'].fontSize },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: rem(0.1),
    borderColor: colors['ks-border-color'],
    backgroundColor: colorsRaw['ks-white'],
  },
  logo: { width: rem(3), height: rem(3) },
});
