/*
 * Hands pictures to the photo field through the browser's file chooser and reads from the status
 * line what the form holds. One test takes, replaces and deletes a photo by touch, one has bad
 * files refused by keyboard, and one meets a blocked camera. The files are made in memory. Waiting
 * for a chooser has to begin before the press that opens it, or the event may be missed.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

/** What the resident picks, without a file on the disk. */
async function drawPhoto(page: Page, width: number, height: number) {
  // The canvas exists only in the browser, so the drawing is done there and comes back as a
  // string. What follows the comma of the data URL is the base64 text.
  const data = await page.evaluate(
    (size) => {
      const canvas = Object.assign(document.createElement('canvas'), size)
      const context = canvas.getContext('2d')
      if (context) context.fillStyle = 'teal'
      context?.fillRect(0, 0, size.width, size.height)
      return canvas.toDataURL('image/jpeg').split(',')[1]
    },
    { width, height },
  )
  return { name: 'leak.jpg', mimeType: 'image/jpeg', buffer: Buffer.from(data ?? '', 'base64') }
}
const gif = {
  name: 'dance.gif',
  mimeType: 'image/gif',
  buffer: Buffer.from('R0lGODlhAQABAAAAACwAAAAAAQABAAACAkQBADs=', 'base64'),
}
/**
 * Its name and type say jpeg but its bytes are plain text, so it can't be told from a photo until
 * somebody tries to read it as one.
 */
const text = { name: 'broken.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('No photo') }

test('a photo is taken and comes small, another takes its place, and it is deleted', async ({ page }) => {
  await openSketch(page, 'photo', { spanish: true })
  const status = page.getByRole('status')
  await page.getByRole('button', { name: 'Agregar una foto' }).tap()
  await expect(page.getByRole('dialog', { name: 'Agregar una foto' })).toBeVisible()
  await expectAccessible(page)
  // Not awaited here: the promise has to be listening when the button is tapped.
  let chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Tomar una foto' }).tap()
  await (await chooser).setFiles(await drawPhoto(page, 1500, 3000))
  // 1500 × 3000 comes out a third as large on both sides, so the proportions stay. The four digits
  // mean 1000 to 9999 letters of base64.
  await expect(status).toHaveText(/^image\/jpeg 500 × 1000, \d{4} letters$/)

  chooser = page.waitForEvent('filechooser')
  await page.getByRole('button', { name: 'Cambiar la foto' }).tap()
  await page.getByRole('button', { name: 'Elegir de la biblioteca' }).tap()
  expect((await chooser).isMultiple()).toBe(false)
  await (await chooser).setFiles(await drawPhoto(page, 400, 300))
  // A photo this small keeps its size.
  await expect(status).toContainText('400 × 300')
  await expectAccessible(page)

  const remove = page.getByRole('button', { name: 'Borrar foto' })
  await remove.tap()
  // Cancelling the question leaves the photo in the form.
  await page.getByRole('button', { name: 'Cancelar' }).tap()
  await expect(status).toContainText('400 × 300')
  await remove.tap()
  // Without exact, 'Borrar' would match 'Borrar foto' too.
  await page.getByRole('button', { name: 'Borrar', exact: true }).tap()
  await expect(status).toBeEmpty()
  await expect(page.getByRole('button', { name: 'Agregar una foto' })).toBeVisible()
})

test('by the keyboard: what is no photo is refused and leaves the one that was there', async ({ page }) => {
  await openSketch(page, 'photo', { dark: true })
  const status = page.getByRole('status')
  // Its first Enter goes to whatever has the focus, so the photo button must have it before each
  // call: by Tab the first time, and by the check at the top of the loop later on.
  const pick = async (button: string, file: typeof gif) => {
    await page.keyboard.press('Enter')
    const chooser = page.waitForEvent('filechooser')
    await page.getByRole('button', { name: button }).press('Enter')
    await (await chooser).setFiles(file)
  }
  await page.keyboard.press('Tab')
  await pick('Choose from library', await drawPhoto(page, 40, 30))
  await expect(status).toContainText('40 × 30')

  // The same broken file gets a different message from the library than from the camera. After
  // each refusal the 40 × 30 photo is still held.
  for (const [button, file, message] of [
    ['Choose from library', gif, 'Gifs are currently not supported. Please select another photo.'],
    ['Choose from library', text, /^There was an error uploading the selected photo/],
    ['Take photo', text, /^There was an error opening the camera/],
  ] as const) {
    await expect(page.getByRole('button', { name: 'Replace photo' })).toBeFocused()
    await pick(button, file)
    await expect(page.getByRole('dialog').getByText(message)).toBeVisible()
    await expectAccessible(page)
    await page.getByRole('button', { name: 'OK' }).press('Enter')
    await expect(status).toContainText('40 × 30')
  }

  await page.getByRole('button', { name: 'Delete Photo' }).press('Enter')
  await page.getByRole('button', { name: 'Delete', exact: true }).press('Enter')
  await expect(page.getByRole('button', { name: 'Add Photo' })).toBeFocused()
})

test('who has refused the camera is led to the settings', async ({ page }) => {
  const answers = { permissions: { 'android.permission.CAMERA': 'blocked' } }
  // An init script runs before the page's own scripts, so the answer is there before anything can
  // ask for the permission.
  await page.addInitScript((answers) => Object.assign(window, { phone: { answers } }), answers)
  await openSketch(page, 'photo')
  await page.getByRole('button', { name: 'Add Photo' }).tap()
  await page.getByRole('button', { name: 'Take photo' }).tap()
  await expect(page.getByRole('dialog', { name: 'Permission Denied' })).toBeVisible()
  await page.getByRole('button', { name: 'OK' }).tap()
  await expect(page.getByRole('dialog')).toBeHidden()
  // OK does more than close the dialog: the list of calls must now hold the one that opens the
  // settings.
  expect(await page.evaluate(() => window.phone?.asked?.map(({ call }) => call))).toContain('permissions.openSettings')
})
