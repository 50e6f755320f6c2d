/*
 * Gives the shared search input its form look and turns a free `size` text into one of two:
 * "medium" becomes "small", and none becomes "large".
 */
import { SearchInput as SharedSearchInput, type SearchInputProps as SharedSearchInputProps } from '@habitra/shared-ui'

export interface SearchInputProps extends Omit<SharedSearchInputProps, 'look' | 'size' | 'disabled'> {
  /** Any other than "large" is small. */
  size?: string
}

export const SearchInput = ({ size = 'large', ...props }: SearchInputProps) => (
  <SharedSearchInput {...props} look="form" size={size === 'large' ? 'large' : 'small'} />
)
