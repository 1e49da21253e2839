/*
 * Shows the teasers and their section in the gallery with two sample items, one with short and one
 * with long texts. The examples cover items with and without a picture, both card sizes, and a
 * section with and without teasers.
 */
import { View } from 'react-native';

import { Uit } from '@/illustrations';
import { Text } from '@/platform/text';

import { NewsTeaser } from './NewsTeaser';
import { Teaser } from './Teaser';
import { TeaserSection } from './TeaserSection';

/**
 * The SVG must be encoded, because a bare # in its colours would start the fragment of the URL and
 * cut off the picture.
 */
const photo =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="200"><rect width="300" height="200" fill="#a1beec"/><circle cx="230" cy="60" r="28" fill="#ffe615"/><path d="M0 200 90 90l60 70 50-50 100 90z" fill="#238000"/></svg>',
  );
const market = {
  title: 'Kerstmarkt op het Lindeplein',
  subtitle: 'Zaterdag 20 december van 14:00 tot 22:00',
  onPress: () => undefined,
};
/**
 * The long title shows how the texts wrap.
 */
const works = {
  title: 'De Kerkstraat is afgesloten voor werken aan de riolering en de voetpaden',
  subtitle: 'Tot en met 30 januari',
  onPress: () => undefined,
};

export default [
  {
    title: 'Items met en zonder foto',
    render: () => (
      <>
        <Teaser {...market} image={photo} />
        <Teaser {...works} subSection={<Text>Omleiding via de Lindelaan</Text>} modNoDivider />
      </>
    ),
  },
  { title: 'Grote kaart', render: () => <NewsTeaser {...works} image={photo} modNoDivider /> },
  {
    title: 'Middelgrote kaart',
    // The fixed width stands in for a narrow column, which modStacked makes the card fill.
    render: () => (
      <View style={{ width: 240 }}>
        <NewsTeaser {...market} image={photo} modSizeM modStacked modNoDivider />
      </View>
    ),
  },
  {
    title: 'Blok',
    // The title after the spread replaces the one in market, and the subtitle stays.
    render: () => (
      <TeaserSection title="UiT in uw buurt" logo={<Uit />} linkVisibility titleLink="Meer evenementen">
        <Teaser {...market} image={photo} />
        <Teaser {...market} title="Nieuwjaarsconcert" />
      </TeaserSection>
    ),
  },
  {
    title: 'Blok zonder items',
    // Without linkVisibility the link stays away, even though titleLink is given.
    render: () => (
      <TeaserSection title="Nieuws" titleLink="Meer nieuws">
        <Text>Er zijn momenteel geen nieuwsberichten</Text>
      </TeaserSection>
    ),
  },
];
