import { useTheme } from '@habitra/tokens'
import { moveFocusOn } from '@habitra/utils'
import { useEffect, useRef, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { Hoverable } from '../Hoverable'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'
import { FilterControlHeader } from './FilterControlHeader'
import { FilterControlMenuView } from './FilterControlMenuView'
import type { FilterDef } from './types'

interface FiltersMenuContentProps {
  filterDefs: readonly FilterDef[]
  onClose: () => void
}

/** The filters to choose from, then the control of the one that was chosen. */
export function FiltersMenuContent({ filterDefs, onClose }: FiltersMenuContentProps) {
  const { spacing } = useTheme()
  const [pickedID, setPickedID] = useState<string>()
  const [leftID, setLeftID] = useState<string>()
  const picked = filterDefs.find(({ id }) => id === pickedID)
  // What was pressed has gone: the keyboard goes on from the way back, or from the row that led away.
  const place = useRef<View>(null)
  useEffect(() => moveFocusOn(place.current), [pickedID])

  if (picked)
    return (
      <>
        <View ref={place}>
          <FilterControlHeader
            filterDef={picked}
            onBackPress={() => {
              setLeftID(pickedID)
              setPickedID(undefined)
            }}
          />
        </View>
        <FilterControlMenuView filterDef={picked} onClose={onClose} isActiveFilter={false} />
      </>
    )
  return (
    <ScrollView style={{ flexGrow: 0 }} contentContainerStyle={{ gap: 4, padding: spacing.xs }}>
      {filterDefs.map((filterDef) => (
        <View key={filterDef.id} ref={filterDef.id === leftID ? place : undefined}>
          <FiltersMenuListItem filterDef={filterDef} onPress={() => setPickedID(filterDef.id)} />
        </View>
      ))}
    </ScrollView>
  )
}

interface FiltersMenuListItemProps {
  filterDef: FilterDef
  onPress: () => void
}

function FiltersMenuListItem({ filterDef, onPress }: FiltersMenuListItemProps) {
  const { colors, spacing } = useTheme()
  const { label, icon: Icon, iconProps, renderMenuListItem } = filterDef
  if (renderMenuListItem) return renderMenuListItem(filterDef, onPress)
  return (
    <Hoverable>
      {({ hovered }) => (
        <PressableOpacity
          role="button"
          onPress={onPress}
          style={({ pressed }) => ({
            flexDirection: 'row',
            alignItems: 'center',
            gap: spacing.xs,
            minHeight: 44,
            paddingHorizontal: spacing.xs,
            borderRadius: 3,
            backgroundColor: hovered || pressed ? colors.filterMenuItemHoverBackground : 'transparent',
          })}
        >
          {Icon && <Icon size={18} color={colors.filterMenuText} {...iconProps} />}
          <Typography color="filterMenuText" selectable={false} style={{ flexShrink: 1 }}>
            {label}
          </Typography>
        </PressableOpacity>
      )}
    </Hoverable>
  )
}
