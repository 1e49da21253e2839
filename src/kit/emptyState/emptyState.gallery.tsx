import { YourData } from '@/illustrations';
import { Button } from '@/kit/button/Button';

import { EmptyState } from './EmptyState';

const press = () => undefined;

export default [
  {
    title: 'Nog niets toegevoegd',
    render: () => (
      <EmptyState
        illustration={<YourData />}
        title="U hebt nog geen kaarten"
        body="Voeg uw klantenkaarten toe, dan hebt u ze altijd bij de hand."
        actionText="Kaart toevoegen"
        onPress={press}
      />
    ),
  },
  {
    title: 'Met een tweede actie',
    render: () => (
      <EmptyState
        title="U hebt nog geen documenten"
        actionText="Document toevoegen"
        buttonVariant="primary"
        onPress={press}
      >
        <Button variant="naked" modNakedAction onPress={press}>
          Meer informatie
        </Button>
      </EmptyState>
    ),
  },
];
