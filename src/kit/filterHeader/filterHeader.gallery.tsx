import { Link } from '@/kit/link/Link';

import { FilterHeader } from './FilterHeader';
import { FilterList } from './FilterList';
import { ModalHeader } from './ModalHeader';

const none = () => {};

export default [
  {
    title: 'Bovenkant van een filtervenster',
    render: () => <FilterHeader onPressClose={none} onPressClear={none} />,
  },
  {
    title: 'Bovenkant van een ander venster',
    render: () => (
      <ModalHeader
        headerLeft={<Link accessibilityLabel="Terug">Terug</Link>}
        headerRight={<Link accessibilityLabel="Annuleer">Annuleer</Link>}
      />
    ),
  },
  {
    title: 'Actieve filters',
    isFullWidth: true,
    render: () => (
      <FilterList
        items={[
          { label: 'Sport', onDelete: none },
          { label: 'Deze week', onDelete: none },
          { label: 'Gratis' },
        ]}
        onClear={none}
      />
    ),
  },
];
