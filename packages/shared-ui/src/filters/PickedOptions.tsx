/*
 * Draws what is picked in a select filter as rows that leave the selection when they are pressed.
 * The selection belongs to the caller: a press hands a shorter array to `onChange`, and the rows
 * follow once the new `value` comes back. Only whether the list is unfolded is kept here. More
 * than two rows go into a collapsible, unless the definition turns that off, and unfolding it also
 * brings the button that clears them all.
 */
import type { SelectOption } from '@habitra/hooks'
import { Close } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { Fragment, useState } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { Collapsible } from '../Collapsible'
import { Hoverable } from '../Hoverable'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'
import { FilterControlListItem, type FilterListItemState } from './FilterControlListItem'
import { useFilterTexts } from './strings'
import type { SelectFilterDef } from './types'

interface PickedOptionsProps {
  value: readonly SelectOption[]
  onChange: (value: SelectOption[]) => void
  filterDef: SelectFilterDef
}

const FEW = 2

/** What is picked, each to be taken away by a press. More than a few are folded up. */
export function PickedOptions({ value, onChange, filterDef }: PickedOptionsProps) {
  const { colors, spacing } = useTheme()
  const { height } = useWindowDimensions()
  const { remove, clearAllOptions } = useFilterTexts()
  const { collapsibleSelectedItems = true, getItemProps, renderItem } = filterDef
  const [isOpen, setOpen] = useState(false)
  // Setting state while rendering makes React start over before it shows anything, and the
  // condition is false by then, so it doesn't loop. Without it, going from three picked to two
  // would leave the clear button over the plain rows, and a third pick would come up unfolded.
  if (isOpen && value.length <= FEW) setOpen(false)
  const divider = { borderBottomWidth: 1, borderColor: colors.filterMenuDivider }

  // The looks from `getItemProps` come first so that the fields after them win. A custom
  // `renderItem` gets the same `state` as the standard row and has to pass on its `onPress` for
  // the removal to work.
  const drawRow = (option: SelectOption) => {
    const state: FilterListItemState = {
      ...getItemProps?.(option),
      selected: true,
      focused: false,
      // Also what can't be picked any more can be taken away.
      disabled: false,
      role: 'button',
      'aria-label': remove(option.label),
      // Compares by `value` with strict equality, so picked options that share a value go
      // together, whatever their labels. `filter` makes a new array and leaves the caller's as it
      // is.
      onPress: () => onChange(value.filter((picked) => picked.value !== option.value)),
    }
    // The fragment carries the key, as what `renderItem` gives back may have none.
    return (
      <Fragment key={String(option.value)}>
        {renderItem ? (
          renderItem(option, state)
        ) : (
          <FilterControlListItem {...state} selectedIcon={Close}>
            {option.label}
          </FilterControlListItem>
        )}
      </Fragment>
    )
  }
  // A window 600 high allows 270, since 45 percent is less than 326; from about 725 on, 326 is the
  // limit.
  const rows = (
    <ScrollView
      nestedScrollEnabled
      // In a low window the way to fold them up stays in sight.
      style={{ maxHeight: Math.min(326, height * 0.45) }}
      contentContainerStyle={{ gap: spacing.xxs, padding: spacing.xxs }}
    >
      {isOpen && (
        <Hoverable>
          {({ hovered }) => (
            <PressableOpacity role="button" onPress={() => onChange([])} style={{ alignSelf: 'flex-end', padding: 4 }}>
              {({ pressed }) => (
                <Typography
                  variation="semibold.caption.large"
                  color={hovered || pressed ? 'filterClearAllTextHover' : 'filterClearAllText'}
                  selectable={false}
                >
                  {clearAllOptions}
                </Typography>
              )}
            </PressableOpacity>
          )}
        </Hoverable>
      )}
      {value.map(drawRow)}
    </ScrollView>
  )

  // The two ways out wrap the rows in different parents, so crossing the limit mounts the scroll
  // view anew, at its top.
  if (!collapsibleSelectedItems || value.length <= FEW) return <View style={divider}>{rows}</View>
  return (
    <Collapsible
      expanded={isOpen}
      setExpanded={setOpen}
      maxHeight={64}
      gradientColors={['filterMenuBackground', 'filterMenuBackground', 'filterMenuBackground']}
      collapserStyle={divider}
      viewMoreStyle={{ paddingBottom: 4 }}
    >
      {rows}
    </Collapsible>
  )
}
