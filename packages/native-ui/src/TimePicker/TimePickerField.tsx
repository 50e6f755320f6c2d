import { usePickerState } from '@habitra/hooks'
import { Clock } from '@habitra/icons'
import { DialogAction, StaticTextField, useKitTexts, type StaticTextFieldProps } from '@habitra/shared-ui'
import { useState } from 'react'
import { PickerDialog } from '../Dialog/PickerDialog'
import { TimePicker } from './TimePicker'
import { getCurrentTime, getTimeFormatted, isTime } from './times'

export interface TimePickerFieldProps extends Pick<
  StaticTextFieldProps<string>,
  'labelStyle' | 'required' | 'requiredText' | 'error' | 'assistiveText' | 'disabled' | 'style' | 'testID'
> {
  label?: string
  /** As "HH:MM:SS". Any other text counts as empty. */
  value: string
  onChange: (time: string) => void
  /** The dialog was left without a choice. */
  onClose?: () => void
  onConfirm?: () => void
  is24Hour?: boolean
}

/** A time of day that is chosen on a clock. */
export function TimePickerField({ onChange, onClose, onConfirm, is24Hour, ...field }: TimePickerFieldProps) {
  const value = isTime(field.value) ? field.value : ''
  const texts = useKitTexts()
  const { visible, onOpen, onClose: hide } = usePickerState(field.disabled)
  const [pending, setPending] = useState('00:00:00')

  const open = () => {
    setPending(value || getCurrentTime())
    onOpen()
  }
  const confirm = () => {
    onConfirm?.()
    onChange(pending)
    hide()
  }
  const leave = () => {
    hide()
    onClose?.()
  }
  return (
    <>
      <StaticTextField
        {...field}
        StartAdornment={Clock}
        clearable={false}
        value={value}
        transformValue={(time) => (time ? getTimeFormatted(time) : '')}
        onPress={open}
      />
      <PickerDialog visible={visible} onClose={leave} title={field.label}>
        <TimePicker value={pending} onChange={setPending} is24Hour={is24Hour} />
        <DialogAction text={texts.ok} onPress={confirm} style={{ width: 280 }} />
        <DialogAction type="cancel" text={texts.cancel} onPress={leave} style={{ width: 280 }} />
      </PickerDialog>
    </>
  )
}
