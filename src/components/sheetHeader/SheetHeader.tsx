import { useTranslation } from '@/i18n';
import type { LinkProps } from '@/kit/link/Link';
import { KsUiLink, KsUiModalHeader, KsUiTitle } from '@/kit/second';
import type { TitleProps } from '@/kit/title/Title';

type HeaderLinkProps = Pick<LinkProps, 'icon' | 'textStyle' | 'testID'> & {
  label: string;
  a11yLabel?: string;
  onPress: () => void;
};

/** A text button in a modal's header. */
export const HeaderLink = ({ label, a11yLabel = label, ...link }: HeaderLinkProps) => (
  <KsUiLink
    {...link}
    modIconBefore={!!link.icon}
    modTextDecoration={false}
    accessibilityRole="button"
    accessibilityLabel={a11yLabel}
  >
    {label}
  </KsUiLink>
);

/** The label and icon of a "Terug" link. */
export function useBackLink() {
  const { t } = useTranslation();
  return {
    label: t('general.back.title'),
    a11yLabel: t('general.back.a11yLabel'),
    icon: 'nav-left',
  } as const;
}

type Props = {
  title?: string;
  titleProps?: Pick<TitleProps, 'variant' | 'numberOfLines' | 'accessibilityLabel' | 'testID'>;
  left?: HeaderLinkProps;
  right?: HeaderLinkProps;
  testID?: string;
};

/** The header of a full-screen modal: a centred title between two optional links. */
export const SheetHeader = ({ title, titleProps, left, right, testID }: Props) => (
  <KsUiModalHeader
    headerLeftSize="ks-col--3-12"
    titleSize="ks-col--6-12"
    headerRightSize="ks-col--3-12"
    headerLeft={left && <HeaderLink {...left} />}
    headerRight={right && <HeaderLink {...right} />}
    title={
      !!title && (
        <KsUiTitle variant="h5" align="center" modNoSpaceBottom {...titleProps}>
          {title}
        </KsUiTitle>
      )
    }
    testID={testID}
  />
);
