/*
 * Drives the image upload fields of the images sketch in a browser: adding, ordering, cropping,
 * removing and failing uploads. Tests make pictures by screenshotting the page, pick or drop them,
 * and read the outcome from crop addresses, where `/-/crop/300x200/0,0/` tells a picture's size
 * and so identifies it. Upload faults are queued on `platform` before the action that meets them.
 * Changes in the dialogs are pending until Apply; the status text shows what the form holds, so it
 * tells applied from merely pending.
 */
import type { CDPSession, Locator, Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { chooseFiles, dragFiles } from '../e2e/files'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

// Injected faults make the browser log failed loads, which are part of these tests.
test.use({ expectedErrors: [/Failed to load resource/] })

/** A picture of that size, in pixels. */
async function draw(page: Page, width: number, height: number) {
  const buffer = await page.screenshot({ clip: { x: 0, y: 0, width, height } })
  return { name: `${width}.png`, mimeType: 'image/png', buffer }
}

/**
 * `boundingBox` gives null for a view that isn't visible; zeros keep the arithmetic of polling
 * callers going until it is.
 */
const getBox = async (view: Locator) => (await view.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 }

/** The sizes that the images of a list were cropped to. */
const getSizes = (list: Locator) =>
  list
    .locator('img')
    .evaluateAll((images) => images.map((image) => /crop\/(\w+)/.exec(image.getAttribute('src') ?? '')?.[1]))

async function drag(page: Page, from: { x: number; y: number }, dx: number, dy: number) {
  await page.mouse.move(from.x, from.y)
  await page.mouse.down()
  await page.waitForTimeout(200)
  await page.mouse.move(from.x + dx, from.y + dy, { steps: 10 })
  await page.mouse.up()
}

/**
 * Playwright's mouse sends no touches, so these go through the DevTools protocol, which works in
 * Chromium alone. The wait and the number of steps match `drag`.
 */
async function dragByFinger(browser: CDPSession, { x, y }: { x: number; y: number }, dx: number, dy: number) {
  await browser.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [{ x, y }] })
  await new Promise((resolve) => setTimeout(resolve, 200))
  for (let step = 1; step <= 10; step++) {
    // Counted from the start point rather than the last one: for `dy` 56 the steps lie at 5.6,
    // 11.2 and so on up to 56.
    const point = { x: x + (dx * step) / 10, y: y + (dy * step) / 10 }
    await browser.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: [point] })
  }
  await browser.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] })
}

test('images are added while others upload, put in order by mouse, finger and key, and then applied', async ({
  page,
  platform,
}) => {
  await openSketch(page, 'images')
  const gallery = page.getByRole('group', { name: 'Gallery' })
  const held = page.getByRole('status')
  const dialog = page.getByRole('dialog', { name: 'Customize Your Gallery' })
  const apply = dialog.getByRole('button', { name: 'Apply' })
  const [a, b, c] = [await draw(page, 300, 200), await draw(page, 300, 400), await draw(page, 200, 100)]

  // Slows the first two uploads, so the third, added later, finishes before them.
  platform.addFault({ on: 'POST /base/', delay: 3000, times: 2 })
  await chooseFiles(page, gallery.getByRole('button', { name: 'Browse to add images' }), a, b)
  await expect(dialog.getByRole('progressbar', { name: 'Uploading' })).toHaveCount(2)
  await chooseFiles(page, dialog.getByRole('button', { name: 'Add Photos' }), c)
  // A row that still uploads has no `img`, so the one finished picture is all that shows here,
  // though it comes last in the list.
  await expect.poll(() => getSizes(dialog)).toEqual(['200x100'])
  await expect(apply).toBeDisabled()
  await expect.poll(() => getSizes(dialog)).toEqual(['300x200', '300x400', '200x100'])
  await expect(apply).toBeEnabled()

  const handle = async (index: number) => {
    const { x, y, height } = await getBox(dialog.locator('img').nth(index))
    // The grip lies left of the picture: 16 points out from its edge, at half its height.
    return { x: x - 16, y: y + height / 2 }
  }
  // Rows are 56 apart, so -112 lifts the third row over two others to the top.
  await drag(page, await handle(2), 0, -112)
  await expect.poll(() => getSizes(dialog)).toEqual(['200x100', '300x200', '300x400'])
  await expect.poll(async () => (await handle(1)).y - (await handle(0)).y).toBe(56) // The dropped row has come to rest.
  await dragByFinger(await page.context().newCDPSession(page), await handle(0), 0, 56)
  await expect.poll(() => getSizes(dialog)).toEqual(['300x200', '200x100', '300x400'])
  // Focus has to follow the moved row, whose button is now named for place 2.
  await dialog.getByRole('button', { name: 'Move up: Image 3 of 3' }).press('Enter')
  await expect(dialog.getByRole('button', { name: 'Move up: Image 2 of 3' })).toBeFocused()
  await expect.poll(() => getSizes(dialog)).toEqual(['300x200', '300x400', '200x100'])
  await expectAccessible(page)

  await expect(held).toBeEmpty()
  await apply.press('Enter')
  await expect(held).toHaveText('-/crop/300x200/0,0/-/crop/300x400/0,0/-/crop/200x100/0,0/')
  await expect(gallery.getByRole('button', { name: 'ADD IMAGES' })).toBeFocused()
  await gallery.getByRole('button', { name: 'Customize Gallery' }).click()
  await dialog.getByRole('button', { name: 'Remove Image 1 of 3' }).press('Enter')
  // `exact` keeps the confirming button apart from the rows' "Remove Image" buttons, which the
  // name would match too.
  await dialog.getByRole('button', { name: 'Remove', exact: true }).press('Enter')
  await expect.poll(() => getSizes(dialog)).toEqual(['300x400', '200x100'])
  await expect(dialog.getByRole('button', { name: 'Crop Image 1 of 2' })).toBeFocused()
  // Escape drops the pending removal, so the form still holds the 300x200 picture.
  await page.keyboard.press('Escape')
  await expect(dialog).toBeHidden()
  await expect(held).toContainText('300x200')
})

test('in a long list, the images that join it and the one that was cropped are in sight', async ({ page }) => {
  await openSketch(page, 'images')
  const image = await draw(page, 30, 20)
  const many = Array.from({ length: 8 }, () => image)
  // `first` takes the button of the gallery, the one field of the sketch that accepts several
  // pictures.
  await chooseFiles(page, page.getByRole('button', { name: 'Browse to add images' }).first(), ...many)
  await expect(page.getByRole('button', { name: 'Crop Image 8 of 8' })).toBeInViewport({ ratio: 1 })
  await chooseFiles(page, page.getByRole('button', { name: 'Add Photos' }), image)
  await expect(page.getByRole('button', { name: 'Crop Image 9 of 9' })).toBeInViewport({ ratio: 1 })
  const crop = page.getByRole('button', { name: 'Crop Image 8 of 9' })
  await crop.press('Enter')
  await expect(page.getByRole('heading', { name: 'Crop Image' })).toBeFocused()
  await page.getByRole('button', { name: 'Apply' }).press('Enter')
  await expect(crop).toBeFocused()
  await expect(crop).toBeInViewport({ ratio: 1 })
})

test('an image is cropped to exactly what the box showed, and later to more of it', async ({ page }) => {
  await openSketch(page, 'images')
  const held = page.getByRole('status')
  await chooseFiles(
    page,
    page.getByRole('button', { name: 'Browse to add images' }).first(),
    await draw(page, 200, 100),
  )
  await page.getByRole('button', { name: 'Crop Image 1 of 1' }).click()
  const dialog = page.getByRole('dialog', { name: 'Crop Image' })
  const box = dialog.getByRole('slider', { name: 'Crop area' })
  const apply = page.getByRole('button', { name: 'Apply' })
  // Measured once and reused by `getShown`, so the picture must have the same place and size when
  // the crop view opens again.
  const picture = await getBox(dialog.locator('img'))
  /** What the address has to say: the picture's pixels are drawn larger or smaller. */
  const getShown = async () => {
    const { x, y, width, height } = await getBox(box)
    // Points become picture pixels by 200 / drawn width: on a picture drawn 400 wide, a box 220
    // wide at offset 60 reads as 110 and 30.
    const pixels = [width, height, x - picture.x, y - picture.y].map((points) =>
      Math.round((points * 200) / picture.width),
    )
    return `-/crop/${pixels[0]}x${pixels[1]}/${pixels[2]},${pixels[3]}/`
  }

  const corner = { x: picture.x + picture.width - 4, y: picture.y + picture.height - 4 }
  // Starts 4 points inside the bottom right corner and pulls it in, which shrinks the box and
  // makes room to move it.
  await dragByFinger(await page.context().newCDPSession(page), corner, -130, -71)
  await drag(page, { x: picture.x + 60, y: picture.y + 40 }, 47, 500)
  await box.press('ArrowUp')
  await expectAccessible(page)
  const shown = await getShown()
  // Loose on single pixels: width 100 to 119, height 50 to 59, x 30 to 39, y 40 to 49. With the
  // picture 100 high, that puts the box near the bottom, where the long drag had to stop. The
  // exact check is the held address against `shown`.
  expect(shown).toMatch(/^-\/crop\/1[01]\dx5\d\/3\d,4\d/)
  // The first click ends the crop, the second applies the gallery to the form; the same button
  // name serves both.
  await apply.click()
  await apply.click()
  await expect(held).toHaveText(shown)

  await page.getByRole('button', { name: 'Customize Gallery' }).click()
  await page.getByRole('button', { name: 'Crop Image 1 of 1' }).click()
  await expect.poll(getShown).toBe(shown)
  // The whole picture is still there behind the crop, so the box can reach parts that were cut
  // away.
  for (let times = 0; times < 20; times++) await box.press('Shift+ArrowRight')
  const wider = await getShown()
  expect(wider).not.toBe(shown)
  await apply.click()
  await apply.click()
  await expect(held).toHaveText(wider)
})

test('a picture from another address is copied before it is cropped, or the dialog says that it can’t be', async ({
  page,
  platform,
}) => {
  await openSketch(page, 'images', { spanish: true, dark: true })
  const portrait = page.getByRole('group', { name: 'Portrait' })
  await portrait.getByRole('button', { name: 'Imagen 1 de 1' }).press('Enter')
  const crop = page.getByRole('button', { name: 'Recortar: Imagen 1 de 1' })
  const apply = page.getByRole('button', { name: 'Aplicar' })
  platform.addFault({ on: 'POST /from_url/', status: 500, times: 1 })
  await crop.press('Enter')
  await expect(page.getByRole('alert')).toHaveText('Algo salió mal. Inténtalo de nuevo')
  await expect(apply).toBeDisabled()
  await expectAccessible(page)
  await page.getByRole('button', { name: 'Cancelar' }).press('Enter')

  await crop.press('Enter')
  await expect(apply).toBeEnabled()
  await apply.press('Enter')
  await apply.press('Enter')
  // The field began with a `data:` address; an `http` one proves that the copy took its place. The
  // square picture fits ratio 1, so the crop is all of its 1000x1000.
  await expect(portrait.locator('img')).toHaveAttribute('src', /^http.*\/-\/crop\/1000x1000\/0,0\/$/)
  await expect(portrait.getByRole('button')).toBeFocused()
})

test('what can’t be added is told, leaves the rest alone, and the next try works', async ({ page, platform }) => {
  await openSketch(page, 'images')
  const gallery = page.getByRole('group', { name: 'Gallery' })
  const browse = gallery.getByRole('button', { name: 'Browse to add images' })
  const image = await draw(page, 300, 200)
  await chooseFiles(page, browse, { ...image, mimeType: 'application/pdf', name: 'lease.pdf' })
  const alert = page.getByRole('dialog', { name: 'Error' })
  await expect(alert).toContainText('Invalid file type. Please try again')
  await alert.getByRole('button').click()
  await chooseFiles(page, browse, image)

  const dialog = page.getByRole('dialog', { name: 'Customize Your Gallery' })
  const add = dialog.getByRole('button', { name: 'Add Photos' })
  await expect(dialog.getByRole('progressbar')).toBeHidden()
  // One byte above 1 MB, the least that breaks the gallery's limit.
  await chooseFiles(page, add, { ...image, buffer: Buffer.alloc(1024 * 1024 + 1) })
  await expect(dialog.getByRole('alert')).toContainText('Image is too large. Max size is 1 MB')
  for (const fault of [{ status: 500 }, { cutOff: true }]) {
    // Closes the alert of the step before: first the one on size, then that of the first fault.
    await dialog.getByRole('button', { name: 'Dismiss' }).click()
    platform.addFault({ on: 'POST /base/', ...fault, times: 1 })
    await chooseFiles(page, add, image)
    await expect(dialog.getByRole('alert')).toContainText('Something went wrong. Please try again')
    await expect.poll(() => getSizes(dialog)).toEqual(['300x200'])
  }
  await chooseFiles(page, add, image)
  // The same picture twice counts as two, and a good upload clears the alert without a dismissal.
  await expect.poll(() => getSizes(dialog)).toEqual(['300x200', '300x200'])
  await expect(dialog.getByRole('alert')).toBeHidden()
  await dialog.getByRole('button', { name: 'Apply' }).click()
  await expect(page.getByRole('status')).toHaveText('-/crop/300x200/0,0/'.repeat(2))
})

test('one image is dropped on its field, no second one joins it, and the mouse takes it away', async ({ page }) => {
  await page.setViewportSize({ width: 1000, height: 900 })
  await openSketch(page, 'images')
  const plan = page.getByRole('group', { name: 'Plan' })
  const held = page.getByRole('status')
  const image = await draw(page, 40, 400)
  // `dragFiles` hovers with the files and returns a function that drops them, so the hint can be
  // checked in between.
  const drop = await dragFiles(page, plan, image, { ...image, name: 'second.png' })
  await expect(plan.getByText('Drop your image here', { exact: true })).toBeVisible()
  await drop()
  const apply = page.getByRole('button', { name: 'Apply' })
  await expect(apply).toBeEnabled()
  await expectAccessible(page)
  await page.getByRole('button', { name: 'Crop Image 1 of 1' }).click()
  await expect(page.getByRole('slider')).toBeVisible()
  // A picture 40 wide mustn't squeeze the buttons down to its own width.
  expect((await getBox(apply)).width, 'beside a strip of a picture').toBeGreaterThanOrEqual(300)
  await apply.click()
  await apply.click()
  await expect(held).toHaveText('-/crop/40x400/0,0/')
  await expect(page.getByRole('dialog')).toBeHidden()

  await (
    await dragFiles(page, plan, image)
  )()
  const alert = page.getByRole('dialog', { name: 'Error' })
  await expect(alert).toContainText("You've reached the maximum amount of images")
  await alert.getByRole('button').click()
  await expect(alert).toBeHidden()
  await plan.getByRole('button', { name: 'Image 1 of 1', exact: true }).hover()
  await plan.getByRole('button', { name: 'Remove Image 1 of 1' }).click()
  await expect(held).toBeEmpty()
  await expect(plan.getByText('No image added')).toBeVisible()
})
