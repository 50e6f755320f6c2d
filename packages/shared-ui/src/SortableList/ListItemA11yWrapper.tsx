import { ChevronDown, ChevronUp } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { View } from 'react-native'
import { useOwnTexts } from '../kitTexts'
import { PressableOpacity, touchReach } from '../PressableOpacity'
import { HStack } from '../Stack'
import { getDefaultActions, getNewIndex } from './a11yActions'
import { english, spanish } from './strings'
import type { ListItemA11yWrapperProps } from './types'

/** A browser knows no custom actions. The rows have buttons to add and remove; those that move appear with the focus. */
export function ListItemA11yWrapper({
  'aria-label': label,
  actions,
  children,
  onIndexChange,
  movesStyle,
  style,
  ...place
}: ListItemA11yWrapperProps) {
  const { colors, spacing } = useTheme()
  const texts = useOwnTexts(english, spanish)
  const [hasFocus, setHasFocus] = useState(false)
  const offered = actions ?? getDefaultActions(place.index)
  const buttons = useRef<Partial<Record<Move, View | null>>>({})
  const lastMove = useRef<Move>(undefined)
  const move = (actionName: Move) => {
    lastMove.current = actionName
    const index = getNewIndex(actionName, place)
    if (index !== undefined) onIndexChange?.(index, { actionName })
  }
  const keepFocus = useEffectEvent(() => {
    const name = lastMove.current
    lastMove.current = undefined
    // The first row goes no higher and the last no lower: the browser takes the focus from that button.
    if (name && !offered.includes(name)) buttons.current[name === 'up' ? 'down' : 'up']?.focus()
  })
  useEffect(() => keepFocus(), [place.index])
  return (
    <View style={style}>
      {children}
      {place.index !== undefined && (
        <View
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          style={[
            {
              position: 'absolute',
              right: spacing.xxxl,
              top: 0,
              bottom: 0,
              justifyContent: 'center',
              paddingLeft: spacing.sm,
              paddingRight: spacing.md,
              backgroundColor: colors.backgroundContainer,
              // Fingers and mice drag the row.
              opacity: hasFocus ? 1 : 0,
              pointerEvents: hasFocus ? 'auto' : 'none',
            },
            movesStyle,
          ]}
        >
          <HStack spacing={spacing.md}>
            {moves.map((name) => {
              const Icon = icons[name]
              return (
                <PressableOpacity
                  key={name}
                  ref={(button) => {
                    buttons.current[name] = button
                  }}
                  role="button"
                  aria-label={texts[name](label)}
                  disabled={!offered.includes(name)}
                  onPress={() => move(name)}
                  style={touchReach(spacing.xs)}
                >
                  <Icon size={24} color={offered.includes(name) ? colors.primary : colors.disabledLight} />
                </PressableOpacity>
              )
            })}
          </HStack>
        </View>
      )}
    </View>
  )
}

const moves = ['up', 'down'] as const
type Move = (typeof moves)[number]

const icons = { up: ChevronUp, down: ChevronDown }
