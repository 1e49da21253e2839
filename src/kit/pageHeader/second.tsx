import { spacing } from '@/theme';

import { PageHeader, type PageHeaderProps } from './PageHeader';

/** The header of the app's pages, with more room above the title and less below it. */
export const SecondPageHeader = ({ wrapperStyle, ...props }: PageHeaderProps) => (
  <PageHeader
    backButtonSpacing={spacing['ks-spacing-normal']}
    wrapperStyle={[{ paddingTop: spacing['ks-spacing-small'] }, wrapperStyle]}
    {...props}
  />
);
