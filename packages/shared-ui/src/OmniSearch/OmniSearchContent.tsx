import { createDrawing, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { hexToRgba } from '@habitra/utils'
import type { ReactNode, Ref } from 'react'
import { View } from 'react-native'
import { Typography } from '../Typography'
import { useOmniSearchTexts } from './strings'

interface OmniSearchContentProps {
  ref?: Ref<View>
  children?: ReactNode
  /** Whether the keys are named below the results. */
  showShortcuts?: boolean
}

const ArrowUp = createDrawing('M128 216V40M56 112l72-72 72 72')
const ArrowDown = createDrawing('M128 40v176M56 144l72 72 72-72')
const Enter = createDrawing('M208 48v104H48M96 104l-48 48 48 48')
const Esc = createDrawing(
  'M72 80H24v96h48M24 128h40M152 96c-12-20-52-20-52 6 0 32 56 20 56 50 0 28-46 32-60 8M236 100c-20-28-56-14-56 28s36 56 56 28',
)

/** Where the results stand. */
export function OmniSearchContent({ ref, children, showShortcuts = true }: OmniSearchContentProps) {
  const { colors } = useTheme()
  const texts = useOmniSearchTexts()
  if (!children) return null
  const rule = { borderTopWidth: 1, borderColor: hexToRgba(colors.borderLow, 0.4) }
  return (
    <>
      <View ref={ref} style={[{ height: 400, flexShrink: 1 }, rule]}>
        {children}
      </View>
      {showShortcuts && (
        <View
          style={[
            { flexDirection: 'row', justifyContent: 'flex-end', gap: 16, paddingVertical: 12, paddingHorizontal: 8 },
            rule,
          ]}
        >
          <KeyHint keys={[ArrowUp, ArrowDown]} text={texts.move} />
          <KeyHint keys={[Enter]} text={texts.select} />
          <KeyHint keys={[Esc]} text={texts.quit} />
        </View>
      )}
    </>
  )
}

function KeyHint({ keys, text }: { keys: IconComponent[]; text: string }) {
  const { colorByMode, rounding } = useTheme()
  const tile = {
    padding: 4,
    borderRadius: rounding.raisedSurface,
    backgroundColor: colorByMode('gray100', 'gray700'),
  }
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
      {keys.map((Key, index) => (
        <View key={index} style={tile}>
          <Key size={16} color={colorByMode('gray800', 'gray200')} />
        </View>
      ))}
      <Typography type="captionLarge" selectable={false} style={{ color: colorByMode('gray600', 'gray400') }}>
        {text}
      </Typography>
    </View>
  )
}
