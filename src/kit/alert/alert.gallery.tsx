import { useState } from 'react';
import { View } from 'react-native';

import { Button } from '@/kit/button/Button';

import { Alert, type AlertProps } from './Alert';
import { AlertFilled } from './AlertFilled';
import { AlertSimple } from './AlertSimple';
import { SecondAlert } from './second';

const press = () => undefined;

const messages = [
  ['error', 'Er ging iets mis bij het ophalen van uw dossiers'],
  ['warning', 'Er is geen internetverbinding'],
  ['info', 'Het loket is gesloten op maandag 12 januari'],
  ['accent', 'Foutje gezien?'],
  ['success', 'Uw document is bewaard'],
  ['alt', 'Deze dienst verhuist binnenkort'],
] as const;

const Each = (props: AlertProps) => (
  <View style={{ gap: 15 }}>
    {messages.map(([variant, title]) => (
      <Alert key={variant} variant={variant} title={title} {...props} />
    ))}
  </View>
);

function Closeable() {
  const [isOpen, setIsOpen] = useState(true);
  if (!isOpen) return <Button onPress={() => setIsOpen(true)}>Toon de melding</Button>;
  return (
    <Alert
      variant="success"
      title="Uw afspraak op het gemeentehuis is gemaakt"
      subtitle="U krijgt een bevestiging per e-mail."
      onPressClose={() => setIsOpen(false)}
      modShadow
    />
  );
}

export default [
  { title: 'Melding', render: () => <Each /> },
  {
    title: 'Met een ondertitel, een knop en een link',
    render: () => (
      <Alert
        title="Aanmelden mislukt"
        subtitle="Er ging iets mis bij het aanmelden. Probeer opnieuw."
        buttonProps={{ children: 'Meld u opnieuw aan', onPress: press }}
        linkProps={{ children: 'Neem contact op', onPress: press }}
      />
    ),
  },
  { title: 'Om te sluiten', render: () => <Closeable /> },
  { title: 'Zonder kader', render: () => <Alert modNaked variant="accent" title="Foutje gezien?" /> },
  {
    title: 'Met een schaduw',
    render: () => (
      <SecondAlert
        variant="warning"
        title="Tijdelijk probleem met het verzamelen van gegevens"
        subtitle="Er is een fout opgetreden. Gelieve later opnieuw te proberen"
        buttonProps={{ children: 'Probeer opnieuw', onPress: press }}
      />
    ),
  },
  {
    title: 'Tip',
    render: () => (
      <AlertSimple title="Een dringende, gevaarlijke situatie melden? Bel onmiddellijk de politie via het nummer 101." />
    ),
  },
  {
    title: 'Gevuld',
    render: () => (
      <View style={{ gap: 15 }}>
        <AlertFilled>Uw eBox is gekoppeld.</AlertFilled>
        {(['error', 'warning', 'info'] as const).map((variant) => (
          <AlertFilled key={variant} variant={variant} title="Uw eBox is niet meer gekoppeld">
            Koppel uw eBox opnieuw om uw documenten te zien.
          </AlertFilled>
        ))}
      </View>
    ),
  },
];
