import { BooksIcon } from 'phosphor-react-native/src/icons/Books'
import { createIcon } from './createIcon'

export const BookShelf = createIcon(BooksIcon)
