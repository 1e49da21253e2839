export type CategoryId = string | number;

/** A node of the general report's category tree: main, sub or sub-sub. */
export type ReportCategory = {
  id: CategoryId;
  name: string;
  /** "external" is reported outside the app, through the `fallback`. */
  type?: string;
  /** A URL or a phone number. */
  fallback?: string;
  subCategories?: ReportCategory[];
};

/** `text` is HTML. */
export type RdxQuestion = { id?: string | number; title: string; text?: string; featured?: boolean };

export type RdxTheme = { id?: string | number; title: string; questions: RdxQuestion[] };
