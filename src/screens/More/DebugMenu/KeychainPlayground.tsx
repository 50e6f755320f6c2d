import { Form, type FormSubmitHelpers } from '@habitra/forms'
import { useTheme } from '@habitra/native-ui'
import { secureStoreOperations } from '../../../bridges/secureStore/operations'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { useMessageBanner } from '../../../utils/banners'
import { keychainKeys } from '../../../utils/storage'
import { initialValues, toOptions, type KeychainValues } from './keychainOptions'
import { KeychainPlaygroundForm } from './KeychainPlaygroundForm'

/** Tries out the phone's secure store with any options, on entries that are not the app's own. */
export function KeychainPlayground() {
  const { colors } = useTheme()
  const showMessage = useMessageBanner()
  const submit = async (values: KeychainValues, { setFieldError }: FormSubmitHelpers) => {
    const { method, server, username, password } = values
    if (isOwn(server)) return setFieldError('server', 'Not allowed to use this server in playground')
    try {
      const result = await secureStoreOperations[method]({ server, username, password }, toOptions(values))
      showMessage({ color: 'success', text: `${method} returned successfully: ${describe(result, password)}` })
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error)
      showMessage({ color: 'error', text: `${method} threw exception with message: ${message}` })
    }
  }
  return (
    <KeyboardScrollView style={{ backgroundColor: colors.pageBackground }}>
      <Form initialValues={initialValues} onSubmit={submit}>
        <KeychainPlaygroundForm />
      </Form>
    </KeyboardScrollView>
  )
}

const isOwn = (server: string) =>
  [keychainKeys.api, keychainKeys.login(), keychainKeys.snapshot].some(
    (own) => own.toLowerCase() === server.toLowerCase(),
  )

/** A password shows only if it is the one that stands in the form: the store may hold those of others, too. */
const describe = (result: unknown, typed: string) =>
  JSON.stringify(result, (name, value: unknown) => (name === 'password' && value !== typed ? '***' : value))
