import { View } from 'react-native';

import { KsUiToast } from './KsUiToast';
import { ToastCard } from './ToastCard';

const press = () => undefined;

export default [
  {
    title: 'Korte melding',
    render: () =>
      (['info', 'success', 'warning', 'error', 'accent', 'default'] as const).map((type) => (
        <ToastCard key={type} type={type} message="Uw document is toegevoegd" onHide={press} />
      )),
  },
  {
    title: 'Blijft staan tot iemand ze sluit',
    render: () => (
      <ToastCard
        type="error"
        message="De afspraak kon niet gemaakt worden"
        subMessage="Het gekozen uur is intussen bezet. Kies een ander moment."
        closeable
        action={{ type: 'text', label: 'Bekijk de vrije uren', onPress: press }}
        onHide={press}
      />
    ),
  },
  {
    title: 'Met een knop',
    render: () => (
      <ToastCard
        type="accent"
        message="Het gemeentehuis is gesloten op vrijdag 2 januari"
        closeable
        action={{ type: 'button', label: 'Meer informatie', onPress: press }}
        onHide={press}
      />
    ),
  },
  {
    title: 'Bovenaan het scherm',
    render: () => (
      <View style={{ gap: 10 }}>
        {(['default', 'success', 'warning', 'error'] as const).map((type) => (
          <KsUiToast
            key={type}
            placement="top"
            type={type}
            message="De afspraak is gemaakt. U krijgt een bevestiging per e-mail."
            closeable
            onHide={press}
          />
        ))}
      </View>
    ),
  },
];
