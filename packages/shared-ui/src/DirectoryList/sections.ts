import { withoutAccents } from '@habitra/utils'
import type { ReactNode } from 'react'

/** How a directory reads its items. */
export interface DirectoryConfig<Item> {
  /** What the item is listed, sorted and searched by. Not empty. */
  itemLabel: (item: Item) => string
  /** A second text below the label, searched as well. */
  itemValue?: (item: Item) => string
  leftDetail?: (item: Item) => ReactNode
  onPress?: (item: Item) => void
}

/** An item with the texts that the search reads. */
export type LabelledItem<Item> = Item & { directoryItemLabel: string; directoryItemValue: string }

export interface DirectorySection<Item> {
  /** A capital letter, or "#" for names that begin with none. */
  title: string
  data: LabelledItem<Item>[]
}

export const alphabet = [...'abcdefghijklmnopqrstuvwxyz']

export const toLabelledItem = <Item extends object>(
  item: Item,
  { itemLabel, itemValue = itemLabel }: DirectoryConfig<Item>,
): LabelledItem<Item> => ({ ...item, directoryItemLabel: itemLabel(item), directoryItemValue: itemValue(item) })

/** One section for each letter that has names, then the one for all other names. */
export function toSections<Item>(items: readonly LabelledItem<Item>[]): DirectorySection<Item>[] {
  const groups = new Map<string, { item: LabelledItem<Item>; name: string }[]>()
  for (const item of items) {
    // "Óscar" stands among the Oscars.
    const name = withoutAccents(item.directoryItemLabel)
    const first = name.charAt(0).toLowerCase()
    const letter = alphabet.includes(first) ? first : '#'
    const group = groups.get(letter)
    if (group) group.push({ item, name })
    else groups.set(letter, [{ item, name }])
  }
  return [...alphabet, '#'].flatMap((letter) => {
    const group = groups.get(letter)?.sort((a, b) => (a.name < b.name ? -1 : Number(a.name > b.name)))
    return group ? { title: letter.toUpperCase(), data: group.map(({ item }) => item) } : []
  })
}

/** Leaves the items with these labels, in their order. */
export const keepLabels = <Item>(sections: readonly DirectorySection<Item>[], labels: ReadonlySet<string>) =>
  sections
    .map(({ title, data }) => ({ title, data: data.filter((item) => labels.has(item.directoryItemLabel)) }))
    .filter(({ data }) => data.length > 0)
