import type { StyleProp, ViewStyle } from 'react-native';

export type PdfViewProps = {
  /** The whole document. The view reloads when it changes. */
  bytes: Uint8Array;
  /** The gap between pages, in points. */
  spacing: number;
  /** `path` is the temporary file that a phone shows; it is empty in the browser. */
  onLoad(pageCount: number, path: string): void;
  /** The data is not a PDF, or is password-protected. */
  onError(error: unknown): void;
  /** The URL comes from the document: check it before opening it. */
  onPressLink(url: string): void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
