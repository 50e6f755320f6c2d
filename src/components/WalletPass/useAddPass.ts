import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { getUnitAccessQueryKey } from '../../hooks/unitAccess'
import {
  useDevModeAppleWallet,
  useIsWalletPassAwaited,
  useProvisionWalletPass,
  useSetAppleWalletPassUrl,
} from '../../hooks/walletPass'
import { useErrorBanner, useMessageBanner } from '../../utils/banners'
import { unitCell, useUnitId } from '../../utils/units'
import { WalletPassBridge } from '../../utils/wallet'
import type { WalletPassProvisioning } from '../../utils/walletProvisioning'
import { localeStrings } from './strings'

/** Busy until the phone's own sheet has gone. */
export function useAddPass() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const showMessage = useMessageBanner()
  const { showError, withdrawError } = useErrorBanner('wallet-pass')
  const { mutateAsync: provision } = useProvisionWalletPass()
  const { data: bypassDeviceValidation } = useDevModeAppleWallet()
  const { mutate: storeUrl } = useSetAppleWalletPassUrl()
  const isAwaited = useIsWalletPassAwaited()
  const [isBusy, setIsBusy] = useState(false)

  const fail = (what: string, error: unknown) => {
    console.error(what, error)
    setIsBusy(false)
    showError(localeStrings.error_adding_pass_apple_wallet)
  }
  const onPassAdded = ({ url }: { url: string }) => {
    void client.invalidateQueries({ queryKey: getUnitAccessQueryKey(unitId) })
    // Its address is of no use to another unit.
    if (unitCell.readThrough()?.unitId === unitId) storeUrl(url)
    setIsBusy(false)
    showMessage({ color: 'success', text: localeStrings.success_adding_pass_apple_wallet })
  }
  const handOver = (pass: WalletPassProvisioning) => {
    WalletPassBridge.registerListeners(
      onPassAdded,
      ({ message }) => fail('Error emitted from WalletPassModule:', message),
      () => setIsBusy(false),
    )
    try {
      WalletPassBridge.addPass({
        sharingInstanceId: pass.sharingInstanceIdentifier,
        provisioningCredentialId: pass.provisioningCredentialIdentifier,
        cardTemplateId: pass.cardTemplateIdentifier,
      })
    } catch (error) {
      fail('Error provisioning Apple Wallet pass:', error)
    }
  }
  const add = () => {
    setIsBusy(true)
    withdrawError()
    return provision({ unitId, bypassDeviceValidation }).then(handOver, (error) =>
      fail('Error from Apple wallet provisioning endpoint:', error),
    )
  }
  return { isBusy: isBusy || isAwaited, add }
}
