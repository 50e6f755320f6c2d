/*
 * Tests the form through its components and hooks, as a screen would use it. `Field` binds one
 * input to the store and reports its drawings, while `Summary` prints the state as JSON and
 * submits when pressed. The tests type or press, draw the form again with other props, and read
 * the result back from the screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Profiler, useState } from 'react'
import { Text, TextInput } from 'react-native'
import { object, string } from 'yup'
import {
  useFieldError,
  useFieldTouched,
  useFieldValue,
  useFormDirty,
  useFormValues,
  useIsFormLoading,
  useSetFieldValue,
  useSubmitForm,
} from './accessors'
import { Form } from './Form'
import { FormDebug } from './FormDebug'
import { FormHelpers } from './FormField'

/**
 * Shared by the fields of all tests, so its calls are cleared after each test.
 */
const drawn = jest.fn()
afterEach(() => drawn.mockClear())

/**
 * The value, error and touched flag are read by name, so a change to another field gives this one
 * no reason to draw. The error stays hidden until the field is touched.
 */
function Field({ name }: { name: string }) {
  const value = useFieldValue<string>(name)
  const error = useFieldError(name)
  const isTouched = useFieldTouched(name)
  return (
    <Profiler id={name} onRender={drawn}>
      <TextInput role="searchbox" aria-label={name} value={value ?? ''} onChangeText={useSetFieldValue(name)} />
      {isTouched && error && <Text>{error}</Text>}
    </Profiler>
  )
}

function Summary() {
  const submit = useSubmitForm()
  const state = { values: useFormValues(), isDirty: useFormDirty(), isLoading: useIsFormLoading() }
  return <Text onPress={submit}>{JSON.stringify(state)}</Text>
}

/**
 * Finds the one text that contains `isDirty` and parses it afresh at each call, so it gives the
 * state as last drawn.
 */
const summary = () => JSON.parse(screen.getByText(/isDirty/).props.children)
const type = (name: string, text: string) => act(async () => fireEvent.changeText(screen.getByLabelText(name), text))

test('a keystroke draws its own field again and no other', async () => {
  const schema = object({ first: string().min(3, 'Too short') })
  render(
    <Form validationSchema={schema} initialValues={{ first: '', last: '' }}>
      <Field name="first" />
      <Field name="last" />
    </Form>,
  )
  // The first drawing has reported both fields; without clearing it, `last` would be among the
  // calls below.
  drawn.mockClear()
  await type('first', 'Al')
  // 'Al' has two letters where the rule wants three. The message comes after the check has run,
  // hence the waiting query.
  expect(await screen.findByText('Too short')).toBeTruthy()
  // A set, because `first` may draw more than once, for its value and then for its error. Only the
  // names matter.
  expect(new Set(drawn.mock.calls.map(([id]) => id))).toEqual(new Set(['first']))
})

test('the values of a query come in once, and a later read of the same content keeps what was typed', async () => {
  const form = (initialQuery: { data?: object; isFetching?: boolean }) => (
    <Form initialQuery={initialQuery}>
      <Field name="email" />
      <Summary />
    </Form>
  )
  // An empty query object is still a query: the form waits for its `data`, whereas a form without
  // `initialQuery` isn't loading.
  render(form({}))
  expect(summary()).toMatchObject({ isLoading: true, values: {} })

  await act(async () => screen.rerender(form({ data: { email: 'ada@home.example' } })))
  // The data go into the values but not into the initial values, which stay empty. That is why a
  // freshly loaded form counts as dirty.
  expect(summary()).toMatchObject({ isLoading: false, values: { email: 'ada@home.example' }, isDirty: true })

  await type('email', 'eve@home.example')
  // The data are a new object with the same content. The effect compares by content and doesn't
  // run, so the typed address survives.
  await act(async () => screen.rerender(form({ data: { email: 'ada@home.example' }, isFetching: true })))
  expect(summary().values).toEqual({ email: 'eve@home.example' })
})

test('starts again when its initial values change in content, if it is asked to', async () => {
  const form = (email: string, enableReinitialize: boolean) => (
    <Form initialValues={{ email }} enableReinitialize={enableReinitialize}>
      <Field name="email" />
      <Summary />
    </Form>
  )
  render(form('a', true))
  await type('email', 'typed')
  // `{ email: 'a' }` is built anew here, but equal content doesn't start the form again.
  await act(async () => screen.rerender(form('a', true)))
  expect(summary()).toMatchObject({ values: { email: 'typed' }, isDirty: true })
  // Both the initial values and the values become 'b', which discards 'typed' and leaves the form
  // clean.
  await act(async () => screen.rerender(form('b', true)))
  expect(summary()).toMatchObject({ values: { email: 'b' }, isDirty: false })
  // The changed props do run the effect, but it returns at once when `enableReinitialize` is
  // false, so 'b' stays.
  await act(async () => screen.rerender(form('c', false)))
  expect(summary().values).toEqual({ email: 'b' })
})

test('submits to the handler of the latest drawing', async () => {
  const onSubmit = jest.fn()
  function Screen() {
    const [step, setStep] = useState(1)
    return (
      <>
        <Text onPress={() => setStep(2)}>Next</Text>
        <Form initialValues={{ name: 'Ada' }} onSubmit={({ name }) => onSubmit(step, name)}>
          <Summary />
        </Form>
      </>
    )
  }
  render(<Screen />)
  // The store is created once, with a handler that closes over step 1. An effect puts the new
  // handler into it after this drawing; without that, the call below would be `[1, 'Ada']`.
  fireEvent.press(screen.getByText('Next'))
  await act(async () => fireEvent.press(screen.getByText(/isDirty/)))
  expect(onSubmit.mock.calls).toEqual([[2, 'Ada']])
})

test('a part that depends on the whole form sees all of it, and changes one field at a time', async () => {
  render(
    <Form initialValues={{ first: 'Ada', last: 'L' }}>
      <FormHelpers>
        {({ values, errors, touched, setValues, setFieldError, resetForm }) => (
          <>
            <Text onPress={() => setValues('last', 'Lovelace')}>{JSON.stringify({ values, errors, touched })}</Text>
            <Text onPress={() => setFieldError('first', 'Taken')}>Refuse</Text>
            <Text onPress={resetForm}>Reset</Text>
          </>
        )}
      </FormHelpers>
    </Form>,
  )
  const form = () => JSON.parse(screen.getByText(/values/).props.children)
  // The timer runs out inside `act`, so what the change has put off is done before the next step
  // sets an error by hand.
  await act(async () => {
    fireEvent.press(screen.getByText(/values/))
    await new Promise((resolve) => setTimeout(resolve)) // The rules look at it a moment later.
  })
  await act(async () => fireEvent.press(screen.getByText('Refuse')))
  const values = { first: 'Ada', last: 'Lovelace' }
  // Setting `last` has touched it, while an error set by hand leaves `first` untouched.
  expect(form()).toEqual({ values, errors: { first: 'Taken' }, touched: { last: true } })
  await act(async () => fireEvent.press(screen.getByText('Reset')))
  expect(form()).toEqual({ values: { first: 'Ada', last: 'L' }, errors: {}, touched: {} })
})

test('nothing of a form works outside of one', () => {
  // React also logs an error thrown while drawing; this keeps it out of the test output.
  jest.spyOn(console, 'error').mockImplementation()
  expect(() => render(<Summary />)).toThrow('[useFormContext] FormContext not found')
})

test('the console hears of a form only while somebody is looking for a fault in it', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation()
  const debug = jest.spyOn(console, 'debug').mockImplementation()
  const form = (isDebugging: boolean) => (
    <Form>
      <Field name="email" />
      {isDebugging && <FormDebug />}
    </Form>
  )
  render(form(true))
  await type('email', 'a')
  expect(debug).toHaveBeenCalledWith('te:forms:values', 'setValue', 'email set to', 'a')
  // Taking `FormDebug` away runs the cleanup of its effect, which turns the logging off again.
  screen.rerender(form(false))
  debug.mockClear()
  await type('email', 'b')
  expect(debug).not.toHaveBeenCalled()
  log.mockRestore()
  debug.mockRestore()
})
