/*
 * Draws the rows of the sport lists. withPress first adds an onPress to a copy of each record, and
 * the two render functions then map such a record to a ListItem, which adds the inset and the
 * divider. A list must therefore get its data through withPress, or its rows have no press
 * handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiAnnotation, KsUiContainer, KsUiDivider, KsUiMenuListItem, KsUiPill } from '@/components';
import { translate } from '@/i18n';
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

/**
 * testID is split off from the other props because it reaches the menu item through tID rather
 * than as a plain prop.
 */
export function ListItem({ testID, ...row }: Props) {
  return (
    <KsUiContainer style={blockStyles.inset}>
      <KsUiMenuListItem {...row} {...tID('list-item', { testID })} />
      <KsUiDivider />
    </KsUiContainer>
  );
}

export type Row<Item> = { item: Item & { onPress: () => void } };

/** Prepares records for the row renderers below. */
export const withPress = <Item extends object>(items: Item[] | undefined, open: (item: Item) => void) =>
  (items ?? []).map((item) => ({ ...item, onPress: () => open(item) }));

/**
 * Runs as a list's renderItem, not as a component, so it must stay free of hooks; translate is
 * used here in place of useTranslation.
 */
export function renderSportClubItem({ item: club }: Row<SportClub>) {
  // Empty when the club has no branches. The !! below turns that empty string into false, as React
  // Native wants strings inside a text component.
  const branches = branchLine(club);
  return (
    <ListItem
      title={club.name}
      accessibilityLabel={clubLabel(club)}
      subSection={
        <>
          {!!branches && <KsUiAnnotation>{branches}</KsUiAnnotation>}
          {club.isGSport && (
            <View style={styles.pill}>
              <KsUiPill title={translate('sport:common.gSportClub')} />
            </View>
          )}
        </>
      }
      onPress={club.onPress}
      testID="sport-club.list"
    />
  );
}

export function renderSportLocationItem({ item: location }: Row<SportLocation>) {
  const { name, type, address } = location;
  return (
    <ListItem
      title={name}
      accessibilityLabel={locationLabel(location)}
      subSection={<LocationLines type={type} address={address && addressFormatter(address)} />}
      onPress={location.onPress}
      testID="sport-locations.list"
    />
  );
}

const styles = StyleSheet.create({
  pill: { alignItems: 'flex-start', marginTop: spacing['ks-spacing-xxsmall'] },
});
