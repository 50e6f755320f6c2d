/*
 * Zooms and moves an image by fingers and mouse, and compares its left and right edges with a
 * screen 390 wide. Most results are polled, because the image may still be moving when a gesture
 * ends.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

/** Moves two fingers apart or together. The zoom counts from where they are recognised, some 50 points on. */
async function pinch(page: Page, from: number, to: number) {
  // Playwright's touchscreen can only tap, so two fingers need the DevTools protocol, which ties
  // this to Chromium.
  const browser = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', distance?: number) => {
    // A distance of 60 puts the fingers at 165 and 225, around the centre at 195. Without a
    // distance the list is empty, as touchEnd requires.
    const fingers = distance === undefined ? [] : [-distance / 2, distance / 2]
    const touchPoints = fingers.map((x, id) => ({ x: 195 + x, y: 422, id }))
    return browser.send('Input.dispatchTouchEvent', { type, touchPoints })
  }
  await touch('touchStart', from)
  for (let step = 1; step <= 20; step++) await touch('touchMove', from + ((to - from) * step) / 20)
  await touch('touchEnd')
}

test('two fingers zoom an image, one moves it as far as its edge, and a double tap zooms all the way', async ({
  page,
}) => {
  await openSketch(page, 'pinch')
  const image = page.locator('img')
  const getPlace = async () => {
    const { x = 0, width = 0 } = (await image.boundingBox()) ?? {}
    return [x, x + width].map(Math.round)
  }
  const drag = async (distance: number) => {
    await page.mouse.move(195, 422)
    await page.mouse.down()
    await page.mouse.move(195 + distance, 422, { steps: 5 })
    // Read before the button is released, since the image slides back afterwards.
    const place = await getPlace()
    await page.mouse.up()
    return place
  }

  expect((await drag(100))[0]).toBeGreaterThan(50)
  await expect.poll(getPlace).toEqual([0, 390])

  await pinch(page, 60, 240)
  await expect.poll(async () => (await image.boundingBox())?.width).toBeGreaterThan(600)
  for (let times = 0; times < 5; times++) await drag(190)
  await expect.poll(async () => (await getPlace())[0]).toBe(0)
  for (let times = 0; times < 5; times++) await drag(-190)
  await expect.poll(async () => (await getPlace())[1]).toBe(390)

  // Back inside, also when the fingers go further than that.
  await pinch(page, 380, 20)
  await expect.poll(getPlace).toEqual([0, 390])
  await pinch(page, 20, 380)
  await pinch(page, 20, 380)
  // From -975 to 1365 is 2340, six times 390, still centred on 195. The double tap below gets just
  // as far.
  await expect.poll(getPlace).toEqual([-975, 1365])

  await page.mouse.dblclick(195, 422)
  await expect.poll(getPlace).toEqual([0, 390])
  await page.touchscreen.tap(195, 422)
  await page.touchscreen.tap(195, 422)
  await expect.poll(getPlace).toEqual([-975, 1365])
})
