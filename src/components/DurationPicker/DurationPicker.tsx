import { usePickerState } from '@habitra/hooks'
import { Clock } from '@habitra/icons'
import {
  HStack,
  plainText,
  SelectWheel,
  StaticTextField,
  Typography,
  useTheme,
  type SelectWheelProps,
  type StaticTextFieldProps,
} from '@habitra/native-ui'
import { ScrollView } from 'react-native'
import { useFormatDate } from '../../hooks/language'
import { BottomDrawer } from '../BottomDrawer'
import { useDurationPicker } from './useDurationPicker'

type PartProps = Pick<SelectWheelProps, 'label' | 'labelTextStyle' | 'style'>

interface DurationPickerProps extends Omit<StaticTextFieldProps<string>, 'value' | 'onPress' | 'label'> {
  /** The lengths to choose from, in minutes. */
  options: readonly number[]
  value: number | null
  onValueChange: (value: number | null) => void
  hourWheelProps: PartProps
  minuteWheelProps: PartProps
  onClose?: () => void
  label: string
  /** The title of the drawer, if it isn't the field's label. */
  fullscreenLabel?: string
}

/** A length of time, chosen on two wheels in a drawer. */
export function DurationPicker({
  options,
  value,
  onValueChange,
  hourWheelProps,
  minuteWheelProps,
  onClose,
  onClear,
  label,
  fullscreenLabel = label,
  ...field
}: DurationPickerProps) {
  const { spacing } = useTheme()
  const { formatDuration } = useFormatDate()
  const drawer = usePickerState(field.disabled)
  const { hour, minute, reset } = useDurationPicker({ options, value, onValueChange })
  const text = formatDuration({ hours: Math.floor((value ?? 0) / 60), minutes: (value ?? 0) % 60 })
  return (
    <>
      <StaticTextField
        {...field}
        label={label}
        value={text}
        EndAdornment={Clock}
        onPress={drawer.onOpen}
        onClear={() => {
          onClear?.()
          reset()
        }}
      />
      <BottomDrawer
        visible={drawer.visible}
        onClose={() => {
          onClose?.()
          drawer.onClose()
        }}
        aria-label={fullscreenLabel}
      >
        {drawer.visible && (
          <ScrollView style={{ flexGrow: 0 }} contentContainerStyle={{ gap: spacing.md }}>
            <Typography variation="semibold.body.large">{fullscreenLabel}</Typography>
            <HStack justify="space-around">
              <SelectWheel {...hour} {...hourWheelProps} />
              <SelectWheel {...minute} {...minuteWheelProps} />
            </HStack>
            <Typography {...plainText} aria-live="polite" style={{ textAlign: 'center' }}>
              {text}
            </Typography>
          </ScrollView>
        )}
      </BottomDrawer>
    </>
  )
}
