import { useField, useFormikContext } from 'formik'
import { useEffect, useRef } from 'react'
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
  const { isSubmitting, submitForm, validateOnBlur } = useFormikContext()
  const [{ value }, { error, touched: isTouched }, { setValue, setTouched }] = useField<Value | undefined>(name)

  // Formik checks the values of the last drawing. A field that is changed and left at once, as a number that is put
  // right at its blur, would be checked with the value from before and keep the error of that.
  const written = useRef<{ value: Value }>(undefined)
  useEffect(() => {
    written.current = undefined
  })

  return bindField<Value>(
    {
      value,
      setValue: (next) => {
        const changed = next as Value // What the field reports, whose kind its caller knows.
        written.current = { value: changed }
        if (firstChange === 'touches' && !isTouched) void setTouched(true, false)
        void setValue(changed, firstChange === 'isUnchecked' ? isTouched : undefined)
      },
      error,
      isTouched,
      setTouched: () => {
        const last = written.current
        void setTouched(true, last && false)
        if (last) void setValue(last.value, validateOnBlur)
      },
      isBusy: isSubmitting,
      submit: () => void submitForm(),
    },
    { disabled },
  )
}
