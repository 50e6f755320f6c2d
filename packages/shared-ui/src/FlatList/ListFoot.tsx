import { FlatListFooterLoader, type FlatListFooterLoaderProps } from './FlatListFooterLoader'
import { ListFailure } from './ListFailure'
import type { PagedListProps } from './types'

type Paging = Pick<
  PagedListProps<unknown>,
  'isLoading' | 'error' | 'hasNextPage' | 'totalRecords' | 'totalPages' | 'onEndReached'
>

/** Says below the records whether more are on their way, and offers a page that failed again. */
export function ListFoot({
  isLoading,
  error,
  hasNextPage = false,
  onEndReached,
  ...props
}: Paging & Pick<FlatListFooterLoaderProps, 'persistEndOfResults' | 'style'>) {
  if (isLoading) return null
  if (hasNextPage && error) return <ListFailure onRetry={onEndReached} />
  return <FlatListFooterLoader {...props} recordsLoaded={!hasNextPage} />
}
