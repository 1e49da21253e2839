import { Divider } from './Divider';

export default [
  { title: 'Lijn', render: () => <Divider verticalSpacing="xsmall" /> },
  { title: 'Schuine streepjes', render: () => <Divider style="diagonal-stripes" /> },
  {
    title: 'Schuine streepjes, 100 breed',
    render: () => <Divider style="diagonal-stripes" diagonalStripesWidth={100} />,
  },
];
