import { createContext, useContext, useImperativeHandle, useRef, type PropsWithChildren, type RefObject } from 'react'
import type { TextInput } from 'react-native'
import type { getFieldAria } from '../field/fieldState'
import { HStack } from '../Stack'

export interface SegmentedInputsActions {
  /** The first box. */
  focus: () => void
  focusInput: (index: number) => void
  blur: () => void
}

export const useSegmentedInputsActions = () => useRef<SegmentedInputsActions>(null)

/** What a box asks of its row. */
interface SegmentedRow {
  /** Returns what takes the box out again. */
  attach: (index: number, input: TextInput | null) => () => void
  /** After the last one the field is submitted, unless an arrow key leads there. */
  goOn: (index: number, submits?: boolean) => void
  /** Does nothing where there is no such box. */
  focusInput: (index: number) => void
  goBack: (index: number) => void
  onFocus: () => void
  onBlur: () => void
  disabled: boolean
  aria?: AriaState
  name?: string
  hint?: string
}

type AriaState = ReturnType<typeof getFieldAria> & { 'aria-describedby'?: string }

const RowContext = createContext<SegmentedRow | undefined>(undefined)

export function useSegmentedRow() {
  const row = useContext(RowContext)
  if (!row) throw new Error('A SegmentedInput stands in SegmentedInputs')
  return row
}

interface SegmentedInputsProps extends PropsWithChildren {
  actions?: RefObject<SegmentedInputsActions | null>
  /** Of any box: on the way from one to the next, both are called. */
  onFocus: () => void
  onBlur: () => void
  /** Going on from the last box; without it, that leads back to the first. */
  onSubmitEditing?: () => void
  spacing?: number
  disabled?: boolean
  /** What each box says of the whole value. */
  aria?: AriaState
  /** Of the whole value: phones don't say what a group is called, so that each box has to. */
  name?: string
  /** The line below the field, for the same reason. */
  hint?: string
}

/** A value that is typed in parts, each in a small box of its own. They may stand on several lines. */
export function SegmentedInputs({
  actions,
  onFocus,
  onBlur,
  onSubmitEditing,
  spacing,
  disabled = false,
  aria,
  name,
  hint,
  children,
}: SegmentedInputsProps) {
  const inputs = useRef(new Map<number, TextInput>())
  const focusInput = (index: number) => inputs.current.get(index)?.focus()
  const row: SegmentedRow = {
    attach: (index, input) => {
      if (input) inputs.current.set(index, input)
      return () => void inputs.current.delete(index)
    },
    goOn: (index, submits = true) => {
      if (inputs.current.has(index + 1)) focusInput(index + 1)
      else if (submits && onSubmitEditing) onSubmitEditing()
      else focusInput(0)
    },
    focusInput,
    goBack: (index) => focusInput(index > 0 ? index - 1 : Math.max(...inputs.current.keys())),
    onFocus,
    onBlur,
    disabled,
    aria,
    name,
    hint,
  }
  useImperativeHandle(actions, () => ({
    focus: () => focusInput(0),
    focusInput,
    blur: () => inputs.current.forEach((input) => input.isFocused() && input.blur()),
  }))
  return (
    <RowContext value={row}>
      <HStack spacing={spacing} align="center" wrap style={{ rowGap: 4 }}>
        {children}
      </HStack>
    </RowContext>
  )
}
