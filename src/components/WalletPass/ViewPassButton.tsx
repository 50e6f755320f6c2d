import { Button } from '@habitra/native-ui'
import { useEffect } from 'react'
import { links } from '../../bridges/links'
import { useAppleWalletPassUrl, useSetAppleWalletPassUrl } from '../../hooks/walletPass'
import { useFindPassUrl } from '../../utils/wallet'
import { localeStrings } from './strings'

/** The wallet itself. */
const WALLET = 'shoebox://'

/** Opens the resident's pass in an iPhone's wallet. */
export function ViewPassButton() {
  const stored = useAppleWalletPassUrl()
  const isMissing = stored.isSuccess && !stored.data
  const found = useFindPassUrl({ enabled: isMissing })
  const { mutate: storeUrl } = useSetAppleWalletPassUrl()
  const foundUrl = isMissing ? found.data : undefined
  useEffect(() => {
    if (foundUrl) storeUrl(foundUrl)
  }, [foundUrl, storeUrl])

  if (stored.isPending || (isMissing && found.isPending)) return null
  // Not as the links of messages are opened: the address comes from the phone, and no web page has it.
  const open = () => void links.open(stored.data || foundUrl || WALLET).catch(() => undefined)
  return (
    <Button variation="outlined" onPress={open} textStyle={{ textTransform: 'none' }}>
      {localeStrings.view_in_apple_wallet}
    </Button>
  )
}
