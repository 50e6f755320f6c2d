import { useState } from 'react'
import { EmbeddedTextInput } from '@habitra/shared-ui'

interface SliderValueInputProps {
  'aria-label'?: string
  /** As it is shown, with its unit. */
  value: string
  isSliding: boolean
  disabled?: boolean
  onChangeValue: (value: number) => void
}

/** The value of a slider in a box to type in. It keeps what is typed as it is until it is left or the slider moves. */
export function SliderValueInput({ value, isSliding, disabled, onChangeValue, ...props }: SliderValueInputProps) {
  const [typed, setTyped] = useState<string>()
  if (isSliding && typed !== undefined) setTyped(undefined)

  return (
    <EmbeddedTextInput
      {...props}
      value={typed ?? value}
      disabled={disabled}
      onChangeText={(text) => {
        setTyped(text)
        onChangeValue(parseFloat(text) || 0)
      }}
      onBlur={() => setTyped(undefined)}
      keyboardType="numeric"
      style={{
        width: 48,
        height: 24,
        paddingTop: 0,
        paddingBottom: 0,
        paddingHorizontal: 2,
        fontSize: 14,
        textAlign: 'center',
      }}
    />
  )
}
