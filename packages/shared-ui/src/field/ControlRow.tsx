import { ExclamationCircleSolid } from '@habitra/icons'
import { useTheme, type TextVariation } from '@habitra/tokens'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { Pressable } from '../PressableOpacity'
import { CheckboxLabel } from './CheckboxLabel'

export interface ControlLabel {
  /** A text, or a view that is drawn as it is. */
  label?: ReactNode
  /** Of a text as `label`. */
  labelVariation?: TextVariation
}

interface ControlRowProps extends ControlLabel {
  labelID?: string
  /** The box or switch, which also tells the screen reader everything: the row is for fingers and mice only. */
  children: ReactNode
  disabled?: boolean
  isInvalid?: boolean
  onPress: () => void
}

/** A small control with its label; a press on the label is one on the control. */
export function ControlRow({
  label,
  labelVariation,
  labelID,
  children,
  disabled,
  isInvalid,
  onPress,
}: ControlRowProps) {
  const { colors, spacing } = useTheme()
  return (
    <Pressable accessible={false} focusable={false} tabIndex={-1} disabled={disabled} onPress={onPress}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.xs }}>
        {children}
        {label ? (
          <View id={labelID} style={{ flexGrow: 1, flexShrink: 1 }}>
            {typeof label === 'string' ? <CheckboxLabel variation={labelVariation}>{label}</CheckboxLabel> : label}
          </View>
        ) : null}
        {isInvalid && <ExclamationCircleSolid size={20} color={colors.errorPrimary} />}
      </View>
    </Pressable>
  )
}
