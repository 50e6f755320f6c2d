import { CheckCircleSolid } from '@habitra/icons'
import { HStack, plainText, Typography, useTheme, VStack } from '@habitra/native-ui'
import { password } from '@habitra/utils'
import { auth } from '../../utils/strings'

/** Below the field for a new password: which of the rules the text meets so far. */
export const PasswordValidation = ({ newPassword }: { newPassword: string }) => (
  <PasswordRules rules={rules.map(([text, isMet]) => [auth.localeStrings[text], isMet(newPassword)])} />
)

export function PasswordRules({ rules }: { rules: [text: string, isMet: boolean][] }) {
  const { colors, spacing } = useTheme()
  const { met, not_met } = auth.localeStrings
  return (
    <VStack role="list" spacing={spacing.xs} style={{ marginVertical: spacing.md, marginHorizontal: spacing.xs }}>
      {rules.map(([rule, isMet]) => (
        <HStack key={rule} align="center" spacing={16}>
          <CheckCircleSolid size={24} color={isMet ? colors.primary : colors.disabledLight} />
          <Typography
            {...plainText}
            role="listitem"
            aria-label={`${rule}, ${isMet ? met : not_met} `}
            variation="semibold.title.six"
            color="neutral"
            style={{ flexShrink: 1 }}
          >
            {rule}
          </Typography>
        </HStack>
      ))}
    </VStack>
  )
}

const rules = [
  ['validation_8_chars', password.checkLength],
  ['validation_1_upper', password.checkUpperCase],
  ['validation_1_lower', password.checkLowerCase],
  ['validation_1_number', password.checkHasNumber],
  ['validation_1_special_char', password.checkSpecialChar],
] as const
