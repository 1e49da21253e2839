// Removes what Node has and a phone lacks. Check the list again when React Native brings a newer Hermes: core-js-compat
// (in node_modules, `data.json`) names the first version with each function.
function keepOnly(object, names) {
  for (const name of Object.getOwnPropertyNames(object)) if (!names.includes(name)) delete object[name];
}
keepOnly(globalThis.Iterator.prototype, ['constructor']);
keepOnly(Intl, ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales']);

for (const [object, names] of [
  [globalThis, 'Atomics FinalizationRegistry Float16Array Iterator SharedArrayBuffer WebAssembly'],
  [globalThis, 'BroadcastChannel CompressionStream DecompressionStream MessageChannel URLPattern'],
  [globalThis, 'EventSource crypto localStorage'],
  [Array, 'fromAsync'],
  [Array.prototype, 'toSorted'],
  [ArrayBuffer.prototype, 'resize transfer transferToFixedLength'],
  [Map, 'groupBy'],
  [Object, 'groupBy'],
  [RegExp, 'escape'],
]) {
  for (const name of names.split(' ')) delete object[name];
}
