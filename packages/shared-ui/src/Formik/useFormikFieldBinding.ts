import { useField, useFormikContext } from 'formik'
import { useEffect, useEffectEvent, useReducer } from 'react'
import { bindField, type FormFieldBinding } from '../binding'

interface FormikFieldOptions {
  /**
   * What a change does to a field that the resident hasn't left yet. "touches" it: choosing is all there is to do with a
   * checkbox. "isUnchecked": a colour or an amount is wrong until its last character.
   */
  firstChange?: 'touches' | 'isUnchecked'
}

/** Ties a field to the formik form around it. */
export function useFormikFieldBinding<Value>(
  { name, disabled }: FormFieldBinding,
  { firstChange }: FormikFieldOptions = {},
) {
  const { isSubmitting, submitForm, validateForm, validateOnBlur, values } = useFormikContext()
  const [{ value }, { error, touched: isTouched }, { setValue, setTouched }] = useField<Value | undefined>(name)

  // Formik checks the values of its last drawing. An amount is rounded as its field is left or sent: checked at once, it
  // would keep the error of what it was before. On phones formik learns of new values after its fields have: they are
  // handed over, or it is given the time.
  const checkLater = useAfterDrawing(() => {
    if (validateOnBlur) void validateForm(values)
  })
  const submitLater = useAfterDrawing(() => void Promise.resolve().then(submitForm))

  return bindField<Value>(
    {
      value,
      setValue: (next) => {
        if (firstChange === 'touches' && !isTouched) void setTouched(true, false)
        void setValue(next as Value, firstChange === 'isUnchecked' ? isTouched : undefined)
      },
      error,
      isTouched,
      setTouched: () => {
        void setTouched(true, false)
        checkLater()
      },
      isBusy: isSubmitting,
      submit: submitLater,
    },
    { disabled },
  )
}

/** Has the action wait until what changes along with it has been drawn. */
function useAfterDrawing(action: () => void) {
  const [times, countRequest] = useReducer((count: number) => count + 1, 0)
  const run = useEffectEvent(action)
  useEffect(() => {
    if (times) run()
  }, [times])
  return countRequest
}
