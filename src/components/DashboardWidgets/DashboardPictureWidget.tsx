import { DeviceCardActions, type DeviceActionItem } from '@habitra/device-kit'
import { HStack, Typography, useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { MenuOption } from '../Menu'
import { DashboardWidgetsBaseMenu } from './DashboardWidgetsBaseMenu'
import { WidgetCard } from './DashboardWidgetsBase'

interface DashboardPictureWidgetProps {
  /** 64 wide. */
  picture: ReactNode
  title: string
  options: MenuOption[]
  actions: DeviceActionItem[]
  /** Below the title. */
  children: ReactNode
}

/** A widget that looks like a device's card. */
export function DashboardPictureWidget({ picture, title, options, actions, children }: DashboardPictureWidgetProps) {
  const { spacing } = useTheme()
  return (
    <WidgetCard role="group" aria-label={title} style={{ paddingBottom: 0 }}>
      <HStack align="center" spacing={spacing.xl} style={{ paddingHorizontal: spacing.md, marginBottom: spacing.md }}>
        {picture}
        <View style={{ flex: 1, gap: spacing.xxs }}>
          <HStack align="center" justify="space-between" spacing={spacing.sm}>
            <Typography
              role="heading"
              aria-level={2}
              variation="semibold.title.five"
              selectable={false}
              style={{ flexShrink: 1 }}
            >
              {title}
            </Typography>
            <DashboardWidgetsBaseMenu headerTitle={title} deviceMenuOptions={options} />
          </HStack>
          {children}
        </View>
      </HStack>
      <DeviceCardActions actions={actions} />
    </WidgetCard>
  )
}
