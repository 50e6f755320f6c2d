import { UnreadableError } from '@habitra/utils'
import { InlineRetry } from '../../../components/MessageScreen'
import { useUnitAccessQuery } from '../../../hooks/unitAccess'

/** In place of the resident's own codes or passes: there are some, though they can't be read. */
export function UnreadableKeys() {
  const { data, onRefresh } = useUnitAccessQuery()
  return data && <InlineRetry error={new UnreadableError()} onRetry={() => void onRefresh()} />
}
