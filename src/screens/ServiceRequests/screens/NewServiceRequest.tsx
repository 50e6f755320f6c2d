import { Form, type FormSubmitHelpers } from '@habitra/forms'
import { useTheme, type PickedImage } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useRef } from 'react'
import type { PreventBackHandle } from '../../../components/Dialogs'
import { returnToCommunity, useCloseToCommunity, useHeaderTitle } from '../../../components/HeaderOptions'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { RetryScreen } from '../../../components/MessageScreen'
import type { RouteParams } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useSafeContent } from '../../../components/SafeSpace'
import { LoadingScreen } from '../../../components/SendingCover'
import { useMutationAbove } from '../../../hooks/useMutationAbove'
import { returnTo } from '../../../utils/returnTo'
import type { NewServiceRequestParams, NewServiceRequestPayload } from '../../../utils/serviceRequests'
import { useUnitId, useUnitInfo } from '../../../utils/units'
import type { ServiceRequestCategoryIndex } from '../categories'
import {
  useCreateServiceRequestMutation,
  useListServiceRequestCategoriesQuery,
  useListServiceRequestsQuery,
} from '../queries'
import { getAppointment } from './AppointmentFields'
import { NewRequestForm } from './NewRequestForm'
import { createSchema, type NewServiceRequestFormValues } from './newRequestValues'
import { localeStrings } from './strings'
import {
  useGetServiceRequestsLocation,
  type ServiceRequestSchedulingPreferences,
} from './useGetServiceRequestsLocation'

/** Of the request that the confirmation above a form sends. */
export const urgentRequestKey = (formKey: string) => ['urgent-service-request', formKey]

/** Asks the community's staff to mend something, or to see to a matter. */
export function NewServiceRequest() {
  const categories = useListServiceRequestCategoriesQuery({ unitId: useUnitId() })
  const { preferences } = useGetServiceRequestsLocation()
  useHeaderTitle(localeStrings.new_request)
  useCloseToCommunity({ screen: 'ServiceRequests' })
  if (!categories.data && (categories.isError || categories.isPaused))
    return <RetryScreen onRetry={() => void categories.refetch()} />
  if (!categories.data || !preferences) return <LoadingScreen />
  return <Editor index={categories.data} preferences={preferences} />
}

interface EditorProps {
  index: ServiceRequestCategoryIndex
  preferences: ServiceRequestSchedulingPreferences
}

function Editor({ index, preferences }: EditorProps) {
  const { colors, spacing } = useTheme()
  const { params = {}, key: formKey } = useRoute<RouteProp<RouteParams, 'NewServiceRequest'>>()
  const { navigate, canGoBack, goBack, dispatch } = useNavigation()
  const { data: unit } = useUnitInfo()
  const unitId = unit?.unitId
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: create } = useCreateServiceRequestMutation()
  const guard = useRef<PreventBackHandle>(null)
  // Should a reply get lost, the new request is told by it from those of before.
  useListServiceRequestsQuery({ unitId, state: 'open' })

  const leave = () =>
    guard.current?.leave(() => {
      if (params.from_troubleshooting) dispatch(returnTo('TabNavigator', { screen: 'HomeNavigator' }))
      else if (canGoBack()) goBack()
      else dispatch(returnToCommunity({ screen: 'ServiceRequests' }))
    })
  // Once the confirmation has filed the request, its form has done its work.
  const isConfirmed = useMutationAbove(urgentRequestKey(formKey), leave) === 'pending'

  const submit = async (values: NewServiceRequestFormValues, { setFieldError }: FormSubmitHelpers) => {
    const windows = preferences.refresh()
    const wanted = windows.showAppointmentPreferenceFields ? values : noAppointment
    const appointment = getAppointment(windows, wanted, setFieldError)
    if (!appointment) return
    const payload = toPayload(values, appointment)
    const confirmText = values.is_emergency && getConfirmText(values, index)
    if (confirmText) return navigate('NewServiceRequestUrgentConfirmation', { confirmText, payload, formKey, unit })
    try {
      await create({ unitId, payload, formKey })
    } catch {
      return // The mutation has told the resident, whose request is still in the form.
    }
    leave()
  }
  return (
    <KeyboardScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ gap: spacing.lg, padding: spacing.md, paddingBottom: spacing.xxl })}
    >
      <Form
        initialValues={getInitialValues(params, index)}
        validationSchema={createSchema()}
        onSubmit={(values, helpers) => unavailableOffline(() => submit(values, helpers))}
      >
        <NewRequestForm index={index} serviceRequestsLocation={preferences} isSending={isConfirmed} guard={guard} />
      </Form>
    </KeyboardScrollView>
  )
}

const noAppointment = { appt_pref_local_date: null, appt_pref_timeframe: null }

function getInitialValues(
  params: NewServiceRequestParams,
  { workspaceById, categoryById, subcategoryById }: ServiceRequestCategoryIndex,
): NewServiceRequestFormValues {
  const { workspace_id = '', category_id = '', subcategory_id = '' } = params
  const isOfCategory = subcategoryById.get(subcategory_id)?.parent === category_id
  return {
    workspace_id: workspaceById.has(workspace_id) ? workspace_id : 'work-order',
    category_id: categoryById.has(category_id) ? category_id : null,
    subcategory_id: category_id && isOfCategory ? subcategory_id : null,
    entry_permission: params.entry_permission ?? 'anytime',
    entry_instructions: params.entry_instructions ?? '',
    is_emergency: params.is_emergency ?? false,
    objective_text: params.objective_text ?? '',
    photos: null,
    ...noAppointment,
  }
}

type Appointment = Pick<NewServiceRequestPayload, 'appt_pref_local_date' | 'appt_pref_timeframe'>

const toPayload = (
  { category_id, photos, ...values }: NewServiceRequestFormValues,
  appointment: Appointment,
): NewServiceRequestPayload => ({
  ...values,
  category_id: category_id ?? '', // The schema has refused a form without one.
  photos: photos && photos.flatMap(toPhoto),
  ...appointment,
})

const toPhoto = ({ base64, type }: PickedImage) => (base64 && type ? [{ binary: base64, content_type: type }] : [])

/** What an urgent request of this kind has to be confirmed with, in English in both languages. */
const getConfirmText = (
  { category_id, subcategory_id }: NewServiceRequestFormValues,
  { subcategoryById, categoryById, defaultResConfirmUrgentText }: ServiceRequestCategoryIndex,
) =>
  subcategoryById.get(subcategory_id ?? '')?.res_confirm_urgent_text?.en ||
  categoryById.get(category_id ?? '')?.res_confirm_urgent_text?.en ||
  defaultResConfirmUrgentText?.en
