import { getPhoneSystem } from '@habitra/utils'
import axios, { AxiosError, isAxiosError, isCancel, type AxiosRequestConfig, type CreateAxiosDefaults } from 'axios'
import { Platform } from 'react-native'
import { fetchDevOffline } from '../connectivity'
import { settings } from '../settings'
import { getApiBaseUrl, getStatusPageBaseURL } from './addresses'
import type { Answer } from './answers'
import { defaultTimeLimit } from './limits'
import { readPatiently } from './patience'

const getAppHeaders = () => ({
  'X-AppVersion': `${getPhoneSystem()}-tovrin-${settings.appVersion}`,
  'X-AppBundle': `${getPhoneSystem()}-${settings.buildNumber}`,
})

/** In the browser `fetch` alone can keep replies, with the door codes in them, out of the HTTP cache. */
const getTransport = (): CreateAxiosDefaults =>
  Platform.OS === 'web' ? { adapter: 'fetch', fetchOptions: { cache: 'no-store' } } : {}

export function createClient({ headers, ...config }: CreateAxiosDefaults & { headers?: Record<string, string> }) {
  // An absolute address as a path would carry the resident's token to another server.
  const client = axios.create({
    ...getTransport(),
    ...config,
    allowAbsoluteUrls: false,
    headers: { ...getAppHeaders(), ...headers },
  })
  client.interceptors.request.use(async (request) => {
    if (await fetchDevOffline()) throw new AxiosError('Network Error', 'E_DEV', request)
    request.timeout ||= defaultTimeLimit(request.method)
    return request
  })
  client.interceptors.response.use(undefined, (error: unknown) => {
    // Time limits, and `fetch` in some browsers, have words of their own for it.
    if (isAxiosError(error) && !error.response && !isCancel(error)) error.message = 'Network Error'
    throw error
  })
  return client
}

export async function unauthenticated() {
  const client = createClient({ baseURL: getApiBaseUrl() })
  return {
    get: <Reply>(url: string, config?: AxiosRequestConfig) =>
      readPatiently(url, (limit) => client.get<Reply>(url, { ...config, timeout: config?.timeout ?? limit })),
    /** Resolves with what `answer` makes of the reply. */
    post: async <Reply>(url: string, body: unknown, answer: Answer<Reply>, config?: AxiosRequestConfig) =>
      answer((await client.post<unknown>(url, body, config)).data),
  }
}

export const unauthenticatedServerStatusRequest = async () => createClient({ baseURL: getStatusPageBaseURL() })

/** The status page's summary as the page sends it. */
export async function getServerStatus(): Promise<unknown> {
  const client = await unauthenticatedServerStatusRequest()
  const { data } = await client.get<unknown>('/api/v2/summary.json')
  return data
}
