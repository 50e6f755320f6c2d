import { outOfReach } from '@habitra/utils'
import type { PropsWithChildren } from 'react'
import { StyleSheet, View } from 'react-native'
import { Loading } from './Loading'

interface SendingCoverProps extends PropsWithChildren {
  isSending: boolean
  /** Of the spinner. */
  size?: number
}

/** Out of sight, a form keeps its place and all that was typed while it is sent, should it be needed again. */
export const SendingCover = ({ isSending, size, children }: SendingCoverProps) => (
  <>
    <View {...(isSending && hidden)} style={{ flex: 1, ...(isSending && { opacity: 0, pointerEvents: 'none' }) }}>
      {children}
    </View>
    {isSending && (
      <View style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}>
        <Loading size={size} />
      </View>
    )}
  </>
)

const hidden = { ...outOfReach, 'aria-hidden': true }
