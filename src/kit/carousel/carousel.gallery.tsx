import { Carousel } from './Carousel';

const items = ['Sportclubs', 'Zwembaden', 'Speelpleinwerking en vakantieopvang', 'Jeugdhuizen'].map(
  (title) => ({
    title,
  }),
);

export default [
  {
    title: 'Carrousel',
    render: () => <Carousel items={items} link={{ content: 'Alle sportclubs' }} />,
  },
  {
    title: 'De link bovenaan',
    render: () => <Carousel items={items} link={{ content: 'Alle sportclubs' }} linkPosition="header" />,
  },
];
