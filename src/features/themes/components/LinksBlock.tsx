/*
 * Merges two lists of links into one bulleted list in which each entry opens outside the app.
 */
import { StyleSheet } from 'react-native';

import { BulletList } from '@/components';
import { tID } from '@/shared/testId';
import { spacing, textStyles } from '@/theme';

import { ExternalLink } from './ExternalLink';

/**
 * Each `url` is also the React key, and both lists end up in one array, so a url should occur once
 * across the two.
 */
type Props = {
  /**
   * Test IDs count per list, so the first link here is `useful-link-0` and the first of the others
   * `app-link-0`.
   */
  lumexLinks?: { url: string; description: string }[];
  appLinks: { url: string; label: string }[];
};

/** The catalogue's links for a theme, then the tenant's own. */
export const LinksBlock = ({ lumexLinks = [], appLinks }: Props) => (
  <BulletList
    textStyle={[textStyles.paragraph, styles.row]}
    items={[
      ...lumexLinks.map(({ url, description }, index) => (
        <ExternalLink key={url} url={url} label={description} {...tID(`useful-link-${index}`)} />
      )),
      ...appLinks.map(({ url, label }, index) => (
        <ExternalLink key={url} url={url} label={label} {...tID(`app-link-${index}`)} />
      )),
    ]}
  />
);

const styles = StyleSheet.create({ row: { paddingVertical: spacing['ks-spacing-xxsmall'] } });
