import type { IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native'
import type { ButtonSize } from '../Button'
import { pressBySpace } from '../field/toggleKeys'
import { PressableOpacity } from '../PressableOpacity'
import { useRadioKeys } from '../Radio'
import { Typography } from '../Typography'

export interface ButtonGroupOption<Value = unknown> {
  label: string
  value: Value
  IconLeft?: IconComponent
  IconRight?: IconComponent
}

export interface ButtonGroupProps<Value = unknown> {
  options: ButtonGroupOption<Value>[]
  /** Nothing is selected while no option has this very value. */
  value?: Value
  /** Called at every press, also on the segment that is selected already. */
  onChangeValue: (value: Value) => void
  size?: ButtonSize
  /** The space above and below a label, in place of the size's own. */
  segmentPadding?: number
  disabled?: boolean
  /** The group's name for screen readers. */
  label?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** One choice out of a few, side by side. */
export function ButtonGroup<Value>({
  options,
  value,
  onChangeValue,
  size = 'small',
  segmentPadding,
  disabled = false,
  label,
  style,
  testID,
}: ButtonGroupProps<Value>) {
  const { colors, spacing } = useTheme()
  const { width } = useWindowDimensions()
  // Equal parts of a narrow phone would cut off the longest of many labels.
  const share = options.length > 3 && width < 350 ? { flexGrow: 1 } : { width: `${100 / options.length}%` as const }
  const selected = options.findIndex((option) => option.value === value)
  const borderColor = disabled ? colors.strokeContainerDisabled : colors.strokeContainer

  const { groupRef, getTabIndex } = useRadioKeys({ start: Math.max(selected, 0), wraps: true })

  return (
    <View
      ref={groupRef}
      role="radiogroup"
      aria-label={label}
      aria-disabled={disabled}
      testID={testID}
      style={[
        {
          flexDirection: 'row',
          width: '100%',
          overflow: 'hidden',
          borderWidth: 1,
          borderRadius: 5,
          borderColor,
          backgroundColor: colors.backgroundContainer,
        },
        style,
      ]}
    >
      {options.map((option, index) => {
        const isSelected = index === selected
        const press = () => onChangeValue(option.value)
        return (
          <PressableOpacity
            key={index}
            accessible={!disabled}
            role="radio"
            aria-checked={isSelected}
            aria-label={option.label}
            aria-live="assertive"
            tabIndex={getTabIndex(index)}
            disabled={disabled}
            {...pressBySpace(press)}
            onPress={press}
            style={{
              flexDirection: 'row',
              alignItems: 'center',
              justifyContent: 'center',
              ...share,
              paddingVertical: segmentPadding ?? (size === 'large' ? spacing.lg : spacing.sm),
              borderColor,
              borderLeftWidth: index > 0 ? 1 : 0,
              backgroundColor: isSelected ? (disabled ? colors.backgroundDisabled : colors.primary) : undefined,
              // The keyboard's ring: the group's round corners would cut it off outside, and on the fill it has to show.
              outlineOffset: -4,
              ...(isSelected && { outlineColor: colors.textTitleInverse }),
            }}
          >
            <SegmentContent option={option} isSelected={isSelected} disabled={disabled} />
          </PressableOpacity>
        )
      })}
    </View>
  )
}

interface SegmentContentProps {
  option: ButtonGroupOption
  isSelected: boolean
  disabled: boolean
}

function SegmentContent({ option: { label, IconLeft, IconRight }, isSelected, disabled }: SegmentContentProps) {
  const { colors, config, spacing } = useTheme()
  const icon = { size: 18, color: isSelected ? colors.iconTier1Inverse : colors.iconTier1 }
  const textColors = disabled
    ? (['textDisabled', 'buttonGroupTextDisabled'] as const)
    : (['textTitleInverse', 'textBody'] as const)
  return (
    <>
      {IconLeft && <IconLeft {...icon} style={{ marginRight: spacing.sm }} />}
      <Typography
        variation="button.sentence"
        color={textColors[isSelected ? 0 : 1]}
        selectable={false}
        style={{
          flexShrink: 1,
          textAlign: 'center',
          textTransform: config.capitalizeButtonLabel ? 'capitalize' : 'none',
        }}
      >
        {label}
      </Typography>
      {IconRight && <IconRight {...icon} style={{ marginLeft: 12 }} />}
    </>
  )
}
