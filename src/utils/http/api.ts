import type { AxiosRequestConfig } from 'axios'
import { authenticated } from './authenticated'

type Config = Omit<AxiosRequestConfig, 'url' | 'method' | 'data'>

async function send<Reply>(request: AxiosRequestConfig) {
  const client = await authenticated()
  const { data } = await client.request<Reply>(request)
  return data
}

/** The signed-in resident's requests to the platform. Each resolves with what the reply holds. */
export const api = {
  get: <Reply>(url: string, config?: Config) => send<Reply>({ ...config, method: 'get', url }),
  post: <Reply>(url: string, data?: unknown, config?: Config) => send<Reply>({ ...config, method: 'post', url, data }),
  put: <Reply>(url: string, data?: unknown, config?: Config) => send<Reply>({ ...config, method: 'put', url, data }),
  patch: <Reply>(url: string, data?: unknown, config?: Config) =>
    send<Reply>({ ...config, method: 'patch', url, data }),
  delete: <Reply>(url: string, config?: Config) => send<Reply>({ ...config, method: 'delete', url }),
}
