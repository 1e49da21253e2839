import { EmptyPage } from '@/components';
import { CultureSport90 } from '@/illustrations';
import { tID } from '@/shared/testId';

type Props = {
  title: string;
  /** The sentence of `body` and `link` shows only with `onPress`. */
  body?: string;
  link?: string;
  onPress?: () => void;
  testID?: string;
};

export function EmptyState({ title, body, link = '', onPress, testID }: Props) {
  return (
    <EmptyPage
      illustration={<CultureSport90 />}
      title={title}
      {...(onPress && { body, link: { label: link, onPress } })}
      bodyTestID={tID('no-results.paragraph', { testID }).testID}
      {...tID('no-results', { testID })}
    />
  );
}
