import { CategoryType } from '@/shared/enums';
import type { CategoryId, ReportCategory } from '@/shared/records/report';

export const hasChildren = ({ subCategories }: ReportCategory) => !!subCategories?.length;

export const findCategory = (categories: ReportCategory[] | undefined, id: CategoryId | undefined) =>
  categories?.find((category) => category.id === id);

/** How an external category is reported. Without a `url` its row still leads into the app. */
export function externalChannel({ type, fallback }: ReportCategory) {
  if (type !== CategoryType.EXTERNAL) return undefined;
  if (fallback?.startsWith('http')) return { kind: 'web', url: fallback } as const;
  return { kind: 'phone', url: fallback && `tel:${fallback}` } as const;
}

/** The main and sub category of a tree that leaves nothing to choose. The leaf must say so with an empty list. */
export function onlyChoice(categories: ReportCategory[] = []) {
  const main = categories.length === 1 ? categories[0] : undefined;
  const sub = main?.subCategories?.length === 1 ? main.subCategories[0] : undefined;
  return main && sub?.subCategories?.length === 0 ? { mainId: main.id, subId: sub.id } : undefined;
}
