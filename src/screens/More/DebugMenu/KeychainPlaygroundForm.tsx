/*
 * Draws the inputs for one call to the secure store: the method, its arguments and its options.
 * Values live in the surrounding form, which hands them to its submit handler; this part holds no
 * state of its own. The options come from a shared list, so an entry added there gets its control
 * here without further code.
 */
import { FormRadioGroup, FormTextInputField, useFieldValue } from '@habitra/forms'
import { Typography, useTheme, VStack } from '@habitra/native-ui'
import type { ComponentProps } from 'react'
import { crashReporting } from '../../../bridges/crashReporting'
import { useHeaderRightSubmit } from '../../../components/HeaderSubmit'
import { optionFields, type Method } from './keychainOptions'
import { NullableField } from './NullableField'

/**
 * The values are used by the submit handler as keys of the store's operations, so they have to
 * match the names there exactly.
 */
const methods: { label: string; value: Method }[] = [
  { label: 'getInternetCredentials', value: 'getInternetCredentials' },
  { label: 'setInternetCredentials', value: 'setInternetCredentials' },
  { label: 'resetInternetCredentials', value: 'resetInternetCredentials' },
  { label: 'getSupportedBiometryType', value: 'getSupportedBiometryType' },
  { label: 'getSecurityLevel (Android)', value: 'getSecurityLevel' },
]

/** Stands in the form. */
export function KeychainPlaygroundForm() {
  const { spacing } = useTheme()
  // Read from the form so that a change of method redraws the arguments: username and password
  // show for setInternetCredentials, while server stays for the other methods, too.
  const method = useFieldValue<Method>('method')
  // Has to run below the form, like the field hooks, which is why these fields are a component
  // apart from the one that renders the form.
  useHeaderRightSubmit()
  return (
    <VStack
      spacing={spacing.md}
      style={{ paddingVertical: spacing.md, paddingLeft: spacing.md, paddingRight: spacing.xs }}
    >
      <Typography variation="semibold.title.two">Keychain Playground</Typography>
      <FormRadioGroup name="method" label="Method" items={methods} />
      <Typography variation="semibold.title.three">Arguments</Typography>
      <VStack spacing={spacing.sm}>
        <PlainTextField name="server" label="server" inputMode="url" />
        {method === 'setInternetCredentials' && (
          <>
            <PlainTextField name="username" label="username" required />
            <crashReporting.Masked>
              <PlainTextField name="password" label="password" required />
            </crashReporting.Masked>
          </>
        )}
      </VStack>
      <Typography variation="semibold.title.three">Options</Typography>
      <VStack spacing={spacing.sm}>
        {optionFields.map(({ name, platform, choices, start }) => (
          <NullableField key={name} name={name} platform={platform} start={start}>
            {(label) =>
              choices ? (
                <FormRadioGroup name={name} label={label} items={choices} />
              ) : (
                <PlainTextField name={name} label={label} />
              )
            }
          </NullableField>
        ))}
      </VStack>
    </VStack>
  )
}

/**
 * The input mode is taken out of the props and put into textInputProps, which come after the
 * spread and thus replace as a whole what a caller passes under that name.
 */
type PlainTextFieldProps = ComponentProps<typeof FormTextInputField> & { inputMode?: 'url' }

/** Takes what is typed as it is. */
const PlainTextField = ({ inputMode, ...props }: PlainTextFieldProps) => (
  <FormTextInputField {...props} textInputProps={{ autoCapitalize: 'none', autoCorrect: false, inputMode }} />
)
