import { wait } from '@habitra/utils'
import { useQuery } from '@tanstack/react-query'
import { isNetworkError } from '../http'
import { client } from '../queryClient'
import { storeQueryKeys } from '../storage'
import { getAppVersion } from './api'

export const appVersionsKey = ['app-versions'] as const

/** Retried without end: an outdated app must find out. */
export const useAppVersions = () =>
  useQuery({ queryKey: appVersionsKey, queryFn: readAppVersions, retry: true, refetchInterval: 60_000 })

/** Milliseconds until the first screen is drawn, which a request would delay. */
const FIRST_SCREEN = 300

async function readAppVersions() {
  await wait(FIRST_SCREEN)
  try {
    return await getAppVersion()
  } catch (error) {
    if (!isNetworkError(error)) void client.invalidateQueries({ queryKey: storeQueryKeys.all })
    throw error
  }
}
