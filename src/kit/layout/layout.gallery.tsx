import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/platform/text';

import { Column } from './Column';
import { Grid, type GridProps } from './Grid';
import { Layout } from './Layout';
import { Region } from './Region';

const Box = ({ children }: { children?: ReactNode }) => (
  <View style={{ borderWidth: 1, borderColor: '#8695a8', padding: 8 }}>
    <Text>{children}</Text>
  </View>
);

const Halves = (props: GridProps) => (
  <Grid {...props}>
    <Column size="ks-col--6-12" sizeSm="ks-col--4-12">
      <Box>Maandag</Box>
    </Column>
    <Column size="ks-col--3-12">
      <Box>9 uur</Box>
    </Column>
  </Grid>
);

export default [
  { title: 'Rooster: 6 (vanaf 400 punten 4) en 3 twaalfden', render: () => <Halves /> },
  { title: 'Rooster, gecentreerd', render: () => <Halves modCenter /> },
  { title: 'Rooster, van rechts naar links', render: () => <Halves modReversed /> },
  {
    title: 'Deel van een pagina',
    render: () => (
      <Region modAlt modMedium>
        <Layout>
          <Box>Nieuws</Box>
        </Layout>
      </Region>
    ),
  },
  {
    title: 'Deel van een pagina dat overloopt',
    render: () => (
      <Region modOverlap modChildLayout>
        <Box>Nieuws</Box>
      </Region>
    ),
  },
];
