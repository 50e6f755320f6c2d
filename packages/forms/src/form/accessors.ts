import { isEqual } from '@habitra/utils'
import { useQuery, type QueryFunction, type QueryKey, type UseQueryOptions } from '@tanstack/react-query'
import type { SyntheticEvent } from 'react'
import { useStore } from 'zustand/react'
import { useShallow } from 'zustand/react/shallow'
import { useFormContext } from './Form'
import {
  getAddValues,
  getReset,
  getSetError,
  getSetErrors,
  getSetLoading,
  getSetSubmitting,
  getSetTouch,
  getSetValue,
  getSetValues,
  getSubmit,
  getValidate,
  type FormState,
} from './store'

/** Draws the caller again only when what the selector picks has changed. */
const useFormSelector = <T>(selector: (state: FormState) => T) => useStore(useFormContext(), selector)

/** The form keeps a field's value as it was set; the caller says what kind of value its field holds. */
export const useFieldValue = <T = unknown>(name: string) =>
  useFormSelector(({ values }) => values[name]) as T | undefined

export const useFieldInitialValue = <T = unknown>(name: string) =>
  useFormSelector(({ initialValues }) => initialValues[name]) as T | undefined

export const useFieldError = (name: string) => useFormSelector(({ errors }) => errors[name])
export const useFieldTouched = (name: string) => useFormSelector(({ touched }) => touched[name] ?? false)

export const useFormValues = () => useFormRecord('values')
export const useFormInitialValues = () => useFormRecord('initialValues')
export const useFormErrors = () => useFormRecord('errors')
export const useFormTouched = () => useFormRecord('touched')

/** A copy, so that nobody writes into the form by way of it. */
function useFormRecord<Member extends 'values' | 'initialValues' | 'errors' | 'touched'>(member: Member) {
  const record = useFormSelector(useShallow((state: FormState) => state[member]))
  return { ...record }
}

export const useFormDirty = () => useFormSelector(({ initialValues, values }) => !isEqual(initialValues, values))
export const useIsFormLoading = () => useFormSelector(({ isLoading }) => isLoading)
export const useIsFormSubmitting = () => useFormSelector(({ isSubmitting }) => isSubmitting)
export const useIsFormValidating = () => useFormSelector(({ isValidating }) => isValidating)
export const useFormState = () => useFormSelector((state) => state)

export function useSetFieldValue(name: string) {
  const setValue = getSetValue(useFormContext())
  return (value: unknown) => setValue(name, value)
}

export function useSetFieldError(name: string) {
  const setError = getSetError(useFormContext())
  return (error?: string) => setError(name, error)
}

export function useSetFieldTouched(name: string) {
  const setTouch = getSetTouch(useFormContext())
  return (touch?: boolean) => setTouch(name, touch)
}

/** Sets one field at each call. */
export const useSetFieldValues = () => getSetValue(useFormContext())
export const useSetFieldErrors = () => getSetError(useFormContext())

export const useResetForm = () => getReset(useFormContext())

/** Starts the submission and returns at once. A handler that fails is left unhandled for crash reporting to find. */
export function useSubmitForm() {
  const submit = getSubmit(useFormContext())
  return (event?: Pick<Partial<SyntheticEvent>, 'preventDefault'>) => {
    event?.preventDefault?.()
    void submit()
  }
}

export function useFormActions() {
  const store = useFormContext()
  return {
    setTouch: getSetTouch(store),
    setValue: getSetValue(store),
    addValues: getAddValues(store),
    setValues: getSetValues(store),
    setError: getSetError(store),
    setErrors: getSetErrors(store),
    setLoading: getSetLoading(store),
    setSubmitting: getSetSubmitting(store),
    reset: getReset(store),
    validate: getValidate(store),
    submit: getSubmit(store),
  }
}

/** @deprecated Does nothing. */
export function useFormDispatch() {
  console.error(
    'useFormDispatch is deprecated. Use useFormActions or any of the other action hooks (useSetFieldValue, useSetFieldError, etc) instead',
  )
  return (_action: unknown) => undefined
}

/** Reads a form's first values for its `initialQuery`, once: a later read would overwrite what the resident typed. */
export const useFormInitialQuery = <Data>(
  queryKey: QueryKey,
  fetcher: QueryFunction<Data>,
  options?: Omit<UseQueryOptions<Data>, 'queryKey' | 'queryFn'>,
) =>
  useQuery({
    queryKey,
    queryFn: fetcher,
    refetchOnReconnect: false,
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    staleTime: Infinity,
    ...options,
  })
