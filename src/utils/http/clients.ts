import { getPhoneSystem } from '@habitra/utils'
import axios, { AxiosError, type CreateAxiosDefaults } from 'axios'
import { fetchDevOffline } from '../connectivity'
import { settings } from '../settings'
import { getApiBaseUrl, getStatusPageBaseURL } from './addresses'

const getAppHeaders = () => ({
  'X-AppVersion': `${getPhoneSystem()}-tovrin-${settings.appVersion}`,
  'X-AppBundle': `${getPhoneSystem()}-14945`,
})

export function createClient({ headers, ...config }: CreateAxiosDefaults & { headers?: Record<string, string> }) {
  // An absolute address as a path would carry the resident's token to another server.
  const client = axios.create({ ...config, allowAbsoluteUrls: false, headers: { ...getAppHeaders(), ...headers } })
  client.interceptors.request.use(async (request) => {
    if (await fetchDevOffline()) throw new AxiosError('Network Error', 'E_DEV', request)
    return request
  })
  return client
}

export const unauthenticated = async () => createClient({ baseURL: getApiBaseUrl() })

export const unauthenticatedServerStatusRequest = async () => createClient({ baseURL: getStatusPageBaseURL() })

/** The status page's summary as the page sends it. */
export async function getServerStatus(): Promise<unknown> {
  const client = await unauthenticatedServerStatusRequest()
  const { data } = await client.get<unknown>('/api/v2/summary.json')
  return data
}
