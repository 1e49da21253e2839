import { LoaderBox } from './LoaderBox';

export default [
  { title: 'Laden', render: () => <LoaderBox /> },
  { title: 'In het midden van een hoger vak', render: () => <LoaderBox height={140} /> },
];
