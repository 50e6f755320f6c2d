import { getRingRoom, PopoverPanel, useTheme } from '@habitra/shared-ui'
import type { PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'

interface PickerPanelProps extends PropsWithChildren {
  /** In a wide window; without it the content decides. */
  width?: number
}

/** What a field's picker stands on. A phone on its side is lower than a month. */
export function PickerPanel({ width, children }: PickerPanelProps) {
  const { spacing } = useTheme()
  const ring = getRingRoom(spacing.sm)
  return (
    <PopoverPanel width={width}>
      <ScrollView style={{ flexGrow: 0, ...ring.outside }} contentContainerStyle={ring.inside}>
        {children}
      </ScrollView>
    </PopoverPanel>
  )
}
