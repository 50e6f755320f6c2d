import { intText, optional, Problem, type Check } from './check'

type PaginatedResponse<T> = { records: T[]; total_pages: number; total_records: number }

/** The query of a list that comes in pages of the platform's own size. */
export const pages = { page: optional(intText({ min: 1 })) }

/** The query of a list whose caller chooses among these sizes. */
export const pagesOf = (...limits: number[]) => ({ ...pages, limit: optional(limitAmong(limits)) })

const limitAmong =
  (limits: number[]): Check<number> =>
  (value, at) => {
    const limit = intText()(value, at)
    if (!limits.includes(limit)) throw new Problem(`${at} must be ${limits.join(' or ')}`)
    return limit
  }

const defaultLimit = 25

export function paged<T>(all: T[], { page = 1, limit = defaultLimit }: { page?: number; limit?: number }) {
  const total_pages = Math.ceil(all.length / limit)
  if (page > Math.max(total_pages, 1)) throw new Problem(`query.page must not go beyond ${total_pages}`)
  return { records: all.slice((page - 1) * limit, page * limit), total_pages, total_records: all.length }
}

/** For the lists that come whole, in one reply. */
export const whole = <T>(records: T[]): PaginatedResponse<T> => paged(records, { limit: Math.max(records.length, 1) })
