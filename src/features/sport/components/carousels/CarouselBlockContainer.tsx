import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConnectionAlert, KsUiCarousel, KsUiLoader, KsUiTitle } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiLink } from '@/kit/core';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import type { DisplayVariant } from '../../displayVariant';
import type { Label } from '../../texts';
import { blockStyles } from '../styles';

/** Above this font scale the header's link may move below the title. */
const WRAPPING_MULTIPLIER = 1.3;

export type BlockLink = Label & { onPress: () => void; position: 'header' | 'footer' };

export type BlockProps = {
  title: Label;
  /** Shows only while there are items. */
  link?: BlockLink;
  variant?: DisplayVariant;
  emptyComponent?: ReactNode;
  footerContent?: ReactNode;
  isLastContainer?: boolean;
  testID?: string;
};

type Props<Item> = BlockProps & { items?: Item[]; itemRenderer: (item: Item) => ReactNode };

/** A titled carousel with its loading, error and empty states. */
export function CarouselBlockContainer<Item>(props: Props<Item>) {
  const { title, items = [], variant = 'data', footerContent, testID } = props;
  const { t } = useTranslation();
  const mayWrap = useFontSizeMultiplier() > WRAPPING_MULTIPLIER;
  const link = items.length > 0 ? props.link : undefined;
  const id = (part: string) => tID(`carousel-block-container.${part}`, { testID });

  return (
    <View style={[blockStyles.plain, styles.block, !props.isLastContainer && styles.gapBelow]}>
      <View style={[blockStyles.inset, styles.header, mayWrap && styles.wrapping]}>
        <View style={styles.title}>
          <KsUiTitle variant="h4" accessibilityLabel={title.a11yLabel} {...id('heading')}>
            {title.value}
          </KsUiTitle>
        </View>
        {link?.position === 'header' && <MoreLink link={link} />}
      </View>
      {variant === 'loading' && <KsUiLoader message={t('general.loading')} {...id('loader')} />}
      {variant === 'error' && <ConnectionAlert subject={title.value} {...tID('error', { testID })} />}
      {variant === 'data' &&
        (items.length > 0 ? (
          <KsUiCarousel
            items={items}
            itemRenderer={props.itemRenderer}
            contentStyle={blockStyles.inset}
            testID={testID}
          />
        ) : (
          <View style={blockStyles.inset}>{props.emptyComponent}</View>
        ))}
      {link?.position === 'footer' && (
        <View style={[blockStyles.inset, styles.footer, styles.atEnd]}>
          <MoreLink link={link} {...id('footer')} />
        </View>
      )}
      {!!footerContent && <View style={[blockStyles.inset, styles.footer]}>{footerContent}</View>}
    </View>
  );
}

function MoreLink({ link, testID }: { link: BlockLink; testID?: string }) {
  return (
    <KsUiLink
      modBold
      size="small"
      modTextDecoration={false}
      accessibilityRole="button"
      accessibilityLabel={link.a11yLabel}
      onPress={link.onPress}
      testID={testID}
    >
      {link.value}
    </KsUiLink>
  );
}

const styles = StyleSheet.create({
  block: { paddingVertical: spacing['ks-spacing-small'] },
  gapBelow: { marginBottom: spacing['ks-spacing-xsmall'] },
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: spacing['ks-spacing-small'],
  },
  wrapping: { flexWrap: 'wrap', marginBottom: spacing['ks-spacing-xsmall'] },
  title: { flexShrink: 1 },
  footer: { marginTop: spacing['ks-spacing-small'] },
  atEnd: { alignItems: 'flex-end' },
});
