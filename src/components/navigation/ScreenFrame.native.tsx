import { ScreenInFront } from '@habitra/native-ui'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, type PropsWithChildren } from 'react'
import { noteScreenClosing } from '../Modal'

/** Phones keep the screens below out of reach by themselves, but would tell what changes on them. */
export function ScreenFrame({ children }: PropsWithChildren) {
  useEffect(() => noteScreenClosing, [])
  return <ScreenInFront value={useIsFocused()}>{children}</ScreenInFront>
}
