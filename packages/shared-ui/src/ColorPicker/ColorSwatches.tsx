import { useLayout, useWebEvent } from '@habitra/hooks'
import { useTheme } from '@habitra/tokens'
import { focusChild, hexToRgbObject, rgbToHsvObject, type HSV } from '@habitra/utils'
import { useRef, useState } from 'react'
import { Platform, View } from 'react-native'
import { useOwnTexts } from '../kitTexts'
import { PressableOpacity } from '../PressableOpacity'
import { english, spanish } from './strings'
import { swatchColors } from './swatchColors'

interface ColorSwatchesProps {
  /** As "#" and six digits; the theme's own when absent. */
  colors?: string[]
  setValue: (color: HSV) => void
  /** Called after `setValue`. */
  onToggle?: () => void
}

const SIZE = 24

/** In the browser the Tab key reaches one swatch, and the arrow keys the others. */
export function ColorSwatches({ colors: ownColors, setValue, onToggle }: ColorSwatchesProps) {
  const { colors, rounding, spacing } = useTheme()
  const texts = useOwnTexts(english, spanish)
  const nameIndex = useOwnTexts<1 | 2>(1, 2)
  const swatches =
    ownColors?.map((color) => ({ color, name: color })) ??
    swatchColors.map((swatch) => ({ color: colors[swatch[0]], name: swatch[nameIndex] }))

  /** Whether a swatch of this colour would not be seen. */
  const isGround = (color: string) => color === colors.backgroundRaised || color === colors.pageBackground

  const menu = useRef<View>(null)
  const [tabStop, setTabStop] = useState(0)
  const { layout, onLayout } = useLayout()
  const columns = Math.max(1, Math.floor((layout?.width ?? 0) / (SIZE + 2 * spacing.xxs)))
  useWebEvent(menu, 'keydown', (event) => {
    const moves: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -columns, ArrowDown: columns }
    const move = moves[event.key]
    if (!move) return
    event.preventDefault() // The page would scroll.
    focusChild(menu.current, tabStop + move)
  })

  return (
    <View
      ref={menu}
      onLayout={onLayout}
      role="menu"
      aria-label={texts.colors}
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        marginTop: -spacing.xxs,
        marginHorizontal: -spacing.xxs,
        marginBottom: spacing.md,
      }}
    >
      {swatches.map(({ color, name }, index) => (
        <PressableOpacity
          key={index}
          role="menuitem"
          aria-label={name}
          tabIndex={Platform.OS === 'web' ? (index === tabStop ? 0 : -1) : undefined}
          onFocus={() => setTabStop(index)}
          onPress={() => {
            setValue(rgbToHsvObject(hexToRgbObject(color)))
            onToggle?.()
          }}
          style={{
            width: SIZE,
            height: SIZE,
            margin: spacing.xxs,
            borderRadius: rounding.md,
            borderWidth: 1,
            borderColor: isGround(color) ? colors.borderLow : color,
            backgroundColor: color,
          }}
        />
      ))}
    </View>
  )
}
