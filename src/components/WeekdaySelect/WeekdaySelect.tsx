import { Typography, useTheme, WeekdayPicker, type DayBadgeProps, type WeekdayPickerProps } from '@habitra/native-ui'
import { View } from 'react-native'
import { useChoiceColors } from '../ModeButtons'

/** The days of the week as round toggles. */
export function WeekdaySelect({ textStyle, ...props }: Omit<WeekdayPickerProps, 'DayComponent'>) {
  const { colors } = useTheme()
  const labelStyle = [textStyle, props.disabled && { color: colors.neutral }]
  return <WeekdayPicker {...props} DayComponent={DayBadge} textStyle={labelStyle} />
}

function DayBadge({ label, selected = false, error = false, disabled = false }: DayBadgeProps) {
  const { colors } = useTheme()
  const [color, backgroundColor] = useChoiceColors(selected, disabled)
  return (
    <View
      style={{
        width: 40,
        height: 40,
        alignItems: 'center',
        justifyContent: 'center',
        borderRadius: 20,
        borderWidth: error ? 1 : 0,
        borderColor: colors.error,
        backgroundColor: colors[backgroundColor],
      }}
    >
      <Typography
        variation="semibold.caption.medium"
        selectable={false}
        color={color}
        style={{ textTransform: 'capitalize' }}
      >
        {label}
      </Typography>
    </View>
  )
}
