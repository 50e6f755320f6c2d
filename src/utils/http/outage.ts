import { isAxiosError, isCancel } from 'axios'
import { isRefused } from './failures'

let failures = 0

/** Whether the platform has left the last reads without an answer, or has said each time that it is in trouble. */
export const isPlatformDown = () => failures > 2

export async function watched<Reply>(reply: Promise<Reply>) {
  try {
    const answer = await reply
    failures = 0
    return answer
  } catch (error) {
    if (isRefused(error)) failures = 0
    else if (isAxiosError(error) && !isCancel(error)) failures += 1
    throw error
  }
}
