/*
 * Collects what is wrong with a device and sends it as a report. The form wraps every state of the
 * screen, so ticks and text outlast a spell in which the device is loading, gone or unreadable. A
 * submit is checked by getDetailsError first, then goes through the offline check to send, which
 * chooses between the thanks screen and a banner. FormView and Foot share nothing but the form's
 * values, which both read by field name.
 */
import type { DeviceRecord } from '@habitra/device-kit'
import { Form, FormCheckboxGroup, FormSubmit, useFieldValue, type FormSubmitHelpers } from '@habitra/forms'
import { Skeleton, Typography, useTheme, WhileLoading } from '@habitra/native-ui'
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, type Ref } from 'react'
import { View } from 'react-native'
import { PreventBackDialog, type PreventBackHandle } from '../../components/Dialogs'
import { FormCounterTextareaField } from '../../components/FormFields'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import { DeviceGone, RetryScreen } from '../../components/MessageScreen'
import type { DeviceReportRoutes, StackNavigation } from '../../components/navigation'
import { useOfflineBannerContext } from '../../components/OfflineBanner'
import { ScreenFoot } from '../../components/ScreenFoot'
import { UnsentText } from '../../components/UnsentText'
import { useEditedDevice } from '../../hooks/devices'
import { useSuccessBanner } from '../../utils/banners'
import { common } from '../../utils/strings'
import { useUnitId } from '../../utils/units'
import { issueCodes, type DeviceReport, type IssueCode } from './api'
import { useSubmitDeviceReportMutation } from './queries'
import { localeStrings } from './strings'

/**
 * Both the field's counter and getDetailsError use this limit, so what the resident sees and what
 * is refused agree.
 */
const MAX_LENGTH = 500

/** The resident ticks what is wrong with a device, and may say more. */
export function ReportDeviceIssue() {
  const { colors, spacing } = useTheme()
  const { replace, isFocused } = useNavigation<StackNavigation<DeviceReportRoutes>>()
  const { deviceId } = useRoute<RouteProp<DeviceReportRoutes, 'ReportDeviceIssue'>>().params
  const unitId = useUnitId()
  // A device that is already known keeps the form on the screen even if a later reading fails.
  // Without one, the error decides whether Missing offers a retry or says that the device is gone.
  const { data: device, error, isPending, refetch } = useEditedDevice(deviceId)
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: report } = useSubmitDeviceReportMutation()
  const showSuccess = useSuccessBanner()
  // Filled while Foot is mounted. It is null once the screen has been left, but also while Missing
  // stands in for the form.
  const guard = useRef<PreventBackHandle>(null)

  // Needs the unit's id, which is why the button stays disabled until both device and unit are
  // known.
  const send = async (values: DeviceReport) => {
    try {
      await report({ unitId, deviceId, ...values })
    } catch {
      return // The mutation has told the resident, who can try again.
    }
    // Replaces the form instead of covering it, so going back from the thanks doesn't lead to a
    // report that was already sent. The values still count as unsaved at this point, hence the way
    // through the guard when the screen is in front.
    const thank = () => replace('ReportDeviceIssueSubmitted', { deviceId })
    // Whoever has left the form meanwhile stays where they are.
    if (!guard.current) showSuccess(localeStrings.title)
    else if (isFocused()) guard.current.leave(thank)
    else thank()
  }
  const submit = async (values: DeviceReport, form: FormSubmitHelpers) => {
    // The details are checked here and not in a schema, since whether they are required depends on
    // the ticks.
    const error = getDetailsError(values)
    if (!error) return unavailableOffline(() => send(values))
    // Blanks alone are cleared, so the field looks as empty as the message says. Text that is too
    // long is left as it is, for the resident to shorten.
    if (!values.details.trim()) form.setValue('details', '')
    // The form's own check, which a change starts, would take the message away.
    await form.validate()
    // Has to come last: set before the validation, the message would be gone again.
    form.setFieldError('details', error)
  }
  return (
    <Form initialValues={{ issues: [], details: '' }} onSubmit={submit}>
      {device || isPending ? (
        <KeyboardScrollView style={{ backgroundColor: colors.pageBackground }} contentContainerStyle={{ flexGrow: 1 }}>
          <View style={{ flexGrow: 1, gap: spacing.md, padding: spacing.md }}>
            {device && unitId ? <FormView device={device} /> : <LoadingView />}
          </View>
          <Foot guard={guard} isReady={Boolean(device && unitId)} />
        </KeyboardScrollView>
      ) : (
        <Missing id={deviceId} error={error} onRetry={() => void refetch()} />
      )}
    </Form>
  )
}

/** Stands in the form, which keeps everything for when the device is back. */
function Missing({ id, error, onRetry }: { id: number; error: unknown; onRetry: () => void }) {
  // Read from the surrounding form, so the resident can still see what they wrote while the device
  // is away.
  const details = useFieldValue<string>('details') ?? ''
  if (error) return <RetryScreen error={error} onRetry={onRetry} />
  return (
    <DeviceGone id={id}>
      <UnsentText text={details} />
    </DeviceGone>
  )
}

/**
 * Returns the message to show, or undefined if the report may go. Blanks don't satisfy the
 * requirement that 'other' brings, yet they count towards the length: 500 characters pass, 501
 * don't.
 */
function getDetailsError({ issues, details }: DeviceReport) {
  const { error_details_required, error_details_length } = localeStrings
  if (issues.includes('other') && !details.trim()) return error_details_required
  return details.length > MAX_LENGTH ? localeStrings.formatString(error_details_length, MAX_LENGTH) : undefined
}

/**
 * Falls back to an empty list, so callers can ask for its length while the field has no value.
 */
const useIssues = () => useFieldValue<IssueCode[]>('issues') ?? []

function FormView({ device: { name, battery_powered } }: { device: DeviceRecord }) {
  const issues = useIssues()
  const question = localeStrings.formatString(localeStrings.issue_question, name)
  // Only a plain true offers the battery issue; a device that doesn't say how it is powered gets
  // the other six of the seven.
  const offered = issueCodes.filter((code) => code !== 'battery_draining_fast' || battery_powered === true)
  return (
    <>
      <Typography aria-level={2} variation="semibold.title.four">
        {question}
      </Typography>
      <FormCheckboxGroup
        name="issues"
        aria-label={question}
        items={offered.map((code) => ({ label: localeStrings[`issue_${code}`], value: code }))}
      />
      <FormCounterTextareaField
        name="details"
        label={localeStrings.details_label}
        maxLength={MAX_LENGTH}
        disabled={issues.length === 0}
        required={issues.includes('other')}
        requiredText={common.localeStrings.required}
      />
    </>
  )
}

function Foot({ guard, isReady }: { guard: Ref<PreventBackHandle>; isReady: boolean }) {
  // Text without a tick keeps the button disabled but still counts as unsaved, so leaving asks
  // first.
  const issues = useIssues()
  const details = useFieldValue<string>('details') ?? ''
  return (
    <ScreenFoot>
      {/* Also while the report is on its way: it may fail, and is then needed again. */}
      <PreventBackDialog ref={guard} hasUnsavedChanges={issues.length > 0 || details.trim() !== ''} />
      <FormSubmit label={localeStrings.button_report_issue} disabled={!isReady || issues.length === 0} />
    </ScreenFoot>
  )
}

/**
 * Draws a line for each of the seven codes, as it isn't known yet whether the battery issue will
 * be offered.
 */
function LoadingView() {
  const { spacing } = useTheme()
  return (
    <WhileLoading style={{ gap: spacing.md }}>
      <Skeleton height={40} />
      {issueCodes.map((code) => (
        <Skeleton key={code} textVariation="semibold.title.one" />
      ))}
      <Skeleton height={100} />
    </WhileLoading>
  )
}
