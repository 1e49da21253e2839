import { useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { SecondTopBarButton } from '@/kit/topBar/second';

import { PageHeader } from './PageHeader';
import { SecondPageHeader } from './second';

const Logo = () => (
  <KsUiIcon name="alarm" size={30} color={useKsUiContext().themeAwareColors['ks-accent-text-color']} />
);

export default [
  {
    title: 'Paginakop',
    render: () => <SecondPageHeader title="Sport in uw buurt" titleVariant="h1" modColorConfig />,
  },
  {
    title: 'Onder een terugknop, met ondertitel',
    render: () => (
      <SecondPageHeader
        title="Turnkring De Korenbloem"
        titleVariant="h1"
        subTitle="Gymnastiek voor kinderen en volwassenen"
        subTitleAccessibilityLabel="Gymnastiek voor kinderen en volwassenen"
        modBackButton
        modColorConfig
      />
    ),
  },
  {
    title: 'Met logo en knop',
    render: () => (
      <SecondPageHeader
        title="Brievenbus"
        titleVariant="h1"
        logo={<Logo />}
        headerRight={<SecondTopBarButton a11yLabel="Filter">Filter</SecondTopBarButton>}
        modColorConfig
      />
    ),
  },
  {
    title: 'Andere maten',
    render: () => <PageHeader title="Mijn jobvoorkeuren" modBackButton modColorConfig />,
  },
];
