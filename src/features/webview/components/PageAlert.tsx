import { useRoute } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView } from 'react-native';

import { ConnectionAlert } from '@/components';
import { useOnReconnect } from '@/shared/connection';

import { styles } from './styles';

const ReloadContext = createContext<(() => void) | undefined>(undefined);

/** While its page shows the `PageAlert`, mounts it again when the network returns or its link is followed again. */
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
  const reload = useContext(ReloadContext);
  useOnReconnect(reload);

  const params = useRoute().params as { backLabel?: string } | undefined;
  const [failedParams] = useState(params);
  // A link brings no back label. The page can set one itself: reloading then could go on for ever.
  const isFollowedAgain = params !== failedParams && !params?.backLabel;
  const retry = useEffectEvent(() => reload?.());
  useEffect(() => {
    if (isFollowedAgain) retry();
  }, [isFollowedAgain]);

  return (
    <ScrollView style={styles.noDataContainer}>
      <ConnectionAlert testID={testID} />
    </ScrollView>
  );
}
