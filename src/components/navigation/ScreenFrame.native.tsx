import { ScreenInFront } from '@habitra/native-ui'
import { useIsFocused } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'

/** Phones keep the screens below out of reach by themselves, but would tell what changes on them. */
export const ScreenFrame = ({ children }: PropsWithChildren) => (
  <ScreenInFront value={useIsFocused()}>{children}</ScreenInFront>
)
