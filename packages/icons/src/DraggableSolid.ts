/*
 * Builds DraggableSolid from the six-dot grip; 'bold' makes the dots heavier.
 */
import { DotsSixVerticalIcon } from 'phosphor-react-native/src/icons/DotsSixVertical'
import { createIcon } from './createIcon'

export const DraggableSolid = createIcon(DotsSixVerticalIcon, 'bold')
