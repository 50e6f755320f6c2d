import { FormTextareaField } from '@habitra/forms'
import { object } from 'yup'
import { AnswerForm } from './AnswerForm'
import { createDetailsSchema, detailsInput } from './details'
import { localeStrings } from './strings'

/** The resident has seen the water, and may say more about it. */
export const ConfirmLeak = () => (
  <AnswerForm
    question={localeStrings.additional_details}
    validationSchema={object({ details: createDetailsSchema() })}
    toAnswer={({ details }: { details?: string }) => ({ false_alarm: false, comments: details })}
    next="ConfirmLeakConfirmation"
    thanks={localeStrings.confirm_leak_thankyou}
  >
    <FormTextareaField name="details" label={localeStrings.share_more_details} textInputProps={detailsInput} />
  </AnswerForm>
)
