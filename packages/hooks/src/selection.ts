/** All, all but `deselectedItems` ("mixed"), or none but `selectedItems`. */
export type SelectAll = boolean | 'mixed'

/**
 * `selectAll` decides which list counts: `selectedItems` while it is false, `deselectedItems`
 * while it is "mixed". Selecting all, deselecting all and resetting empty both.
 */
export type SelectionState<Item> = {
  /** In the order in which they were picked. */
  selectedItems: Item[]
  deselectedItems: Item[]
  allowMultiple: boolean
  allowSelectAll: boolean
  /**
   * Left out, there is no limit.
   */
  maxSelectedItems?: number
  /** The field by which two records are the same item. */
  selectedKey: keyof Item
  selectAll: SelectAll
  /** Where a range picked with Shift begins. */
  lastSelectedIndex?: number
  currentPage: number
}

/** The item pressed, the list as it is shown, and whether Shift was held. */
type Press<Item> = { item: Item; items: readonly Item[]; shiftActive: boolean }

/**
 * Events tell what the user did; `eventToReducerAction` turns them into actions, which tell the
 * reducer what to do. Whether a press selects or deselects is settled there, from the state before
 * the press.
 */
export type SelectionEvent<Item> =
  | { name: 'selectItem'; data: Press<Item> }
  | { name: 'selectAll'; data?: boolean }
  | { name: 'reset' }
  | { name: 'changePage'; data: { currentPage: number } }

type SelectionAction<Item> =
  | { type: 'selectItem' | 'deselectItem'; payload: Press<Item> }
  | { type: 'selectAll' | 'deselectAll' | 'reset' }
  | { type: 'changePage'; payload: { currentPage: number } }

/**
 * Gives -1 for an item that isn't in the list; `getPressedItems` counts on that.
 */
const findItemIndex = <Item>(items: readonly Item[], item: Item, key: keyof Item) =>
  items.findIndex((other) => other[key] === item[key])

/** Whether `items` holds the item, or a copy with the same `key`. */
export const isSelected = <Item>(item: Item, items: readonly Item[], key: keyof Item) =>
  findItemIndex(items, item, key) >= 0

/**
 * The Set keeps the first place of an object that comes twice, so a range over picked items leaves
 * their order as it was.
 */
const addItems = <Item>(items: readonly Item[], added: readonly Item[]) => [...new Set([...items, ...added])]

const removeItems = <Item>(items: readonly Item[], removed: readonly Item[], key: keyof Item) =>
  items.filter((item) => !isSelected(item, removed, key))

/** What a press means in the current state. */
export function eventToReducerAction<Item>(
  state: SelectionState<Item>,
  event: SelectionEvent<Item>,
): SelectionAction<Item> {
  const { selectAll, selectedItems, deselectedItems, selectedKey, allowMultiple, allowSelectAll } = state
  switch (event.name) {
    case 'selectItem': {
      const { item } = event.data
      // `selectAll` has a say only where both multiple selection and selecting all are allowed.
      // Then an item is on if all are, or if "mixed" doesn't list it as an exception; otherwise
      // `selectedItems` decides.
      const isOn =
        allowMultiple && allowSelectAll && selectAll
          ? selectAll === true || !isSelected(item, deselectedItems, selectedKey)
          : isSelected(item, selectedItems, selectedKey)
      return { type: isOn ? 'deselectItem' : 'selectItem', payload: event.data }
    }
    case 'selectAll':
      // `??` binds more loosely than `!==`, so without data this toggles: false and "mixed" lead
      // to all, true leads to none. An explicit false deselects.
      return { type: (event.data ?? selectAll !== true) ? 'selectAll' : 'deselectAll' }
    case 'reset':
      return { type: 'reset' }
    case 'changePage':
      return { type: 'changePage', payload: event.data }
    default:
      // `satisfies never` makes the type check fail when an event name is added without a case.
      throw new Error(`invalid event name: ${(event satisfies never as { name: string }).name}`)
  }
}

/** The items that a press covers: with Shift all from the last one pressed to this one. */
function getPressedItems<Item>({ item, items, shiftActive }: Press<Item>, from: number | undefined, to: number) {
  if (!shiftActive || from === undefined) return [item]
  // Both ends are included and either may come first: from 4 to 1 gives `slice(1, 5)`. An index of
  // -1 would make `slice` count from the end, hence the empty list.
  return from < 0 || to < 0 ? [] : items.slice(Math.min(from, to), Math.max(from, to) + 1)
}

export function selectionReducer<Item>(
  state: SelectionState<Item>,
  action: SelectionAction<Item>,
): SelectionState<Item> {
  const { selectedItems, deselectedItems, selectedKey, selectAll, allowMultiple, maxSelectedItems } = state
  switch (action.type) {
    case 'selectItem': {
      const { item, items } = action.payload
      const lastSelectedIndex = findItemIndex(items, item, selectedKey)
      if (!allowMultiple) return { ...state, selectedItems: [item], lastSelectedIndex }
      // A refused press leaves `lastSelectedIndex` alone too, so a later range still begins at the
      // last accepted press.
      if (maxSelectedItems !== undefined && selectedItems.length >= maxSelectedItems) return state
      const pressed = getPressedItems(action.payload, state.lastSelectedIndex, lastSelectedIndex)
      // Under "mixed", selecting means striking items off the exceptions; `selectedItems` stays as
      // it is.
      return selectAll === 'mixed'
        ? { ...state, deselectedItems: removeItems(deselectedItems, pressed, selectedKey), lastSelectedIndex }
        : { ...state, selectedItems: addItems(selectedItems, pressed), lastSelectedIndex }
    }
    case 'deselectItem': {
      const { item, items } = action.payload
      const lastSelectedIndex = findItemIndex(items, item, selectedKey)
      if (!allowMultiple) return { ...state, selectedItems: [], lastSelectedIndex }
      // The first item dropped from a full selection turns it into "mixed" with that item as the
      // exception.
      if (selectAll === true) {
        return { ...state, selectAll: 'mixed', deselectedItems: [...deselectedItems, item], lastSelectedIndex }
      }
      const pressed = getPressedItems(action.payload, state.lastSelectedIndex, lastSelectedIndex)
      return selectAll === 'mixed'
        ? { ...state, deselectedItems: addItems(deselectedItems, pressed), lastSelectedIndex }
        : { ...state, selectedItems: removeItems(selectedItems, pressed, selectedKey), lastSelectedIndex }
    }
    case 'selectAll':
    case 'deselectAll':
    case 'reset':
      // The three actions differ only in the resulting `selectAll`: true for the first, false for
      // the others.
      return {
        ...state,
        selectAll: action.type === 'selectAll',
        selectedItems: [],
        deselectedItems: [],
        lastSelectedIndex: undefined,
      }
    case 'changePage':
      // The selection outlives a change of page, but the start of a range is an index into the
      // list shown before and would point at another item.
      return { ...state, currentPage: action.payload.currentPage, lastSelectedIndex: undefined }
  }
}
