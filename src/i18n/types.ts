import type { nl } from './nl';

export type Namespace = keyof typeof nl;

type Paths<Texts> = Texts extends string
  ? never
  : Texts extends readonly unknown[]
    ? `${number}`
    : { [Key in keyof Texts & string]: Key | `${Key}.${Paths<Texts[Key]>}` }[keyof Texts & string];

type PathsOf = { [Name in Namespace]: Paths<(typeof nl)[Name]> };

/** The address of a text: "namespace:path", or a bare path in the namespace asked for. */
export type TextKey<Name extends Namespace = 'common'> =
  PathsOf[Name] | { [Other in Namespace]: `${Other}:${PathsOf[Other]}` }[Namespace];

type Values = Record<string, unknown>;

// The library's own types of a catalogue this size take the compiler too deep.
export type Translate<Name extends Namespace = 'common'> = {
  /** A list or a group of texts, read whole. */
  <Whole>(key: TextKey<Name>, values: Values & { returnObjects: true }): Whole;
  (key: TextKey<Name>, values?: Values): string;
};
