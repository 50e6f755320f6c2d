/*
 * Lets a developer choose how the stored keychain data is to be altered, by two checkboxes that
 * can be combined. The button hands the choice to `corruptKeychain`, but only after the drawer has
 * been told to close. A failure therefore shows as a banner of the debug menu, not in the drawer.
 */
import { useOneAtATime } from '@habitra/hooks'
import { Button, Checkbox, useTheme } from '@habitra/native-ui'
import { useState } from 'react'
import { BottomDrawer } from '../../../components/BottomDrawer'
import { afterModal } from '../../../components/Modal'
import { useErrorBanner } from '../../../utils/banners'
import { corruptKeychain } from './corruptKeychain'
import { DrawerHead } from './DrawerHead'
import { DrawerScrollView } from './DrawerScrollView'
import { RuledBlock } from './RuledBlock'
import type { DrawerProps } from './types'

/** Brings the stored sign-in and credentials into the state in which some phones return them. */
export function CorruptKeychainDataDrawer({ visible, onClose }: DrawerProps) {
  const { spacing } = useTheme()
  const { showError, withdrawError } = useErrorBanner('debug-menu')
  // Both choices live here and not in the drawer's content, so they are kept when it closes. With
  // neither ticked the button is disabled.
  const [downgrade, setDowngrade] = useState(false)
  const [corrupt, setCorrupt] = useState(false)

  // Catches its own failure, which is why `submit` may drop the promise.
  const change = () =>
    corruptKeychain({ downgrade, corrupt }).catch((error: unknown) => {
      console.error(String(error))
      showError()
    })
  // An earlier error goes first, then the drawer closes, and `afterModal` begins the change last.
  const submit = useOneAtATime(visible, () => {
    withdrawError()
    onClose()
    afterModal(() => void change())
  })

  return (
    <BottomDrawer visible={visible} onClose={onClose}>
      <DrawerScrollView gap={spacing.md}>
        <DrawerHead
          title="Downgrade/Corrupt Keychain Data"
          description="Downgrading will test the automatic upgrade to base-64 encoding. Corrupting will insert random control characters in the data. Both changes require a restart. Biometric verification will be required."
        />
        <RuledBlock>
          <Checkbox
            name="downgrade"
            label="Downgrade encoding"
            checked={downgrade}
            onChangeChecked={() => setDowngrade(!downgrade)}
          />
        </RuledBlock>
        <RuledBlock>
          <Checkbox
            name="corrupt"
            label="Corrupt password"
            checked={corrupt}
            onChangeChecked={() => setCorrupt(!corrupt)}
          />
        </RuledBlock>
        <Button disabled={!downgrade && !corrupt} onPress={submit}>
          Change and restart
        </Button>
      </DrawerScrollView>
    </BottomDrawer>
  )
}
