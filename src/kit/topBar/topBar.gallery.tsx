import { SecondTopBar, SecondTopBarButton } from './second';
import { TopBar, type TopBarProps } from './TopBar';
import { TopBarButton } from './TopBarButton';

const screen = { navigation: { goBack() {} }, route: { params: { backLabel: 'Overzicht' } } };
const show = (options: TopBarProps['options']) =>
  function Shown() {
    return <SecondTopBar {...screen} options={options} />;
  };

export default [
  { title: 'Bovenbalk met alleen terug', render: show({ headerBackVisible: true }) },
  {
    title: 'Met titel en knop',
    render: show({
      headerBackVisible: true,
      title: 'Mijn brieven',
      headerRight: () => <SecondTopBarButton a11yLabel="Filter">Filter</SecondTopBarButton>,
    }),
  },
  {
    title: 'Met een lange titel',
    render: show({ headerBackVisible: true, title: 'Aanvragen en lopende dossiers van uw gemeente' }),
  },
  {
    title: 'Andere maten, bezig',
    render: () => (
      <TopBar
        {...screen}
        options={{
          headerBackVisible: true,
          title: 'Vacatures',
          headerRight: () => <TopBarButton loading a11yLabel="Deel" />,
        }}
      />
    ),
  },
  {
    title: 'Met een pictogram',
    render: show({
      headerLeft: () => <SecondTopBarButton icon="cross" a11yLabel="Sluiten" />,
      title: 'Delen',
      headerRight: () => <SecondTopBarButton icon="share" a11yLabel="Deel" />,
    }),
  },
];
