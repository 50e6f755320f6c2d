import { TextAaIcon } from 'phosphor-react-native/src/icons/TextAa'
import { createIcon } from './createIcon'

export const Alphabet = createIcon(TextAaIcon)
