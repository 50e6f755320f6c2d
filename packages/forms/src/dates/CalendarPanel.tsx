import { PopoverPanel } from '@habitra/shared-ui'
import type { PropsWithChildren } from 'react'
import { ScrollView } from 'react-native'

/** A phone on its side is lower than a month. */
export const CalendarPanel = ({ children }: PropsWithChildren) => (
  <PopoverPanel width={400}>
    <ScrollView style={{ flexGrow: 0 }}>{children}</ScrollView>
  </PopoverPanel>
)
