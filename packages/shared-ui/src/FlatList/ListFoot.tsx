import { FlatListFooterLoader, type FlatListFooterLoaderProps } from './FlatListFooterLoader'
import { ListFailure } from './ListFailure'
import type { PagedListProps } from './types'

type Paging = Pick<
  PagedListProps<unknown>,
  'isLoading' | 'error' | 'hasNextPage' | 'totalRecords' | 'totalPages' | 'onEndReached'
>

/** Of the foot while a page is read, and once it has failed: a button that comes at the end must not open out of sight. */
const HEIGHT = 132

interface ListFootProps extends Paging, Pick<FlatListFooterLoaderProps, 'persistEndOfResults' | 'style'> {
  /** Whether the last row stands above: a long list draws its first ones before the others. */
  isEndDrawn?: boolean
}

/** Says below the records whether more are on their way, and offers a page that failed again. */
export function ListFoot({
  isLoading,
  error,
  hasNextPage = false,
  onEndReached,
  isEndDrawn = true,
  style,
  ...props
}: ListFootProps) {
  if (isLoading) return null
  if (hasNextPage && error)
    return <ListFailure onRetry={onEndReached} style={{ minHeight: HEIGHT, paddingVertical: 0 }} />
  return (
    <FlatListFooterLoader
      {...props}
      recordsLoaded={!hasNextPage}
      style={[hasNextPage ? { minHeight: HEIGHT, paddingVertical: 0 } : !isEndDrawn && { opacity: 0 }, style]}
    />
  )
}
