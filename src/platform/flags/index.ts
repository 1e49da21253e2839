import { OFREPWebProvider } from '@openfeature/ofrep-web-provider';
import { type Client, ClientProviderEvents, type JsonValue, OpenFeature } from '@openfeature/web-sdk';

import { subscribeToAppState } from '../appState';
import { recordError } from '../crash';
import { subscribeToNetwork } from '../network';
import { createValue, useValue } from '../observable';
import { openStore } from '../storage';

export type Flags = Record<string, JsonValue | undefined>;

const store = openStore('flags');

function storedFlags(): Flags {
  try {
    return JSON.parse(store.getString('last') ?? '{}') as Flags;
  } catch {
    return {};
  }
}

const flags = createValue(storedFlags());

/** The flag client has a getter for each type, so it needs the flag's type. */
function valueOf(client: Client, key: string): JsonValue | undefined {
  const answers = [
    client.getBooleanDetails(key, false),
    client.getObjectDetails(key, {}),
    client.getStringDetails(key, ''),
    client.getNumberDetails(key, 0),
  ];
  return answers.find(({ errorCode }) => !errorCode)?.value;
}

/** Starts fetching the flags. Until the response arrives, and offline, the stored values apply. */
export function startFlags(service: {
  url: string;
  clientKey: string;
  contextKey: string;
  keys: readonly string[];
}) {
  const client = OpenFeature.getClient();
  const update = () => {
    const answer = Object.fromEntries(service.keys.map((key) => [key, valueOf(client, key)]));
    store.set('last', JSON.stringify(answer));
    flags.set(answer);
  };
  client.addHandler(ClientProviderEvents.Ready, update);
  client.addHandler(ClientProviderEvents.ConfigurationChanged, update);

  let hasFailed = false;
  const connect = () => {
    hasFailed = false;
    const provider = new OFREPWebProvider({
      baseUrl: service.url,
      headers: service.clientKey ? [['authorization', `Bearer ${service.clientKey}`]] : [],
      // The provider's cache needs `localStorage`; ours also works on phones.
      cacheMode: 'disabled',
      changeDetection: 'none',
    });
    OpenFeature.setProviderAndWait(provider, { kind: 'user', targetingKey: service.contextKey }).catch(
      (error: unknown) => {
        hasFailed = true;
        recordError(error, 'Starting feature flags');
      },
    );
  };
  connect();
  // The provider never retries a failed first request.
  subscribeToNetwork(({ isConnected }) => {
    if (isConnected && hasFailed) connect();
  });
  subscribeToAppState((state) => {
    if (state === 'active' && hasFailed) connect();
  });
}

export const useFlags = () => useValue(flags);
