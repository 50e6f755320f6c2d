import { useReducer, useRef } from 'react'
import {
  eventToReducerAction,
  selectionReducer,
  type SelectAll,
  type SelectionEvent,
  type SelectionState,
} from './selection'
import { useBrowserListener } from './useWebEvent'

type Options<Item> = {
  initialSelectedItems?: Item[]
  initialDeselectedItems?: Item[]
  initialSelectAll?: SelectAll
  /** The field by which two records are the same item: "id" unless another is named. */
  selectedKey?: keyof Item
  allowMultiple?: boolean
  allowSelectAll?: boolean
  maxSelectedItems?: number
  currentPage?: number
  onPageChange?: (page: number) => void
  /** The list as it is shown, for ranges. */
  items?: readonly Item[]
}

const reduce = <Item>(state: SelectionState<Item>, event: SelectionEvent<Item>) =>
  selectionReducer(state, eventToReducerAction(state, event))

const getInitialState = <Item>(options: Options<Item>): SelectionState<Item> => ({
  selectedItems: options.initialSelectedItems ?? [],
  deselectedItems: options.initialDeselectedItems ?? [],
  allowMultiple: options.allowMultiple ?? true,
  allowSelectAll: options.allowSelectAll ?? false,
  maxSelectedItems: options.maxSelectedItems,
  selectedKey: options.selectedKey ?? ('id' as keyof Item),
  selectAll: options.initialSelectAll ?? false,
  currentPage: options.currentPage ?? 1,
})

/** What is selected in a list; its options but `items` and `onPageChange` are read once. */
export function useSelectedItems<Item extends object>(options: Options<Item>) {
  const { items = [], onPageChange } = options
  const [state, dispatch] = useReducer(reduce<Item>, options, getInitialState)

  const shiftActive = useRef(false)
  const followShift = ({ key, type }: KeyboardEvent) => {
    if (key === 'Shift') shiftActive.current = type === 'keydown'
  }
  useBrowserListener(() => window, 'keydown', followShift)
  useBrowserListener(() => window, 'keyup', followShift)

  return {
    selectedItems: state.selectedItems,
    deselectedItems: state.deselectedItems,
    selectAll: state.selectAll,
    selectedKey: state.selectedKey,
    selectable: state.allowSelectAll,
    onSelectItem: (item: Item) =>
      dispatch({ name: 'selectItem', data: { item, items, shiftActive: shiftActive.current } }),
    onSelectAll: (value?: SelectAll) => dispatch({ name: 'selectAll', data: value === 'mixed' ? undefined : value }),
    onReset: () => dispatch({ name: 'reset' }),
    onPageChange: (page: number) => {
      onPageChange?.(page)
      dispatch({ name: 'changePage', data: { currentPage: page } })
    },
  }
}
