import { Check, Cog } from '@habitra/icons'
import { PressableOpacity, touchReach, useTheme } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useHubOfflineBannerContext } from '../../../components/HubOffline'
import type { MyAccessRoutes, StackNavigation } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import type { AccessItem } from '../../../utils/accessItems'
import { logEvent } from '../../../utils/analytics'
import { a11y } from '../../../utils/strings'
import { editPinStartEventData } from '../events'
import { AccessCard } from './AccessCard'
import { localeStrings } from './strings'

/** The resident's own code for the home, with the way to a new one. */
export function ResidentCard({ itemType }: { itemType: AccessItem }) {
  const { colors } = useTheme()
  const { resident_card_explanation_1, resident_card_explanation_2, my_residence_title } = localeStrings
  return (
    <AccessCard
      title={my_residence_title}
      description={
        <>
          {`${resident_card_explanation_1} `}
          <Check size={16} color={colors.gray050} />
          {` ${resident_card_explanation_2}`}
        </>
      }
      label={a11y.localeStrings.resident_card_explanation_a11y_label}
      code={itemType.code}
      timing="until_revoked"
      action={itemType.capabilities?.includes('replace') && <NewCodeButton accessItem={itemType} />}
    />
  )
}

function NewCodeButton({ accessItem }: { accessItem: AccessItem }) {
  const { colors } = useTheme()
  const { navigate } = useNavigation<StackNavigation<MyAccessRoutes>>()
  const { unavailableOffline } = useOfflineBannerContext()
  const { unavailableHubOffline } = useHubOfflineBannerContext()
  const open = () => {
    logEvent(editPinStartEventData)
    navigate('NewCode', { accessItem })
  }
  return (
    <PressableOpacity
      role="button"
      aria-label={localeStrings.get_new_code_label}
      onPress={() => unavailableHubOffline(() => unavailableOffline(open))}
      style={{ ...touchReach(12), outlineColor: colors.gray050 }}
    >
      <Cog size={24} color={colors.gray050} />
    </PressableOpacity>
  )
}
