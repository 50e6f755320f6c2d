import {
  FormCheckboxGroup,
  FormTextareaField,
  TextInputFieldHelperText,
  useFieldError,
  useFieldValue,
} from '@habitra/forms'
import { useTheme } from '@habitra/native-ui'
import { useEffect, useEffectEvent } from 'react'
import { View } from 'react-native'
import { array, object, string } from 'yup'
import { logEvent } from '../../utils/analytics'
import { common } from '../../utils/strings'
import { AnswerForm } from './AnswerForm'
import { createDetailsSchema, detailsInput } from './details'
import { getLeakReasonEvent } from './events'
import { localeStrings } from './strings'

interface FalseAlarm {
  /** As they are shown, in the order in which they were ticked. */
  reason?: string[]
  details?: string
}

/** There was no leak, and the resident says what else there was. */
export const FalseLeakAlert = () => (
  <AnswerForm
    question={localeStrings.false_alarm_cause}
    validationSchema={createSchema()}
    toAnswer={(values: FalseAlarm) => ({ false_alarm: true, comments: composeComments(values) })}
    next="FalseLeakAlertConfirmation"
    thanks={localeStrings.report_thankyou}
    canSubmit={({ reason = [], details }) => reason.length > 0 && (!needsDetails(reason) || Boolean(details))}
  >
    <FalseLeakAlertForm />
  </AnswerForm>
)

const createSchema = () => {
  const { required } = common.localeStrings
  return object({ reason: array().of(string()).min(1, required).required(required), details: createDetailsSchema() })
}

const needsDetails = (reason: string[]) => reason.includes(localeStrings.other_reason)

/** "Spilled water, Other  - The vase fell over": maintenance reads the two parts apart by the blanks. */
export const composeComments = ({ reason = [], details }: FalseAlarm) =>
  `${reason.join(', ')} ${details ? ` - ${details}` : ''}`

function FalseLeakAlertForm() {
  const { colors } = useTheme()
  const reason = useFieldValue<string[]>('reason') ?? []
  const error = useFieldError('details')
  const isOther = needsDetails(reason)
  const logReason = useEffectEvent(() => {
    const last = reason.at(-1)
    if (last) logEvent(getLeakReasonEvent(last))
  })
  const chosen = reason.join()
  useEffect(() => logReason(), [chosen])

  const { minor_leak, spilled_water, condensation_on_sensor, leak_reason_unsure, other_reason } = localeStrings
  const reasons = [minor_leak, spilled_water, condensation_on_sensor, leak_reason_unsure, other_reason]
  return (
    <>
      <FormCheckboxGroup
        name="reason"
        aria-label={localeStrings.false_alarm_cause}
        items={reasons.map((text) => ({ label: text, value: text }))}
      />
      <View>
        <FormTextareaField
          name="details"
          label={localeStrings.share_more_details}
          disabled={!isOther}
          required={isOther}
          textInputProps={detailsInput}
        />
        {/* A field that is disabled keeps it to itself, and yet it holds up the form. */}
        {!isOther && error && (
          <TextInputFieldHelperText color={colors.inputHelperTextError}>{error}</TextInputFieldHelperText>
        )}
      </View>
    </>
  )
}
