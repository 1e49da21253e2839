import { RichListItem } from './RichListItem';
import { ContactListItem } from './second';

const place = {
  icon: 'location',
  title: 'Stadhuis Korvaal',
  subtitle: 'Markt 1, 2300 Korvaal',
  isOpenIndicator: true,
  onPress: () => undefined,
} as const;

export default [
  { title: 'Open', render: () => <RichListItem {...place} isOpen localInfo="Open tot 17.00 uur" /> },
  {
    title: 'Gesloten',
    render: () => <ContactListItem {...place} localInfo="Gesloten, opent morgen om 9 uur" />,
  },
  {
    title: 'Verlaat de app',
    render: () => (
      <RichListItem {...place} isOpenIndicator={false} external icon="window-forward" title="Website" />
    ),
  },
  {
    title: 'Zonder icoon, zonder pijl',
    render: () => <ContactListItem title="Bibliotheek" showNavigationIcon={false} />,
  },
  { title: 'Uitgeschakeld', render: () => <RichListItem {...place} disabled isOpenIndicator={false} /> },
  {
    title: 'Lange tekst, bovenaan uitgelijnd',
    render: () => (
      <ContactListItem
        icon="question-mark"
        iconDark
        alignItems="flex-start"
        title="Een vraag voor de Kestrische overheid?"
        subtitle="Kunt u niet terecht bij uw gemeente met uw vraag? Neem contact op met de Kestrische overheid."
      />
    ),
  },
];
