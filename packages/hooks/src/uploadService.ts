import { uploadHosts } from '@habitra/utils'
import axios from 'axios'

const READ_LIMIT = 30_000
/** A large file on a slow line takes its time, but one whose line has died must make room for the next try. */
const UPLOAD_LIMIT = 5 * 60_000

/** A file as a phone sends it: the system reads it from its address. */
export interface LocalFile {
  uri: string
  type: string
  name: string
}

/** Speaks with the upload service, which gets neither the resident's token nor anything else of the platform's. */
export const uploadService = {
  post: async <Reply>(path: string, fields: Record<string, string | File | LocalFile>) => {
    const form = new FormData()
    // The browser's types know nothing of local files.
    for (const [name, value] of Object.entries(fields)) form.append(name, value as string)
    const { data } = await axios.post<Reply>(uploadHosts.api + path, form, {
      headers: { 'Content-Type': 'multipart/form-data' },
      transformRequest: (body: unknown) => body,
      timeout: UPLOAD_LIMIT,
    })
    return data
  },
  get: async <Reply>(path: string, params: Record<string, string>) => {
    const { data } = await axios.get<Reply>(uploadHosts.api + path, { params, timeout: READ_LIMIT })
    return data
  },
}
