import { Unauthorized } from './Unauthorized';
import { UnauthorizedIllustration } from './UnauthorizedIllustration';

export default [
  {
    title: 'Uitnodiging om aan te melden',
    render: () => (
      <Unauthorized
        title="Meld u aan om uw gegevens te zien"
        subtitle="U bent niet aangemeld. Daardoor ziet u uw persoonlijke gegevens niet."
      />
    ),
  },
  { title: 'Aanmelden is mislukt', render: () => <UnauthorizedIllustration /> },
];
