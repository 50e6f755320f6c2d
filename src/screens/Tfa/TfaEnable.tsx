import { ClipboardFilled } from '@habitra/icons'
import { plainText, PressableOpacity, Skeleton, Typography, useTheme, VStack } from '@habitra/native-ui'
import { getPhoneSystem } from '@habitra/utils'
import { useState, type PropsWithChildren } from 'react'
import { Platform, View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { KeyboardScrollView } from '../../components/KeyboardScrollView'
import { InlineRetry } from '../../components/MessageScreen'
import { useTimedOut } from '../../hooks/useTimedOut'
import { settings } from '../../utils/settings'
import { useLinking } from '../../utils/support'
import { EnableTfaForm } from './EnableTfaForm'
import { localeStrings } from './strings'
import { TfaSteps } from './TfaSteps'
import { useCopy } from './useCopy'
import { useTfaQuestion, useTfaSecret } from './useTfaCheck'

/** Leads through the set-up of an authenticator app. */
export function TfaEnable() {
  const { colors, spacing } = useTheme()
  const secret = useTfaSecret()
  const texts = localeStrings
  return (
    <KeyboardScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={{
        gap: spacing.lg,
        padding: spacing.md,
        paddingBottom: Platform.OS === 'android' ? 300 : spacing.xl,
      }}
    >
      <TfaSteps activeStep={0} />
      <VStack spacing={spacing.xs}>
        <Typography variation="semibold.title.three" aria-level={2}>
          {texts.enable_tfa}
        </Typography>
        <Typography>{texts.increase_account_security}</Typography>
      </VStack>
      <Section index={1}>
        <SectionTitle>{texts.install_auth_app}</SectionTitle>
        <Typography>
          {texts.download_auth_app_1}
          <StoreLink app="google">{texts.google_authenticator}</StoreLink>
          {texts.or}
          <StoreLink app="authy">{texts.authy}</StoreLink>
          {texts.download_auth_app_2}
        </Typography>
      </Section>
      <Section index={2}>
        <SectionTitle>{texts.enter_the_code_title}</SectionTitle>
        <Typography>{texts.enter_the_code_description}</Typography>
        {secret ? <Secret>{secret}</Secret> : <PendingSecret />}
      </Section>
      <Section index={3}>
        <SectionTitle>{texts.confirm_it_worked}</SectionTitle>
        <Typography>{texts.enter_code}</Typography>
        <EnableTfaForm disabled={!secret} />
      </Section>
    </KeyboardScrollView>
  )
}

/** One of the steps, beside its number. */
export function Section({ index, children }: PropsWithChildren<{ index: number }>) {
  const { colorByMode, spacing } = useTheme()
  return (
    <VStack spacing={spacing.xs}>
      <View
        style={{
          width: 40,
          height: 40,
          alignItems: 'center',
          justifyContent: 'center',
          borderRadius: 20,
          backgroundColor: colorByMode('gray100', 'gray800'),
        }}
      >
        <Typography variation="semibold.title.four" {...plainText}>
          {index}
        </Typography>
      </View>
      {children}
    </VStack>
  )
}

const SectionTitle = ({ children }: PropsWithChildren) => (
  <Typography variation="semibold.title.four" aria-level={3}>
    {children}
  </Typography>
)

function StoreLink({ app, children }: PropsWithChildren<{ app: keyof typeof settings.authenticatorApps }>) {
  const { openURL } = useLinking()
  return (
    <Typography
      role="link"
      variation="semibold.body.medium"
      color="primary"
      style={{ textDecorationLine: 'underline' }}
      onPress={() => openURL(settings.authenticatorApps[app][getPhoneSystem()])}
    >
      {children}
    </Typography>
  )
}

function PendingSecret() {
  const ask = useTfaQuestion()
  const [attempt, setAttempt] = useState(0)
  const retry = () => {
    setAttempt(attempt + 1)
    void ask()
  }
  return <LateSecret key={attempt} onRetry={retry} />
}

/** Some networks let no socket through, and without one the secret never comes. */
function LateSecret({ onRetry }: { onRetry: () => void }) {
  const isLate = useTimedOut(true, PATIENCE)
  return isLate ? <InlineRetry onRetry={onRetry} /> : <Skeleton height={96} />
}

/** In milliseconds. */
const PATIENCE = 15_000

/** What the authenticator app is told. A press copies it. */
function Secret({ children: secret }: { children: string }) {
  const { colors, colorByMode, rounding, spacing } = useTheme()
  const { copy, label } = useCopy()
  return (
    <crashReporting.Masked>
      <PressableOpacity
        role="button"
        onPress={() => copy(secret)}
        style={{
          gap: spacing.xs,
          padding: spacing.md,
          borderRadius: rounding.lg,
          backgroundColor: colorByMode('gray100', 'gray800'),
        }}
      >
        <Typography variation="semibold.title.five" {...plainText}>
          {secret.match(/.{1,4}/g)?.join(' ')}
        </Typography>
        <View style={{ flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: spacing.xxs }}>
          <ClipboardFilled size={20} color={colors.textPrimary} />
          <Typography style={{ textDecorationLine: 'underline' }}>{label}</Typography>
        </View>
      </PressableOpacity>
    </crashReporting.Masked>
  )
}
