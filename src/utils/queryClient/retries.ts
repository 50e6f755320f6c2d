import { reactQueryConfig } from '@habitra/hooks'
import { ExpiredRefreshTokenError, NoCredentialsError } from '../credentials/errors'
import { isOverdue, statusOf } from '../http/failures'

const { retry, retryDelay } = reactQueryConfig.defaultOptions.queries

/** `failures` leaves out the latest failure: a read is tried `retry` + 2 times in all. */
export function shouldRetry(failures: number, error: unknown) {
  if (error instanceof NoCredentialsError || error instanceof ExpiredRefreshTokenError) return false
  return statusOf(error) !== 429 && failures <= retry
}

/** For a record that is opened by its id: a deleted record doesn't come back, a new record may take a moment. */
export const shouldRetryRecord = (failures: number, error: unknown) =>
  (failures === 0 || statusOf(error) !== 404) && shouldRetry(failures, error)

/** Milliseconds until the next try. After a read that was never answered, the resident has waited long enough. */
export const getRetryDelay = (failures: number, error: unknown) => (isOverdue(error) ? 0 : retryDelay(failures))
