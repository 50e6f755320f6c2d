import { PaintBrushIcon } from 'phosphor-react-native/src/icons/PaintBrush'
import { createIcon } from './createIcon'

export const Brush = createIcon(PaintBrushIcon)
