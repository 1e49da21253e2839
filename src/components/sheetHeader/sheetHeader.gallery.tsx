import { SheetHeader, useBackLink } from './SheetHeader';

const press = () => undefined;

const WithBackLink = () => (
  <SheetHeader
    title="Contactgegevens van uw gemeente"
    left={{ ...useBackLink(), onPress: press }}
    right={{ label: 'Annuleer', onPress: press }}
  />
);

export default [
  {
    title: 'Titel en één link',
    render: () => <SheetHeader title="Nieuwe kaart" right={{ label: 'Sluiten', onPress: press }} />,
  },
  { title: 'Lange titel tussen twee links', render: () => <WithBackLink /> },
];
