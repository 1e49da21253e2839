import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** The whole document. Other bytes load the view again. */
  bytes: Uint8Array;
  /** The gap between pages, in points. */
  spacing: number;
  /** `path` is the temporary file that a phone shows; it is empty in the browser. */
  onLoad(pageCount: number, path: string): void;
  /** The bytes are no PDF, or one with a password. */
  onError(error: unknown): void;
  /** The URL comes from the document: check it before opening it. */
  onPressLink(url: string): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
