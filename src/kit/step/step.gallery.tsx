import { Step } from './Step';

export default [
  {
    title: 'Tijdlijn',
    render: () => (
      <>
        <Step
          date="12 januari 2026"
          title="Aanvraag ontvangen"
          body="<p>We hebben uw aanvraag goed ontvangen. U krijgt binnen <strong>tien werkdagen</strong> een antwoord.</p>"
          linkName="Bekijk uw aanvraag"
          linkUrl="https://korvaal.example/aanvraag"
        />
        <Step date="20 januari 2026" title="Dossier volledig" body="<p>Alle documenten zijn er.</p>" />
      </>
    ),
  },
  {
    title: 'Kleuren en vormen',
    render: () => (
      <>
        {(['accent', 'default', 'action', 'disabled', 'success', 'warning', 'error'] as const).map(
          (variant, index) => (
            <Step key={variant} variant={variant} number={index + 1} modRounded title={`Stap ${index + 1}`} />
          ),
        )}
        <Step title="Zonder datum of nummer" />
        <Step title="Zonder datum of nummer, rond" modRounded />
      </>
    ),
  },
];
