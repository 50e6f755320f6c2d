import { useOwnTexts } from '../kitTexts'
import { SearchInput } from '../SearchInput'

interface DirectorySearchProps {
  value: string
  onChangeText: (text: string) => void
  onClearInput: () => void
  placeholder?: string
}

/** The box that searches a directory; `useDirectory` gives its properties. */
export function DirectorySearch({ value, onChangeText, onClearInput, placeholder }: DirectorySearchProps) {
  const { search } = useOwnTexts(english, spanish)
  return (
    <SearchInput
      size="small"
      value={value}
      onChangeText={onChangeText}
      onClearInput={onClearInput}
      placeholder={placeholder ?? search}
      style={{ shadowOpacity: 0, elevation: 0 }}
    />
  )
}

const english = { search: 'Search' }
const spanish = { search: 'Buscar' }
