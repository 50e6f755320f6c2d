import { FormCheckbox, FormSubmit, FormTextInputField, useFieldValue, useFormDirty } from '@habitra/forms'
import { plainText, Typography, useTheme, VStack } from '@habitra/native-ui'
import { crashReporting } from '../../../bridges/crashReporting'
import { MaskedPasswordField, useFieldProps } from '../../../components/FieldChain'
import { PasswordValidation } from '../../../components/PasswordValidation'
import { FormCover } from '../../../components/SendingCover'
import { SplashBackground } from '../../../components/SplashBackground'
import { customFont } from '../../../hooks/branding'
import { auth, common } from '../../../utils/strings'
import type { SignUpValues } from '../schemas'
import { localeStrings } from '../strings'
import { StepPage } from './StepPage'
import { getTermsText, TermsLabel } from './TermsLabel'

interface SignUpFormProps {
  email: string
  isZipCodeRequired: boolean
}

export function SignUpForm({ email, isZipCodeRequired }: SignUpFormProps) {
  const isDirty = useFormDirty()
  return (
    <SplashBackground>
      <FormCover>
        <StepPage button={<FormSubmit label={common.localeStrings.next} disabled={!isDirty} />}>
          <Headline />
          <Fields email={email} isZipCodeRequired={isZipCodeRequired} />
          <FormCheckbox name="agreeToTerms" label={<TermsLabel />} checkboxProps={{ 'aria-label': getTermsText() }} />
        </StepPage>
      </FormCover>
    </SplashBackground>
  )
}

const Headline = () => (
  <Typography
    role="heading"
    aria-level={1}
    variation="semibold.title.two"
    style={{ textAlign: 'center', fontFamily: customFont('Rubik', '600') }}
  >
    {localeStrings.welcome_account_setup}
  </Typography>
)

function Fields({ email, isZipCodeRequired }: SignUpFormProps) {
  const { spacing } = useTheme()
  const chain = useFieldProps<SignUpValues>()
  const newPassword = useFieldValue<string>('password') ?? ''
  const { zip_code, create_pwd, enter_pwd, reenter_pwd, password_label, confirm_pwd } = auth.localeStrings
  const { required } = common.localeStrings
  const passwordProps = { autoCapitalize: 'none', autoComplete: 'new-password', autoCorrect: false } as const
  return (
    <VStack spacing={spacing.sm}>
      {isZipCodeRequired && (
        <>
          <Typography {...plainText} variation="semibold.title.five">
            {localeStrings.enter_zip_code}
          </Typography>
          <FormTextInputField
            {...chain.addField('zipCode')}
            label={zip_code}
            required
            requiredText={required}
            textInputProps={{ keyboardType: 'numbers-and-punctuation', autoComplete: 'postal-code' }}
          />
        </>
      )}
      <VStack>
        <Typography {...plainText} variation="semibold.title.five">
          {common.localeStrings.email}
        </Typography>
        <crashReporting.Masked>
          <Typography>{email}</Typography>
        </crashReporting.Masked>
      </VStack>
      <Typography {...plainText} variation="semibold.title.five">
        {create_pwd}
      </Typography>
      <MaskedPasswordField
        chain={chain}
        name="password"
        label={enter_pwd}
        required
        requiredText={required}
        textInputProps={{ ...passwordProps, 'aria-label': password_label }}
      />
      <MaskedPasswordField
        chain={chain}
        name="confirmPassword"
        label={reenter_pwd}
        required
        requiredText={required}
        textInputProps={{ ...passwordProps, 'aria-label': confirm_pwd }}
      />
      <PasswordValidation newPassword={newPassword} />
    </VStack>
  )
}
