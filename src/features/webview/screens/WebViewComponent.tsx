import { useLayoutEffect } from 'react';

import { type ScreenProps, useAppNavigation } from '@/routes/navigation';

import { PageAlert } from '../components/PageAlert';
import { WebViewStandaloneComponent } from '../components/WebViewStandalone';

export function WebViewComponent({ route }: ScreenProps<'webview'>) {
  const { url, title, backLabel, type } = route.params ?? {};
  const { setOptions } = useAppNavigation();
  useLayoutEffect(() => setOptions({ title }), [setOptions, title]);

  // The loader of an empty URL would stay for ever.
  if (!url) return <PageAlert />;
  return (
    <WebViewStandaloneComponent
      url={url}
      title={title}
      backLabel={backLabel}
      type={type === 'service-request' ? type : 'default'}
    />
  );
}
