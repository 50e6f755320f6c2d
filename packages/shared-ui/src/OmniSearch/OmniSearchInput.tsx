import { Search } from '@habitra/icons'
import { useTheme } from '@habitra/tokens'
import type { Ref } from 'react'
import type { TextInput } from 'react-native'
import { ActivityIndicator } from '../ActivityIndicator'
import { ClearableInput } from '../TextInput'
import { useOmniSearchTexts } from './strings'
import type { OmniSearchKeyEvent } from './useOmnisearchFlatList'

interface OmniSearchInputProps {
  ref?: Ref<TextInput>
  value: string
  onChangeSearch: (text: string) => void
  onKeyPress: (event: OmniSearchKeyEvent) => void
  onClose: () => void
  isFetching?: boolean
  placeholder?: string
}

export function OmniSearchInput({
  ref,
  value,
  onChangeSearch,
  onKeyPress,
  onClose,
  isFetching = false,
  placeholder,
}: OmniSearchInputProps) {
  const { colors, fonts } = useTheme()
  const texts = useOmniSearchTexts()
  const hint = placeholder ?? texts.placeholder
  return (
    <ClearableInput
      ref={ref}
      role="searchbox"
      aria-label={hint}
      autoFocus
      autoCorrect={false}
      value={value}
      onChangeText={onChangeSearch}
      onClearInput={() => onChangeSearch('')}
      onKeyPress={(event) => {
        if (event.nativeEvent.key === 'Escape') onClose()
        onKeyPress(event)
      }}
      placeholder={hint}
      placeholderTextColor={colors.inputPlaceholderText}
      start={
        isFetching ? (
          <ActivityIndicator size={20} color={colors.iconTier4} />
        ) : (
          <Search size={20} color={value ? colors.primary : colors.iconTier4} />
        )
      }
      startStyle={{ paddingLeft: 16, paddingRight: 8 }}
      end={null}
      clearSize={20}
      clearColor={colors.iconTier4}
      clearInset={16}
      rowStyle={{ height: 64, backgroundColor: colors.backgroundContainer }}
      style={[fonts.semibold, { height: 64, fontSize: 16, color: colors.textBody }]}
    />
  )
}
