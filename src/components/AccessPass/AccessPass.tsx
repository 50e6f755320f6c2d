/*
 * Decides which card stands for a door pass, and lets the pass work only when the phone is ready.
 * The permission state comes first, then the Bluetooth state, which is queried only once
 * permission is granted; together they make isReady. Until then a placeholder or a prompt takes
 * the place of the pass, and the prompt's answer returns through onRequest, which marks the cards
 * as granted or shows a banner that leads to the settings. Once ready, a WaveLynx credential is
 * held for the readers, while a Salto pass waits for a tap.
 */
import { MobilePhone, Unlock } from '@habitra/icons'
import { plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { useEffect, useRef, type ReactNode } from 'react'
import { View } from 'react-native'
import { crashReporting } from '../../bridges/crashReporting'
import { permissions, type PermissionStatus } from '../../bridges/permissions'
import { common } from '../../utils/strings'
import { withPermissionNames } from './accessPassPermissions'
import { AccessPassLoading, CIRCLE, column } from './AccessPassLoading'
import { PassCard } from './PassCard'
import { AccessPassEnableBle, AccessPassGrantPermissions } from './prompts'
import { SaltoInstructions } from './SaltoInstructions'
import { localeStrings } from './strings'
import type { PassKind } from './useAccessPassHeader'
import { useBleState } from './useBleState'
import { useHandsFreePass } from './useHandsFreePass'
import { usePassPermissions } from './usePassPermissions'
import { useSaltoUnlock } from './useSaltoUnlock'
import { useUnlockBanners } from './useUnlockBanners'

interface AccessPassProps {
  /** The maker of the locks: "salto" takes a tap, "wavelynx" a phone near the reader. */
  type: string | undefined
  /** Of a Salto pass. */
  encryptedKey: string | undefined
  /** Of a WaveLynx pass. */
  mobileCodeCredential: object | undefined
  isAccessTab: boolean
  /** On the dashboard it lies flat. */
  isWidget?: boolean
}

/** Opens doors with the phone, once it may and can use Bluetooth. */
export default function AccessPass({
  type,
  encryptedKey,
  mobileCodeCredential,
  isAccessTab,
  isWidget = false,
}: AccessPassProps) {
  const kind = { type, isAccessTab, isWidget }
  const { state, onGranted } = usePassPermissions()
  const isGranted = state === 'granted'
  const { bleState } = useBleState(isGranted)
  // bleState is undefined until the phone answers, and that counts as not ready, just like false.
  const isReady = isGranted && bleState === true
  // A hook can't be called conditionally, so undefined stands for "hold nothing". When permission
  // or Bluetooth is lacking, or the type is another, the credential becomes undefined and the one
  // held before is released.
  useHandsFreePass(isReady && type === 'wavelynx' ? mobileCodeCredential : undefined, isAccessTab)

  const { showFailure } = useUnlockBanners()
  const withdrawRefusal = useRef<() => void>(undefined)
  // The cleanup runs when isGranted changes and when the card goes, so a banner asking for
  // permissions doesn't outlast the need for it.
  useEffect(() => () => withdrawRefusal.current?.(), [isGranted])
  const onRequest = (status: PermissionStatus) => {
    // A second refusal replaces the banner of the first instead of adding to it.
    withdrawRefusal.current?.()
    if (status === 'granted') return onGranted()
    const openSettings = () => void permissions.openSettings().catch(crashReporting.captureException)
    const text = withPermissionNames(localeStrings.permissions_callback)
    withdrawRefusal.current = showFailure(text, common.localeStrings.open_settings, openSettings)
  }

  if (state === 'checking') return <AccessPassLoading isWidget={isWidget} />
  if (state === 'missing') return <AccessPassGrantPermissions {...kind} onRequest={onRequest} />
  // Here the state can only be "granted", so what is lacking is Bluetooth.
  if (!isReady) return <AccessPassEnableBle {...kind} />
  // Any type but "wavelynx", undefined included, gets the Salto card.
  return type === 'wavelynx' ? <HandsFreePass {...kind} /> : <SaltoPass {...kind} encryptedKey={encryptedKey} />
}

function HandsFreePass(kind: PassKind) {
  const { colors } = useTheme()
  return (
    <PassCard {...kind} {...usePassColors(kind)} message={localeStrings.wavelynx_instructions}>
      <View style={column}>
        <Circle>
          <MobilePhone size={24} color={colors.gray050} />
        </Circle>
        <Label>{localeStrings.hold_near_lock}</Label>
      </View>
    </PassCard>
  )
}

/**
 * encryptedKey is taken out first, so that the rest can be spread into PassCard without handing
 * the key on.
 */
function SaltoPass({ encryptedKey, ...kind }: PassKind & { encryptedKey: string | undefined }) {
  const { colors } = useTheme()
  const { unlocking, unlock } = useSaltoUnlock(encryptedKey, kind.isAccessTab)
  const { salto_pass_text, salto_unlocking, tap_to_unlock } = localeStrings
  return (
    <PassCard {...kind} {...usePassColors(kind)} message={salto_pass_text} help={<SaltoInstructions />}>
      <PressableOpacity
        role="button"
        // A browser takes the focus away from what is disabled in earnest.
        aria-disabled={unlocking}
        onPress={() => (unlocking ? undefined : unlock())}
        style={[column, { borderRadius: 4, outlineColor: colors.gray050 }, unlocking && { opacity: 0.8 }]}
      >
        <Circle>
          <Unlock size={24} color={colors.gray050} />
        </Circle>
        <Label>{unlocking ? salto_unlocking : tap_to_unlock}</Label>
      </PressableOpacity>
    </PassCard>
  )
}

/**
 * Being a widget changes only the second of the two backgrounds; text and signs are gray050 either
 * way.
 */
function usePassColors({ isWidget }: PassKind) {
  const { colors, colorByMode } = useTheme()
  return { backgroundColor: colorByMode('primary', isWidget ? 'gray925' : 'gray800'), color: colors.gray050 }
}

function Circle({ children }: { children: ReactNode }) {
  const { colors } = useTheme()
  const ring = { width: CIRCLE, height: CIRCLE, borderRadius: CIRCLE / 2, borderWidth: 1, borderColor: colors.gray050 }
  // The suffix 1A is the alpha of an eight-digit hex colour, 26 of 255 or about a tenth, so
  // gray050 has to be a six-digit hex string for this to work.
  return (
    <View style={[ring, { alignItems: 'center', justifyContent: 'center', backgroundColor: `${colors.gray050}1A` }]}>
      {children}
    </View>
  )
}

const Label = ({ children }: { children: string }) => (
  <Typography {...plainText} variation="semibold.caption.medium" color="gray050" style={{ textAlign: 'center' }}>
    {children}
  </Typography>
)
