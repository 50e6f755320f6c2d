import type { Schema } from '@cfworker/json-schema'

/* Pieces of which the schemas of the platform's records are made. */

export type Fields = Record<string, Schema>

export const text: Schema = { type: 'string' }
export const idText: Schema = { type: 'string', minLength: 1 }
export const flag: Schema = { type: 'boolean' }
export const dateTime: Schema = { type: 'string', format: 'date-time' }

export const only = (value: boolean | string): Schema => ({ const: value })
export const oneOf = (...values: string[]): Schema => ({ enum: values })
export const orNull = (schema: Schema): Schema => ({ anyOf: [{ type: 'null' }, schema] })
export const listOf = (items: Schema): Schema => ({ type: 'array', items })
export const wholeNumber = (minimum: number): Schema => ({ type: 'integer', minimum })

/** An object with at least the required members. */
export const record = (required: Fields, optional: Fields = {}): Schema => ({
  type: 'object',
  required: Object.keys(required),
  properties: { ...required, ...optional },
})
