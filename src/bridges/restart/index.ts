import type { Restart } from './types'

export const restart: Restart = { request: () => location.reload() }
