import { useLatest, useWebEvent } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { focusChild } from '@habitra/utils'
import { useEffect, useEffectEvent, useRef } from 'react'
import { Platform, ScrollView, View, type ViewStyle } from 'react-native'
import { pressBySpace } from '../field/toggleKeys'
import { PressableOpacity } from '../PressableOpacity'
import { Typography } from '../Typography'
import { useScrollRest } from './useScrollRest'

export interface WheelOption<Value> {
  label: string
  value: Value
}

export interface WheelProps<Value> {
  options: readonly WheelOption<Value>[]
  /** Nothing is chosen while no option has this very value. */
  value?: Value
  onValueChange: (value: Value) => void
  'aria-label': string
  itemWidth?: number
}

const itemHeight = 40

/** A column to turn, three options high: the one that comes to rest in the frame is chosen. */
export function Wheel<Value>({ options, value, onValueChange, itemWidth = 64, ...props }: WheelProps<Value>) {
  const { colors, colorByMode, rounding } = useTheme()
  const list = useRef<ScrollView>(null)
  const items = useRef<View>(null)
  const selected = options.findIndex((option) => option.value === value)
  const choose = (index: number) => {
    const option = options[index]
    if (option) onValueChange(option.value)
  }
  const { scrollTo, scrollProps } = useScrollRest(list, (y) => {
    const index = Math.round(y / itemHeight)
    if (index !== selected) choose(index)
  })

  const follow = useEffectEvent((animated: boolean) => {
    if (selected >= 0) scrollTo(selected * itemHeight, animated)
  })
  const isShown = useRef(false)
  // A browser tells of the layout late, to the function of an earlier drawing.
  const latest = useLatest(selected)
  useEffect(() => {
    follow(isShown.current)
    if (holdsFocus(items.current)) focusChild(items.current, selected, { preventScroll: true })
  }, [selected])

  useWebEvent(items, 'keydown', (event) => {
    const moves: Record<string, number> = { ArrowUp: -1, ArrowDown: 1 }
    const move = moves[event.key]
    if (!move) return
    event.preventDefault() // The list would scroll by itself.
    choose(selected + move)
  })

  return (
    <View style={{ width: itemWidth, height: 3 * itemHeight }}>
      <ScrollView
        ref={list}
        {...scrollProps}
        onLayout={() => {
          if (latest.current >= 0) scrollTo(latest.current * itemHeight, false)
          isShown.current = true
        }}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        snapToInterval={itemHeight}
        decelerationRate="fast"
        style={snapping}
        contentContainerStyle={{ paddingVertical: itemHeight }}
      >
        <View ref={items} role="menu" {...props}>
          {options.map((option, index) => {
            const isSelected = index === selected
            const press = () => choose(index)
            return (
              <PressableOpacity
                key={option.label}
                role="menuitem"
                aria-label={option.label}
                {...sayChosen(isSelected)}
                tabIndex={Platform.OS === 'web' ? (index === Math.max(selected, 0) ? 0 : -1) : undefined}
                {...pressBySpace(press)}
                onPress={press}
                style={[itemStyle, { borderRadius: rounding.md }]}
              >
                <Typography
                  weight="semibold"
                  selectable={false}
                  style={{ color: isSelected ? colors.textTitle : colorByMode('gray600', 'gray300') }}
                >
                  {option.label}
                </Typography>
              </PressableOpacity>
            )
          })}
        </View>
      </ScrollView>
      <View
        aria-hidden
        style={{
          position: 'absolute',
          top: itemHeight,
          width: itemWidth,
          height: itemHeight,
          borderWidth: 1,
          borderRadius: rounding.md,
          borderColor: colors.primary,
          pointerEvents: 'none',
        }}
      />
    </View>
  )
}

const holdsFocus = (area: unknown) =>
  Platform.OS === 'web' && area instanceof HTMLElement && area.contains(document.activeElement)

/** In a browser a menu's item can't be selected, only be the current one. */
const sayChosen = (isChosen: boolean) =>
  Platform.OS === 'web' ? { 'aria-current': isChosen || undefined } : { 'aria-selected': isChosen }

/** The browser's toolkit leaves snapping to the browser. */
const snapping = { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle
const itemStyle = {
  alignItems: 'center',
  justifyContent: 'center',
  height: itemHeight,
  scrollSnapAlign: 'center',
  outlineOffset: -4,
} as ViewStyle
