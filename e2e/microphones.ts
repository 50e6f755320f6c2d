import type { Page } from '@playwright/test'

/** Notes what the browser records, since a page cannot be asked for it. */
export const noteMicrophones = (page: Page) =>
  page.addInitScript(() => {
    const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices)
    const tracks: MediaStreamTrack[] = []
    Object.assign(window, { microphones: tracks })
    navigator.mediaDevices.getUserMedia = async (constraints) => {
      const stream = await open(constraints)
      tracks.push(...stream.getTracks())
      return stream
    }
  })

/** One state for each time that the microphone was opened. */
export const microphones = (page: Page) =>
  page.evaluate(() => (Reflect.get(window, 'microphones') as MediaStreamTrack[]).map(({ readyState }) => readyState))
