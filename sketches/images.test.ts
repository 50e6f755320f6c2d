import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a crop box is moved and resized by mouse and key, and reports what it shows', async ({ page }) => {
  await openSketch(page, 'images')
  const box = page.getByRole('slider', { name: 'Crop area' })
  const crop = page.getByRole('status')
  const drag = async (x: number, y: number, dx: number, dy: number) => {
    await page.mouse.move(x, y)
    await page.mouse.down()
    await page.mouse.move(x + dx, y + dy, { steps: 5 })
    await page.mouse.up()
  }
  // The picture is drawn 300 by 200 at 16, 16.
  await expect(crop).toHaveText('0,0,100,100')
  await drag(310, 210, -150, -100)
  await expect(crop).toHaveText('0,0,50,50')
  await drag(60, 60, 75, 500)
  await expect(crop).toHaveText('25,50,50,50')
  expect(await box.boundingBox()).toEqual({ x: 91, y: 116, width: 150, height: 100 })

  await expect(box).toBeFocused()
  await page.keyboard.press('ArrowUp')
  await page.keyboard.press('Shift+ArrowLeft')
  await expect(crop).toHaveText('25,46,47,50')
  await expect(box).toHaveAttribute('aria-valuetext', /^47% wide, 50% high, 25% from the left/)
  await expectAccessible(page)
})
