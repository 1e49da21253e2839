// Removes what Node has and Hermes lacks. Check the list again when React Native brings a newer Hermes.
for (const name of ['crypto', 'localStorage', 'EventSource', 'BroadcastChannel']) delete globalThis[name];
delete Array.prototype.toSorted;
delete Array.fromAsync;
delete Object.groupBy;
delete Map.groupBy;

function keepOnly(object, names) {
  for (const name of Object.getOwnPropertyNames(object)) if (!names.includes(name)) delete object[name];
}
keepOnly(globalThis.Iterator.prototype, ['constructor']);
keepOnly(Intl, ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales']);
