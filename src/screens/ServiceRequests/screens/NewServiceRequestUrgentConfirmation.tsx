import { Button, Typography, useTheme } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView, View } from 'react-native'
import { closeScreen } from '../../../components/Dialogs'
import { SplitButtonGroup } from '../../../components/FormFields'
import { returnToCommunity, useHeaderLeftBack, useHeaderTitle } from '../../../components/HeaderOptions'
import { Markdown } from '../../../components/Markdown'
import type { RouteParams } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { ScreenFoot } from '../../../components/ScreenFoot'
import { common } from '../../../utils/strings'
import { isUnitLeft, useUnitId } from '../../../utils/units'
import { useCreateServiceRequestMutation } from '../queries'
import { urgentRequestKey } from './NewServiceRequest'
import { localeStrings } from './strings'

/** Has the resident think again before somebody is called out at night. The answer goes with the request. */
export function NewServiceRequestUrgentConfirmation() {
  const { colors, spacing } = useTheme()
  const { params } = useRoute<RouteProp<RouteParams, 'NewServiceRequestUrgentConfirmation'>>()
  const { confirmText, payload, formKey } = params
  const navigation = useNavigation()
  const unitId = useUnitId()
  const { unavailableOffline } = useOfflineBannerContext()
  const [isUrgent, setIsUrgent] = useState<boolean>()
  const { mutateAsync: create, isPending } = useCreateServiceRequestMutation({ mutationKey: urgentRequestKey(formKey) })
  useHeaderTitle(localeStrings.urgent_confirmation)
  useHeaderLeftBack({})

  // Neither runs once the resident has gone back: the form then knows what to do.
  const close = () => closeScreen(navigation)
  const showRequests = () => {
    // As a step of the form, which has no question about what has been filed.
    const leave = { ...returnToCommunity({ screen: 'ServiceRequests' }), source: formKey }
    // The list would be that of the other home.
    if (navigation.isFocused() && !isUnitLeft(unitId)) navigation.dispatch(leave)
    else close()
  }
  const confirm = async () => {
    if (isUrgent === undefined) return
    // A failure, which the mutation tells, leads back to the filled form.
    await create({ unitId, payload: { ...payload, is_emergency: isUrgent }, formKey }).then(showRequests, close)
  }
  const { no, yes, confirm: confirmLabel } = common.localeStrings
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ScrollView contentContainerStyle={{ gap: spacing.lg, padding: spacing.md }}>
        <Markdown markdown={confirmText} />
        <Typography role="heading" aria-level={2} variation="semibold.title.four">
          {localeStrings.urgent_confirmation_title}
        </Typography>
        <SplitButtonGroup
          label={localeStrings.urgent_confirmation_title}
          options={[
            { label: no, value: false },
            { label: yes, value: true },
          ]}
          value={isUrgent}
          onChangeValue={setIsUrgent}
          disabled={isPending}
        />
      </ScrollView>
      <ScreenFoot>
        <Button disabled={isUrgent === undefined || isPending} onPress={() => unavailableOffline(confirm)}>
          {confirmLabel}
        </Button>
      </ScreenFoot>
    </View>
  )
}
