import { useLayout } from '@habitra/hooks'
import {
  StaticTextField,
  type AdornmentComponent,
  type FieldProps,
  type StaticTextFieldProps,
} from '@habitra/shared-ui'
import type { IFuseOptions } from 'fuse.js/basic'
import { useRef } from 'react'
import { View, type FlatList, type StyleProp, type TextInput, type TextInputProps, type ViewStyle } from 'react-native'
import { CaretButton } from './CaretButton'
import type { ListEntry } from './ComboBoxOption'
import { getOptionLabelDefault, getOptionValueDefault, type OptionGetters } from './options'
import { OptionsPopover, type ComboBox } from './OptionsPopover'
import type { OptionListProps } from './SelectListBox'
import { useSelectTexts } from './strings'
import type { ComboBoxOptions } from './useComboBox'
import { useOptionIndex } from './useOptionIndex'

/** What both select fields take. */
export interface ComboBoxFieldProps<Option> extends FieldProps, OptionGetters<Option> {
  /** Begins the ids of the list. */
  name: string
  label?: string
  assistiveText?: StaticTextFieldProps<unknown>['assistiveText']
  options: readonly Option[]
  /** Whether a choice closes the list. */
  closeOnChange?: boolean
  /** Off for options that stay as they are, or that `onTextInputChange` has searched elsewhere. */
  filtering?: boolean
  onTextInputChange?: (text: string) => void
  /** Reads the options again; given once that has failed. */
  onRetry?: () => void
  /** Of the box that searches the options. */
  onFocus?: TextInputProps['onFocus']
  onBlur?: TextInputProps['onBlur']
  /** Goes over the field's own settings of the search: options without a `label` need other `keys`. */
  fuseConfig?: IFuseOptions<Option>
  StartAdornment?: AdornmentComponent
  EndAdornment?: AdornmentComponent
  flatListProps?: OptionListProps<Option>
  style?: StyleProp<ViewStyle>
  testID?: string
}

/** What the hooks of both fields start from. */
export function useComboBoxParts<Option extends object>({
  options,
  closeOnChange,
  filtering,
  disabled,
  getOptionLabel = getOptionLabelDefault,
  getOptionValue = getOptionValueDefault,
  fuseConfig,
  onTextInputChange,
  onFocus,
  onBlur,
}: ComboBoxFieldProps<Option>): ComboBoxOptions<Option> {
  const textInputRef = useRef<TextInput>(null)
  const flatListRef = useRef<FlatList<ListEntry<Option>>>(null)
  const fuse = useOptionIndex(options, fuseConfig)
  return {
    ...{ options, fuse, closeOnChange, filtering, disabled, getOptionLabel, getOptionValue },
    ...{ textInputRef, flatListRef },
    onParentTextInputChange: onTextInputChange,
    onParentFocus: onFocus,
    onParentBlur: onBlur,
  }
}

interface Props<Option, Value>
  extends
    Omit<ComboBoxFieldProps<Option>, 'options' | 'closeOnChange' | 'fuseConfig' | 'onFocus' | 'onBlur'>,
    Pick<StaticTextFieldProps<Value>, 'value' | 'transformValue' | 'renderValue' | 'clearable'> {
  parts: Pick<ComboBoxOptions<Option>, 'textInputRef' | 'flatListRef'>
  comboBox: ComboBox<Option>
  chosen: readonly Option[]
  caretColor: string
}

/** A field to read and press, and the list that it opens. */
export function ComboBoxField<Option extends object, Value>({
  name,
  label,
  disabled = false,
  loading = false,
  filtering = true,
  onTextInputChange,
  onRetry,
  getOptionLabel,
  getOptionValue,
  flatListProps,
  style,
  testID,
  parts: { textInputRef, flatListRef },
  comboBox,
  chosen,
  caretColor,
  ...field
}: Props<Option, Value>) {
  const texts = useSelectTexts()
  const anchor = useRef<View>(null)
  const { layout, onLayout } = useLayout()
  // In an open list new options load at every search.
  const isWaiting = loading && !comboBox.selectListOpen
  const isLocked = disabled || isWaiting

  return (
    <View ref={anchor} onLayout={onLayout} style={style} testID={testID}>
      <StaticTextField
        {...field}
        label={isWaiting ? texts.loading : label}
        labelID={`${name}-combobox-list-label`}
        disabled={isLocked}
        onPress={comboBox.onLabelPress}
        onClear={comboBox.onReset}
        endAdornment={!isLocked && <CaretButton color={caretColor} onPress={comboBox.onToggleMenu} />}
      />
      <OptionsPopover
        {...{ name, label, testID, getOptionLabel, getOptionValue, flatListProps, textInputRef, flatListRef }}
        {...{ comboBox, onRetry }}
        targetRef={anchor}
        width={layout?.width}
        searchable={filtering || onTextInputChange !== undefined}
        value={chosen}
      />
    </View>
  )
}
