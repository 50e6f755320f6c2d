import { AlertDialog, VStack } from '@habitra/native-ui'
import { useState } from 'react'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Logomark } from '../../../components/Logomark'
import { Loading } from '../../../components/SendingCover'
import { SplashBackground } from '../../../components/SplashBackground'
import { localeStrings } from '../strings'
import { ConfirmZipDialog } from './ConfirmZipDialog'

interface SplashProps {
  /** The platform doesn't know the invitation. */
  invalid?: boolean
  /** The invited resident has a password already. */
  returningUser?: boolean
  /** The resident has read the one dialog, or answered the other. */
  onClose?: () => void
}

/** Stands while the invitation is read, and behind what there is to say about it. */
export function Splash({ invalid = false, returningUser = false, onClose }: SplashProps) {
  const [isClosed, setClosed] = useState(false)
  const close = () => {
    setClosed(true)
    onClose?.()
  }
  return (
    <SplashBackground>
      <SafeAreaView style={{ flex: 1 }}>
        <VStack align="center" justify="center" spacing={24} style={{ flex: 1 }}>
          <Logomark size={72} />
          {!invalid && !returningUser && <Loading />}
        </VStack>
      </SafeAreaView>
      <AlertDialog visible={invalid && !isClosed} title={localeStrings.link_invalid} alertText="Ok" onClose={close} />
      <ConfirmZipDialog visible={returningUser && !isClosed} onConfirm={close} />
    </SplashBackground>
  )
}
