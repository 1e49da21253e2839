import { ExampleScreen } from '@/kit/topBar/ExampleScreen';

import { FunctionalCarousel } from './FunctionalCarousel';
import { HeaderTiles } from './HeaderTiles';

const tiles = [
  { title: 'Nieuw verzoek', iconName: 'file-hand' as const },
  { title: 'Contacteer ons', iconName: 'chat-bubble-square-alert' as const },
];

export default [
  {
    title: 'De diensten van de gemeente',
    isFullWidth: true,
    render: () => (
      <ExampleScreen height={300}>
        <FunctionalCarousel />
      </ExampleScreen>
    ),
  },
  {
    title: 'Tegels onder een paginakop',
    isFullWidth: true,
    render: () => <HeaderTiles tiles={tiles} />,
  },
];
