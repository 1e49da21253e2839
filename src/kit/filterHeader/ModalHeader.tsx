import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ksUiTheme } from '@/kit/context';
import { Divider } from '@/kit/divider/Divider';
import { Column, type ColumnProps } from '@/kit/layout/Column';
import { Grid } from '@/kit/layout/Grid';
import { Layout } from '@/kit/layout/Layout';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

type Size = ColumnProps['size'];
type Align = ColumnProps['align'];

export type ModalHeaderProps = {
  headerLeft?: ReactNode;
  title?: ReactNode;
  headerRight?: ReactNode;
  headerLeftSize?: Size;
  titleSize?: Size;
  headerRightSize?: Size;
  headerLeftAlign?: Align;
  titleAlign?: Align;
  headerRightAlign?: Align;
  testID?: string;
};

/** The header of a full-screen modal: a title between two slots. */
export function ModalHeader(props: ModalHeaderProps) {
  const { headerLeftSize = third, titleSize = third, headerRightSize = third, testID } = props;
  const { top, left, right } = useSafeAreaInsets();
  // Three columns are too narrow for large text, so the title moves to its own row.
  const isTextLarge = useIsTextLarge();
  return (
    <>
      <View style={{ paddingTop: top, paddingLeft: left, paddingRight: right }}>
        <View
          style={{ paddingVertical: ksUiTheme.spacing['ks-spacing-small'] }}
          {...tID('modal-header', { testID })}
        >
          <Layout>
            {isTextLarge ? (
              <>
                <View style={styles.ends}>
                  <View>{props.headerLeft}</View>
                  <View>{props.headerRight}</View>
                </View>
                {props.title}
              </>
            ) : (
              <Grid modVCenter>
                <Column size={headerLeftSize} align={props.headerLeftAlign}>
                  {props.headerLeft}
                </Column>
                <Column size={titleSize} align={props.titleAlign ?? 'center'}>
                  <View style={styles.title}>{props.title}</View>
                </Column>
                <Column size={headerRightSize} align={props.headerRightAlign ?? 'flex-end'}>
                  {props.headerRight}
                </Column>
              </Grid>
            )}
          </Layout>
        </View>
      </View>
      <Divider />
    </>
  );
}

const third = 'ks-col--4-12';

const styles = StyleSheet.create({
  // A single-line title would otherwise overflow into the right slot.
  title: { maxWidth: '100%' },
  ends: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10 },
});
