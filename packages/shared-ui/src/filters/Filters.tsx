import { Filter } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { moveFocusOn } from '@habitra/utils'
import { useEffect, useRef, useState, type Ref } from 'react'
import { Platform, ScrollView, View, type NativeScrollEvent, type StyleProp, type ViewStyle } from 'react-native'
import { Hoverable } from '../Hoverable'
import { Pressable } from '../PressableOpacity'
import { Skeleton } from '../Skeleton'
import { plainText } from '../Text'
import { Typography } from '../Typography'
import { ActiveFilters } from './ActiveFilters'
import { FiltersMenu } from './FiltersMenu'
import { useFilters } from './FiltersProvider'
import { notAllowed } from './notAllowed'
import { PersistentFilters } from './PersistentFilters'
import { useFilterTexts } from './strings'

/** The bar in which a resident narrows a list. Which filters there are, and which are set, the provider around it says. */
export function Filters() {
  const { colorByMode, colors, isDarkMode, rounding } = useTheme()
  const texts = useFilterTexts()
  const { filters, filterState } = useFilters()
  const [hasMore, setHasMore] = useState(false)
  const menu = useFocusAfterRemoval(filterState.length)
  const shadow = {
    shadowColor: colorByMode('gray300', 'gray700'),
    shadowOpacity: isDarkMode ? 0.5 : 0.2,
    shadowOffset: { width: -4, height: 0 },
    shadowRadius: 4,
  }
  return (
    <View style={{ borderRadius: rounding.md }}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setHasMore(isBeforeEnd(nativeEvent))}
        keyboardShouldPersistTaps="handled"
        // Room for the shadows of the buttons and for the keyboard's ring.
        contentContainerStyle={{ padding: 4 }}
      >
        <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
          <View ref={menu}>
            <FiltersMenu filterDefs={filters}>
              <Filter size={16} color={colors.filterButtonText} />
              <Typography selectable={false}>{texts.filters}</Typography>
            </FiltersMenu>
          </View>
          <PersistentFilters filterDefs={filters} />
          <ActiveFilters filterDefs={filters} />
          {filterState.length > 0 && (
            <View style={[{ borderRadius: rounding.md }, stuck, hasMore && shadow]}>
              <FilterClearAllButton />
            </View>
          )}
        </View>
      </ScrollView>
    </View>
  )
}

/** In a browser the button stays in sight while the row scrolls. */
const stuck: object | undefined = Platform.select({ web: { position: 'sticky', right: 0 } })

const isBeforeEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.width + contentOffset.x < contentSize.width - 1

/** A filter that is taken away takes its buttons along: the keyboard goes on from the menu. */
function useFocusAfterRemoval(count: number) {
  const menu = useRef<View>(null)
  const lastCount = useRef(count)
  useEffect(() => {
    if (count < lastCount.current) moveFocusOn(menu.current)
    lastCount.current = count
  }, [count])
  return menu
}

interface FilterClearAllButtonProps {
  isLoading?: boolean
  buttonRef?: Ref<View>
  style?: StyleProp<ViewStyle>
}

function FilterClearAllButton({ isLoading = false, buttonRef, style }: FilterClearAllButtonProps) {
  const { colors, rounding } = useTheme()
  const { clearAll } = useFilterTexts()
  const { removeAllFilters } = useFilters()
  const getBackground = (hovered: boolean) =>
    Platform.OS === 'web' && {
      backgroundColor: hovered ? colors.buttonBackgroundMutedHover : colors.buttonBackgroundMuted,
    }
  return (
    <Hoverable>
      {({ hovered }) => (
        <Pressable
          ref={buttonRef}
          role="button"
          disabled={isLoading}
          onPress={removeAllFilters}
          style={[
            // As high as the filters that it covers.
            { minHeight: 34, justifyContent: 'center', borderRadius: rounding.md },
            getBackground(hovered),
            isLoading && notAllowed,
            style,
          ]}
        >
          {isLoading ? (
            <Skeleton textVariation="semibold.body.medium" width={100} />
          ) : (
            <Typography
              {...plainText}
              variation="semibold.title.six"
              selectable={false}
              style={{ paddingVertical: 6, paddingHorizontal: 8 }}
            >
              {clearAll}
            </Typography>
          )}
        </Pressable>
      )}
    </Hoverable>
  )
}
