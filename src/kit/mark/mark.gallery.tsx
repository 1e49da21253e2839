import { Link } from '@/kit/link/Link';

import { Mark } from './Mark';

const variants = ['accent', 'error', 'info', 'warning', 'success', 'naked'] as const;

export default [
  {
    title: 'Gemarkeerde tekst',
    render: () =>
      variants.map((variant) => (
        <Mark key={variant} variant={variant}>
          Er ging iets mis bij het aanmelden. Probeer het later opnieuw.
        </Mark>
      )),
  },
  {
    title: 'Een lang woord, dat bij grote tekst afbreekt',
    render: () => <Mark variant="success">Uw omgevingsvergunningsaanvraag is ingediend</Mark>,
  },
  {
    title: 'Klein, met een vet woord en een nieuwe regel',
    render: () => (
      <Mark size="xsmall" textFont="regular" boldWords={[1]}>
        {'Nog 3 dienstencheques\nGeldig tot 31 december'}
      </Mark>
    ),
  },
  {
    title: 'Met een link in de tekst',
    render: () => (
      <Mark
        variant="info"
        textFont="regular"
        inlineLink={
          <Link modInline accessibilityLabel="filters">
            filters
          </Link>
        }
      >
        {'Vul je gemeente in bij de {{link}} om na te gaan wat ze extra aanbiedt.'}
      </Mark>
    ),
  },
  {
    title: 'Een link in plaats van twee woorden',
    render: () => (
      <Mark
        inlineLink={{
          component: (
            <Link modInline onPress={() => undefined}>
              uw profiel
            </Link>
          ),
          startPositionIndex: 4,
          isReplacing: true,
          replaceCounter: 2,
        }}
      >
        Pas uw adres in uw profiel aan.
      </Mark>
    ),
  },
  {
    title: 'Helemaal een link',
    render: () => (
      <Mark
        linkProps={{
          icon: 'external',
          iconPosition: 'after',
          accessibilityHint: 'opent in een nieuw scherm',
        }}
      >
        Meld foutieve of onvolledige gegevens
      </Mark>
    ),
  },
];
