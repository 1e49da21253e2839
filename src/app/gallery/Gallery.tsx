import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ksUiTheme } from '@/kit/context';
import { Container } from '@/kit/layout/Container';
import { Title } from '@/kit/title/Title';
import { useFontScale } from '@/platform/display';

import { Choices } from './Choices';

type Entry = {
  title: string;
  /** For a component that extends to the screen's edges. */
  isFullWidth?: boolean;
  render: () => ReactNode;
};
type Folder = { keys: () => string[]; (path: string): { default: Entry[] } };
type Bundler = { context: (folder: string, deep: boolean, names: RegExp) => Folder };

// Collects every `*.gallery.tsx` under `src`.
const files = (require as unknown as Bundler).context('../..', true, /\.gallery\.tsx$/);
const components = files.keys().map((path) => ({
  name: path.replace(/^.*\/|\.gallery\.tsx$/g, ''),
  entries: files(path).default,
}));

export default function Gallery() {
  const [chosen, setChosen] = useState(() => window.location.hash.slice(1));
  const choose = (name: string) => {
    window.location.hash = name;
    setChosen(name);
  };
  return (
    <ScrollView style={styles.page}>
      <Choices components={components.map(({ name }) => name)} chosen={chosen} onChoose={choose} />
      {/* Some components read the font scale only on mount, so a change remounts them. */}
      <View key={useFontScale()} style={styles.components}>
        {components
          .filter(({ name }) => !chosen || name === chosen)
          .map(({ name, entries }) => (
            <View key={name}>
              <Container style={styles.column}>
                <Title variant="h2">{name}</Title>
              </Container>
              {entries.map(({ title, isFullWidth, render }) => (
                <View key={title} style={styles.entry}>
                  <Container style={styles.column}>
                    <Title variant="h6">{title}</Title>
                    {!isFullWidth && render()}
                  </Container>
                  {isFullWidth && render()}
                </View>
              ))}
            </View>
          ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: ksUiTheme.colorsRaw['ks-white'] },
  components: { paddingVertical: ksUiTheme.spacing['ks-spacing-normal'] },
  column: { paddingHorizontal: ksUiTheme.spacing['ks-spacing-normal'] },
  entry: { marginBottom: ksUiTheme.spacing['ks-spacing-medium'] },
});
