import { useDeepCompareEffect } from '@habitra/hooks'
import { FormRefusals } from '@habitra/shared-ui'
import { createContext, useContext, useEffect, useState, type ReactNode } from 'react'
import type { AnyObjectSchema } from 'yup'
import { useStore } from 'zustand/react'
import { copyValues } from './copyValues'
import {
  createFormStore,
  setInitialValues,
  setLoading,
  setValues,
  type FormErrors,
  type FormStore,
  type FormSubmitHelpers,
  type FormTouched,
  type SubmitHandler,
} from './store'

interface FormProps<Values extends object> {
  children?: ReactNode
  initialValues?: Values
  initialErrors?: FormErrors
  initialTouched?: FormTouched
  validationSchema?: AnyObjectSchema
  /** Gets values that the schema has passed. The form counts as submitting until what it returns has completed. */
  onSubmit?: (values: Values, helpers: FormSubmitHelpers) => unknown
  /** Starts the form again, edits included, when the content of `initialValues` changes. */
  enableReinitialize?: boolean
  /** The read of the form's first values (`useFormInitialQuery`): until its data are there, the form is loading. */
  initialQuery?: { data?: object | null }
}

export function Form<Values extends object>({
  children,
  initialValues,
  initialErrors = {},
  initialTouched = {},
  validationSchema,
  onSubmit,
  enableReinitialize = false,
  initialQuery,
}: FormProps<Values>) {
  // The store knows no more of its values than that the schema has passed them, which is what the handler relies on.
  const submitHandler = onSubmit as SubmitHandler | undefined
  const [store] = useState(() =>
    createFormStore(initialValues ?? {}, {
      errors: initialErrors,
      touched: initialTouched,
      isLoading: initialQuery !== undefined,
      validationSchema,
      onSubmit: submitHandler,
    }),
  )

  useEffect(() => store.setState({ validationSchema }), [store, validationSchema])
  useEffect(() => store.setState({ onSubmit: submitHandler }), [store, submitHandler])

  useDeepCompareEffect(() => {
    if (!enableReinitialize) return
    setInitialValues(store, copyValues(initialValues ?? {}))
    setValues(store, copyValues(initialValues ?? {}))
  }, [enableReinitialize, initialValues])

  const hasInitialQuery = initialQuery !== undefined
  const initialData = initialQuery?.data
  useDeepCompareEffect(() => {
    if (!hasInitialQuery) return
    setLoading(store, !initialData)
    if (initialData) setValues(store, copyValues(initialData))
  }, [hasInitialQuery, initialData])

  const refusals = useStore(store, (state) => state.refusals)
  return (
    <FormContext value={store}>
      <FormRefusals value={refusals}>{children}</FormRefusals>
    </FormContext>
  )
}

const FormContext = createContext<FormStore | undefined>(undefined)

export function useFormContext() {
  const store = useContext(FormContext)
  if (!store) throw new Error('[useFormContext] FormContext not found')
  return store
}
