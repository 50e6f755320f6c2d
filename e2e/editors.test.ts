/*
 * Tests the editors in which residents arrange the widgets and scenes of their dashboard, from the
 * first touch to what the platform has saved. Tests that need a known starting point call `layOut`
 * before they sign in, because the page reads the preferences when it opens. `rows` gives the
 * order that the page shows and `saved` the preferences that the platform holds, so that both ends
 * of an edit can be compared. Slow, failing and missing connections are added where an edit could
 * be lost or overwritten.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { getDashboardWidgetKey, singleWidgets } from '../src/utils/userPreferences/types'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openNotification } from './openNotification'
import { openSignedIn } from './signIn'
import { touch } from './touch'

test.use({ expectedErrors: [/status of 500|WebSocket|ERR_INTERNET_DISCONNECTED/] })

/**
 * The path stands without a method, so that a test can put one in front of it.
 */
const preferences = '/v2/units/*/resident-preferences'

/** The names of the rows that the dashboard shows, in their order. */
const rows = (page: Page) =>
  page
    .getByRole('button', { name: /^Move up: / })
    .evaluateAll((buttons) => buttons.map((each) => each.getAttribute('aria-label')?.split(/: |, /)[1]))

async function middle(page: Page, name: string) {
  // The same name may also be on the dashboard drawn behind the editor, so the last match is
  // taken.
  const box = await page.getByText(name, { exact: true }).last().boundingBox()
  // An element that isn't visible has no box. Stopping here names the missing row, where a wrong
  // point would only make a later drag fail.
  if (!box) throw new Error(`${name} is not there`)
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 }
}

/**
 * `as const` keeps the words as literal types, which the preferences and `getDashboardWidgetKey`
 * can then be given without a cast.
 */
const device = (id: number) => ({ category: 'smart_home_devices', type: 'device', data: { id } }) as const
const scene = (id: number) => ({ category: 'smart_home_devices', type: 'scene', data: { id } }) as const
const rent = { category: 'community', type: 'rent_pay' } as const
const scenes = { category: 'smart_home_devices', type: 'scenes_list' } as const
const access = { category: 'access', type: 'my_access' } as const

/** Ben's dashboard, on which nothing more is placed by itself. */
function layOut(platform: Platform) {
  // `primaryWidgets` lists the keys of widgets that count as placed already, so the page adds none
  // of them again. `rent` stands in `widgets` twice on purpose: the editor must show it once and
  // save it once.
  platform.world.units
    .find(({ id }) => id === units.everything)
    ?.preferences.set(residents.ben.id, {
      version: 3,
      last_updated: new Date().toISOString(),
      dashboard: {
        primaryWidgets: [...Object.values(singleWidgets), device(2001), device(2002)].map(getDashboardWidgetKey),
        scenes: [],
        widgets: [rent, scenes, access, device(2001), device(2002), rent],
      },
    })
}

/**
 * What the platform holds at this moment. It can lag behind the page, so tests poll it when the
 * page saves in the background.
 */
const saved = (platform: Platform) =>
  platform.world.units.find(({ id }) => id === units.everything)?.preferences.get(residents.ben.id)

async function openEditor(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Edit Dashboard').tap()
}

test('the names of widgets are read whole with large letters', async ({ page }) => {
  // A narrow window has the same effect as large letters: less text fits in a line.
  await page.setViewportSize({ width: 277, height: 585 })
  await openEditor(page)
  const name = page.getByText('Living Room Shade').last()
  await expect(name).toBeVisible()
  // A text that is cut off is wider than its box, so a difference of 0 means that the whole name
  // is visible.
  expect(await name.evaluate(({ scrollWidth, clientWidth }) => scrollWidth - clientWidth)).toBe(0)
})

test('widgets are moved by mouse, touch and key, added and removed, and stay so', async ({ page, platform }) => {
  layOut(platform)
  await openEditor(page)
  // Rent Payment appears once although the saved list has it twice.
  await expect.poll(() => rows(page)).toEqual(['Rent Payment', 'Scenes', 'Access Codes', 'Front Door', 'Living Room'])
  await expectAccessible(page)

  const { x, y } = await middle(page, 'Access Codes')
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.waitForTimeout(200)
  // The pointer goes to the place of the first row in ten small moves, as a real drag passes the
  // rows in between. One jump would skip them.
  await page.mouse.move(x, (await middle(page, 'Rent Payment')).y, { steps: 10 })
  await page.mouse.up()
  await expect.poll(() => rows(page)).toEqual(['Access Codes', 'Rent Payment', 'Scenes', 'Front Door', 'Living Room'])

  // Measured only now, because the drag before has changed the order of the rows.
  const from = await middle(page, 'Living Room')
  const finger = await touch(page)
  await finger('touchStart', from)
  await page.waitForTimeout(200)
  // Seven moves of 10 pixels take the finger 70 pixels up, enough to pass one row: Living Room
  // changes places with Front Door.
  for (let way = 10; way <= 70; way += 10) await finger('touchMove', { x: from.x, y: from.y - way })
  await finger('touchEnd')
  await expect.poll(() => rows(page)).toEqual(['Access Codes', 'Rent Payment', 'Scenes', 'Living Room', 'Front Door'])

  await button(page, 'Move up: Scenes, item 3 of 5').focus()
  await page.keyboard.press('Enter')
  // The button's name contains the position, so it changes with each move. The focus must stay
  // with the row, or the next Enter would move another widget.
  await expect(button(page, 'Move up: Scenes, item 2 of 5')).toBeFocused()
  await page.keyboard.press('Enter')
  // At the top there is no way further up, so the focus passes to the button for the other
  // direction.
  await expect(button(page, 'Move down: Scenes, item 1 of 5')).toBeFocused()
  await button(page, 'Remove Rent Payment widget').press('Enter')
  // The removed row takes its button with it. The focus goes to the row that followed, which is
  // Living Room in the order Scenes, Access Codes, Rent Payment, Living Room.
  await expect(button(page, 'Remove Living Room widget')).toBeFocused()
  await button(page, 'Add Packages widget').press('Enter')
  // The button just used disappears, too, and the next widget on offer gets the focus.
  await expect(button(page, 'Add Amenities widget')).toBeFocused()

  await button(page, 'Go back').tap()
  await expect(page.getByRole('heading', { name: 'Unsaved changes' })).toBeVisible()
  await button(page, 'No').tap()
  await button(page, 'Save').tap()
  await expect(page.getByText('Preferences saved')).toBeVisible()
  // Saving also leaves the editor, which must not be taken for leaving with unsaved changes.
  await expect(page.getByRole('heading', { name: 'Unsaved changes' })).toBeHidden()

  // Loading the page anew discards its state, so the order seen next comes from what was saved.
  // The added Packages stand at the end.
  await page.reload()
  await button(page, 'Edit Dashboard').tap()
  await expect.poll(() => rows(page)).toEqual(['Scenes', 'Access Codes', 'Living Room', 'Front Door', 'Packages'])
})

test('without the list of devices nothing is lost, nor without a network', async ({ page, context, platform }) => {
  layOut(platform)
  // Without `times` the fault lasts for the whole test, so the names of the devices never arrive.
  platform.addFault({ on: 'GET /v3/units/*/devices', status: 500 })
  await openEditor(page)
  // Both devices keep their rows under a general name. If they were dropped here, saving would
  // delete them from the dashboard.
  await expect.poll(() => rows(page)).toEqual(['Rent Payment', 'Scenes', 'Access Codes', 'Device', 'Device'])
  await context.setOffline(true)
  await button(page, 'Remove Rent Payment widget').tap()
  await button(page, 'Save').tap()
  await expect(button(page, 'Edit Dashboard')).toBeVisible()
  await context.setOffline(false)
  // The edit made offline is sent once the network is back. Both entries for rent are gone, and
  // both devices are still there.
  await expect
    .poll(() => saved(platform), { timeout: 20_000 })
    .toMatchObject({ dashboard: { widgets: [scenes, access, device(2001), device(2002)] } })
})

test('an editor has no "Save" before there is something to save', async ({ page, platform }) => {
  layOut(platform)
  platform.addFault({ on: `GET ${preferences}`, delay: 3000 })
  await openEditor(page)
  // The editor has to be seen first: a page that is still empty would pass the check for a hidden
  // button, too.
  await expect(page.getByRole('heading', { name: 'Manage Dashboard' })).toBeVisible()
  await expect(button(page, 'Save')).toBeHidden()
  await expect(button(page, 'Save')).toBeVisible()
  await button(page, 'Go back').tap()
  await button(page, 'Edit Dashboard').tap()
  await button(page, 'Save').tap()
  await expect(page.getByText('Preferences saved')).toBeVisible()
  // Saving without a change writes the same widgets, with the second rent left out.
  expect(saved(platform)).toMatchObject({ dashboard: { widgets: [rent, scenes, access, device(2001), device(2002)] } })
})

test('the first widgets of a dashboard stay, though its editor is open when they are placed', async ({
  page,
  platform,
}) => {
  // For four seconds the page doesn't know the devices, so their widgets are placed only after the
  // editor is open and something has been removed in it.
  platform.addFault({ on: 'GET /v3/units/*/devices', delay: 4000 })
  await openEditor(page)
  await button(page, 'Remove Scenes widget').tap()
  // Saving has to wait for the devices, as the test is about widgets that arrive during an edit.
  await expect.poll(() => rows(page)).toContain('Front Door')
  await button(page, 'Save').tap()
  await expect(page.getByRole('group', { name: 'Front Door' })).toBeVisible()
  await expect(page.getByRole('group', { name: 'Scenes' })).toBeHidden()
})

test('the dashboard plays the scenes that were chosen for it, in their order', async ({ page, platform }) => {
  layOut(platform)
  await openSignedIn(page, residents.ben)
  const played = page.getByRole('button', { name: /^Play .* scene$/ })
  await expect(played).toHaveText(['Good Night', 'Movie Time'])
  const openScenes = async () => {
    await page.getByRole('group', { name: 'Scenes' }).getByRole('button', { name: 'Open Menu' }).tap()
    await page.getByRole('menuitem', { name: 'Manage Scenes' }).tap()
  }
  await openScenes()
  await button(page, 'Move up: Movie Time, item 2 of 2').press('Enter')
  await expectAccessible(page)
  // The second click would hit the way to the account.
  await button(page, 'Save').dblclick()
  await expect(page.getByText('Scenes saved')).toBeVisible()
  await expect(played).toHaveText(['Movie Time', 'Good Night'])

  await openScenes()
  await button(page, 'Remove Movie Time scene').tap()
  // The last scene can't be removed, so the dashboard's list never becomes empty this way.
  await expect(button(page, 'Remove Good Night scene')).toBeHidden()
  await button(page, 'Save').tap()
  await expect(played).toHaveText(['Good Night'])
  // Scene 701 is Good Night, the one that was left.
  await expect.poll(() => saved(platform)).toMatchObject({ dashboard: { scenes: [scene(701)] } })
})

test('edits of a dashboard belong to their unit, also when a notification leads to another one', async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').tap()
  await button(page, 'Edit Dashboard').tap()
  await button(page, 'Remove Scenes widget').tap()
  // Taken from the page, so that the comparison after the detour doesn't depend on which widgets
  // this unit starts with.
  const edited = await rows(page)
  await openNotification(page, units.devices)
  await button(page, 'Back').tap()
  // The way back from the other unit must bring the unsaved edit with it.
  await expect.poll(() => rows(page)).toEqual(edited)
  await button(page, 'Save').tap()
  await expect(page.getByText('Preferences saved')).toBeVisible()
  // The notification had switched to the other unit, whose preferences the save must not touch.
  expect(platform.received({ on: `PUT /v2/units/${units.devices}/resident-preferences` })).toHaveLength(0)
  await openNotification(page, units.everything)
  await button(page, 'Back').tap()
  await expect(button(page, 'Edit Dashboard')).toBeVisible()
  await expect(page.getByRole('group', { name: 'Scenes' })).toBeHidden()
})
