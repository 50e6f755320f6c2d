import { usePickerState } from '@habitra/hooks'
import {
  ColorPicker,
  ColorSwatch,
  Popover,
  StaticTextField,
  useOwnTexts,
  type StaticTextFieldProps,
} from '@habitra/shared-ui'
import { hexToRgbObject, hsvToRgbObject, isValidHex, rgbToHex, rgbToHsvObject, type HSV } from '@habitra/utils'
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { PickerPanel } from './PickerPanel'

export interface ColorPickerFieldProps extends Omit<
  StaticTextFieldProps<string>,
  'transformValue' | 'renderValue' | 'onPress' | 'onClear' | 'endAdornment'
> {
  /** As "#" and three or six digits. */
  value?: string
  /** Always with six digits; the empty text once the field is cleared. */
  onChange: (color: string) => void
  /** The picker was left without choosing a swatch. */
  onClose?: () => void
  swatchesOnly?: boolean
}

/** A colour that is chosen in a picker. */
export function ColorPickerField({ value = '', onChange, onClose, swatchesOnly, ...field }: ColorPickerFieldProps) {
  const texts = useOwnTexts({ picker: 'color picker' }, { picker: 'selector de color' })
  const picker = usePickerState(field.disabled)
  const anchor = useRef<View>(null)
  // A text tells less than the picker does: black has no hue, and an empty field no colour at all.
  const [reported, setReported] = useState<{ text: string; color: HSV }>()
  const color = reported?.text === value ? reported.color : readColor(value)
  const report = (text: string, picked: HSV) => {
    setReported({ text, color: picked })
    onChange(text)
  }
  return (
    <>
      <View ref={anchor}>
        <StaticTextField
          {...field}
          value={value}
          onPress={picker.onOpen}
          onClear={() => {
            report('', color)
            picker.onOpen()
          }}
          endAdornment={<ColorSwatch color={value} />}
        />
      </View>
      <Popover
        visible={picker.visible}
        onClose={() => {
          picker.onClose()
          onClose?.()
        }}
        aria-label={typeof field.label === 'string' ? field.label : texts.picker}
        targetRef={anchor}
      >
        <PickerPanel width={312}>
          <View style={{ alignItems: 'center' }}>
            <ColorPicker
              value={color}
              onValueChange={(picked) => report(rgbToHex(hsvToRgbObject(picked)), picked)}
              swatchesOnly={swatchesOnly}
              onToggle={picker.onClose}
            />
          </View>
        </PickerPanel>
      </Popover>
    </>
  )
}

const white: HSV = { h: 0, s: 0, v: 100 }

const readColor = (text: string) => (isValidHex(text) ? rgbToHsvObject(hexToRgbObject(text)) : white)
