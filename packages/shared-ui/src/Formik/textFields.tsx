/*
 * Connects the fields that are typed into to formik. `useFormikFieldBinding` supplies value, error
 * and submit, and `useBoundTextField` turns them into the props of the field; `useTextField` joins
 * the two for the plain cases. The currency and colour fields call both themselves, because they
 * need a binding that doesn't check a change before the field has been left.
 */
import { useField } from 'formik'
import {
  type BoundTextFieldProps,
  type FormFieldBinding,
  type FormTextFieldBinding,
  type FormTextOnly,
  type TransformingFieldBinding,
  useBoundTextField,
} from '../binding'
import { ColorInputField } from '../ColorInputField'
import { CurrencyInputField, type CurrencyInputFieldProps } from '../CurrencyInputField'
import { DateInputField, type DateInputFieldProps } from '../DateInputField'
import { IntlPhoneInputField, type IntlPhoneInputFieldProps } from '../IntlPhoneInputField'
import { NumberInputField, type NumberInputFieldProps } from '../NumberInputField'
import { PasswordInputField, type PasswordInputFieldProps } from '../PasswordInputField'
import { PhoneInputField, type PhoneInputFieldProps } from '../PhoneInputField'
import { TextareaField } from '../TextareaField'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'
import { TimeInputField, type TimeInputFieldProps } from '../TimeInputField'
import { useFormikFieldBinding } from './useFormikFieldBinding'

/** With `callerWins` the caller's `textInputProps` are laid over those that tie the field to its form. */
const useTextField = <Value, Props extends object>(
  props: Props & BoundTextFieldProps<Value>,
  options?: { callerWins: boolean },
) => useBoundTextField(props, useFormikFieldBinding<Value>(props), options)

/**
 * The text, textarea, date, time and colour fields pass this. The password, number, phone and
 * currency fields leave it out.
 */
const callerWins = { callerWins: true }

/**
 * `transformValue` works on the text before it is stored: with upper-casing, a typed "ada" is
 * submitted as "ADA".
 */
export const FormikTextInputField = (props: FormTextFieldBinding & TransformingFieldBinding & TextInputFieldProps) => (
  <TextInputField {...useTextField(props, callerWins)} />
)

export const FormikTextareaField = (props: FormFieldBinding & TransformingFieldBinding & TextInputFieldProps) => (
  <TextareaField {...useTextField(props, callerWins)} />
)

export const FormikPasswordInputField = (props: FormTextFieldBinding & PasswordInputFieldProps) => (
  <PasswordInputField {...useTextField(props)} />
)

export const FormikNumberInputField = (props: FormTextFieldBinding & NumberInputFieldProps) => (
  <NumberInputField {...useTextField(props)} />
)

export const FormikPhoneInputField = (props: FormTextFieldBinding & PhoneInputFieldProps) => (
  <PhoneInputField {...useTextField(props)} />
)

export const FormikIntlPhoneInputField = (props: FormTextFieldBinding & IntlPhoneInputFieldProps) => (
  <IntlPhoneInputField {...useTextField(props)} />
)

export const FormikDateInputField = (props: FormTextFieldBinding & FormTextOnly<DateInputFieldProps>) => (
  <DateInputField {...useTextField(props, callerWins)} />
)

/**
 * A stored null counts as an empty text, so typing "12" into such a field gives "12:".
 */
export const FormikTimeInputField = (props: FormFieldBinding & FormTextOnly<TimeInputFieldProps>) => (
  <TimeInputField {...useTextField(props, callerWins)} />
)

/**
 * The amount is rounded when the field is left or sent: "12.5" becomes "13.00" in the form and
 * "$13" on the screen. The binding checks only after that has been drawn, so a rule about cents
 * sees the rounded amount.
 */
export function FormikCurrencyInputField(props: FormTextFieldBinding & CurrencyInputFieldProps) {
  // Until the field is touched its changes are stored unchecked; from then on each change is
  // checked as it comes.
  const binding = useFormikFieldBinding<string>(props, { firstChange: 'isUnchecked' })
  return <CurrencyInputField {...useBoundTextField(props, binding)} />
}

/** Shows an error at once. */
export function FormikColorInputField(props: FormTextFieldBinding & TextInputFieldProps) {
  // A colour that is half typed would fail a rule for six digits, so changes are not checked
  // before the field is touched.
  const binding = useFormikFieldBinding<string>(props, { firstChange: 'isUnchecked' })
  // Read straight from formik, without regard to `touched`. A check set off by another field can
  // therefore bring this error up.
  const [, { error }] = useField(props.name)
  // An `error` among the caller's props takes the place of formik's, since the props are spread
  // after it.
  return <ColorInputField {...useBoundTextField({ error, ...props }, binding, callerWins)} />
}
