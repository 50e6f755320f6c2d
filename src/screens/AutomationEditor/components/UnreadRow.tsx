import { ListFailure } from '@habitra/native-ui'
import { LoadingRow } from './LoadingRow'

interface UnreadRowProps {
  /** Whether nobody is reading any more. */
  hasFailed: boolean
  onRetry: () => unknown
}

/** In place of rows whose devices or scene haven't been read yet, or can't be just then. */
export const UnreadRow = ({ hasFailed, onRetry }: UnreadRowProps) =>
  hasFailed ? <ListFailure onRetry={() => void onRetry()} style={{ paddingVertical: 0 }} /> : <LoadingRow />
