import type { nl } from './nl';

export type Namespace = keyof typeof nl;

type Paths<Texts> = Texts extends string
  ? never
  : Texts extends readonly unknown[]
    ? `${number}`
    : { [Key in keyof Texts & string]: Key | `${Key}.${Paths<Texts[Key]>}` }[keyof Texts & string];

type PathsOf = { [Name in Namespace]: Paths<(typeof nl)[Name]> };

/** A translation key: "namespace:path", or a bare path in the given namespace. */
export type TextKey<Name extends Namespace = 'common'> =
  PathsOf[Name] | { [Other in Namespace]: `${Other}:${PathsOf[Other]}` }[Namespace];

type Values = Record<string, unknown>;

// With a catalogue of this size, the library's own types exceed the compiler's depth limit.
export type Translate<Name extends Namespace = 'common'> = {
  /** Returns a whole array or object of texts. */
  <Whole>(key: TextKey<Name>, values: Values & { returnObjects: true }): Whole;
  (key: TextKey<Name>, values?: Values): string;
};
