import { MessageScreen } from '../MessageScreen'
import { localeStrings } from './strings'

/** Stands for every screen that is still to be built, so that each route already leads somewhere. */
export function Coming() {
  return <MessageScreen text={localeStrings.coming} />
}
