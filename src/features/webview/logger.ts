import { createLogger } from '@/platform/log';
import type { LoadError } from '@/platform/webView/types';

import { withoutToken } from './urls';

export const WebviewLogger = createLogger('WEBVIEW');
export const PdfLogger = createLogger('PDF');

export const logLoadError = ({ code, description }: LoadError, url: string) =>
  WebviewLogger.error(
    `WebView Error (${code}) loading webpage ${withoutToken(url)}. Description: ${description}`,
  );

export const logMessageError = (error: unknown) =>
  WebviewLogger.error('Error parsing/handling webview event:', error);
