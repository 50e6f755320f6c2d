/*
 * Builds the yup schema for a stored list of ids, whose entries must all be of the given typeof
 * type.
 */
import { array, mixed } from 'yup'

export const createIdsSchema = <Id extends string | number>(type: string) =>
  array(mixed<Id>((value): value is Id => typeof value === type).required()).required()
