/*
 * Chooses between the tab's content, an error with a retry button, and a blank frame, based on the
 * state of a collections request.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiContainer, UnexpectedError } from '@/components';
import { colorsRaw } from '@/theme';

import type { useCollections } from '../useCollections';

type Props = { request: ReturnType<typeof useCollections>; children: ReactNode };

/** A tab of the calendar page. A failed request replaces its content. */
export function TabFrame({ request: { isError, isUnavailable, refetch }, children }: Props) {
  // An unavailable service is an error without a retry. Both conditions below are then false and
  // the frame stays blank, leaving the response to the owner of the request.
  const hasFailed = isError && !isUnavailable;
  return (
    <View style={styles.tab}>
      {hasFailed && <UnexpectedError onRetry={refetch} />}
      {!isError && <KsUiContainer style={styles.tab}>{children}</KsUiContainer>}
    </View>
  );
}

const styles = StyleSheet.create({ tab: { flex: 1, backgroundColor: colorsRaw['ks-white'] } });
