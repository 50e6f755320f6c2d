/** The reply of every list endpoint. Pages are asked for by number, from 1. */
export type PaginatedResponse<T> = {
  records: T[]
  total_pages: number
  total_records: number
}
