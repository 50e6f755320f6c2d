import { useState } from 'react'

/**
 * For fields whose value isn't the text that stands in them. What was typed ("1.", "$12") stays on screen as long as the
 * owner holds the value that was made of it; any other value is shown as `format` writes it.
 */
export function useTypedText<Value>(value: Value, format: (value: Value) => string) {
  const [typed, setTyped] = useState<{ text: string; value: Value }>()
  return {
    text: typed && Object.is(typed.value, value) ? typed.text : format(value),
    keepTyped: (text: string, made: Value) => setTyped({ text, value: made }),
    forgetTyped: () => setTyped(undefined),
  }
}
