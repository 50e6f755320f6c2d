/*
 * Shows the cards that ask the resident for what is still lacking, permissions or Bluetooth. Both
 * go through Prompt, which lays out a PassCard in muted colours with the Bluetooth sign as its
 * button. Neither card keeps state: each starts a request on a press, and the parent swaps the
 * card once the permission or Bluetooth state it watches has changed.
 */
import { plainText, PressableOpacity, Typography, useTheme } from '@habitra/native-ui'
import { accessControl } from '../../bridges/accessControl'
import type { PermissionStatus } from '../../bridges/permissions'
import { a11y } from '../../utils/strings'
import { accessPassPermissions } from './accessPassPermissions'
import { CIRCLE, column } from './AccessPassLoading'
import { BluetoothDisabledIcon } from './BluetoothDisabledIcon'
import { PassCard } from './PassCard'
import { localeStrings } from './strings'
import type { PassKind } from './useAccessPassHeader'

interface PromptProps extends PassKind {
  message: string
  /** Under the sign of Bluetooth. */
  label: string
  'aria-label'?: string
  /**
   * Prompt doesn't wait for what this starts, so a handler has to deal with its own failures.
   */
  onPress: () => void
}

/** Stands in the place of a pass that can't open a door yet. */
function Prompt({ message, label, 'aria-label': ariaLabel, onPress, ...kind }: PromptProps) {
  const { colors } = useTheme()
  return (
    <PassCard {...kind} message={message} backgroundColor={colors.backgroundMuted} color={colors.textSubtitle}>
      <PressableOpacity role="button" aria-label={ariaLabel} onPress={onPress} style={column}>
        <BluetoothDisabledIcon size={CIRCLE} color={colors.primary} />
        <Typography
          {...plainText}
          variation="semibold.caption.medium"
          style={{ textAlign: 'center', color: colors.primary }}
        >
          {label}
        </Typography>
      </PressableOpacity>
    </PassCard>
  )
}

interface GrantProps extends PassKind {
  /**
   * Gets "granted" when every permission was given, otherwise the last status that was not. It
   * isn't called when the request itself fails.
   */
  onRequest: (status: PermissionStatus) => void
}

/**
 * onRequest is taken out of the props, so that only the kind of pass travels on to the card.
 */
export function AccessPassGrantPermissions({ onRequest, ...kind }: GrantProps) {
  const { permissions_unlock_doors, tap_to_allow } = localeStrings
  return (
    <Prompt
      {...kind}
      message={permissions_unlock_doors}
      label={tap_to_allow}
      aria-label={a11y.localeStrings.permissions_a11y_label}
      // Without an answer nothing has changed.
      onPress={() => accessPassPermissions('request').then(onRequest, () => undefined)}
    />
  )
}

/**
 * The outcome isn't read here. The card gives way when useBleState reports that Bluetooth is on.
 */
export function AccessPassEnableBle(kind: PassKind) {
  const { bluetooth_must_be_enabled, press_to_enable } = localeStrings
  return (
    <Prompt
      {...kind}
      message={bluetooth_must_be_enabled}
      label={press_to_enable}
      onPress={() => accessControl.requestBleEnabled()}
    />
  )
}
