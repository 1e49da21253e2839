import { ksUiTheme } from '@/kit/context';

import { FileList, type FileListProps, type FileListRow } from './FileList';

/** `FileList` with indented rows. */
export const StickyList = <Row extends FileListRow>(
  props: Omit<FileListProps<Row>, 'modAccentHeader' | 'containerStyles'>,
) => <FileList {...props} modCountPerSection rowIndent={ksUiTheme.spacing['ks-spacing-small']} />;
