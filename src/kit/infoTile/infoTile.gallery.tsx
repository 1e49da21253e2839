/*
 * Lists examples of the info tiles and the empty-state tile for a gallery. Each entry pairs a
 * title with a `render` function, so its elements are only created when that function is called.
 * Most entries go through `Each`, which shows one set of props in the three variants; the others
 * build their own layout.
 */
import { View } from 'react-native';

import { KsUiIcon } from '@/kit/icon';
import { Link } from '@/kit/link/Link';

import { EmptyStateTile } from './EmptyStateTile';
import { InfoTile, type InfoTileProps, InfoTilePressable } from './InfoTile';
import { SecondInfoTilePressable } from './second';

/**
 * Has no effect, so pressing an example leaves the gallery as it is.
 */
const press = () => undefined;

/**
 * The props are spread last, so an example can replace the title. One that passed its own
 * `variant` would get three equal tiles.
 */
const Each = (props: InfoTileProps) => (
  <View style={{ gap: 10 }}>
    {(['small', 'large', 'xlarge'] as const).map((variant) => (
      <InfoTile key={variant} variant={variant} title="Volgende ophaling van restafval" {...props} />
    ))}
  </View>
);

export default [
  {
    title: 'Extern pictogram verschoven',
    // In `TileTitle` an `x` of 3 takes the place of the 6 for a centred title, and a `y` of 0.1
    // lowers the icon by a tenth of the small font size.
    render: () => (
      <InfoTile title="Werken bij Korvaal" modCentered modExternal transformExternalIcon={{ x: 3, y: 0.1 }} />
    ),
  },
  {
    title: 'Infotegel',
    render: () => <Each subtitle="maandag 12 januari" badgeProps={{ variant: 'action', icon: 'calendar' }} />,
  },
  {
    title: 'Om op te drukken, met een stip en een schaduw',
    // In `Tile` the dot is inset by 15 for the large variant and by 10 for the other two, so this
    // entry covers both cases.
    render: () => <Each onPress={press} modShadow modShowIndicator titleSize="medium" />,
  },
  {
    title: 'Waarschuwing',
    // `iconType` is needed here, as the default 'badge' would ignore `iconName`.
    render: () => <Each status="warning" iconType="normal" iconName="alert-triangle" />,
  },
  {
    title: 'Gecentreerd, leidt naar buiten',
    // Without `transformExternalIcon`, this covers the default icon offset of a centred title.
    render: () => (
      <Each
        modCentered
        modExternal
        accessibilityHint="opent in een nieuw scherm"
        onPress={press}
        modHighlight
      />
    ),
  },
  {
    title: 'Op één regel',
    // Covers the layout in which the subtitle shares the title's line and takes over its size.
    render: () => <Each modHorizontal iconType="normal" iconName="pin" subtitle="2 km" />,
  },
  { title: 'Laden', render: () => <Each modLoading modAlt /> },
  {
    title: 'Stapel kaarten',
    // The fixed width of 152 keeps both stacks narrow. The second passes an array of badges, which
    // `TilePicture` draws overlapping.
    render: () => (
      <View style={{ flexDirection: 'row', gap: 20 }}>
        <View style={{ width: 152 }}>
          <InfoTilePressable title="Bibliotheekkaarten" modStacked stackedCardCount={3} />
        </View>
        <View style={{ width: 152 }}>
          <SecondInfoTilePressable
            title="Vrijetijdspassen"
            subtitle="Geldig"
            badgeProps={[
              { icon: 'user', variant: 'alt' },
              { icon: 'check', variant: 'success' },
            ]}
            modStacked
            stackedCardCount={3}
          />
        </View>
      </View>
    ),
  },
  {
    title: 'Niets te tonen',
    // Covers both kinds of subtitle: a string with a press handler, and nodes that contain their
    // own link. The explicit space before the link is needed because JSX drops whitespace at a
    // line end.
    render: () => (
      <View style={{ gap: 10 }}>
        <EmptyStateTile
          title="Er zijn momenteel geen jobs in uw buurt."
          subtitle="Stel uw voorkeuren in"
          onSubtitlePress={press}
          illustration={<KsUiIcon name="search" size={40} />}
          illustrationAddon={<KsUiIcon name="close-filled" size={16} />}
        />
        <EmptyStateTile
          orientation="vertical"
          title="Er zijn momenteel geen evenementen"
          subtitle={
            <>
              Surf naar{' '}
              <Link modInline size="small">
                de kalender
              </Link>
            </>
          }
          illustration={<KsUiIcon name="calendar" size={40} />}
        />
      </View>
    ),
  },
];
