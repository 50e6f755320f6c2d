/**
 * Splits text at any run of spaces or line breaks; trimming first keeps empty names from the ends,
 * though blank text still gives one empty name.
 */
export const names = (list: string) => list.trim().split(/\s+/)
