import { usePickerState } from '@habitra/hooks'
import { Clock } from '@habitra/icons'
import { useState } from 'react'
import { getCurrentTime, getTimeFormatted, isTime } from './times'

export interface TimePickerFieldOptions {
  /** As "HH:MM:SS". Any other text counts as empty. */
  value: string
  onChange: (time: string) => void
  /** The picker was left without a choice. */
  onClose?: () => void
  onConfirm?: () => void
  /** Where the times are those of another place than the phone's. An empty field's clock begins with it. */
  getNow?: () => Date
  disabled?: boolean
}

/** What a field, a layer over the screen and the clock in it need to choose a time together. */
export function useTimePickerField({
  onChange,
  onClose,
  onConfirm,
  getNow,
  disabled,
  ...field
}: TimePickerFieldOptions) {
  const value = isTime(field.value) ? field.value : ''
  const { visible, onOpen, onClose: hide } = usePickerState(disabled)
  const [opened, setOpened] = useState('00:00:00')
  /** Absent until the clock is turned: the field's value may still change behind it. */
  const [turned, setTurned] = useState<string>()
  const pending = turned ?? (value || opened)
  return {
    inputProps: {
      StartAdornment: Clock,
      clearable: false,
      value,
      transformValue: (time?: string | null) => (time ? getTimeFormatted(time) : ''),
      onPress: () => {
        setOpened(getCurrentTime(getNow?.()))
        setTurned(undefined)
        onOpen()
      },
    },
    popoverProps: {
      visible,
      onClose: () => {
        hide()
        onClose?.()
      },
    },
    pickerProps: { value: pending, onChange: setTurned },
    confirm: () => {
      onConfirm?.()
      onChange(pending)
      hide()
    },
  }
}
