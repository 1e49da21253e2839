import type { TextKey, Translate } from '@/i18n';

export type Label = { value: string; a11yLabel: string };

type ParentOf<Key> = Key extends `${infer Parent}.a11yLabel` ? Parent : never;
export type LabelKey = ParentOf<TextKey<'sport'>>;

/** A text of the catalogue together with its accessibility label. */
export const label = (t: Translate<'sport'>, key: LabelKey, values?: Record<string, string>): Label => ({
  value: t(`${key}.value` as TextKey<'sport'>, values),
  a11yLabel: t(`${key}.a11yLabel`, values),
});
