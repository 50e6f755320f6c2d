import { FormIntlPhoneInputField, FormTextInputField, useFormDirty, useIsFormSubmitting } from '@habitra/forms'
import type { Ref } from 'react'
import { Keyboard } from 'react-native'
import { crashReporting } from '../../../bridges/crashReporting'
import { PreventBackDialog, type PreventBackHandle } from '../../../components/Dialogs'
import { useFieldProps } from '../../../components/FieldChain'
import { useHeaderRightSubmit } from '../../../components/HeaderSubmit'
import { common } from '../../../utils/strings'
import { useDefaultCountry } from '../../../utils/support'
import { localeStrings } from './strings'

const plain = { autoComplete: 'off', autoCorrect: false } as const

export function ProfileForm({ guard }: { guard: Ref<PreventBackHandle> }) {
  const isSubmitting = useIsFormSubmitting()
  const hasChanged = useFormDirty()
  const defaultCountry = useDefaultCountry()
  const { addFieldRef, addTextInputProps } = useFieldProps()
  const { first_name, last_name, email, required } = common.localeStrings
  const { mobile_phone, profile_edit_prevent_back } = localeStrings
  useHeaderRightSubmit()
  return (
    <>
      <crashReporting.Masked>
        <FormTextInputField
          ref={addFieldRef('first_name')}
          name="first_name"
          label={first_name}
          required
          requiredText={required}
          textInputProps={{ ...addTextInputProps('first_name'), ...plain }}
        />
      </crashReporting.Masked>
      <crashReporting.Masked>
        <FormTextInputField
          ref={addFieldRef('last_name')}
          name="last_name"
          label={last_name}
          required
          requiredText={required}
          textInputProps={{ ...addTextInputProps('last_name'), ...plain }}
        />
      </crashReporting.Masked>
      <crashReporting.Masked>
        <FormTextInputField
          ref={addFieldRef('email')}
          name="email"
          label={email}
          required
          requiredText={required}
          textInputProps={{
            ...addTextInputProps('email'),
            ...plain,
            autoCapitalize: 'none',
            keyboardType: 'email-address',
          }}
        />
      </crashReporting.Masked>
      <crashReporting.Masked>
        <FormIntlPhoneInputField
          ref={addFieldRef('mobile_phone')}
          name="mobile_phone"
          label={mobile_phone}
          defaultCountry={defaultCountry}
          textInputProps={{ ...addTextInputProps('mobile_phone'), ...plain }}
        />
      </crashReporting.Masked>
      <PreventBackDialog
        ref={guard}
        hasUnsavedChanges={hasChanged && !isSubmitting}
        message={profile_edit_prevent_back}
        onOpen={Keyboard.dismiss}
      />
    </>
  )
}
