/*
 * Stands Phosphor's running person in for a treadmill, without naming a weight.
 */
import { PersonSimpleRunIcon } from 'phosphor-react-native/src/icons/PersonSimpleRun'
import { createIcon } from './createIcon'

export const Treadmill = createIcon(PersonSimpleRunIcon)
