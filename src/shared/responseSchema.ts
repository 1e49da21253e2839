import * as v from 'valibot';

// RTK Query types a result by the schema's input type, so both helpers declare their output as their input.
type Parsed<Output> = v.GenericSchema<Output>;

/** An array that drops invalid items, so that one bad record doesn't fail the whole list. */
export const listOf = <Item extends v.GenericSchema>(item: Item) =>
  v.pipe(
    v.array(v.unknown()),
    v.transform((items) =>
      items.flatMap((candidate) => {
        const result = v.safeParse(item, candidate);
        return result.success ? [result.output] : [];
      }),
    ),
  ) as Parsed<v.InferOutput<Item>[]>;

/** An optional field: a missing, null or invalid value becomes undefined. */
export const lenient = <Field extends v.GenericSchema>(field: Field) =>
  v.optional(v.fallback(v.optional(field), undefined) as Parsed<v.InferOutput<Field> | undefined>);
