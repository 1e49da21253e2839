// Removes what Node has and the Hermes of React Native 0.88 lacks. The list was compared with that engine, because
// core-js-compat's tables are incomplete. Compare it again when React Native brings a newer one.
const intl = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
for (const name of Object.getOwnPropertyNames(Intl)) if (!intl.includes(name)) delete Intl[name];

for (const [object, names] of [
  [globalThis, 'Atomics Float16Array SharedArrayBuffer WebAssembly'],
  [globalThis, 'BroadcastChannel CompressionStream DecompressionStream MessageChannel URLPattern'],
  [globalThis, 'EventSource crypto localStorage'],
  [globalThis, 'AsyncDisposableStack DisposableStack SuppressedError'],
  [Array, 'fromAsync'],
  [Array.prototype, 'toSorted'],
  [Object.getPrototypeOf(Uint8Array).prototype, 'toReversed toSorted with'],
  [ArrayBuffer.prototype, 'resize transfer transferToFixedLength'],
  [RegExp, 'escape'],
]) {
  for (const name of names.split(' ')) delete object[name];
}
