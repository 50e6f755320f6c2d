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

  // Formik checks the values of its last drawing. An amount is rounded as its field is left: checked at once, it would
  // keep the error of what it was before. The values are handed over, as on phones formik learns of them last.
  const [timesLeft, countLeaving] = useReducer((times: number) => times + 1, 0)
  const check = useEffectEvent(() => {
    if (validateOnBlur) void validateForm(values)
  })
  useEffect(() => {
    if (timesLeft) check()
  }, [timesLeft])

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
        countLeaving()
      },
      isBusy: isSubmitting,
      submit: () => void submitForm(),
    },
    { disabled },
  )
}
