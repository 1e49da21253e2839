/* global jest */
// The app uses Expo's `fetch` and React Native's classes, as on a phone. Only the native transport is replaced.
const { Buffer } = require('node:buffer');
const http = require('node:http');

class NativeResponse extends globalThis.expo.SharedObject {
  get status() {
    return this.message.statusCode;
  }
  get _rawHeaders() {
    return Object.entries(this.message.headers);
  }
  cancelStreaming() {}
  async startStreaming() {
    return new Uint8Array(this.receivedBytes);
  }
  async arrayBuffer() {
    return new Uint8Array(this.receivedBytes).buffer;
  }
  async text() {
    return this.receivedBytes.toString();
  }
}

class NativeRequest {
  constructor(response) {
    this.response = response;
  }
  cancel() {
    this.request?.destroy();
  }
  async start(url, { method, headers }, body) {
    if (!url.startsWith('http://localhost:')) throw new Error('No network');
    const message = await new Promise((resolve, reject) => {
      // A new connection each time: the server may close an idle one just when it is used again.
      const options = { method, headers: Object.fromEntries(headers), agent: false };
      this.request = http.request(url, options, resolve);
      // Node's own errors aren't instances of the test's `Error`, and would be reported without a message.
      this.request.on('error', ({ message }) => reject(new Error(message))).end(body);
    });
    Object.assign(this.response, { message, receivedBytes: Buffer.concat(await message.toArray()) });
  }
}

jest.doMock('expo/src/winter/fetch/ExpoFetchModule', () => ({
  ExpoFetchModule: { NativeRequest, NativeResponse },
}));

// After the mock, because loading these makes Expo install its `fetch`.
const { AbortController, AbortSignal } = require('abort-controller/dist/abort-controller');
const { Headers, Request, Response } = require('whatwg-fetch');

// jest-expo leaves Node's class in place, which turns a phone's file into text.
const FormData = require('react-native/Libraries/Network/FormData').default;
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(FormData);

Object.assign(globalThis, { FormData, Headers, Request, Response, AbortController, AbortSignal });
