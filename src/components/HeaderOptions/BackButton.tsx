import { ChevronLeft } from '@habitra/icons'
import { useNavigation } from '@react-navigation/native'
import { a11y } from '../../utils/strings'
import type { HeaderElementProps } from '../navigation'
import { HeaderButton } from './HeaderButton'

/** The way back that a header has when its screen sets none. */
export function BackButton({ tintColor }: HeaderElementProps) {
  const { goBack } = useNavigation()
  return (
    <HeaderButton
      icon={ChevronLeft}
      tintColor={tintColor}
      aria-label={a11y.localeStrings.go_back_a11y_label}
      onPress={goBack}
    />
  )
}
