import type { PaginatedResponse, SelectOption } from '@habitra/hooks'
import type { GetItemProps } from './types'

export const isOptionDisabled = (option: SelectOption, getItemProps?: GetItemProps): boolean =>
  getItemProps?.(option)?.disabled ?? false

/** Gives back `index` when no option after it can be chosen. */
export function getNextEnabledOptionIndex(
  options: readonly SelectOption[],
  index: number,
  getItemProps?: GetItemProps,
): number {
  const next = options.findIndex((option, place) => place > index && !isOptionDisabled(option, getItemProps))
  return next < 0 ? index : next
}

/** Gives back `index` when no option before it can be chosen. */
export function getPreviousEnabledOptionIndex(
  options: readonly SelectOption[],
  index: number,
  getItemProps?: GetItemProps,
): number {
  const previous = options.findLastIndex((option, place) => place < index && !isOptionDisabled(option, getItemProps))
  return previous < 0 ? index : previous
}

/** Lets `getItems` pass on a page of the platform's records. */
export const paginatedToOptions = <Item>(
  { records, total_pages, total_records }: PaginatedResponse<Item>,
  getLabel: (record: Item) => string,
  getValue: (record: Item) => unknown,
): PaginatedResponse<SelectOption> => ({
  records: records.map((record) => ({ label: getLabel(record), value: getValue(record) })),
  total_pages,
  total_records,
})
