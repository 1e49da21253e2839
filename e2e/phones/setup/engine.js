// Removes what Node has and a phone lacks. Check the list again when React Native brings a newer Hermes: core-js-compat
// (in node_modules, `data.json`) names the first version with each function.
const intl = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
for (const name of Object.getOwnPropertyNames(Intl)) if (!intl.includes(name)) delete Intl[name];

for (const [object, names] of [
  [globalThis, 'Atomics FinalizationRegistry Float16Array SharedArrayBuffer WebAssembly'],
  [globalThis, 'BroadcastChannel CompressionStream DecompressionStream MessageChannel URLPattern'],
  [globalThis, 'EventSource crypto localStorage'],
  [Array, 'fromAsync'],
  [Array.prototype, 'toSorted'],
  [ArrayBuffer.prototype, 'resize transfer transferToFixedLength'],
  [globalThis.Iterator.prototype, 'drop take'],
  [RegExp, 'escape'],
]) {
  for (const name of names.split(' ')) delete object[name];
}
