import type { ReactNode } from 'react'
import {
  useFieldError,
  useFieldTouched,
  useFieldValue,
  useFormErrors,
  useFormTouched,
  useFormValues,
  useIsFormLoading,
  useIsFormSubmitting,
  useIsFormValidating,
  useResetForm,
  useSetFieldError,
  useSetFieldErrors,
  useSetFieldTouched,
  useSetFieldValue,
  useSetFieldValues,
  useSubmitForm,
} from './accessors'

const useFormFlags = () => ({
  isValidating: useIsFormValidating(),
  isLoading: useIsFormLoading(),
  isSubmitting: useIsFormSubmitting(),
})

const useFormFieldProps = (name: string) => ({
  ...useFormFlags(),
  value: useFieldValue(name),
  setValue: useSetFieldValue(name),
  error: useFieldError(name),
  setError: useSetFieldError(name),
  touched: useFieldTouched(name),
  setTouched: useSetFieldTouched(name),
  submitForm: useSubmitForm(),
})

export type FormFieldRenderProps = ReturnType<typeof useFormFieldProps>

interface FormFieldProps {
  name: string
  children: (field: FormFieldRenderProps) => ReactNode
}

/** For a field that has no binding of its own. */
export const FormField = ({ name, children }: FormFieldProps) => children(useFormFieldProps(name))

const useFormHelpersProps = () => ({
  ...useFormFlags(),
  values: useFormValues(),
  /** Sets one field at each call. */
  setValues: useSetFieldValues(),
  errors: useFormErrors(),
  setFieldError: useSetFieldErrors(),
  touched: useFormTouched(),
  submitForm: useSubmitForm(),
  resetForm: useResetForm(),
})

export type FormHelpersRenderProps = ReturnType<typeof useFormHelpersProps>

/** For a part of a form that depends on all of it, and is drawn again with every change. */
export const FormHelpers = ({ children }: { children: (form: FormHelpersRenderProps) => ReactNode }) =>
  children(useFormHelpersProps())
