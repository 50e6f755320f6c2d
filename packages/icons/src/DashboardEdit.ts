/*
 * Builds DashboardEdit from Phosphor's Layout glyph, a panel split into sections.
 */
import { LayoutIcon } from 'phosphor-react-native/src/icons/Layout'
import { createIcon } from './createIcon'

export const DashboardEdit = createIcon(LayoutIcon)
