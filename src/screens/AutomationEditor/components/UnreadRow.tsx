import { ListFailure } from '@habitra/native-ui'
import { LoadingRow } from './LoadingRow'

interface UnreadRowProps {
  error: Error | null
  onRetry: () => unknown
}

/** In place of rows whose devices or scene haven't been read yet, or couldn't be. */
export const UnreadRow = ({ error, onRetry }: UnreadRowProps) =>
  error ? <ListFailure onRetry={() => void onRetry()} style={{ paddingVertical: 0 }} /> : <LoadingRow />
