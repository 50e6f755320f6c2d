import { Button, HStack, IconButton, type ButtonProps } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import { useWindowDimensions } from 'react-native'
import type { DeviceIconAction, DeviceTextAction } from '../card/DeviceCardActions'

/** Beside the fields of a card's action, any of the button's own. */
export type DeviceDetailTextAction = Omit<ButtonProps, 'children'> & Pick<DeviceTextAction, 'label' | 'active'>

type Props = { actions: (DeviceDetailTextAction | DeviceIconAction)[]; props?: Partial<DeviceDetailTextAction> }

/** The commands of a detail view, each as wide as the next; `props` are common to all of them. */
export function DeviceActions({ actions, props }: Props) {
  const { spacing } = useTheme()
  if (actions.length === 0) return null
  return (
    <HStack flexChildren wrap spacing={spacing.sm} width="100%" style={{ alignSelf: 'center', maxWidth: 320 }}>
      {actions.map((action, index) =>
        'icon' in action ? (
          <DeviceActionWithIcon key={index} {...action} />
        ) : (
          <DeviceActionWithText key={index} {...props} {...action} />
        ),
      )}
    </HStack>
  )
}

/** The button is as wide as its share of the row, so that the label can have all of it. */
export function DeviceActionWithText({ label, active, disabled, ...props }: DeviceDetailTextAction) {
  const { width } = useWindowDimensions()
  return (
    <Button
      variation="outlined"
      contentStyle={{ paddingHorizontal: 0 }}
      textStyle={width < 350 && { fontSize: 14 }}
      // As high as a neighbour whose label takes two lines.
      style={{ flexGrow: 1 }}
      {...props}
      disabled={disabled || active}
    >
      {label}
    </Button>
  )
}

export const DeviceActionWithIcon = ({
  icon,
  iconColor,
  active,
  disabled,
  accessibilityLabel,
  ...props
}: DeviceIconAction) => (
  <IconButton
    {...props}
    icon={icon}
    variation="outlined"
    disabled={disabled || active}
    aria-label={accessibilityLabel}
  />
)
