import {
  Form,
  FormPasswordInputField,
  FormSubmit,
  StaticFieldBase,
  useFieldError,
  useFieldValue,
  useIsFormSubmitting,
} from '@habitra/forms'
import { Typography, useTheme } from '@habitra/native-ui'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { crashReporting } from '../../../bridges/crashReporting'
import { CloseButton, Popover, usePopoverTitleID } from '../../../components/BottomDrawer'
import { useOfflineBannerContext } from '../../../components/OfflineBanner'
import { PasswordRules } from '../../../components/PasswordValidation'
import { useGetCommunityWifiInfo } from '../../../hooks/hubs'
import { auth } from '../../../utils/strings'
import { generatePasswordRequirements, generatePasswordYupValidation, type PasswordValues } from './passwordRules'
import { useWifiPasswordMutation } from './queries'
import { localeStrings } from './strings'

interface EditWifiMenuProps extends EditorProps {
  visible: boolean
}

interface EditorProps {
  onClose: () => void
  /** The whole password, as devices are given it. */
  networkPassword: string
  /** Whether the password ends with a part that only the platform sets. */
  compoundWifi: boolean
  platformValue: string
}

/** Changes the resident's part of the network's password. What was typed outlasts the sheet, not the screen. */
export function EditWifiMenu({ visible, ...props }: EditWifiMenuProps) {
  const { onClose } = props
  const { unavailableOffline } = useOfflineBannerContext()
  const { mutateAsync: changePassword } = useWifiPasswordMutation()
  const requirements = useGetCommunityWifiInfo()?.password_requirements

  const save = async ({ newPassword }: PasswordValues) => {
    // Whatever comes of it, the mutation tells the resident.
    await changePassword(newPassword).catch(() => undefined)
    onClose()
  }
  return (
    <Form
      initialValues={{ newPassword: '', confirmPassword: '' }}
      validationSchema={generatePasswordYupValidation(requirements)}
      // The sheet would hide why nothing happens.
      onSubmit={(values: PasswordValues) => unavailableOffline(() => save(values), onClose)}
    >
      <Popover visible={visible} onClose={onClose}>
        <Editor {...props} />
      </Popover>
    </Form>
  )
}

function Editor({ onClose, networkPassword, compoundWifi, platformValue }: EditorProps) {
  const { spacing } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { current_pwd, new_pwd, confirm_pwd } = auth.localeStrings
  const securityKey = compoundWifi ? platformValue : undefined
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: spacing.md, padding: spacing.md, paddingBottom: Math.max(20, bottom) }}
    >
      <Typography id={usePopoverTitleID()} role="heading" aria-level={2} variation="semibold.title.five" weight="bold">
        {localeStrings.edit_pwd}
      </Typography>
      {compoundWifi && <Typography>{localeStrings.edit_pwd_detail}</Typography>}
      <crashReporting.Masked>
        <ReadOnlyField label={current_pwd} value={networkPassword} />
      </crashReporting.Masked>
      <PasswordField name="newPassword" label={new_pwd} securityKey={securityKey} />
      <PasswordField name="confirmPassword" label={confirm_pwd} securityKey={securityKey} />
      <PasswordValidations />
      <SavePassword />
      <CloseButton size="x-small" onPress={onClose} />
    </ScrollView>
  )
}

/** Not a disabled one, whose value would be hard to read. */
function ReadOnlyField(props: { label: string; value: string }) {
  const { colors, spacing } = useTheme()
  const containerStyle = { paddingRight: 0, borderColor: colors.borderLow, backgroundColor: 'transparent' }
  // It never has anything to say on the line below.
  return <StaticFieldBase {...props} containerStyle={containerStyle} style={{ marginBottom: -spacing.lg }} />
}

interface PasswordFieldProps {
  name: keyof PasswordValues
  label: string
  /** Stands beside what is typed, since the network's password is both together. */
  securityKey?: string
}

function PasswordField({ name, label, securityKey }: PasswordFieldProps) {
  const { spacing } = useTheme()
  const isSubmitting = useIsFormSubmitting()
  return (
    <crashReporting.Masked>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs }}>
        {/*
          On a narrow phone the key moves below: with its buttons, the field would have no room for a password. Beside
          the key it takes all the room there is, for its label.
        */}
        <View style={{ flexGrow: 100, flexBasis: 220 }}>
          <FormPasswordInputField
            name={name}
            label={label}
            required
            disabled={isSubmitting}
            textInputProps={{ 'aria-label': label, autoComplete: 'off' }}
          />
        </View>
        {securityKey && (
          <View style={{ flexGrow: 1, minWidth: '37%' }}>
            <ReadOnlyField label={localeStrings.security_key} value={securityKey} />
          </View>
        )}
      </View>
    </crashReporting.Masked>
  )
}

function PasswordValidations() {
  const newPassword = useFieldValue<string>('newPassword') ?? ''
  const requirements = useGetCommunityWifiInfo()?.password_requirements
  const rules = generatePasswordRequirements(requirements)
  return <PasswordRules rules={rules.map(({ validation, isMet }) => [validation, isMet(newPassword)])} />
}

function SavePassword() {
  const isFilled = [useFieldValue('newPassword'), useFieldValue('confirmPassword')].every(Boolean)
  const hasError = [useFieldError('newPassword'), useFieldError('confirmPassword')].some(Boolean)
  return <FormSubmit label={localeStrings.save_password} disabled={!isFilled || hasError} />
}
