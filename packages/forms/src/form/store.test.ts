/*
 * Tests the store without any component, by calling its actions and reading `getState()`. Many
 * tests turn on order: rules and handlers are promises that the test ends by hand, and `settled`
 * lets the work in between run before the next step.
 */
import { mixed, object, string } from 'yup'
import { createFormStore, reset, setError, setTouch, setValue, submit, validate, type SubmitHandler } from './store'

/**
 * The default schema has no rules, so tests that pass `undefined` for it are about submitting
 * alone.
 */
const createForm = (validationSchema = object(), onSubmit?: SubmitHandler, initialValues = {}) =>
  createFormStore(initialValues, { touched: {}, errors: {}, isLoading: false, validationSchema, onSubmit })

/**
 * Resolves on a timer, so promise callbacks already waiting and zero-delay timers set earlier get
 * their turn first.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve))

/** A rule whose checks end when the test says so, in whichever order. */
function heldRule() {
  // Keyed by the checked value: a second check of the same value replaces the first one's entry,
  // and `end` then reaches only the later check. Ending a value that has no check does nothing.
  const checks = new Map<unknown, (isValid: boolean) => void>()
  const rule = mixed().test('held', 'Refused', (value) => new Promise((resolve) => checks.set(value, resolve)))
  return { rule, end: (value: unknown, isValid: boolean) => checks.get(value)?.(isValid) }
}

test('errors show for touched fields while typing, and for all fields after a submission', async () => {
  const onSubmit = jest.fn()
  const schema = object({
    email: string().email('Not an address').min(9, 'Too short'),
    name: string().required('No name'),
  })
  const form = createForm(schema, onSubmit)

  // 'x' breaks both rules of `email`, yet a single message is kept for the field. `name` is
  // missing too, but stays silent because it is untouched.
  setValue(form, { name: 'email', value: 'x' })
  await settled()
  expect(form.getState().errors).toEqual({ email: 'Not an address' })

  await submit(form)
  expect(onSubmit).not.toHaveBeenCalled()
  // The name never had a value: it must show its message all the same.
  expect(form.getState()).toMatchObject({
    errors: { email: 'Not an address', name: 'No name' },
    touched: { email: true, name: true },
    isSubmitting: false,
    isValidating: false,
  })
})

test('a second press while the request runs sends nothing, a press after it does', async () => {
  let finish = () => {}
  const onSubmit = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)))
  const form = createForm(undefined, onSubmit, { name: 'Ada' })

  const submission = submit(form)
  // Comes in the same tick as the first press; the one after `settled` comes while the handler is
  // running. Neither may reach the handler.
  void submit(form)
  await settled()
  void submit(form)
  expect(form.getState().isSubmitting).toBe(true)
  expect(onSubmit).toHaveBeenCalledTimes(1)

  finish()
  await submission
  expect(form.getState().isSubmitting).toBe(false)
  void submit(form)
  await settled()
  expect(onSubmit).toHaveBeenCalledTimes(2)
})

test('the form can be sent again as soon as it says so', async () => {
  const onSubmit = jest.fn()
  const form = createForm(undefined, onSubmit)
  // Listeners run synchronously inside the state change, so this submits at the very moment
  // `isSubmitting` turns false. If the store released its lock only afterwards, this submission
  // would be lost. The count of one keeps the listener from submitting forever.
  form.subscribe(({ isSubmitting }) => {
    if (!isSubmitting && onSubmit.mock.calls.length === 1) void submit(form)
  })
  await submit(form)
  await settled()
  expect(onSubmit).toHaveBeenCalledTimes(2)
})

test('a handler that fails tells who waits and leaves a usable form', async () => {
  const onSubmit = jest.fn().mockRejectedValueOnce(new Error('No network'))
  const form = createForm(undefined, onSubmit)
  // The rejection reaches whoever awaits `submit`, and the flag is lowered all the same. The mock
  // fails only once, so the second submission goes through.
  await expect(submit(form)).rejects.toThrow('No network')
  expect(form.getState().isSubmitting).toBe(false)
  await submit(form)
  expect(onSubmit).toHaveBeenCalledTimes(2)
})

test('nothing is sent when a rule breaks down', async () => {
  const consoleError = jest.spyOn(console, 'error').mockImplementation()
  const onSubmit = jest.fn()
  // Throws something other than a validation error, so there is no message to show. The form
  // counts as invalid, and `validate` resolves to false instead of rejecting.
  const broken = mixed().test('broken', () => {
    throw new TypeError('Broken rule')
  })
  const form = createForm(object({ name: broken }), onSubmit, { name: 'Ada' })
  await submit(form)
  expect(onSubmit).not.toHaveBeenCalled()
  expect(await validate(form)).toBe(false)
  expect(consoleError).toHaveBeenCalledWith('Unexpected Tessaro Forms validation error', expect.any(TypeError))
  consoleError.mockRestore()
})

test('nothing is sent while the first values are still loading', async () => {
  const onSubmit = jest.fn()
  const form = createForm(undefined, onSubmit)
  form.setState({ isLoading: true })
  await submit(form)
  expect(onSubmit).not.toHaveBeenCalled()
})

test('of overlapping validations the one started last counts', async () => {
  const { rule, end } = heldRule()
  const form = createForm(object({ code: rule }))
  setValue(form, { name: 'code', value: 'old' })
  await settled()
  setValue(form, { name: 'code', value: 'new' })
  await settled()
  end('new', true)
  await settled()
  expect(form.getState()).toMatchObject({ errors: {}, isValidating: false })
  // The check of 'old' ends last and with a refusal. Its result must be dropped, or the form would
  // show an error for a value it no longer holds.
  end('old', false)
  await settled()
  expect(form.getState().errors).toEqual({})
})

test('leaving a field while a submission checks the form hides none of its errors', async () => {
  const { rule, end } = heldRule()
  const form = createForm(object({ code: rule, name: string().required('No name') }), undefined, { code: 1 })
  const submission = submit(form)
  end(1, true)
  // Touching a field starts a check of its own, which by itself would show errors for touched
  // fields only. `name` was never touched by hand, so its message has to come from the submission.
  setTouch(form, { name: 'code', touch: true })
  end(1, true)
  await submission
  await settled()
  expect(form.getState().errors).toEqual({ name: 'No name' })
})

test('a value typed while the rules run is checked before it is sent', async () => {
  const { rule, end } = heldRule()
  const onSubmit = jest.fn()
  const form = createForm(object({ code: rule }), onSubmit, { code: 'good' })
  const submission = submit(form)
  // Writes the state directly and not through `setValue`, so no other check is started and only
  // the submission can notice the change.
  form.setState({ values: { code: 'bad' } })
  end('good', true)
  // Gives the submission time to find that its values have changed and to check again; until then
  // there is no check of 'bad' to end.
  await settled()
  end('bad', false)
  await submission
  expect(onSubmit).not.toHaveBeenCalled()
  expect(form.getState().errors).toEqual({ code: 'Refused' })
})

test('the handler can show an error of the server, which the next change clears, and start the form again', async () => {
  const home = { street: 'Elm' }
  const form = createForm(undefined, (_values, helpers) => helpers.setFieldError('home', 'Taken'), { home })
  await submit(form)
  expect(form.getState().errors).toEqual({ home: 'Taken' })

  // Changes the object that the form was created with. The reset below still brings back 'Elm', so
  // the store must hold a copy.
  home.street = 'Changed by the caller'
  setValue(form, { name: 'home', value: 'Oak' })
  await settled()
  expect(form.getState().errors).toEqual({})

  setError(form, { name: 'home', error: 'Taken' })
  reset(form)
  expect(form.getState()).toMatchObject({ values: { home: { street: 'Elm' } }, touched: {}, errors: {} })
})
