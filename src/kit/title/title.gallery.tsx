import { View } from 'react-native';

import { useKsUiContext } from '@/kit/context';

import { SectionTitle } from './SectionTitle';
import { Title } from './Title';

function OnBrandColor() {
  return (
    <View style={{ backgroundColor: useKsUiContext().colors.primary, padding: 15 }}>
      <Title variant="h3" modColorConfig modNoSpaceBottom>
        Mijn profiel
      </Title>
    </View>
  );
}

export default [
  {
    title: 'Titels',
    render: () =>
      (['h1', 'h2', 'h3', 'h4', 'h5', 'h6'] as const).map((variant) => (
        <Title key={variant} variant={variant}>
          Afspraken en meldingen
        </Title>
      )),
  },
  {
    title: 'Met een lijn',
    render: () => (
      <Title variant="h3" modBorder>
        Afvalkalender
      </Title>
    ),
  },
  {
    title: 'Bij grote tekst schuift de titel',
    render: () => <Title enableFontScaleScrollView>Evenementenkalender</Title>,
  },
  { title: 'Op de kleur van de gemeente', render: () => <OnBrandColor /> },
  {
    title: 'Titel boven een groep en boven een veld',
    render: () => (
      <>
        <SectionTitle modMarginBottom>Deze week</SectionTitle>
        <SectionTitle modFormField>E-mailadres</SectionTitle>
      </>
    ),
  },
];
