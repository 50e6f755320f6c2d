import { Validator, type Schema } from '@cfworker/json-schema'

/**
 * Makes a check that throws, with every violation, when a record breaks the JSON Schema (draft-07). `normalise` may mend
 * the record first, in place. For rules beyond the schema the check returns a function that throws the same kind of error.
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
