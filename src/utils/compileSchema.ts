import { Validator, type Schema } from '@cfworker/json-schema'

/**
 * Gives a check of records against a JSON Schema (draft-07). It throws, with every violation, what doesn't conform;
 * `normalise` may mend the record first and changes it in place. After a record that conforms it gives what raises the
 * same kind of error for a rule that no schema can tell.
 */
export function compileSchema<Data extends object>(
  schema: Schema & { $id: string },
  /** The field by which an error names the record. */
  idField?: keyof Data & string,
  normalise: (record: Data) => Data = (record) => record,
) {
  let validator: Validator | undefined
  return (record: Data) => {
    const named = idField ? `for resource id \`${String(record[idField])}\` ` : ''
    const heading = `data ${named}failed to validate against schema \`${schema.$id}\``

    // Made when it is first needed, and kept.
    validator ??= new Validator(schema, '7', false)
    const { valid, errors } = validator.validate(normalise(record))
    if (!valid) {
      const lines = errors.map(
        ({ error, keywordLocation }) => `\nmessage: \`${error}\` at \`${keywordLocation}\` with \`{}\``,
      )
      throw new Error(heading + lines.join(''), { cause: errors })
    }
    return (problem: string): never => {
      throw new Error(heading + problem)
    }
  }
}
