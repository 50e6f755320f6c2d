import { useEffectStore, useOneAtATime, usePrevious } from '@habitra/hooks'
import { Check } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { moveFocusOn } from '@habitra/utils'
import { useLayoutEffect, useRef } from 'react'
import { View, type GestureResponderEvent } from 'react-native'
import { Button, useButtonStyles, type ButtonProps } from '../Button'
import {
  adornmentWidth,
  ConfirmationButtonAdornment,
  type ConfirmationButtonAdornmentProps,
} from './ConfirmationButtonAdornment'
import { confirmButtonReducer, defaultConfirmButtonReducerState } from './confirmButtonReducer'

export interface ConfirmationButtonProps extends Omit<
  ButtonProps,
  'children' | 'onPress' | 'iconRight' | 'iconRightProps'
> {
  children?: string
  /** Takes the place of the label while the button asks. */
  confirmationLabel?: string
  /**
   * Runs once the press is confirmed, with that press. May return the promise of its request: until that has ended, a
   * further press does nothing.
   */
  onPress?: (event?: GestureResponderEvent) => unknown
  /** The action runs: the button can't be pressed, and shows a spinner. */
  isLoading?: boolean
  /** Off, only the cancel icon ends the question. */
  shouldResetWhenLoadingStops?: boolean
  /** Laid over what the button tells its two icons. */
  confirmationButtonAdornmentProps?: Partial<ConfirmationButtonAdornmentProps>
}

/** Asks in place, not in a dialog: a press turns the button into a question, and only its confirm icon acts. */
export function ConfirmationButton({
  children,
  confirmationLabel,
  onPress,
  isLoading = false,
  disabled = false,
  variation = 'default',
  color = 'primary',
  size = 'small',
  shouldResetWhenLoadingStops = true,
  confirmationButtonAdornmentProps,
  style,
  contentStyle,
  ...props
}: ConfirmationButtonProps) {
  const { spacing } = useTheme()
  const area = useRef<View>(null)
  const isIdle = disabled || isLoading
  const { iconColorStyles } = useButtonStyles({ variation, color, disabled: isIdle, size })
  const act = useOneAtATime(!isIdle, (event?: GestureResponderEvent) => onPress?.(event))
  const [{ isConfirming }, dispatch] = useEffectStore(
    defaultConfirmButtonReducerState,
    confirmButtonReducer,
    ({ event }) => void act(event),
  )

  const wasLoading = usePrevious(isLoading)
  useLayoutEffect(() => {
    if (wasLoading && !isLoading && shouldResetWhenLoadingStops) dispatch({ type: 'reset' })
  })
  const wasConfirming = usePrevious(isConfirming)
  // The icon that was pressed has gone.
  useLayoutEffect(() => {
    if (wasConfirming && !isConfirming) moveFocusOn(area.current)
  })

  const iconSize = size === 'x-small' ? 18 : 24
  const inset = spacing.xl - 8
  const room = isConfirming && { paddingRight: inset + adornmentWidth(iconSize) }
  return (
    <View ref={area} style={style}>
      <Button
        variation={variation}
        color={color}
        size={size}
        disabled={isIdle}
        onPress={(event) => dispatch({ type: 'onToggle', event, isConfirming: true })}
        // Loading without a question, the spinner stands in an icon's place, so that the label stays.
        {...(isConfirming ? { hovered: false } : { isLoading, iconRight: isLoading ? Check : undefined })}
        contentStyle={[room, contentStyle]}
        {...props}
      >
        {(isConfirming && confirmationLabel) || children}
      </Button>
      {isConfirming && (
        // Over the button, not in it: a keyboard or a screen reader finds no button inside another.
        <View
          pointerEvents="box-none"
          style={{ position: 'absolute', top: 0, bottom: 0, right: inset, justifyContent: 'center' }}
        >
          <ConfirmationButtonAdornment
            onPressConfirm={() => dispatch({ type: 'onConfirm' })}
            onPressCancel={() => dispatch({ type: 'onCancel' })}
            isLoading={isLoading}
            disabled={disabled}
            size={iconSize}
            color={iconColorStyles.normal.color}
            {...confirmationButtonAdornmentProps}
          />
        </View>
      )}
    </View>
  )
}
