import { ScrollView } from 'react-native';

import { ConnectionAlert } from '@/components';

import { styles } from './styles';

/** Covers, or replaces, a page that could not be loaded. */
export function PageAlert({ testID = 'attests-overview.error' }: { testID?: string }) {
  return (
    <ScrollView style={styles.noDataContainer}>
      <ConnectionAlert testID={testID} />
    </ScrollView>
  );
}
