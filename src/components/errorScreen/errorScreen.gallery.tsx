import { ErrorScreen } from './ErrorScreen';

export default [
  {
    title: 'Met een nieuwe poging',
    render: () => (
      <ErrorScreen
        title="Er is een onverwachte fout opgetreden"
        subTitle="Er liep iets mis. Probeer even opnieuw of kom later nog eens terug."
        ctaLabel="Probeer opnieuw"
        ctaA11yLabel="Probeer opnieuw"
        callback={() => undefined}
      />
    ),
  },
  {
    title: 'Zonder',
    render: () => (
      <ErrorScreen
        title="Uw eBox-documenten zijn niet beschikbaar"
        subTitle="We werken aan een oplossing. Kom later nog eens terug."
      />
    ),
  },
];
