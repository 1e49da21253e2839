import { useEffect, useEffectEvent, useState } from 'react';

import { useUser } from '@/store';

/** Fetches the web application's single-sign-on token once, if the page needs it. */
export function useWebviewToken(isNeeded: boolean) {
  const { fetchToken } = useUser();
  const [result, setResult] = useState<{ token?: string }>();
  const request = useEffectEvent(() => fetchToken().catch(() => undefined));

  useEffect(() => {
    if (isNeeded) void request().then((token) => setResult({ token }));
  }, [isNeeded]);

  return { token: result?.token, hasFailed: !!result && !result.token };
}
