/*
 * Drives the scene editor against the local platform: a scene is made page by page, and stored
 * ones are changed and deleted, also when a save is refused or slow or a notification leads to
 * another unit. The tests prepare platform.world or add faults, act through the page, and compare
 * what it shows with the requests the platform received. addScene must come before enterName for a
 * new scene, while a stored scene is opened by its edit button and uses enterName only for a
 * rename.
 */
import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { countEvents } from './countEvents'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openedPackage, openNotification } from './openNotification'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 4(04|22)/] })

/**
 * The same pattern is used to place faults and to filter the received requests, so both speak of
 * the same call.
 */
const create = 'POST /v2/units/*/scenes'
/**
 * Anchored at both ends, so buttons such as 'Press to edit Movie Time scene' are not counted.
 */
const scenes = (page: Page) => page.getByRole('button', { name: /^Play .* scene$/ })

async function addScene(page: Page) {
  // Waits for a scene to be shown before the menu is opened, so this helper needs a unit that
  // already has one.
  await expect(scenes(page).first()).toBeVisible()
  const menu = page.getByRole('group', { name: 'Scenes' }).getByRole('button', { name: 'Open Menu' })
  // Every widget has such a button: a screen reader adds whose it is.
  await expect(menu).toHaveAccessibleDescription('Scenes')
  await menu.tap()
  await page.getByRole('menuitem', { name: 'Add a Scene' }).tap()
}

async function enterName(page: Page, name: string) {
  // fill replaces what stands in the field, which lets the helper serve a second try and a rename
  // as well.
  await page.getByRole('textbox', { name: 'Name' }).fill(name)
  await page.keyboard.press('Enter')
}

test('a scene is made page by page: a door starts locked, and a choice counts at once', async ({ page, platform }) => {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  // Set before signing in, so that the first dashboard Ben sees has just scene 702, Movie Time,
  // and the list of scenes. The expected order at the end rests on this.
  home?.preferences.set(residents.ben.id, {
    version: 3,
    last_updated: new Date().toISOString(),
    dashboard: {
      primaryWidgets: [],
      scenes: [{ category: 'smart_home_devices', type: 'scene', data: { id: 702 } }],
      widgets: [{ category: 'smart_home_devices', type: 'scenes_list' }],
    },
  })
  await openSignedIn(page, residents.ben)
  await addScene(page)
  // The space at the end doesn't count: 'Tea ' is refused, while 'Cake' with its four letters
  // passes in a later test.
  await enterName(page, 'Tea ')
  await expect(page.getByText('Name Too Short')).toBeVisible()
  await expectAccessible(page)
  await enterName(page, 'Tea time')
  await page.getByRole('radio', { name: 'ocean blue' }).tap()
  await page.getByRole('radio', { name: 'coffee' }).tap()
  await expectAccessible(page)
  await button(page, 'Done').tap()
  await expectAccessible(page)
  await button(page, 'Front Door').tap()
  // No state has been picked yet. The door comes in as locked, which reaches the platform as
  // target_state 'true'.
  await expect(page.getByRole('status')).toHaveText('Locked')
  await expectAccessible(page)
  await button(page, 'Done').tap()
  await button(page, 'Add a device to this scene').tap()
  // A device that is already in the scene is not offered a second time.
  await expect(button(page, 'Front Door')).toBeHidden()
  await button(page, 'Kitchen Lights').tap()
  await button(page, 'On').tap()
  await button(page, 'Done').tap()
  await expect(button(page, 'Kitchen Lights On')).toBeVisible()
  await expectAccessible(page)
  await button(page, 'Done').tap()
  await expect(page.getByText('Scene Created')).toBeVisible()
  await expect(scenes(page)).toHaveText(['Tea time', 'Movie Time'])
  // Comparing the whole list also proves that one request was sent. The devices stand in the order
  // in which they were added, and their states are strings.
  expect(platform.received({ on: create }).map(({ body }) => body)).toEqual([
    {
      name: 'Tea time',
      icon: 'coffee',
      color: '#1479BC',
      device_states: [
        { device_id: 2001, attribute: 'locked', target_state: 'true' },
        { device_id: 2003, attribute: 'on', target_state: 'true' },
      ],
    },
  ])
})

test('a refused scene is kept; a slow one is sent once, and leaves the screen that has opened meanwhile', async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ben)
  await addScene(page)
  await enterName(page, 'Tea time')
  await button(page, 'Done').tap()
  await button(page, 'Front Door').tap()
  await button(page, 'Done').tap()
  platform.addFault({ on: create, status: 422, times: 1 })
  await button(page, 'Done').tap()
  await expect(page.getByText('Could not create Scene')).toBeVisible()
  // Back asks before the scene is dropped. No keeps it, so the next save needs nothing typed
  // again.
  await button(page, 'Back').tap()
  await button(page, 'No').tap()

  platform.addFault({ on: create, delay: 2000 })
  // The two seconds of delay leave room for a second request if the button still answered. The
  // total of two at the end is the refused save plus this one.
  await button(page, 'Done').dblclick()
  await expect(button(page, 'Add a device to this scene')).toBeDisabled()
  await openNotification(page, units.everything)
  await expect(page.getByText('Scene Created')).toBeVisible()
  // The success is reported while the package is open, and must not close that screen.
  await expect(openedPackage(page)).toBeVisible()
  await button(page, 'Back').tap()
  await expect(scenes(page)).toHaveCount(3)
  expect(platform.received({ on: create })).toHaveLength(2)
})

test('a save that was left behind tells how it ended, and leaves the next scene alone', async ({ page, platform }) => {
  // The delay has to outlast leaving the editor and naming the next scene, because the first save
  // must end while 'Cake' is open.
  platform.addFault({ on: create, delay: 3000 })
  await openSignedIn(page, residents.ben)
  await addScene(page)
  await enterName(page, 'Tea time')
  await button(page, 'Done').tap()
  await button(page, 'Front Door').tap()
  await button(page, 'Done').tap()
  await button(page, 'Done').tap()
  await button(page, 'Back').tap()
  await button(page, 'Yes').tap()
  await addScene(page)
  await enterName(page, 'Cake')
  await expect(page.getByText('Scene Created')).toBeVisible()
  // 'Cake' still stands beside its icon, so the late success has neither closed this editor nor
  // put the earlier scene into it.
  await expect(page.getByRole('img', { name: 'Current icon: sun' })).toHaveText('Cake')
})

test('a scene belongs to the unit in which it was begun, also when a notification leads to another one', async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').tap()
  await addScene(page)
  await enterName(page, 'Tea time')
  await button(page, 'Done').tap()
  // The scene was begun in Apartment 204, which is units.everything. From here the app has been
  // led to units.devices, yet the devices offered and the save must still belong to the first
  // unit.
  await openNotification(page, units.devices)
  await button(page, 'Back').tap()
  await button(page, 'Kitchen Lights').tap()
  await button(page, 'Done').tap()
  await button(page, 'Done').tap()
  await expect(page.getByText('Scene Created')).toBeVisible()
  // The path names the unit instead of using a star, since a scene created in the wrong unit would
  // match the star too.
  expect(platform.received({ on: `POST /v2/units/${units.everything}/scenes` })).toHaveLength(1)
})

test('a stored scene keeps its devices when a notification leads to another unit while it opens', async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').tap()
  await button(page, /^Smart Home, tab/).tap()
  await page.getByRole('tab', { name: 'Automations' }).tap()
  const edit = button(page, 'Press to edit Good Night scene')
  await expect(edit).toBeVisible()
  const read = `GET /v2/units/${units.everything}/scenes`
  // The list may have been read before the tap, so the poll below looks for a rise over this
  // number. The notification then comes while the delayed read is under way.
  const before = platform.received({ on: read }).length
  platform.addFault({ on: read, delay: 2000 })
  await edit.tap()
  await expect.poll(() => platform.received({ on: read }).length).toBeGreaterThan(before)
  await openNotification(page, units.devices)
  // Half a second longer than the delay, so the late answer arrives while the other unit is open.
  await page.waitForTimeout(2500)
  await button(page, 'Back').tap()
  await expect(button(page, 'Delete Bedroom Lamp')).toBeVisible()
})

test('a scene whose only device leaves the home while it is edited says what it lacks', async ({ page, platform }) => {
  const unit = platform.world.units.find(({ id }) => id === units.everything)
  const [scene] = unit?.scenes ?? []
  if (!unit || !scene) throw new Error('There is no scene')
  // Cuts the scene down to one device before the app reads it. Taking that device out of the home
  // later leaves the scene with none.
  scene.device_states = scene.device_states.slice(0, 1)
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Smart Home, tab' }).tap()
  await page.getByRole('tab', { name: 'Automations' }).tap()
  await button(page, `Press to edit ${scene.name} scene`).tap()
  await button(page, `Name ${scene.name}`).tap()
  unit.devices = unit.devices.filter(({ id }) => id !== scene.device_states[0]?.device_id)
  await enterName(page, 'Late')
  await button(page, 'Done').tap()
  await expect(page.getByText('Could not update Late. Please try again.')).toBeVisible()
  // The lookahead passes over 'Delete this Scene', so this counts the delete buttons of devices
  // alone.
  await expect(button(page, /^Delete (?!this)/)).toHaveCount(0)
  await button(page, 'Done').tap()
  await expect(page.getByText('Scenes must include at least one device outcome')).toBeVisible()
})

test('a renamed scene keeps a door whose record cannot be read, and not a device that has left the home', async ({
  page,
  platform,
}) => {
  const unit = platform.world.units.find(({ id }) => id === units.everything)
  const [scene] = unit?.scenes ?? []
  const [door, ...others] = scene?.device_states ?? []
  if (!unit || !scene || !door) throw new Error('There is no scene')
  // The scene now holds the door, a copy under id 1 for a device that the home lacks, and the
  // rest. Only the copy may be missing from the save.
  scene.device_states = [door, { ...door, device_id: 1 }, ...others]
  const place = unit.devices.findIndex(({ id }) => id === door.device_id)
  // The fault goes by position: a door at place 0 gives 'records.0.type'. The reply must therefore
  // list the devices in the order of unit.devices.
  platform.addFault({ on: 'GET /v3/units/*/devices', change: { [`records.${place}.type`]: null } })
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Smart Home, tab' }).tap()
  await page.getByRole('tab', { name: 'Automations' }).tap()
  await button(page, `Press to edit ${scene.name} scene`).tap()
  await button(page, `Name ${scene.name}`).tap()
  await enterName(page, 'Late')
  await button(page, 'Done').tap()
  await expect(page.getByText('Late Updated')).toBeVisible()
  const [saved] = platform.received({ on: 'PATCH /v2/units/*/scenes/*' })
  // toMatchObject also compares the length of an array, so an entry for id 1 would fail here.
  expect(saved?.body).toMatchObject({ device_states: [door, ...others].map(({ device_id }) => ({ device_id })) })
})

test('a stored scene is changed and deleted; what failed says so and stays as it was', async ({ page, platform }) => {
  const [change, remove] = ['PATCH /v2/units/*/scenes/*', 'DELETE /v2/units/*/scenes/*']
  const name = 'W'.repeat(25) // No name is wider.
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Smart Home, tab' }).tap()
  await page.getByRole('tab', { name: 'Automations' }).tap()
  await button(page, 'Press to edit Movie Time scene').tap()
  await expect(button(page, 'Living Room Shade Closed')).toBeVisible()
  await expect(page.getByRole('main', { name: 'Scenes', exact: true })).toBeFocused()
  // Nothing has been changed yet, so there is nothing to save.
  await expect(button(page, 'Done')).toBeHidden()
  await button(page, 'Delete Living Room Shade').press('Enter')
  await expect(button(page, 'Living Room Shade Closed')).toBeHidden()
  await button(page, 'Back').tap()
  await button(page, 'Yes').tap()

  // Yes dropped the deletion, so the shade must be back when the scene is opened again.
  await button(page, 'Press to edit Movie Time scene').tap()
  await expect(button(page, 'Living Room Shade Closed')).toBeVisible()
  await button(page, 'Name Movie Time').tap()
  await enterName(page, name)
  platform.addFault({ on: change, status: 422, times: 1 })
  await button(page, 'Done').tap()
  await expect(page.getByText(`Could not update ${name}. Please try again.`)).toBeVisible()
  // The message contains the widest name, and its button must still lie wholly within the window.
  await expect(button(page, 'Dismiss')).toBeInViewport({ ratio: 1 })
  // Whoever opens the scene again at once edits what was saved.
  platform.addFault({ on: 'GET /v2/units/*/scenes', delay: 60_000 })
  await button(page, 'Done').tap()
  await expect(page.getByText(`${name} Updated`)).toBeVisible()
  // The refused request was received as well, so the last one is the save that succeeded.
  expect(platform.received({ on: change }).at(-1)?.body).toMatchObject({
    id: 702,
    name,
    device_states: [{ target_state: '15' }, { target_state: '0' }],
  })

  await button(page, `Press to edit ${name} scene`).tap()
  platform.addFault({ on: remove, status: 422, times: 1 })
  // The first round uses up the fault and leaves the scene open for the second, which deletes it.
  for (const text of ['Could not delete Scene', `${name} Deleted`]) {
    await button(page, 'Delete this Scene').tap()
    await button(page, 'Confirm').tap()
    await expect(page.getByText(text)).toBeVisible()
  }
  await expect(button(page, `Press to edit ${name} scene`)).toBeHidden()
  // Beside the place of the scene, not at the top of the page again.
  await expect(page.locator('main :focus')).toBeVisible()
  // Deletion was confirmed twice, but only the one that succeeded counts.
  expect(await countEvents(page, 'scene_page_scene_deleted')).toBe(1)
})
