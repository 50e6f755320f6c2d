/*
 * Offers up to two ways to a new code and starts the one that is pressed. Picking one's own leads
 * to the instructions screen, and only appears if the unit's config allows it. Having one
 * generated goes through useGeneration, which asks for the length where none is prescribed,
 * requests the code and then replaces the whole stack with the waiting screen. Both ways are
 * disabled while a request is running, so a second code can't be asked for from here in the
 * meantime.
 */
import { useModalState } from '@habitra/hooks'
import { ChevronRight } from '@habitra/icons'
import { ActivityIndicator, ListItemTouchableContainer, ListItemValue, Typography, useTheme } from '@habitra/native-ui'
import { CommonActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { useHeaderLeftBack } from '../../../components/HeaderOptions'
import { useHubOfflineBannerContext } from '../../../components/HubOffline'
import type { MyAccessRoutes, StackNavigation } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useSafeContent } from '../../../components/SafeSpace'
import { useUnitAccessQuery } from '../../../hooks/unitAccess'
import { getRequiredCodeLength } from '../../../utils/accessItems'
import { logEvent } from '../../../utils/analytics'
import { generateNewPinEventData, pickCodeEventData } from '../events'
import { useCloseStack } from '../useCloseStack'
import { useGenerateAccessCodeMutation } from './codeChange'
import { CodeLengthDialog } from './CodeLengthDialog'
import { localeStrings } from './strings'
import { useGoOn } from './useGoOn'

/** The ways to a new code for the home: one that the resident picks, where that is allowed, or a random one. */
export function NewCodeScreen() {
  const { spacing } = useTheme()
  const { accessItem } = useRoute<RouteProp<MyAccessRoutes, 'NewCode'>>().params
  const { navigate } = useNavigation<StackNavigation<MyAccessRoutes>>()
  // The empty default covers the time before the query has data: config is then undefined and the
  // way to pick one's own code stays hidden.
  const { data: { config } = {} } = useUnitAccessQuery()
  // A number here means that the length is settled and nobody is asked. Without one, the choice
  // between 4 and 6 is put to the resident, here or on the instructions screen.
  const requiredDigits = getRequiredCodeLength(config?.allowed_pin_code_lengths)
  const { dialog, isGenerating, start, generate } = useGeneration()
  useHeaderLeftBack({ onPress: useCloseStack() })

  // Passes requiredDigits on even when it is undefined, since the next screen makes the same
  // decision between going ahead and asking.
  const pick = () => {
    logEvent(pickCodeEventData)
    navigate('PickACodeInstructions', { accessItem, requiredDigits })
  }
  const texts = localeStrings
  return (
    <ScrollView contentContainerStyle={useSafeContent({ gap: spacing.xl, paddingVertical: spacing.md })}>
      <Typography style={{ paddingHorizontal: spacing.md }}>{texts.new_code_description}</Typography>
      {config?.residents_can_specify_codes && (
        <Way label={texts.pick_own_code} disabled={isGenerating} onPress={pick}>
          {texts.pick_a_code}
        </Way>
      )}
      <Way
        label={texts.let_us_generate_description}
        disabled={isGenerating}
        isLoading={isGenerating}
        onPress={() => start(requiredDigits)}
      >
        {texts.generate_a_code}
      </Way>
      <CodeLengthDialog
        visible={dialog.visible}
        onClose={dialog.onClose}
        title={texts.confirm_generate_title}
        description={texts.confirm_generate_description}
        onChoose={generate}
      />
    </ScrollView>
  )
}

/** Has a random code made, once its length is known. */
function useGeneration() {
  // Reads the same route as the screen, so the hook works only inside 'NewCode'.
  const { accessItem } = useRoute<RouteProp<MyAccessRoutes, 'NewCode'>>().params
  const { unavailableOffline } = useOfflineBannerContext()
  const { unavailableHubOffline } = useHubOfflineBannerContext()
  const { mutateAsync, isPending } = useGenerateAccessCodeMutation(accessItem)
  const dialog = useModalState()
  const goOn = useGoOn()

  // Runs either straight from start or as the dialog's onChoose, so digits is known by now in both
  // cases.
  const generate = async (digits: number) => {
    // Closing comes before the request, so the dialog does not stay open while the platform
    // answers. It does nothing of note when no dialog was opened.
    dialog.onClose()
    try {
      // The reply may come without a code if it got lost on the way but the platform has the
      // request. The waiting screen accepts an undefined code for this reason.
      const { code } = await mutateAsync({ randomCodeLength: digits })
      const params = { accessItem, digits, code }
      // A reset rather than a push: the waiting screen becomes the only route, so going back can't
      // lead here to request yet another code.
      goOn(CommonActions.reset({ index: 0, routes: [{ name: 'WaitingForCodeToGenerate', params }] }))
    } catch {
      // The mutation has told the resident.
    }
  }
  // Logs the press before any check, so presses that end at a banner or a cancelled dialog are
  // counted too.
  const start = (requiredDigits?: number) => {
    logEvent(generateNewPinEventData)
    // With 6 required, this generates six digits at once; with undefined, it opens the dialog,
    // which calls generate later with 4 or 6.
    const go = () => (requiredDigits ? generate(requiredDigits) : dialog.onOpen())
    return unavailableHubOffline(() => unavailableOffline(go))
  }
  return { dialog, isGenerating: isPending, start, generate }
}

interface WayProps {
  label: string
  onPress: () => void
  /**
   * Separate from isLoading because both ways are blocked during a request, but only the one that
   * generates shows the spinner.
   */
  disabled: boolean
  isLoading?: boolean
  children: string
}

function Way({ label, onPress, disabled, isLoading = false, children }: WayProps) {
  const { colors, spacing } = useTheme()
  return (
    <View>
      <Typography variation="regular.body.small" color="textCaption" style={{ paddingHorizontal: spacing.md }}>
        {label}
      </Typography>
      <ListItemTouchableContainer
        role="button"
        onPress={onPress}
        disabled={disabled}
        aria-busy={isLoading}
        rightDetail={isLoading ? <ActivityIndicator size={24} /> : <ChevronRight color={colors.primary} size={24} />}
      >
        <ListItemValue>{children}</ListItemValue>
      </ListItemTouchableContainer>
    </View>
  )
}
