import * as v from 'valibot';

const text = v.string();
const texts = v.array(text);
const numbers = v.array(v.number());
/** Falls back to the empty string when missing or invalid. */
const textOrEmpty = v.fallback(text, '');
/** A field that a tenant can disable with null. */
const clearable = v.nullable(text, '');
const color = v.pipe(text, v.nonEmpty());

/** A tenant's web service that opens in a web view. */
const embed = v.looseObject({
  label: text,
  icon: textOrEmpty,
  url: text,
  /** The client name for the single-sign-on token. */
  client: textOrEmpty,
  services: texts,
});

const link = v.looseObject({ url: text, type: textOrEmpty, label: text });

/** A tenant's configuration. Each build bundles a copy. */
const tenantRecord = v.object({
  id: v.pipe(text, v.nonEmpty()),
  name: text,
  colors: v.object({ action: color, primary: color, statusBar: text, actionText: color, primaryText: color }),
  contactIds: texts,
  fontFamily: text,
  dashboardLogo: clearable,
  functionalServices: texts,
  features: texts,
  widgetId: text,
  app: v.object({ ios: text, icon: text, name: text, isLive: v.boolean(), android: text, iosAppId: text }),
  rssFeed: v.array(v.looseObject({ url: text, label: text, category: text })),
  privacyPolicy: clearable,
  localJobs: v.nullable(v.looseObject({ url: textOrEmpty, label: textOrEmpty }), { url: '', label: '' }),
  postalCodes: numbers,
  nisCodes: numbers,
  links: v.array(link),
  forceUpgrade: clearable,
  functionalCarouselTileSequence: texts,
  configCategory: text,
  active: v.boolean(),
  createdAt: text,
  lastModifiedAt: text,
  organisationCode: text,
  recycling: v.object({ intercommunalKboCode: text }),
  kboCode: text,
  // Only the backend's record has these.
  embeds: v.optional(v.array(embed)),
  /** Texts that replace the catalogue's, by namespace. `i18n` checks them against the catalogue. */
  translations: v.optional(v.record(text, v.unknown())),
  slimMapUrl: v.optional(text),
  themeLinks: v.optional(v.array(link)),
  faqUrl: v.optional(text),
});

export type TenantEmbed = v.InferOutput<typeof embed>;
export type TenantRecord = v.InferOutput<typeof tenantRecord>;

type Fields = Record<string, unknown>;

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Validates one field; undefined when it is invalid. Lists drop only their invalid items. */
function readField(schema: v.GenericSchema, value: unknown, fallback: unknown): unknown {
  const inner = v.isOfType('optional', schema)
    ? (schema as v.OptionalSchema<v.GenericSchema, undefined>).wrapped
    : schema;
  if ('entries' in inner) {
    return isRecord(value) ? overlay(inner.entries as v.ObjectEntries, fallback as Fields, value) : undefined;
  }
  if ('item' in inner) {
    if (!Array.isArray(value)) return undefined;
    return value.flatMap((item) => {
      const result = v.safeParse(inner.item as v.GenericSchema, item);
      return result.success ? [result.output] : [];
    });
  }
  const result = v.safeParse(inner, value);
  return result.success ? result.output : undefined;
}

function overlay(schemas: v.ObjectEntries, base: Fields, incoming: Fields) {
  const merged = { ...base };
  for (const [name, value] of Object.entries(incoming)) {
    if (Object.hasOwn(schemas, name)) {
      const read = readField(schemas[name] as v.GenericSchema, value, base[name]);
      if (read !== undefined) merged[name] = read;
    } else if (!(name in base) || typeof value === typeof base[name]) {
      // A field that this version doesn't know, or a build setting.
      merged[name] = value;
    }
  }
  return merged;
}

/** Merges an untrusted record into `base`, field by field. An invalid field keeps the value of `base`. */
export const mergeRecord = <Base extends TenantRecord>(base: Base, incoming: Fields) =>
  overlay(tenantRecord.entries, base, incoming) as Base;
