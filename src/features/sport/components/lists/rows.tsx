import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiAnnotation, KsUiContainer, KsUiDivider, KsUiMenuListItem, KsUiPill } from '@/components';
import { useTranslation } from '@/i18n';
import type { SportClub } from '@/shared/records/sport';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import { addressFormatter, branchLine, clubLabel, locationLabel } from '../../descriptions';
import type { SportLocation } from '../../records';
import { LocationLines } from '../LocationLines';
import { blockStyles } from '../styles';

type Props = {
  title: string;
  accessibilityLabel?: string;
  subSection?: ReactNode;
  onPress: () => void;
  testID: string;
};

export function ListItem({ testID, ...row }: Props) {
  return (
    <KsUiContainer style={blockStyles.inset}>
      <KsUiMenuListItem {...row} {...tID('list-item', { testID })} />
      <KsUiDivider />
    </KsUiContainer>
  );
}

export function SportClubItem({ club, onPress }: { club: SportClub; onPress: (club: SportClub) => void }) {
  const { t } = useTranslation('sport');
  const branches = branchLine(club);
  return (
    <ListItem
      title={club.name}
      accessibilityLabel={clubLabel(t, club)}
      subSection={
        <>
          {!!branches && <KsUiAnnotation>{branches}</KsUiAnnotation>}
          {club.isGSport && (
            <View style={styles.pill}>
              <KsUiPill title={t('common.gSportClub')} />
            </View>
          )}
        </>
      }
      onPress={() => onPress(club)}
      testID="sport-club.list"
    />
  );
}

export function SportLocationItem({
  location,
  onPress,
}: {
  location: SportLocation;
  onPress: (location: SportLocation) => void;
}) {
  const { name, type, address } = location;
  return (
    <ListItem
      title={name}
      accessibilityLabel={locationLabel(location)}
      subSection={<LocationLines type={type} address={address && addressFormatter(address)} />}
      onPress={() => onPress(location)}
      testID="sport-locations.list"
    />
  );
}

const styles = StyleSheet.create({
  pill: { alignItems: 'flex-start', marginTop: spacing['ks-spacing-xxsmall'] },
});
