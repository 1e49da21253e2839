import { spacing } from '@/theme';

import { PageHeader, type PageHeaderProps } from './PageHeader';

/** The page header with more padding above the title and less below it. */
export const SecondPageHeader = ({ wrapperStyle, ...props }: PageHeaderProps) => (
  <PageHeader
    backButtonSpacing={spacing['ks-spacing-normal']}
    wrapperStyle={[{ paddingTop: spacing['ks-spacing-small'] }, wrapperStyle]}
    {...props}
  />
);
