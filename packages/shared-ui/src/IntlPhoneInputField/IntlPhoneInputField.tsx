import { keepTrying, loadPhoneNumbers } from '@habitra/utils'
import { lazy, Suspense } from 'react'
import { TextInputField } from '../TextInputField'
import type { IntlPhoneInputFieldProps } from './types'

/** Not with the first script: the rules, names and flags of all countries are large. */
const LoadedField = lazy(() =>
  keepTrying(async () => {
    const [{ IntlPhoneField }, phones] = await Promise.all([import('./IntlPhoneField'), loadPhoneNumbers()])
    return { default: (props: IntlPhoneInputFieldProps) => <IntlPhoneField phones={phones} {...props} /> }
  }),
)

/** A phone number of any country. The resident types it as at home; its owner gets it with the calling code. */
export function IntlPhoneInputField(props: IntlPhoneInputFieldProps) {
  // With the reference from the start: forms lead from field to field in the order in which they get it.
  const { ref, label, testID, style } = props
  return (
    <Suspense fallback={<TextInputField loading {...{ ref, label, testID, style }} />}>
      <LoadedField {...props} />
    </Suspense>
  )
}
