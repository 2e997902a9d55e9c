/*
 * Gives gallery pages the contexts that the app's data-loading components expect, with HTTP
 * clients that point at the sandbox. The sign-in stores the session first, and only then are the
 * children mounted, so their first requests can already find it.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createHttpClient } from '@pelloq/http/client';
import { HttpClientContext } from '@pelloq/http/core';
import { KEYS_USER_TOKEN } from '@pelloq/http/session';
import { KeyValueStorage } from '@pelloq/platform/storage';
import { Text } from '@pelloq/ui-kit/text';
import { md5 } from 'js-md5';
import { type ReactNode, useEffect, useState } from 'react';
import { config, origin } from './sandbox';

const { apikey, timeout, baseUrl, hesperUrl, creditscoreUrl } = config.common;
const client = (path: string) => createHttpClient({ baseURL: origin + path, settings: () => ({ apikey, timeout }) });

const clients = { agw: client(baseUrl), hesper: client(hesperUrl), creditscore: client(creditscoreUrl) };
/**
 * Holds just these two fields, and the cast hides that from the compiler. A component that reads
 * another field gets undefined.
 */
const application = {
  config,
  primaryColor: '#027ECC',
} as unknown as ApplicationValue;

/**
 * The response calls the second token `palvexCookie`, but it is stored as `palvexToken`. Any
 * failure rejects the promise and ends up as text in `WithSandbox`.
 */
async function signIn(loginName: string) {
  const form = { loginType: 1, loginName, password: md5('Abc12345') };
  const { data } = await clients.hesper.post('/api/hesper/v1/login/mobile/appLogin', form);
  const { token: accToken, palvexCookie: palvexToken } = data.data;
  KeyValueStorage.setItem(KEYS_USER_TOKEN, JSON.stringify({ accToken, palvexToken }));
}

/** Signs in to the sandbox and renders children that load data from it. The sandbox has to be running (`npm start`). */
export function WithSandbox({ user = 'supplier', children }: { user?: string; children: ReactNode }) {
  // Empty while signing in, then "ready" or the text of the error.
  const [state, setState] = useState('');

  useEffect(() => {
    signIn(user).then(
      () => setState('ready'),
      error => setState(String(error)),
    );
  }, [user]);

  if (state !== 'ready') return <Text>{state}</Text>;
  return (
    <ApplicationContext value={application}>
      <HttpClientContext value={clients}>{children}</HttpClientContext>
    </ApplicationContext>
  );
}
