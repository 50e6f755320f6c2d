import { isEqual } from './isEqual'

export const array = {
  all: <T>(items: readonly T[], test: (item: T) => boolean) => items.every((item) => test(item)),
  any: <T>(items: readonly T[], test: (item: T) => boolean) => items.some((item) => test(item)),

  /** The extra items, then the loaded ones that equal none of them. */
  dedupeCollections: <T>(loaded: readonly T[], extra: readonly T[]): T[] => [
    ...extra,
    ...loaded.filter((item) => !extra.some((other) => isEqual(item, other))),
  ],
}
