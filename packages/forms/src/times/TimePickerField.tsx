/*
 * Adds a clock button to the typed time field and opens a panel of columns from it. The panel
 * doesn't call the field's onChange itself: its texts go through the input's handle, which turns
 * them into numbers on the 24-hour clock, so typing and picking end in the same callback. The
 * value comes back down to both. Leaving the popover closes it, tells the owner and returns the
 * focus to the input.
 */
import { usePickerState } from '@habitra/hooks'
import { Clock } from '@habitra/icons'
import { Popover, PressableOpacity, touchReach, useTheme } from '@habitra/shared-ui'
import { afterInteractions } from '@habitra/utils'
import { useRef } from 'react'
import { Platform, View } from 'react-native'
import { useTimeTexts } from './strings'
import { TimeInputField, type TimeInputFieldHandle, type TimeInputFieldProps } from './TimeInputField'
import { TimePickerPanel } from './TimePickerPanel'

export interface TimePickerFieldProps extends Omit<TimeInputFieldProps, 'ref' | 'EndAdornment' | 'endAdornment'> {
  /** The picker was left by another way than the field's own button. */
  onClose?: () => void
}

/** A time of day that is typed, or picked from columns. */
export function TimePickerField({ onClose, ...field }: TimePickerFieldProps) {
  // These are read here and still handed on within field. The default of is24Hour has to match
  // that of TimeInputField, or panel and input would show different clocks.
  const { value, is24Hour = false, disabled } = field
  const { colors } = useTheme()
  const texts = useTimeTexts()
  const picker = usePickerState(disabled)
  const anchor = useRef<View>(null)
  // Its updateValues makes hour 15 out of 3 with PM; without a period the hour is taken as it is.
  const input = useRef<TimeInputFieldHandle>(null)

  // In a browser the button gets the focus back once the picker has gone, and hands it on.
  const isLeaving = useRef(false)
  const focusInput = () => input.current?.resetFocus()
  const leave = () => {
    picker.onClose()
    onClose?.()
    // On the web only a mark is set here, and the button's onFocus does the rest. Elsewhere the
    // focus waits until running interactions are over.
    if (Platform.OS === 'web') isLeaving.current = true
    else afterInteractions(focusInput)
  }
  return (
    <>
      <View ref={anchor}>
        <TimeInputField
          {...field}
          ref={input}
          endAdornment={
            <PressableOpacity
              role="button"
              aria-label={texts.togglePicker}
              aria-expanded={picker.visible}
              disabled={disabled}
              onPress={picker.onToggle}
              onFocus={() => {
                // Only the first focus after leaving is handed on. Without the mark, nobody could
                // reach the button with the Tab key, as the input would take each focus away.
                if (isLeaving.current) focusInput()
                isLeaving.current = false
              }}
              style={touchReach(10, 4)}
            >
              <Clock size={24} color={disabled ? colors.inputAdornmentDisabled : colors.iconTier4} />
            </PressableOpacity>
          }
        />
      </View>
      <Popover
        visible={picker.visible}
        onClose={leave}
        aria-label={texts.picker}
        targetRef={anchor}
        placement="bottom-end"
        offset={{ skidding: 0, distance: 8 }}
      >
        {picker.visible && (
          <TimePickerPanel
            value={value}
            is24Hour={is24Hour}
            onChange={(values) => input.current?.updateValues(values)}
          />
        )}
      </Popover>
    </>
  )
}
