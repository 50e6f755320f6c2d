import { HStack, SliderBase, VStack } from '@habitra/shared-ui'
import { useTheme } from '@habitra/tokens'
import type { ComponentProps } from 'react'
import { DeviceActionWithText, type DeviceDetailTextAction } from '../components/detail/DeviceActions'

type Props = ComponentProps<typeof SliderBase> & {
  actions: DeviceDetailTextAction[]
  /** Laid over the buttons' own. */
  buttonProps?: Partial<DeviceDetailTextAction>
}

/** The controls of a level in a detail view. */
export function DeviceLevelDetails({ actions, buttonProps, ...slider }: Props) {
  const { spacing } = useTheme()
  return (
    <VStack align="center" spacing={spacing.lg} width={260} style={{ maxWidth: '100%' }}>
      <SliderBase {...slider} style={{ width: '100%' }} />
      <HStack flexChildren spacing={spacing.sm} width="100%">
        {actions.map((action) => (
          <DeviceActionWithText key={action.label} {...action} {...buttonProps} />
        ))}
      </HStack>
    </VStack>
  )
}
