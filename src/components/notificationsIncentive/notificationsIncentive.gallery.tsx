import { NotificationsIncentiveToast } from './NotificationsIncentiveToast';

const title = 'Mis de volgende afvalophaling niet';

export default [
  {
    title: 'Uitnodiging om meldingen aan te zetten',
    render: () => (
      <NotificationsIncentiveToast title={title} accessibilityLabel={title} onPressClose={() => undefined} />
    ),
  },
];
