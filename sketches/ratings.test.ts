/*
 * Rates by touch, by keys and by mouse, and reads the values as JSON from the status line. They
 * count from 0, so the third star is 2. The stars are a slider on a touch screen and a radio group
 * without one, which is why the last tests turn touch off.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a finger fills the star that it touches, and a key takes one more or one less', async ({ page }) => {
  await openSketch(page, 'ratings')
  const held = page.getByRole('status')
  const stars = page.getByRole('slider', { name: 'visit' })
  // 2.6 stars of 24 points fall within the third star, which gives 2.
  await stars.tap({ position: { x: 2.6 * 24, y: 20 } })
  await expect(held).toHaveText('{"half":2.5,"visit":2}')
  // 1.3 stars of 32 points fall in the left half of the second star, one and a half stars, which
  // counts as 0.5.
  await page.getByRole('slider', { name: 'half' }).tap({ position: { x: 1.3 * 32, y: 20 } })
  await expect(held).toHaveText('{"half":0.5,"visit":2}')

  await stars.focus()
  await page.keyboard.press('ArrowLeft')
  await expect(held).toHaveText('{"half":0.5,"visit":1}')
  for (const key of ['ArrowRight', 'ArrowRight']) await page.keyboard.press(key)
  await expect(held).toHaveText('{"half":0.5,"visit":3}')
  // Home goes below the first star: 0 is already one star, so -1 stands for none.
  await page.keyboard.press('Home')
  await expect(held).toHaveText('{"half":0.5,"visit":-1}')
})

test('faces and thumbs are tapped', async ({ page }) => {
  await openSketch(page, 'ratings', { spanish: true })
  await page.getByRole('radiogroup', { name: 'mood', exact: true }).getByRole('radio', { name: 'Muy Contento' }).tap()
  await expect(page.getByText('Muy Contento')).toBeVisible()
  await page.getByRole('radiogroup', { name: 'article' }).getByRole('radio', { name: 'Te Gusta' }).tap()
  await expect(page.getByRole('status')).toHaveText('{"half":2.5,"mood":4,"article":1}')
})

test.describe('without a touch screen', () => {
  test.use({ hasTouch: false })

  test('the mouse shows a rating before it is chosen, and takes one back', async ({ page }) => {
    await openSketch(page, 'ratings')
    const held = page.getByRole('status')
    const stars = page.getByRole('radiogroup', { name: 'visit' }).getByRole('radio')
    const shown = page.getByText(/^\d(\.5)?$/).first()
    await stars.nth(2).hover()
    // The text shown counts from 1 while the value counts from 0, and hovering leaves the form's
    // value alone.
    await expect(shown).toHaveText('3')
    await expect(held).toHaveText('{"half":2.5}')
    await stars.nth(2).click()
    await expect(held).toHaveText('{"half":2.5,"visit":2}')
    // A second click on the same star goes down by one, from 2 to 1.
    await stars.nth(2).click()
    await expect(held).toHaveText('{"half":2.5,"visit":1}')
  })

  test('the keyboard gets to every item, also while none is chosen', async ({ page }) => {
    await openSketch(page, 'ratings')
    // The first group goes from 2.5 to 3. The second has nothing chosen, so Tab enters at its
    // first star and the arrow leads to 1.
    for (const key of ['Tab', 'ArrowRight', 'Space', 'Tab', 'ArrowRight', 'Space']) await page.keyboard.press(key)
    await expect(page.getByRole('status')).toHaveText('{"half":3,"visit":1}')
    for (const key of ['Tab', 'Enter']) await page.keyboard.press(key)
    await expect(page.getByRole('status')).toHaveText('{"half":3,"visit":1,"mood":0}')
  })
})
