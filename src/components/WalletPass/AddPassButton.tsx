import { useOnePress } from '@habitra/hooks'
import { ActivityIndicator, Pressable } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { IOSAddPassButton, IOSRoundedAddPassButton } from '../../bridges/wallet'
import { useOfflineBannerContext } from '../OfflineBanner'
import { localeStrings } from './strings'
import { useAddPass } from './useAddPass'

interface AddPassButtonProps {
  /** The size: the system draws the button. */
  style: StyleProp<ViewStyle>
  /** 12 for the rounded form. */
  rounding: number
  /** Of the wheel that turns meanwhile. */
  inverseColor: string
}

/** Puts the resident's pass into an iPhone's wallet. */
export function AddPassButton({ style, rounding, inverseColor }: AddPassButtonProps) {
  const { unavailableOffline } = useOfflineBannerContext()
  const { isBusy, add } = useAddPass()
  const press = useOnePress(() => unavailableOffline(add))
  const Art = rounding === 12 ? IOSRoundedAddPassButton : IOSAddPassButton
  if (getPhoneSystem() !== 'ios' || !Art) return null
  return (
    <Pressable
      role="button"
      aria-label={localeStrings.add_to_wallet}
      aria-busy={isBusy}
      disabled={isBusy}
      onPress={press}
    >
      {isBusy ? (
        <View style={[style, { alignItems: 'center', justifyContent: 'center' }]}>
          <ActivityIndicator size={24} color={inverseColor} />
        </View>
      ) : (
        <Art style={style} />
      )}
    </Pressable>
  )
}
