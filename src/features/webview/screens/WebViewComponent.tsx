import { useLayoutEffect } from 'react';

import { type ScreenProps, useAppNavigation } from '@/routes/navigation';

import { PageAlert } from '../components/PageAlert';
import { WebViewStandaloneComponent } from '../components/WebViewStandalone';

export function WebViewComponent({ route }: ScreenProps<'webview'>) {
  const { url, title, backLabel, type } = route.params ?? {};
  const { setOptions } = useAppNavigation();
  useLayoutEffect(() => setOptions({ title }), [setOptions, title]);

  // A link without the key never gets a URL, so the loader would stay for ever.
  if (url === undefined) return <PageAlert />;
  return (
    <WebViewStandaloneComponent
      url={url}
      title={title}
      backLabel={backLabel}
      type={type === 'service-request' ? type : 'default'}
    />
  );
}
