import { intText, optional } from './check'

export type PaginatedResponse<T> = { records: T[]; total_pages: number; total_records: number }

/** The query members of every list that comes in pages. */
export const paging = { page: optional(intText({ min: 1 })), limit: optional(intText({ min: 1, max: 500 })) }

const defaultLimit = 25

export const paged = <T>(all: T[], { page = 1, limit = defaultLimit }: { page?: number; limit?: number }) => ({
  records: all.slice((page - 1) * limit, page * limit),
  total_pages: Math.ceil(all.length / limit),
  total_records: all.length,
})

/** For the lists that come whole, in one reply. */
export const whole = <T>(records: T[]): PaginatedResponse<T> => paged(records, { limit: Math.max(records.length, 1) })
