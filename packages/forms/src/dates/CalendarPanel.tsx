import { PopoverPanel, useTheme } from '@habitra/shared-ui'
import type { PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'

/** A phone on its side is lower than a month. */
export function CalendarPanel({ children }: PropsWithChildren) {
  const { spacing } = useTheme()
  // The ring of the keyboard stands around the outermost buttons.
  const ring = spacing.sm
  return (
    <PopoverPanel width={400}>
      <ScrollView style={{ flexGrow: 0, margin: -ring }} contentContainerStyle={{ padding: ring }}>
        {children}
      </ScrollView>
    </PopoverPanel>
  )
}
