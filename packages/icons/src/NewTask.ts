/*
 * Builds NewTask from ListChecks, a list with check marks beside its lines.
 */
import { ListChecksIcon } from 'phosphor-react-native/src/icons/ListChecks'
import { createIcon } from './createIcon'

export const NewTask = createIcon(ListChecksIcon)
