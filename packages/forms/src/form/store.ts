import { ValidationError, type AnyObjectSchema } from 'yup'
import { createStore, type StoreApi } from 'zustand/vanilla'
import { copyValues } from './copyValues'
import { debugForms } from './debug'

type FormValues = Record<string, unknown>
/** By the path under which the schema reports a failure: for a field of the form, its name. */
export type FormErrors = Record<string, string | undefined>
export type FormTouched = Record<string, boolean>
export type SubmitHandler = (values: FormValues, helpers: FormSubmitHelpers) => unknown

/** Records are replaced, never written into: whoever watches one entry is drawn again only when that entry changes. */
export interface FormState {
  isSubmitting: boolean
  isValidating: boolean
  /** The initial data are still on their way. */
  isLoading: boolean
  /** How many submissions have ended with something to correct. */
  refusals: number
  values: FormValues
  initialValues: FormValues
  touched: FormTouched
  errors: FormErrors
  validationSchema?: AnyObjectSchema
  onSubmit?: SubmitHandler
}

export interface FormStore extends StoreApi<FormState> {
  /** The validation started last, while it runs: only its outcome is shown. */
  validation?: { onlyTouched: boolean }
  /** The validation that follows the last keystroke. */
  upcoming?: ReturnType<typeof setTimeout>
  submission?: Promise<void>
}

interface ValidationOptions {
  /** Shows only errors of fields with an entry in `touched`. The others still make the form invalid. */
  onlyTouched?: boolean
}

const debugValues = debugForms.extend('values')
const debugInitialValues = debugForms.extend('initialValues')
const debugErrors = debugForms.extend('errors')
const debugTouched = debugForms.extend('touched')
const debugLoading = debugForms.extend('loading')
const debugSubmitting = debugForms.extend('submitting')
const debugValidating = debugForms.extend('validating')
const debugResetting = debugForms.extend('resetting')

type FirstState = Omit<FormState, 'values' | 'initialValues' | 'isSubmitting' | 'isValidating' | 'refusals'>

export const createFormStore = (initialValues: object, state: FirstState): FormStore =>
  createStore<FormState>(() => ({
    isSubmitting: false,
    isValidating: false,
    refusals: 0,
    values: copyValues(initialValues),
    initialValues: copyValues(initialValues),
    ...state,
  }))

export function setTouch(store: FormStore, { name, touch = false }: { name: string; touch?: boolean }) {
  store.setState(({ touched }) => ({ touched: { ...touched, [name]: touch } }))
  debugTouched('setTouch', `${name} set to ${touch}`)
  void validateField(store, name)
}

export function setValue(store: FormStore, { name, value }: { name: string; value: unknown }) {
  store.setState(({ touched, values }) => ({
    touched: { ...touched, [name]: true },
    values: { ...values, [name]: value },
  }))
  debugTouched('setValue', `${name} touched set to true`)
  debugValues('setValue', `${name} set to`, value)
  clearTimeout(store.upcoming)
  store.upcoming = setTimeout(() => void validateField(store, name)) // A typed letter shows before the rules look at it.
}

export function addValues(store: FormStore, added: FormValues) {
  store.setState(({ values }) => ({ values: { ...values, ...added } }))
  debugValues('addValues', 'values added:', added)
  void validate(store, { onlyTouched: true })
}

export function setValues(store: FormStore, values: FormValues) {
  store.setState({ values })
  debugValues('setValues', 'values set to', values)
  void validate(store, { onlyTouched: true })
}

export function setInitialValues(store: FormStore, initialValues: FormValues) {
  store.setState({ initialValues })
  debugInitialValues('setInitialValues', 'initial values set to', initialValues)
}

/** Stands until the next validation, which any change in the form starts. */
export function setError(store: FormStore, { name, error }: { name: string; error?: string }) {
  store.setState(({ errors }) => ({ errors: { ...errors, [name]: error } }))
  debugErrors('setError', `${name} set to ${error}`)
}

export function setErrors(store: FormStore, errors: FormErrors, { onlyTouched = false }: ValidationOptions = {}) {
  const { touched } = store.getState()
  const shown = onlyTouched
    ? Object.fromEntries(Object.entries(errors).filter(([path, message]) => message && path in touched))
    : errors
  store.setState({ errors: shown })
  debugErrors('setErrors', 'errors set to', shown)
}

export function setLoading(store: FormStore, isLoading: boolean) {
  store.setState({ isLoading })
  debugLoading('setLoading', 'loading set to', isLoading)
}

export function setSubmitting(store: FormStore, isSubmitting: boolean) {
  store.setState({ isSubmitting })
  debugSubmitting('setSubmitting', 'submitting set to', isSubmitting)
}

export function reset(store: FormStore) {
  debugResetting('reset', 'resetting form')
  store.setState(({ initialValues }) => ({ errors: {}, touched: {}, values: copyValues(initialValues) }))
  debugErrors('resetErrors', 'errors reset')
  debugTouched('resetTouches', 'touched reset to empty object')
}

/** Checks the whole form, since a rule may compare fields. Resolves to whether the named one passed. */
export async function validateField(store: FormStore, name: string) {
  debugValidating('validateField', 'validating field', name)
  const errors = await runValidation(store, { onlyTouched: true })
  const isValid = errors !== undefined && !(name in errors)
  debugValidating('validateField', `validation done. ${name} is valid: ${isValid}`)
  return isValid
}

/** Resolves to whether the whole form passed, also where `onlyTouched` kept errors from being shown. */
export async function validate(store: FormStore, options: ValidationOptions = {}) {
  debugValidating('validate', 'validating form')
  const isValid = hasPassed(await runValidation(store, options))
  debugValidating('validate', 'validation done. Is valid:', isValid)
  return isValid
}

const hasPassed = (errors: FormErrors | undefined) => errors !== undefined && Object.keys(errors).length === 0

async function runValidation(store: FormStore, { onlyTouched = false }: ValidationOptions) {
  clearTimeout(store.upcoming)
  // Overtaking a validation that shows every error, it shows every error in its place.
  const validation = { onlyTouched: onlyTouched && store.validation?.onlyTouched !== false }
  store.validation = validation
  store.setState({ isValidating: true })
  const errors = await getSchemaErrors(store.getState())
  if (store.validation === validation) {
    store.validation = undefined
    setErrors(store, errors ?? {}, validation)
    store.setState({ isValidating: false })
  }
  return errors
}

/** The first message of each failing path, or nothing when a rule broke down: the values then count as unchecked. */
async function getSchemaErrors({ validationSchema, values }: FormState): Promise<FormErrors | undefined> {
  try {
    await validationSchema?.validate(values, { abortEarly: false, stripUnknown: true })
    return {}
  } catch (failure) {
    if (!ValidationError.isError(failure)) {
      console.error('Unexpected Tessaro Forms validation error', failure)
      return undefined
    }
    const errors: FormErrors = {}
    for (const { path, message } of failure.inner) {
      if (path) errors[path] ??= message
    }
    return errors
  }
}

/** Rejects when the form's handler does. A second call while one is on its way sends nothing and waits along. */
export function submit(store: FormStore) {
  store.submission ??= runSubmission(store).finally(() => {
    store.submission = undefined
    store.setState(({ errors, refusals }) => ({
      isSubmitting: false,
      refusals: hasPassed(errors) ? refusals : refusals + 1,
    }))
  })
  return store.submission
}

async function runSubmission(store: FormStore) {
  const { getState, setState } = store
  if (getState().isLoading) return

  debugSubmitting('submit', 'submitting form')
  setState({ isSubmitting: true })
  const errors = await validateSettled(store)
  // A failing field may never have had a value, and has to show its message, too.
  const names = Object.keys({ ...getState().values, ...errors })
  setState({ touched: Object.fromEntries(names.map((name) => [name, true])) })
  if (!hasPassed(errors)) {
    debugSubmitting('submit', 'form not valid, not submitting')
    return
  }
  debugSubmitting('submit', 'submitting form')
  const { onSubmit, values } = getState()
  await onSubmit?.(values, createSubmitHelpers(store))
  debugSubmitting('submit', 'form submitted')
}

/** A last keystroke can still arrive while the rules run: what is sent has been checked as it stands. */
async function validateSettled(store: FormStore): Promise<FormErrors | undefined> {
  const { values } = store.getState()
  const errors = await runValidation(store, {})
  return hasPassed(errors) && store.getState().values !== values ? validateSettled(store) : errors
}

/** Store actions bound to one form, for its fields and for whoever submits it. */
export const getSetTouch = (store: FormStore) => (name: string, touch?: boolean) => setTouch(store, { name, touch })
export const getSetValue = (store: FormStore) => (name: string, value: unknown) => setValue(store, { name, value })
export const getAddValues = (store: FormStore) => (values: FormValues) => addValues(store, values)
export const getSetValues = (store: FormStore) => (values: FormValues) => setValues(store, values)
export const getSetError = (store: FormStore) => (name: string, error?: string) => setError(store, { name, error })
export const getSetErrors = (store: FormStore) => (errors: FormErrors) => setErrors(store, errors)
export const getSetLoading = (store: FormStore) => (isLoading: boolean) => setLoading(store, isLoading)
export const getSetSubmitting = (store: FormStore) => (isSubmitting: boolean) => setSubmitting(store, isSubmitting)
export const getReset = (store: FormStore) => () => reset(store)
export const getValidate = (store: FormStore) => () => validate(store)
export const getSubmit = (store: FormStore) => () => submit(store)

export type FormSubmitHelpers = ReturnType<typeof createSubmitHelpers>

const createSubmitHelpers = (store: FormStore) => ({
  reset: getReset(store),
  validate: (options?: ValidationOptions) => validate(store, options),
  setFieldError: getSetError(store),
  setErrors: (errors: FormErrors, options?: ValidationOptions) => setErrors(store, errors, options),
  setValue: getSetValue(store),
  setValues: getSetValues(store),
  addValues: getAddValues(store),
  setTouch: getSetTouch(store),
  setLoading: getSetLoading(store),
  setSubmitting: getSetSubmitting(store),
})
