import { reactQueryConfig } from '@habitra/hooks'
import { QueryClient, type DefaultOptions } from '@tanstack/react-query'
import { ExpiredRefreshTokenError, NoCredentialsError } from '../credentials/errors'
import { statusOf } from '../http/failures'

export const PERSISTED_FOR = 48 * 60 * 60 * 1000
const UNPERSISTED_FOR = 5 * 60 * 1000

const { queries } = reactQueryConfig.defaultOptions

let isOutage = false

/** During an outage each read is tried once: whoever says that there is one begins reads again. */
export const setOutage = (outage: boolean) => void (isOutage = outage)

/** `failures` counts those before this one: a read is tried `retry` + 2 times in all. */
function shouldRetry(failures: number, error: unknown) {
  if (error instanceof NoCredentialsError || error instanceof ExpiredRefreshTokenError) return false
  return !isOutage && statusOf(error) !== 429 && failures <= queries.retry
}

const optionsKeeping = (gcTime: number): DefaultOptions => ({
  queries: { ...queries, gcTime, retry: shouldRetry },
  mutations: { networkMode: 'always' },
})

export const client = new QueryClient({ defaultOptions: optionsKeeping(PERSISTED_FOR) })

export const persistQueries = () => client.setDefaultOptions(optionsKeeping(PERSISTED_FOR))
export const unpersistQueries = () => client.setDefaultOptions(optionsKeeping(UNPERSISTED_FOR))
