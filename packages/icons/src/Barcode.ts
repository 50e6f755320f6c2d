import { BarcodeIcon } from 'phosphor-react-native/src/icons/Barcode'
import { createIcon } from './createIcon'

export const Barcode = createIcon(BarcodeIcon)
