import { Form, type FormSubmitHelpers } from '@habitra/forms'
import { Banner, useTheme } from '@habitra/native-ui'
import { StackActions, useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { parseISO } from 'date-fns'
import { useRef, useState, type Ref } from 'react'
import { date, object, string } from 'yup'
import { PreventFormBackDialog, type PreventBackHandle } from '../../../components/Dialogs'
import { useCloseToCommunity, useHeaderTitle } from '../../../components/HeaderOptions'
import { useHeaderRightSubmit } from '../../../components/HeaderSubmit'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { MessageScreen, RecordGone, RetryScreen } from '../../../components/MessageScreen'
import type { RouteParams } from '../../../components/navigation'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { useSafeContent } from '../../../components/SafeSpace'
import { FormCover, LoadingScreen } from '../../../components/SendingCover'
import { useEdits } from '../../../hooks/useEdits'
import { useFreshStart } from '../../../hooks/useFreshStart'
import { lastingDay } from '../../../utils/dates'
import { statusOf } from '../../../utils/http'
import { a11y } from '../../../utils/strings'
import { useUnitId } from '../../../utils/units'
import type { Appointment } from '../api'
import {
  listServiceRequestsQueryKey,
  toAppointment,
  useGetServiceRequestQuery,
  useUpdateServiceRequestPreferences,
} from '../queries'
import type { ServiceRequestRecord } from '../records'
import { isUnderWay } from '../status'
import { AppointmentFields, getAppointment, type AppointmentValues } from './AppointmentFields'
import { localeStrings } from './strings'
import {
  useGetServiceRequestsLocation,
  type ServiceRequestSchedulingPreferences,
} from './useGetServiceRequestsLocation'

/** Changes or removes the day at which the resident would like the staff to come. */
export function EditAppointmentPreference() {
  const { serviceRequestId } = useRoute<RouteProp<RouteParams, 'EditAppointmentPreference'>>().params
  // The age of the record counts, too.
  const request = useGetServiceRequestQuery({ unitId: useUnitId(), serviceRequestId }, { notifyOnChangeProps: 'all' })
  const start = useFreshStart(request)
  const { preferences, isKnown, isMissing, refetch } = useGetServiceRequestsLocation()
  useHeaderTitle(localeStrings.appointment_preference)
  useCloseToCommunity({ screen: 'ServiceRequests' })

  const readAgain = () => {
    void request.refetch()
    void refetch()
  }
  if (statusOf(request.error) === 404) return <RecordGone listedIn={listServiceRequestsQueryKey({})} />
  if (isMissing || (!request.data && (request.isError || request.isPaused))) return <RetryScreen onRetry={readAgain} />
  if (!request.data || !start.record || !preferences || !isKnown) return <LoadingScreen />
  if (!isUnderWay(request.data)) return <MessageScreen text={localeStrings.appointment_closed} hasOpened />
  return <Editor record={start.record} isReady={start.isReady} preferences={preferences} />
}

interface EditorProps {
  /** What the form begins with. */
  record: ServiceRequestRecord
  isReady: boolean
  preferences: ServiceRequestSchedulingPreferences
}

function Editor({ record, isReady, preferences }: EditorProps) {
  const { colors, spacing } = useTheme()
  const { canGoBack, goBack, dispatch } = useNavigation()
  const unitId = useUnitId()
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: update } = useUpdateServiceRequestPreferences(record.service_request_id)
  // A day that drops out while the form is open stays in it, and is refused.
  const [atFirst] = useState(preferences)
  const offered = getOffered(record, atFirst)
  const toEdit = useEdits(offered)
  const guard = useRef<PreventBackHandle>(null)

  const save = async (values: AppointmentValues, { setFieldError }: FormSubmitHelpers) => {
    const appointment = getAppointment(preferences.refresh(), values, setFieldError)
    if (!appointment) return
    // Not the latest `rev`: by its own one the platform tells whether somebody else has changed the request meanwhile.
    const { service_request_id: serviceRequestId, rev } = record
    try {
      await update({ unitId, serviceRequestId, rev, edit: toEdit(appointment) })
    } catch {
      return // The mutation has told the resident.
    }
    const showRequest = () => dispatch(StackActions.popTo('ServiceRequest', { id: serviceRequestId }))
    guard.current?.leave(canGoBack() ? goBack : showRequest)
  }
  return (
    <KeyboardScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ gap: spacing.md, padding: spacing.md })}
    >
      <Form
        enableReinitialize
        initialValues={toValues(offered)}
        validationSchema={createSchema()}
        onSubmit={(values, helpers) => unavailableOffline(() => save(values, helpers))}
      >
        <FormCover isReady={isReady}>
          <AppointmentFormFields serviceRequestLocation={preferences} guard={guard} />
        </FormCover>
      </Form>
      <Banner color="info" border={false}>
        {localeStrings.cant_guarantee_appointments}
      </Banner>
    </KeyboardScrollView>
  )
}

const createSchema = () =>
  object({
    appt_pref_local_date: date().nullable().label(localeStrings.appointment_date),
    appt_pref_timeframe: string().nullable().label(localeStrings.appointment_time),
  })

/** A day that is offered no longer is none. */
function getOffered(
  request: ServiceRequestRecord,
  { timeFramesByDate }: ServiceRequestSchedulingPreferences,
): Appointment {
  const { appt_pref_local_date: day, appt_pref_timeframe } = toAppointment(request)
  return day && appt_pref_timeframe && timeFramesByDate?.[day]
    ? { appt_pref_local_date: day, appt_pref_timeframe }
    : { appt_pref_local_date: null, appt_pref_timeframe: null }
}

const toValues = ({ appt_pref_local_date: day, appt_pref_timeframe }: Appointment): AppointmentValues => ({
  appt_pref_local_date: day === null ? null : lastingDay(parseISO(day)),
  appt_pref_timeframe,
})

interface AppointmentFormFieldsProps {
  serviceRequestLocation: ServiceRequestSchedulingPreferences
  guard: Ref<PreventBackHandle>
}

function AppointmentFormFields({ serviceRequestLocation, guard }: AppointmentFormFieldsProps) {
  useHeaderRightSubmit({ 'aria-label': a11y.localeStrings.sr_appointment_submit_a11y_label })
  return (
    <>
      <PreventFormBackDialog ref={guard} message={localeStrings.appointment_preference_prevent_back} />
      <AppointmentFields preferences={serviceRequestLocation} />
    </>
  )
}
