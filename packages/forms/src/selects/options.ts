/** How to read options of another shape. */
export interface OptionGetters<Option> {
  getOptionLabel?: (option: Option) => string
  /** Options with the same value are the same option; 1 and "1" differ. */
  getOptionValue?: (option: Option) => unknown
}

export const getOptionLabelDefault = (option: object): string => ('label' in option ? String(option.label) : '')

export const getOptionValueDefault = (option: object): unknown => ('value' in option ? option.value : undefined)

/** Tells the rows of one list apart: "New York" in the third row is "2_new_york". */
export function labelToID(label: string, index: number): string {
  const plain = label.normalize('NFD').replace(/[\u0300-\u036f'’]/g, '')
  const words = plain.match(/\p{N}+|\p{Lu}*\p{Ll}+|\p{L}+/gu) ?? []
  return [index, ...words].join('_').toLowerCase()
}
