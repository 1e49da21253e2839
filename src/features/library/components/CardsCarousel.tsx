/*
 * Shows one pressable card per account in a snapping row, with a skeleton card while the accounts
 * load. The selection is not kept here: it is worked out from the props on each render, and both a
 * swipe and a press only report an account id through `onChange`. The parent has to pass that id
 * back for the row to follow. The skeleton and the real cards share the same frame and page width,
 * so the layout holds still when the accounts arrive.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import {
  KsUiIcon,
  KsUiSkeleton,
  KsUiSpacing,
  KsUiTitle,
  Pressable,
  SnapCarousel,
  useKsUiContext,
} from '@/components';
import { LANDSCAPE_WIDTH } from '@/config';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import type { LibraryAccount } from '@/store';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

import { formatDay, holderName, selectedIndex } from '../accounts';

type Props = {
  accounts: LibraryAccount[];
  /** The row also follows later changes of it. */
  initialSelectedAccountId?: number;
  /**
   * Gets the id of the account, not its position. A page index without an account is dropped
   * before it gets here.
   */
  onChange: (accountId: number) => void;
  /**
   * Controls only the skeleton. The row depends on `accounts` being filled, so an empty list that
   * is not loading leaves just the band.
   */
  loading: boolean;
  testID?: string;
};

/**
 * Each page pads its card with half of this on both sides, which puts neighbouring cards one whole
 * gap apart.
 */
const GAP = spacing['ks-spacing-xsmall'];

/** The membership cards, over a band that continues the page header. */
export function CardsCarousel({ accounts, initialSelectedAccountId, onChange, loading, testID }: Props) {
  const index = selectedIndex(accounts, initialSelectedAccountId);
  const { primary } = useKsUiContext().colors;
  // The window width is capped first, so that cards stop growing on wide screens. `GAP` is added
  // because the page's own padding takes it off again: the card itself ends up exactly `rem(6)`
  // narrower than the capped width.
  const pageWidth = Math.min(useWindowDimensions().width, LANDSCAPE_WIDTH) - rem(6) + GAP;
  return (
    <View style={styles.carousel} testID={testID}>
      <View style={[styles.band, { backgroundColor: primary }]} />
      {loading && (
        <View aria-busy style={[styles.page, styles.placeholder, { width: pageWidth }]}>
          <Card>
            <KsUiSkeleton width="90%" height={20} />
            <KsUiSpacing size="normal" />
            <View style={styles.bars}>
              <KsUiSkeleton width="60%" />
              <KsUiSkeleton width="50%" />
              <KsUiSkeleton width="65%" />
            </View>
          </Card>
        </View>
      )}
      {accounts.length > 0 && (
        <SnapCarousel
          index={index}
          onIndexChange={(page) => accounts[page] && onChange(accounts[page].id)}
          pageWidth={pageWidth}
          dots={{ restOpacity: 0.4, style: styles.dots }}
          style={styles.row}
        >
          {accounts.map((account, page) => (
            <AccountCard
              key={account.id}
              account={account}
              isSelected={page === index}
              onPress={() => onChange(account.id)}
              {...tID('card', { testID })}
            />
          ))}
        </SnapCarousel>
      )}
    </View>
  );
}

/**
 * `isSelected` only sets `aria-current`; the card looks the same either way.
 */
type CardProps = { account: LibraryAccount; isSelected: boolean; onPress: () => void; testID?: string };

function AccountCard({ account, isSelected, onPress, testID }: CardProps) {
  const { t } = useTranslation('culture');
  // The library name is cut after two lines, but large text lifts that limit so that the name
  // stays readable.
  const isTextLarge = useIsTextLarge();
  const { library, barcode } = account;
  const date = formatDay(account.expirationDate);
  // An empty date is passed on as it is, so the prefix never stands alone. Trimming the translated
  // prefix leaves exactly one space before the date. The aria label filters out empty parts too,
  // so a card without a date is read as name, holder and barcode, without a trailing comma.
  const validity = date && `${t('library.memberships.validUntil.value').trimEnd()} ${date}`;
  return (
    <Pressable
      role="button"
      aria-label={[library.name, holderName(account), barcode, validity].filter(Boolean).join(', ')}
      aria-current={isSelected}
      onPress={onPress}
      style={styles.page}
      testID={testID}
    >
      <Card>
        <KsUiTitle variant="h5" numberOfLines={isTextLarge ? undefined : 2} testID={testID}>
          {library.name}
        </KsUiTitle>
        <View style={styles.holder}>
          <Text style={textStyles.paragraph} {...tID('name', { testID })}>
            {holderName(account)}
          </Text>
          <Text style={[textStyles['body-xsmall'], styles.grey]} {...tID('number', { testID })}>
            {barcode}
          </Text>
          <Text style={[textStyles['body-xxsmall'], styles.grey]} {...tID('date', { testID })}>
            {validity}
          </Text>
        </View>
      </Card>
    </Pressable>
  );
}

/**
 * The frame is hidden from screen readers because the pressable around it already speaks the same
 * texts as one label. Anything added inside a card must therefore be added to that label as well.
 */
function Card({ children }: { children: ReactNode }) {
  // Large text needs the card's whole width.
  const isTextLarge = useIsTextLarge();
  return (
    <View aria-hidden style={styles.card}>
      <View style={styles.texts}>{children}</View>
      {!isTextLarge && <KsUiIcon name="de-bib" size={44} color={colorsRaw['ks-faded-red']} />}
    </View>
  );
}

/**
 * The band lies behind the cards and is as high as the carousel's minimum, so a card of at least
 * `rem(16.5)` extends past its `rem(6.3)`. In the card, `texts` stretches to the full height,
 * which gives the automatic top margin of `holder` the room to push the holder's details to the
 * bottom.
 */
const styles = StyleSheet.create({
  carousel: { minHeight: rem(6.3) },
  band: { position: 'absolute', top: 0, right: 0, left: 0, height: rem(6.3) },
  row: { width: '100%', maxWidth: LANDSCAPE_WIDTH, alignSelf: 'center' },
  dots: { marginBottom: -spacing['ks-spacing-small'] },
  page: { flexGrow: 1, paddingHorizontal: GAP / 2 },
  placeholder: { alignSelf: 'center' },
  bars: { gap: spacing['ks-spacing-xxsmall'] },
  card: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: GAP,
    minHeight: rem(16.5),
    padding: spacing['ks-spacing-small'],
    borderWidth: rem(0.1),
    borderColor: colorsRaw['ks-mischka'],
    borderRadius: rem(0.5),
    backgroundColor: colorsRaw['ks-white'],
  },
  texts: { flex: 1, alignSelf: 'stretch' },
  holder: { marginTop: 'auto', gap: rem(0.2) },
  grey: { color: colorsRaw['ks-pale-sky'] },
});
