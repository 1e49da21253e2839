import { useState } from 'react';
import { View } from 'react-native';

import { Skeleton } from '@/kit/skeleton/Skeleton';
import { Text } from '@/platform/text';
import { textStyles } from '@/theme';

import { Accordion } from './Accordion';

const hours = ['09:00 - 10:00', '10:00 - 11:00', 'Enkel op afspraak, na een telefoontje met de dienst'];

function Hours() {
  const [open, setOpen] = useState<string | undefined>(hours[0]);
  return (
    <View style={{ gap: 10 }}>
      {hours.map((hour) => (
        <Accordion
          key={hour}
          title={hour}
          collapsed={hour !== open}
          onPress={(isClosed) => setOpen(isClosed ? hour : undefined)}
          subHeader={<Text style={textStyles['body-xsmall']}>2 plaatsen</Text>}
          modBorder
          modShadow
        >
          <Skeleton height={60} />
        </Accordion>
      ))}
    </View>
  );
}

export default [{ title: 'Uitklappaneel', render: () => <Hours /> }];
