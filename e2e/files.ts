/*
 * Hands files to the page in the two ways a resident can: through the browser's file dialog and by
 * dragging. Both take the files as buffers, but a drag needs them on disk.
 */
import type { Locator, Page } from '@playwright/test'
import { writeFile } from 'node:fs/promises'
import { test } from './flow'

export interface ChosenFile {
  name: string
  mimeType: string
  buffer: Buffer
}

export async function chooseFiles(page: Page, button: Locator, ...files: ChosenFile[]) {
  // The wait starts before the click, since the event could otherwise pass before anybody listens.
  const chooser = page.waitForEvent('filechooser')
  await button.click()
  await (await chooser).setFiles(files)
}

/** As from the desktop. The files are held over the place until they are let go by what this gives. */
export async function dragFiles(page: Page, place: Locator, ...files: Pick<ChosenFile, 'name' | 'buffer'>[]) {
  const paths = files.map(({ name }) => test.info().outputPath(name))
  // The browser's drag event takes paths and no contents, so the files must be written before it
  // is sent.
  await Promise.all(files.map(({ buffer }, index) => writeFile(paths[index] ?? '', buffer)))
  const { x = 0, y = 0, width = 0, height = 0 } = (await place.boundingBox()) ?? {}
  const browser = await page.context().newCDPSession(page)
  // All three events hit the middle of the place.
  const move = (type: 'dragEnter' | 'dragOver' | 'drop') =>
    browser.send('Input.dispatchDragEvent', {
      ...{ type, x: x + width / 2, y: y + height / 2 },
      data: { items: [], files: paths, dragOperationsMask: 1 },
    })
  await move('dragEnter')
  await move('dragOver')
  return () => move('drop')
}
