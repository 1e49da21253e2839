import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';

import { HeaderRight, KsUiLoader, KsUiTopBarButton, ShareButton, useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { isCollecting, log as addToCrashReport } from '@/platform/crash';
import { AppLogger } from '@/platform/log';
import { PdfView } from '@/platform/pdfView';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import type { PdfParams } from '@/routes/params/webview';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';

import { PageAlert, Reloadable } from '../components/PageAlert';
import { PdfLogger } from '../logger';
import { DeleteBar } from '../pdf/DeleteBar';
import { saveToWallet, shareDocument, sourceKind } from '../pdf/documents';
import { SaveBar } from '../pdf/SaveBar';
import { styles } from '../pdf/styles';
import { useDocument } from '../pdf/useDocument';

const PAGE_SPACING = 15;

export function PdfComponent({ route: { params } }: ScreenProps<'pdf' | 'wallet-pdf-viewer'>) {
  const { t } = useTranslation('nav');
  const { setOptions, goBack } = useAppNavigation();
  const { url, title } = params ?? {};

  useLayoutEffect(() => {
    const headerLeft = () => (
      <KsUiTopBarButton a11yLabel={t('topBarNav.done.a11yLabel')} onPress={() => goBack()} testID="pdf.back">
        {t('topBarNav.done.title')}
      </KsUiTopBarButton>
    );
    setOptions({ title, headerLeft });
  }, [goBack, setOptions, t, title]);

  if (!url) return <PageAlert testID="pdf.error" />;
  // A second document can arrive as new params for the open screen.
  return (
    <Reloadable>
      <Viewer key={url} title="" walletDir="documents" {...params} url={url} />
    </Reloadable>
  );
}

function Viewer(params: PdfParams) {
  const { url, viewedFromWalletOverview, walletDir } = params;
  const { t } = useTranslation();
  const { isFocused } = useAppNavigation();
  const toast = useToast();
  const { bytes, hasFailed, read, fail } = useDocument(params);
  const [isLoaded, setIsLoaded] = useState(false);

  useEffect(() => {
    // The URL can hold a token or the whole document, and the title says what the document is about.
    if (isCollecting()) addToCrashReport(JSON.stringify({ source: sourceKind(url) }));
  }, [url]);

  function onLoad(pageCount: number, path: string) {
    setIsLoaded(true);
    AppLogger.info(`number of pages: ${pageCount} - filePath:  ${path}`);
  }

  const share = () =>
    read()
      .then((document) => (isFocused() ? shareDocument(document, params) : undefined))
      .catch((error: unknown) => {
        PdfLogger.error('Could not share the document:', error);
        if (isFocused()) toast.show(t('unexpectedError.subTitle'), { type: 'error' });
      });

  if (hasFailed) return <PageAlert testID="pdf.error" />;
  return (
    <View style={styles.container}>
      <HeaderRight>
        <ShareButton onShare={share} testID="pdf.share" />
      </HeaderRight>
      {bytes && (
        <PdfView
          bytes={bytes}
          spacing={PAGE_SPACING}
          onLoad={onLoad}
          onError={fail}
          onPressLink={(link) => void openOutside(link)}
          style={styles.viewer}
          {...tID('pdf.viewer')}
        />
      )}
      {!isLoaded ? (
        <View style={styles.loader}>
          <KsUiLoader message={t('general.loading')} testID="pdf" />
        </View>
      ) : viewedFromWalletOverview ? (
        <DeleteBar url={url} walletDir={walletDir} />
      ) : (
        <SaveBar onSave={async () => saveToWallet(await read(), params)} />
      )}
    </View>
  );
}
