import { FlatListFooterLoader, type FlatListFooterLoaderProps } from '../FlatList'

type LegacyFlatListFooterLoaderProps = Pick<FlatListFooterLoaderProps, 'recordsLoaded' | 'totalPages' | 'testID'>

/** The foot of a list of several pages; one page needs none. */
export const LegacyFlatListFooterLoader = ({
  recordsLoaded = false,
  totalPages = 0,
  testID,
}: LegacyFlatListFooterLoaderProps) =>
  totalPages > 1 ? <FlatListFooterLoader {...{ recordsLoaded, totalPages, testID }} /> : null
