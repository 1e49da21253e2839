import * as v from 'valibot';

// RTK Query types a result by the schema's input type, so the helpers below declare their output as their input.
type Parsed<Output> = v.GenericSchema<Output>;

/**
 * An array that drops invalid items, so that one bad record doesn't fail the whole list. It fails when all items are
 * invalid, which would otherwise look like an empty list.
 */
export const listOf = <Item extends v.GenericSchema>(item: Item) =>
  v.pipe(
    v.array(v.unknown()),
    v.rawTransform(({ dataset, addIssue, NEVER }) => {
      const items = dataset.value.flatMap((candidate) => {
        const result = v.safeParse(item, candidate);
        return result.success ? [result.output] : [];
      });
      if (items.length > 0 || dataset.value.length === 0) return items;
      addIssue({ message: 'No item is valid' });
      return NEVER;
    }),
  ) as Parsed<v.InferOutput<Item>[]>;

/** A string, also when it comes as a number, as ids and parts of an address may. */
export const textOrNumber = v.pipe(v.union([v.string(), v.number()]), v.transform(String)) as Parsed<string>;

/** An optional field: a missing, null or invalid value becomes undefined. */
export const lenient = <Field extends v.GenericSchema>(field: Field) =>
  v.optional(v.fallback(v.optional(field), undefined) as Parsed<v.InferOutput<Field> | undefined>);

export const optionalText = lenient(v.string());
