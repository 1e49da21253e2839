/*
 * Shows the course of a request as two dated steps with HTML bodies. The second also has a link,
 * so both forms can be compared.
 */
import { TimelineStep } from './TimelineStep';

export default [
  {
    title: 'Verloop van een aanvraag',
    render: () => (
      <>
        <TimelineStep
          date="2 maart 2026"
          title="Aanvraag ingediend"
          body="<p>We hebben uw aanvraag goed ontvangen.</p>"
        />
        <TimelineStep
          date="9 maart 2026"
          title="Extra documenten gevraagd"
          body="<p>Bezorg ons voor <strong>23 maart</strong> een kopie van de factuur.</p>"
          linkName="Voeg de factuur toe"
          linkUrl="https://korvaal.example/aanvraag"
        />
      </>
    ),
  },
];
