import { createContext, type ReactNode, useContext, useState } from 'react';
import { ScrollView } from 'react-native';

import { ConnectionAlert } from '@/components';
import { useOnReconnect } from '@/shared/connection';

import { styles } from './styles';

const ReloadContext = createContext<(() => void) | undefined>(undefined);

/** Mounts its page again when the network returns while the page shows its `PageAlert`. */
export function Reloadable({ children }: { children: ReactNode }) {
  const [attempt, setAttempt] = useState(0);
  return (
    <ReloadContext key={attempt} value={() => setAttempt(attempt + 1)}>
      {children}
    </ReloadContext>
  );
}

/** Covers, or replaces, a page that could not be loaded. */
export function PageAlert({ testID = 'attests-overview.error' }: { testID?: string }) {
  useOnReconnect(useContext(ReloadContext));
  return (
    <ScrollView style={styles.noDataContainer}>
      <ConnectionAlert testID={testID} />
    </ScrollView>
  );
}
