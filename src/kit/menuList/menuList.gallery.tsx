import { KsUiBadge } from '@/kit/badge';
import { KsUiIcon } from '@/kit/icon';
import { SecondMark } from '@/kit/mark/second';

import { MenuList } from './MenuList';
import { MenuListItem } from './MenuListItem';
import { SecondMenuList, SecondMenuListItem } from './second';

const onPress = () => undefined;

export default [
  {
    title: 'Menulijst',
    render: () => (
      <MenuList
        menuItems={[
          { title: 'Mijn adres', icon: 'location', subtitle: 'Markt 1, 2300 Korvaal', onPress },
          { title: 'Afspraken', icon: 'calendar', onPress },
          { title: 'Privacyverklaring van de gemeente', icon: 'lock', external: true, onPress },
          {
            title: 'Restafval',
            subtitle: 'maandag 12 januari',
            badgeComponent: <KsUiBadge variant="success" icon="check" />,
            notificationIconComponent: <KsUiIcon name="alert-triangle" />,
            chevronIcon: false,
          },
        ]}
      />
    ),
  },
  {
    title: 'Met een stand of een aantal',
    render: () => (
      <>
        <MenuListItem
          title="eBox"
          iconComponent={<KsUiIcon name="paperclip" size={20} />}
          aside={
            <SecondMark variant="success" size="xsmall" textFont="regular">
              Gekoppeld
            </SecondMark>
          }
          onPress={onPress}
        />
        <SecondMenuListItem
          title="Uitleningen"
          external
          aside={<KsUiBadge variant="action" size="xsmall" text="3" />}
          onPress={onPress}
        />
      </>
    ),
  },
  { title: 'Laden', render: () => <MenuList loading /> },
  {
    title: 'Aan de rand',
    render: () => (
      <SecondMenuList
        fallbackIcon="folder"
        menuItems={[
          { label: 'Wonen en bouwen', onPress },
          { label: 'Mobiliteit', icon: 'bike', onPress },
        ]}
      />
    ),
  },
  {
    title: 'Naar buiten',
    render: () => <SecondMenuListItem title="Veelgestelde vragen" external onPress={onPress} />,
  },
];
