import {
  useFormikSelectQueryBase,
  useSelectQueryBase,
  type PagedQueryOptions,
  type PageFetcher,
  type SelectQueryOptions,
  type SelectQueryValueOptions,
} from '@habitra/hooks'
import { ActivityIndicator, FlatListFooterLoader, plainText, Typography } from '@habitra/shared-ui'
import type { QueryKey, UseInfiniteQueryResult } from '@tanstack/react-query'
import { View } from 'react-native'
import { useSelectTexts } from './strings'

/** Options that the platform searches, with what the field holds at their head. */
export const useFormSelectQueryBase = <T, Key extends QueryKey = QueryKey>(
  getQueryKey: (search: string) => Key,
  fetchPage: PageFetcher<T, Key>,
  queryOptions?: PagedQueryOptions<T, Key>,
  config?: SelectQueryValueOptions<T>,
) => useFormikSelectQueryBase(getQueryKey, fetchPage, queryOptions, { ...config, keepValueInSearch: true })

/** The same for a select field to take as it is: its list says how the search goes. */
export function useFormSelectQuery<T, Key extends QueryKey = QueryKey>(
  getQueryKey: (search: string) => Key,
  fetchPage: PageFetcher<T, Key>,
  queryOptions?: PagedQueryOptions<T, Key>,
  config?: SelectQueryValueOptions<T>,
) {
  const result = useFormSelectQueryBase(getQueryKey, fetchPage, queryOptions, config)
  return { ...useFieldProps(result), isLoading: result.isLoading }
}

/** As `useFormSelectQuery`, for a field whose choice is among the options anyway. */
export const useSelectQuery = <T, Key extends QueryKey = QueryKey>(
  getQueryKey: (search: string) => Key,
  fetchPage: PageFetcher<T, Key>,
  queryOptions?: PagedQueryOptions<T, Key>,
  config?: SelectQueryOptions,
) => useFieldProps(useSelectQueryBase(getQueryKey, fetchPage, queryOptions, config))

function useFieldProps<T>({
  query,
  options,
  onTextInputChange,
  filtering,
  totalPages,
  totalRecords,
  totalRecordsLoaded,
  flatListProps,
  onRetry,
}: Omit<ReturnType<typeof useSelectQueryBase<T>>, 'query'> & {
  query: Pick<UseInfiniteQueryResult, 'isFetching' | 'isPending'>
}) {
  const texts = useSelectTexts()
  const note = (
    <View style={{ padding: 12 }}>
      <Typography {...plainText} variation="semibold.title.five">
        {onRetry ? texts.failed : query.isPending ? texts.loading : texts.nothingFound}
      </Typography>
    </View>
  )
  return {
    options,
    onTextInputChange,
    filtering,
    EndAdornment: query.isFetching ? ActivityIndicator : undefined,
    onRetry,
    flatListProps: {
      ...flatListProps,
      // The button below the list reads on.
      ...(onRetry && { onEndReached: undefined, style: { flexGrow: 0 } }),
      ListEmptyComponent: note,
      ListFooterComponent:
        options.length > 0 && (onRetry || totalRecordsLoaded === 0) ? (
          // Without records the list holds what was chosen before.
          note
        ) : (
          <FlatListFooterLoader
            recordsLoaded={totalRecordsLoaded === totalRecords}
            totalRecords={totalRecords}
            totalPages={totalPages}
            persistEndOfResults={false}
            fetchMoreText={texts.loadingMore}
          />
        ),
    },
  }
}
