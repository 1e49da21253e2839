import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { useTranslation } from '@/i18n';
import { type ScreenProps, useAppNavigation } from '@/routes/navigation';
import type { ParamsOf } from '@/routes/params';
import { generateServiceRequestWebviewUrl, useUser } from '@/store';

import { PageAlert, Reloadable } from '../components/PageAlert';
import { WebViewStandaloneComponent } from '../components/WebViewStandalone';
import { useCitizenKey } from '../useCitizenKey';

export function WebViewServiceRequestComponent({ route }: ScreenProps<'webview-service-request'>) {
  const { t } = useTranslation('openFiles');
  const { setParams } = useAppNavigation<'webview-service-request'>();
  const citizen = useCitizenKey();
  const { serviceRequest, embedState, backLabel } = route.params ?? {};

  // The top bar reads its label from the params.
  useLayoutEffect(() => {
    if (backLabel === undefined) setParams({ backLabel: t('newRequest.title.value') });
  }, [backLabel, setParams, t]);

  if (!serviceRequest) return <PageAlert testID="webview-service-request.error" />;
  return (
    <Reloadable>
      <RequestForm
        key={JSON.stringify([citizen, serviceRequest, embedState])}
        {...route.params}
        serviceRequest={serviceRequest}
      />
    </Reloadable>
  );
}

/** Requests the form's URL once: a second one, after a token refresh, would wipe what the citizen has typed. */
function RequestForm({ serviceRequest, embedState, backLabel }: ParamsOf<'webview-service-request'>) {
  const { getAccessToken } = useUser();
  const [url, setUrl] = useState('');
  const [hasFailed, setHasFailed] = useState(false);

  const requestUrl = useEffectEvent(async () =>
    generateServiceRequestWebviewUrl(serviceRequest, embedState, await getAccessToken()),
  );
  useEffect(() => {
    requestUrl().then(
      (formUrl) => (formUrl ? setUrl(formUrl) : setHasFailed(true)),
      () => setHasFailed(true),
    );
  }, []);

  if (hasFailed) return <PageAlert testID="webview-service-request.error" />;
  return (
    <WebViewStandaloneComponent
      url={url}
      title={serviceRequest.title}
      backLabel={backLabel}
      type="service-request"
    />
  );
}
