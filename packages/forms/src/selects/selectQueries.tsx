import {
  useFormikSelectQueryBase,
  useSelectQueryBase,
  type PagedQueryOptions,
  type PageFetcher,
  type SelectQueryOptions,
  type SelectQueryValueOptions,
} from '@habitra/hooks'
import { ActivityIndicator, FlatListFooterLoader, Typography } from '@habitra/shared-ui'
import type { QueryKey } from '@tanstack/react-query'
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
}: Omit<ReturnType<typeof useSelectQueryBase<T>>, 'query'> & {
  query: Record<'isFetching' | 'isError' | 'isSuccess', boolean>
}) {
  const texts = useSelectTexts()
  const nothingLoaded = (
    <View style={{ padding: 12 }}>
      <Typography variation="semibold.title.five">
        {query.isError ? texts.failed : query.isSuccess ? texts.nothingFound : texts.loading}
      </Typography>
    </View>
  )
  return {
    options,
    onTextInputChange,
    filtering,
    EndAdornment: query.isFetching ? ActivityIndicator : undefined,
    flatListProps: {
      ...flatListProps,
      ListEmptyComponent: nothingLoaded,
      ListFooterComponent:
        options.length > totalRecordsLoaded && totalRecordsLoaded === 0 ? (
          // The list isn't empty only because it holds what was chosen before.
          nothingLoaded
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
