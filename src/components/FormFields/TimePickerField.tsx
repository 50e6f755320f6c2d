import {
  PickerAction,
  StaticTextField,
  TimePicker,
  Typography,
  useTimePickerField,
  type TimePickerFieldProps,
  type TimePickerProps,
} from '@habitra/native-ui'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { common } from '../../utils/strings'
import { BottomDrawer } from '../BottomDrawer'
import { SplitButtonGroup } from './SplitButtonGroup'

export type { TimePickerFieldProps }

const ACTION_HEIGHT = 56

/** A time of day that is chosen on a clock in a drawer. */
export function TimePickerField({ onChange, onClose, onConfirm, getNow, is24Hour, ...field }: TimePickerFieldProps) {
  const { height } = useWindowDimensions()
  // On a short screen the clock needs the room.
  const gap = height < 640 ? 8 : 20
  const picker = useTimePickerField({ ...field, onChange, onClose, onConfirm, getNow })
  return (
    <>
      <StaticTextField {...field} {...picker.inputProps} />
      <BottomDrawer {...picker.popoverProps} aria-label={field.label}>
        <ScrollView
          // An iPhone would move the clock in place of its hand.
          alwaysBounceVertical={false}
          style={{ flexGrow: 0 }}
          contentContainerStyle={{
            minHeight: height * 0.75 - ACTION_HEIGHT - gap,
            alignItems: 'center',
            justifyContent: 'flex-end',
            gap,
          }}
        >
          <Typography variation="semibold.title.three" aria-level={2}>
            {field.label}
          </Typography>
          <TimePicker {...picker.pickerProps} is24Hour={is24Hour} zeroMinutes="0" HalfOfDay={HalfOfDay} />
        </ScrollView>
        {/* In sight also where the clock has to scroll: "Close" gives up what was chosen. */}
        <View style={{ alignItems: 'center', paddingTop: gap }}>
          <PickerAction text={common.localeStrings.ok} onPress={picker.confirm} />
        </View>
      </BottomDrawer>
    </>
  )
}

const halves = (['AM', 'PM'] as const).map((half) => ({ label: half, value: half }))

const HalfOfDay: TimePickerProps['HalfOfDay'] = (props) => <SplitButtonGroup {...props} options={halves} />
