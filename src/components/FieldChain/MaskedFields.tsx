import { FormIntlPhoneInputField, FormPasswordInputField, FormTextInputField } from '@habitra/forms'
import type { ComponentProps } from 'react'
import type { TextInputProps } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import type { FieldChain } from './useFieldManager'

interface Place<Name extends string> {
  /** What `useFieldProps` has made for the form. It knows the names of the form's values. */
  chain: FieldChain<Name>
  name: NoInfer<Name>
  /** Goes to the next field, closes the last one, or does what the field itself does. */
  returnKey?: 'next' | 'done' | 'own'
}

type MaskedFieldProps<Name extends string, FieldProps> = Place<Name> & Omit<FieldProps, 'name' | 'ref'>

/** A form's field in the chain of its fields, which crash reports don't show. */
export const MaskedTextField = <Name extends string>(
  props: MaskedFieldProps<Name, ComponentProps<typeof FormTextInputField>>,
) => (
  <crashReporting.Masked>
    <FormTextInputField {...placed(props)} />
  </crashReporting.Masked>
)

export const MaskedPhoneField = <Name extends string>(
  props: MaskedFieldProps<Name, ComponentProps<typeof FormIntlPhoneInputField>>,
) => (
  <crashReporting.Masked>
    <FormIntlPhoneInputField {...placed(props)} />
  </crashReporting.Masked>
)

export const MaskedPasswordField = <Name extends string>(
  props: MaskedFieldProps<Name, ComponentProps<typeof FormPasswordInputField>>,
) => (
  <crashReporting.Masked>
    <FormPasswordInputField {...placed(props)} />
  </crashReporting.Masked>
)

const placed = <Name extends string, Props extends { textInputProps?: TextInputProps }>({
  chain,
  name,
  returnKey = 'next',
  textInputProps,
  ...props
}: Place<Name> & Props) => ({
  ...props,
  ...chain.addField(name),
  textInputProps: { ...getKeyProps(chain, name, returnKey), ...textInputProps },
})

function getKeyProps<Name extends string>(chain: FieldChain<Name>, name: Name, returnKey: 'next' | 'done' | 'own') {
  if (returnKey === 'next') return chain.addTextInputProps(name)
  if (returnKey === 'done') return chain.addLastTextInputProps(name)
  return { onFocus: chain.onFocus(name), inputAccessoryViewID: chain.inputAccessoryViewID }
}
