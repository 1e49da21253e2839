import { Admissions, Attests } from '@/illustrations';

import { EmptyPage } from './EmptyPage';
import { SignedOutPage } from './SignedOutPage';

export default [
  {
    title: 'Niets gevonden',
    render: () => (
      <EmptyPage
        illustration={<Attests />}
        title="Er zijn geen attesten beschikbaar"
        body="Pas de filter aan of"
        link={{ label: 'wis alle filters', onPress: () => undefined }}
      />
    ),
  },
  {
    title: 'Niet aangemeld',
    render: () => (
      <SignedOutPage
        illustration={<Admissions />}
        title="Meld u aan om uw toelatingen te zien"
        body="U bent niet aangemeld. Daardoor ziet u geen toelatingen."
      />
    ),
  },
];
