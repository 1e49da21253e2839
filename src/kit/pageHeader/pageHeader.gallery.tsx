import { KsUiIcon } from '@/kit/icon';
import { SecondTopBarButton } from '@/kit/topBar/second';

import { PageHeader } from './PageHeader';
import { SecondPageHeader } from './second';

export default [
  { title: 'Paginakop', render: () => <SecondPageHeader title="Sport in uw buurt" titleVariant="h1" /> },
  {
    title: 'Onder een terugknop, met ondertitel',
    render: () => (
      <SecondPageHeader
        title="Turnkring De Korenbloem"
        titleVariant="h1"
        subTitle="Gymnastiek voor kinderen en volwassenen"
        subTitleAccessibilityLabel="Gymnastiek voor kinderen en volwassenen"
        modBackButton
      />
    ),
  },
  {
    title: 'Met logo en knop',
    render: () => (
      <SecondPageHeader
        title="Brievenbus"
        titleVariant="h1"
        logo={<KsUiIcon name="alarm" size={30} />}
        headerRight={<SecondTopBarButton a11yLabel="Filter">Filter</SecondTopBarButton>}
      />
    ),
  },
  { title: 'Andere maten', render: () => <PageHeader title="Mijn jobvoorkeuren" modBackButton /> },
];
