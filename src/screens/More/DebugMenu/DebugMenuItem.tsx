import type { IconComponent } from '@habitra/icons'
import { ListItemTouchableContainer, ListItemValue, useTheme, type ListItemTouchableProps } from '@habitra/native-ui'
import { isPromise } from '@habitra/utils'
import { useState, type ReactNode } from 'react'
import { useErrorBanner } from '../../../utils/banners'

interface DebugMenuItemProps extends Omit<ListItemTouchableProps, 'children' | 'onPress'> {
  label: ReactNode
  Icon?: IconComponent
  /** May return the promise of what it has begun: until that has ended, the row can't be pressed. */
  onPress?: () => unknown
}

/** A row of the debug menu. It reports a promise that fails; what fails at once stays uncaught, as one of the rows is to. */
export function DebugMenuItem({ label, Icon, disabled = false, onPress, style, ...props }: DebugMenuItemProps) {
  const { colors } = useTheme()
  const { showError, withdrawError } = useErrorBanner('debug-menu')
  const [isBusy, setIsBusy] = useState(false)

  const follow = async (action: Promise<unknown>) => {
    setIsBusy(true)
    withdrawError()
    await action.catch((error: unknown) => {
      // Its text alone: a failed request holds the resident's token.
      console.warn(`[debug menu] ${String(error)}`)
      showError()
    })
    setIsBusy(false)
  }
  const handlePress = () => {
    const result = onPress?.()
    if (isPromise(result)) void follow(result)
  }

  const isOff = disabled || isBusy
  return (
    <ListItemTouchableContainer
      role="button"
      {...props}
      disabled={disabled}
      // Not `disabled` while busy: in a browser the keyboard would lose its place.
      aria-disabled={isOff}
      onPress={isBusy ? undefined : handlePress}
      rightDetail={Icon && <Icon color={colors.primary} />}
      style={[isOff && { opacity: 0.75 }, style]}
    >
      {typeof label === 'string' ? <ListItemValue>{label}</ListItemValue> : label}
    </ListItemTouchableContainer>
  )
}
