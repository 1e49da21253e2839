import { setTimeout as wait } from 'node:timers/promises';

import { StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import ShareSheet from 'react-native-share';

import config from '@/config';
import { device } from '@/platform/device';
import * as phone from '@/platform/notifications';
import type { ScheduledNotification } from '@/platform/notifications/types';
import { WebView } from '@/platform/webView';
import { navigationRef } from '@/routes/openRoute';
import { confirm } from '@/shared/confirm';
import { refresh } from '@/store';
import { fakeBackend, renderWithStore, signedIn } from '@/testing';

import { CLIENT_SOURCE, MESSAGE_TYPE } from '../embed/protocol/messages';
import { WebViewComponent } from './WebViewComponent';
import { WebViewEmbedSdkComponent } from './WebViewEmbedSdk';
import { WebViewServiceRequestComponent } from './WebViewServiceRequest';

jest.mock('@/platform/notifications');
jest.mock('@/shared/confirm');

const Stack = createNativeStackNavigator();
const ssoToken = { '/authorization/sso-token': { body: { token: 'secret' } } };
const accessToken = (claim: string) => `.${btoa(JSON.stringify({ accessToken: claim }))}.`;

function open(component: unknown, params: object) {
  const session = signedIn();
  return renderWithStore(
    <Stack.Navigator>
      <Stack.Screen name="page" component={component as ComponentType} initialParams={params} />
      <Stack.Screen name="pdf">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    { user: { ...session, auth: { ...session.auth, accessToken: accessToken('first') } } },
  );
}

const { bundleId } = device;
afterEach(() => Object.assign(device, { system: 'ios', bundleId }));

test('a token refresh leaves the form as it is', async () => {
  const { person } = signedIn();
  fakeBackend({
    [`${config.WEB_URL}/api/forms/embed`]: { body: { redirectUri: 'https://form.example/first' } },
  });
  const { store } = open(WebViewServiceRequestComponent, { serviceRequest: { links: { embed: 'form' } } });
  const view = await screen.findByTestId('webview');

  fakeBackend({
    [`${config.WEB_URL}/api/forms/embed`]: { body: { redirectUri: 'https://form.example/second' } },
    '/authorization/refresh': {
      body: { tokenSet: { refreshToken: 'next' }, token: { accessToken: accessToken('second') } },
    },
    '/v2/users/me': { body: person },
  });
  await act(() => store.dispatch(refresh()));
  expect(store.getState().user.auth?.accessToken).toBe(accessToken('second'));
  expect(screen.getByTestId('webview')).toBe(view);
  expect(view.props.source.uri).toBe('https://form.example/first');
});

test('a page of the web application is not shown without its token, which a repeated link asks again', async () => {
  fakeBackend({ '/authorization/sso-token': { status: 500, body: {} } });
  const params = { url: `${config.WEB_URL}/app` };
  open(WebViewComponent, params);
  await screen.findByLabelText(/Tijdelijk probleem/);
  expect(screen.queryByTestId('webview')).toBeNull();

  const backend = fakeBackend(ssoToken);
  await act(async () => navigationRef.setParams({ backLabel: 'Gezin' }));
  expect(backend.paths()).toEqual([]);
  act(() => navigationRef.navigate('page', { ...params }));
  await screen.findByTestId('webview');
});

describe('a page that leads to a PDF', () => {
  const pdf = `${config.WEB_URL}/file/download`;
  const openRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);

  async function openPage() {
    fakeBackend(ssoToken);
    open(WebViewComponent, { url: `${config.WEB_URL}/app` });
    return (await screen.findByTestId('webview')).props;
  }

  test('gives its place to it, also when it was covered then', async () => {
    const { onShouldStartLoadWithRequest } = await openPage();
    act(() => navigationRef.dispatch(StackActions.push('page')));
    act(() => void onShouldStartLoadWithRequest({ url: pdf }));
    act(() => navigationRef.goBack());
    expect(openRoutes()).toEqual(['pdf']);

    // The same link again.
    act(() => navigationRef.dispatch(StackActions.push('page', { url: pdf })));
    await waitFor(() => expect(openRoutes()).toEqual(['pdf']));
  });

  test('stays open when the citizen can use it already, though it still loads', async () => {
    const { onMessage } = await openPage();
    act(() => void onMessage({ nativeEvent: { data: '{"pageLoaded":true}', url: config.WEB_URL } }));
    act(() => void screen.getByTestId('webview').props.onShouldStartLoadWithRequest({ url: pdf }));
    expect(openRoutes()).toEqual(['page', 'pdf']);
  });
});

test.each([
  ['org.example.app.beta', true, true],
  ['org.example.app.beta', 'true', false],
  ['org.example.app', true, false],
])('in %s with isTypedByTester %j, any site gets a token: %s', async (bundleId, isTypedByTester, gets) => {
  Object.assign(device, { bundleId });
  jest.useFakeTimers();
  fakeBackend(ssoToken);
  const url = 'https://other.example/?token={token}';
  open(WebViewEmbedSdkComponent, { url, ssoName: 'cvt-webview', isTypedByTester });
  const { uri } = (await screen.findByTestId('webview')).props.source;
  expect(uri.includes('secret')).toBe(gets);
});

test.each([
  ['android', `${config.WEB_URL}/app`, false],
  ['ios', `${config.WEB_URL}/app`, true],
  ['ios', 'https://other.example/', false],
])('on %s, the loader of a silent page at %s stays: %s', async (system, url, stays) => {
  Object.assign(device, { system });
  jest.useFakeTimers();
  fakeBackend(ssoToken);
  open(WebViewComponent, { url: `${config.WEB_URL}/app` });
  const view = await screen.findByTestId('webview');
  act(() => void view.props.onLoadEnd({ nativeEvent: { url } }));
  for (const time of [15_000, 400]) await act(() => jest.advanceTimersByTimeAsync(time));
  expect(!!screen.queryByText('Aan het laden')).toBe(stays);
});

test('on an iPhone, a swipe closes the alert of an embed that never connects, but not the embed', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  jest.useFakeTimers();
  open(WebViewEmbedSdkComponent, { url: 'https://service.example' });
  const canSwipe = () =>
    screen.UNSAFE_root.find(({ type }) => String(type) === 'RNSScreen').props.gestureEnabled;
  await screen.findByTestId('webview');
  expect(canSwipe()).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(30_000));
  await screen.findByLabelText(/Tijdelijk probleem/);
  expect(canSwipe()).toBe(true);
});

test("an iPhone shares an embed's download under its own name, unless the citizen has left", async () => {
  open(WebViewEmbedSdkComponent, { url: 'https://service.example' });
  const view = await screen.findByTestId('webview');
  const headers = { 'content-disposition': 'attachment; filename="Factuur mei.csv"' };
  globalThis.fetch = async () => new Response('a;b', { headers });
  const downloadUrl = 'https://service.example/export?id=5';
  await act(() => view.props.onFileDownload({ nativeEvent: { downloadUrl } }));
  const url = expect.stringMatching(/Factuur%20mei\.csv$/);
  await waitFor(() => expect(ShareSheet.open).toHaveBeenCalledWith(expect.objectContaining({ url })));

  jest.mocked(ShareSheet.open).mockClear();
  act(() => navigationRef.dispatch(StackActions.push('page')));
  await act(() => view.props.onFileDownload({ nativeEvent: { downloadUrl } }));
  await act(() => wait(100));
  expect(ShareSheet.open).not.toHaveBeenCalled();
});

/** Opens an embed that connects as the client "agenda". `send` returns the payload of the app's last reply. */
async function openEmbed(url: string) {
  open(WebViewEmbedSdkComponent, { url });
  await screen.findByTestId('webview');
  const { ref, onLoadEnd, onMessage } = screen.UNSAFE_getByType(WebView).props;
  const postMessage = jest.fn();
  const run = (script: string) =>
    new Function('location', 'window', script)({ origin: url }, { postMessage });
  onLoadEnd(url);
  const envelope = { messageId: 1, sessionId: 's', type: MESSAGE_TYPE, source: CLIENT_SOURCE };
  async function send(action: string, payload: object) {
    // Each render connects the phone's own view again.
    ref({ injectJavaScript: run });
    const data = JSON.stringify({ ...envelope, action, payload });
    await act(async () => onMessage({ data, origin: url }));
    return postMessage.mock.lastCall[0].payload;
  }
  await send('connect', { id: 'agenda' });
  return send;
}

test("an embed that takes another's client id neither lists nor cancels its reminders", async () => {
  let reminders: ScheduledNotification[] = [];
  jest.mocked(confirm).mockResolvedValue(true);
  jest.mocked(phone.notificationPermission).mockResolvedValue({ granted: true } as never);
  jest.mocked(phone.scheduledNotifications).mockImplementation(async () => reminders);
  jest.mocked(phone.scheduleNotification).mockImplementation(async (content, date = new Date()) => {
    reminders = [{ id: 'reminder', content, date }];
    return 'reminder';
  });
  jest.mocked(phone.cancelNotification).mockImplementation(async () => void (reminders = []));

  const service = await openEmbed('https://service.example');
  const other = await openEmbed('https://other.example');
  const list = { type: 'notifications' };
  await service('scheduleNotification', { content: { body: 'Tot zo' } });
  expect(await other('requestData', list)).toMatchObject({ requested: [] });
  await other('cancelNotification', { id: 'reminder' });
  expect(await service('requestData', list)).toMatchObject({ requested: [{ identifier: 'reminder' }] });
  await service('cancelNotification', { id: 'reminder' });
  expect(await service('requestData', list)).toMatchObject({ requested: [] });
});
