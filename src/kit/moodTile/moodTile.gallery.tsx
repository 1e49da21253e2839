import { Link } from '@/kit/link/Link';

import { MoodTile } from './MoodTile';

export default [
  {
    title: 'Stemming',
    render: () => (
      <MoodTile icon="smiley-smile" title="Tevreden" subtitle="Over uw afspraak van 12 januari" />
    ),
  },
  {
    title: 'Lange tekst, met iets eronder',
    render: () => (
      <MoodTile
        icon="smiley-poker-face"
        title="Het wachten duurde langer dan ik had verwacht"
        subtitle="Over uw afspraak bij de dienst burgerzaken van 12 januari"
        footer={<Link size="small">Wijzig uw antwoord</Link>}
      />
    ),
  },
];
