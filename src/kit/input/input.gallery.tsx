/*
 * Lists examples of the text field, the icon box and the two joined together. `Field` holds the
 * typed text in its own state, so the examples can be edited; the groups get no value and leave
 * the text to the native input.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { InputAddon } from './InputAddon';
import { InputField, type InputFieldProps } from './InputField';
import { InputGroup } from './InputGroup';

function Field(props: InputFieldProps) {
  // `??` lets an empty string through, so an example with `value=""` starts empty and shows its
  // placeholder. The prop is read only on the first render; after that the state decides.
  const [text, setText] = useState(props.value ?? 'Ada Peeters');
  // The label is a default, while `value` and `onChangeText` follow the spread so that the state
  // stays in charge.
  return <InputField accessibilityLabel="Naam" {...props} value={text} onChangeText={setText} />;
}

const Rows = ({ children }: { children: ReactNode }) => <View style={{ gap: 15 }}>{children}</View>;

export default [
  {
    title: 'Invoerveld',
    // The last row gives a short value to the narrow field, which is 60 wide at normal text size.
    render: () => (
      <Rows>
        <Field />
        <Field value="" placeholder="Voornaam en naam" />
        <Field modLoading />
        <Field modSmall value="12" />
      </Rows>
    ),
  },
  {
    title: 'Fout, goed, uitgeschakeld',
    render: () => (
      <Rows>
        <Field modError />
        <Field modSuccess />
        <Field modDisabled />
      </Rows>
    ),
  },
  { title: 'Groot', render: () => <Field size="large" /> },
  {
    title: 'Meerdere regels',
    render: () => <Field modTextarea value="De straatlamp voor ons huis brandt al een week niet meer." />,
  },
  { title: 'Met een knop die leegmaakt', render: () => <Field onPressClearValue={() => {}} /> },
  {
    title: 'Veld met buur',
    // Covers the addon on either side, as an icon and as a button, so both overlaps of 1 and 2 and
    // all the joined corners can be compared. The last group combines the large size with the
    // tint, which needs `modIconPressable` to show.
    render: () => (
      <Rows>
        <InputGroup modIcon iconName="search" aria-label="Straat" placeholder="Straat" />
        <InputGroup
          modIcon
          modReversed
          modIconPressable
          iconName="calendar"
          aria-label="Datum"
          accessibilityLabel="Kies een dag"
        />
        <InputGroup
          buttonLabel="Zoek"
          accessibilityLabel="Zoek"
          aria-label="Gemeente"
          placeholder="Gemeente"
        />
        <InputGroup
          modReversed
          buttonLabel="Zoek"
          accessibilityLabel="Zoek"
          aria-label="Gemeente"
          placeholder="Gemeente"
        />
        <InputGroup
          modIcon
          modAddonAlt
          modIconPressable
          size="large"
          iconName="search"
          aria-label="Gemeente"
          accessibilityLabel="Zoek"
        />
      </Rows>
    ),
  },
  {
    title: 'Los pictogram',
    // The row supplies the height of 35, as the box has none of its own. Without corner flags it
    // shows its full border.
    render: () => (
      <View style={{ flexDirection: 'row', height: 35 }}>
        <InputAddon icon="calendar" />
      </View>
    ),
  },
];
