/*
 * Plays a resident's dealings with automations in a real browser against the local platform:
 * making, editing, deleting and opening them, with refused saves, lost replies and a lost network
 * in between. A test signs in, goes to the Automations tab, acts through roles and accessible
 * names, and then compares what the page says with the requests that the platform has recorded.
 * The platform is steered in two ways, by changing the data in its world and by adding faults that
 * match a method and a path. Where a change is made matters: before the sign-in the page reads it
 * from the start, after it the page holds something outdated. The automation that many of the
 * tests open is part of the platform's own data.
 */
import type { Page } from '@playwright/test'
import type { Platform } from '../local-platform'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openNotification } from './openNotification'
import { openSignedIn } from './signIn'

// The flows provoke refused and lost replies, and the loss of the network.
test.use({ expectedErrors: [/status of 4(04|22)|ERR_/] })

/**
 * Ids as the platform knows them, to be compared with request bodies. On the page these devices go
 * by other names: the lock is Front Door, the kitchen one Kitchen Lights.
 */
const [LOCK, LIVING_ROOM, KITCHEN, HALLWAY] = [2001, 2002, 2003, 2007]
const [create, update, remove, read] = ['POST', 'PATCH', 'DELETE', 'GET'].map(
  (method) => `${method} /v2/units/${units.everything}/automations${/POST|GET/.test(method) ? '' : '/*'}`,
) as [string, string, string, string]

/**
 * Tests compare the whole array, so it shows how many requests were sent as well as what was in
 * them.
 */
const bodies = (platform: Platform, on: string) => platform.received({ on }).map(({ body }) => body)
/**
 * Matches the beginning only, because the card's accessible name goes on with its triggers and
 * outcomes. It therefore still finds the card after the name has been made longer at its end.
 */
const stored = (page: Page) => button(page, /^Lights when I come home/)

async function openAutomations(page: Page) {
  await openSignedIn(page, residents.ben)
  await openTab(page)
}

/**
 * Kept apart from the sign-in for a resident who has to pick a unit first.
 */
async function openTab(page: Page) {
  await button(page, /^Smart Home, tab/).click()
  await page.getByRole('tab', { name: 'Automations' }).click()
}

/**
 * Expects the Automations tab to be open and submits the name with Enter. With a name that is
 * accepted the page goes on to the choice of a trigger; with an empty one it stays on the name.
 */
async function addAutomation(page: Page, name: string) {
  await button(page, 'Add new Scene or Automation').tap()
  await page.getByRole('menuitem', { name: 'Automation' }).tap()
  await page.getByRole('textbox', { name: 'Name' }).fill(name)
  await page.keyboard.press('Enter')
}

test('an automation is made step by step, and a choice counts at once', async ({ page, platform }) => {
  await openAutomations(page)
  const longName = 'Welcome to whoever comes home first'
  // The empty name is refused in the page, so the same field can be filled again below without
  // starting over.
  await addAutomation(page, '')
  await expect(page.getByText(/required/i).last()).toBeVisible()
  await page.getByRole('textbox', { name: 'Name' }).fill(longName)
  await page.keyboard.press('Enter')
  await expectAccessible(page)
  await button(page, 'Hallway').tap()
  // Opening the device already selects Motion. The test picks the other value, so the 'false' in
  // the request shows that the tap counted and not the preselection.
  await expect(page.getByRole('status')).toHaveText('Motion')
  await expectAccessible(page)
  await button(page, 'No Motion').tap()
  await button(page, 'Done').tap()
  await expectAccessible(page)
  await button(page, 'Set a device').tap()
  await button(page, 'Front Door').tap()
  // The lock starts out as Locked, and Unlock turns into the target state 'false' of the attribute
  // locked.
  await expect(page.getByRole('status')).toHaveText('Locked')
  await button(page, 'Unlock').tap()
  await button(page, 'Done').tap()
  await expect(button(page, 'Hallway When Hallway is set to No Motion')).toBeVisible()
  await expectAccessible(page)
  await button(page, 'Add an Outcome').tap()
  // Front Door already has an outcome in this automation, so it is not offered for a second one.
  await expect(button(page, 'Front Door')).toBeHidden()
  await button(page, 'Kitchen Lights').tap()
  await button(page, 'On').tap()
  // The first Done ends the choice for the lights, the second one saves the whole automation.
  await button(page, 'Done').tap()
  await button(page, 'Done').tap()
  await expect(page.getByText('Automation saved')).toBeVisible()
  // The name is left open after its first words, but the arrow and both outcomes have to follow in
  // the order in which they were added.
  const welcome = button(page, /^Welcome to.* When Hallway.* → Set to unlocked, Set to on$/)
  await expect(welcome).toBeVisible()
  // Measures the space between the bottom of the stored card and the top of the new one. With the
  // first at y 200 and 80 high and the second at y 292, it is 292 - 200 - 80 = 12. A card without
  // a box counts as 0, so the poll simply tries again.
  const getGap = async () => {
    const [first, second] = [await stored(page).boundingBox(), await welcome.boundingBox()]
    return (second?.y ?? 0) - (first?.y ?? 0) - (first?.height ?? 0)
  }
  // However much each has to say.
  await expect.poll(getGap).toBeCloseTo(12)
  await button(page, 'Add new Scene or Automation').tap()
  await page.getByRole('menuitem', { name: 'Automation' }).tap()
  // The field has to take the focus by itself. The letters are typed through the keyboard and not
  // with fill, which would focus the field on its own, and the pauses between them would expose a
  // focus that is lost halfway.
  await expect(page.getByRole('textbox', { name: 'Name' })).toBeFocused()
  await page.keyboard.type('Farewell', { delay: 30 })
  await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Farewell')
  // toMatchObject tolerates further members in an object but not further elements in an array. One
  // body therefore means that neither the refused empty name nor the unfinished Farewell was sent.
  // Booleans travel as strings.
  expect(bodies(platform, create)).toMatchObject([
    {
      name: longName,
      device_attribute_causes: [{ device_id: HALLWAY, attribute: 'motion_binary', operator: '==', value: 'false' }],
      device_attribute_effects: [
        { device_id: LOCK, attribute: 'locked', target_state: 'false' },
        { device_id: KITCHEN, attribute: 'on', target_state: 'true' },
      ],
      scene_effects: [],
    },
  ])
})

test('by the keyboard a temperature in Celsius plays a scene; a lost reply makes no second automation', async ({
  page,
  platform,
}) => {
  // Set before the sign-in, so that the page works in Celsius from its first reading of the unit.
  platform.setUnit({ id: units.everything, detail: { temperature_scale: 'celsius' } })
  await openAutomations(page)
  await addAutomation(page, 'Heat wave')
  await button(page, 'Living Room').press('Enter')
  // End goes to the top of the scale and ArrowLeft one step back, which has to give 29.0.
  await page.getByRole('slider', { name: 'Temperature' }).press('End')
  await page.keyboard.press('ArrowLeft')
  await expect(page.getByText('29.0°C')).toBeVisible()
  // Tab leaves the slider for the comparison. The arrows move among its radios, and Space makes
  // the choice.
  await page.keyboard.press('Tab')
  await page.keyboard.press('ArrowUp')
  await page.keyboard.press('ArrowUp')
  await page.keyboard.press('Space')
  await expect(page.getByRole('radio', { name: 'Higher than' })).toBeChecked()
  await button(page, 'Done').press('Enter')
  await button(page, 'Play a Scene').press('Enter')
  // Without a chosen scene there is nothing to play, so Done has to wait for the radio.
  await expect(button(page, 'Done')).toBeDisabled()
  await expectAccessible(page)
  await page.getByRole('radio', { name: 'Movie Time' }).press('Space')
  await button(page, 'Done').press('Enter')
  await expect(button(page, 'Movie Time')).toBeVisible()
  // The platform carries out the request but its reply is cut off. The page must find out that the
  // automation exists and report it as saved.
  platform.addFault({ on: create, cutOff: true, times: 1 })
  await button(page, 'Done').press('Enter')
  await expect(page.getByText('Automation saved')).toBeVisible()
  await expect(
    button(page, 'Play Movie Time When Living Room temperature is above 29° → Play Movie Time'),
  ).toBeVisible()
  // 29 °C is 84.2 °F, and the request carries the whole number 84, which the card shows as 29°
  // again. The single element proves that the lost reply did not lead to a second POST.
  expect(bodies(platform, create)).toMatchObject([
    {
      name: 'Heat wave',
      device_attribute_causes: [{ device_id: LIVING_ROOM, attribute: 'current_temp', operator: '>', value: '84' }],
      device_attribute_effects: [],
      scene_effects: [{ scene_id: 702 }],
    },
  ])
})

test('edits outlive a refusal, are left only by a yes, and are sent once', async ({ page, platform, context }) => {
  await openAutomations(page)
  await stored(page).tap()
  // Nothing has been changed yet, so there is nothing to save.
  await expect(button(page, 'Done')).toHaveCount(0)
  await button(page, /^Name/).tap()
  await page.getByRole('textbox', { name: 'Name' }).fill('Lights')
  await page.keyboard.press('Enter')

  // The delay of 1.5 seconds leaves time to tap Back while the save is still on its way. The
  // refusal then arrives with the question already open.
  platform.addFault({ on: update, status: 422, delay: 1500, times: 1 })
  // Counted before the save, so that the poll below notices the reading that follows the refusal.
  // The question has to survive that reading too, since its Yes is tapped afterwards.
  const reads = platform.received({ on: read }).length
  await button(page, 'Done').tap()
  await button(page, 'Back').tap()
  await expect(button(page, 'Yes')).toBeVisible()
  await expect(page.getByText('Error updating automation')).toBeVisible()
  await expect.poll(() => platform.received({ on: read }).length).toBeGreaterThan(reads)
  await button(page, 'Yes').tap()
  await stored(page).tap()

  // This removes the one trigger. Done disappears because an automation without a trigger can't be
  // saved, and the focus needs a new place because the pressed button is gone.
  await button(page, 'Delete Front Door').press('Enter')
  await expect(button(page, 'Done')).toHaveCount(0)
  await expect(button(page, 'Add automation trigger')).toBeFocused()
  await button(page, 'Add automation trigger').tap()
  await button(page, 'Bedroom Lamp').tap()
  await button(page, 'On').tap()
  // The second click would hit the button that saves the whole.
  await button(page, 'Done').dblclick()
  await expect(button(page, /^Bedroom Lamp/)).toBeVisible()
  // Still just the refused save from above, so the second click of the double click did not save
  // anything.
  expect(platform.received({ on: update })).toHaveLength(1)

  await context.setOffline(true)
  // On the page below.
  await expect(page.getByText("You're offline").last()).toBeAttached()
  // The edit stays on the page while the attempt is turned down, and can be saved once the network
  // is back.
  await button(page, 'Done').tap()
  await expect(page.getByText('Not available while offline')).toBeVisible()
  await context.setOffline(false)
  await expect(page.getByText('Not available while offline')).toBeHidden()

  // Slow, and then lost.
  platform.addFault({ on: update, delay: 1500, cutOff: true, times: 1 })
  await button(page, 'Done').dblclick()
  // While the save is under way the automation can't be edited, or a change could be missing from
  // what was sent.
  await expect(button(page, /^Name/)).toBeDisabled()
  await expect(page.getByText('Automation updated')).toBeVisible()
  // Turning on this lamp is stored as a level, so the card speaks of 100% and not of On.
  await expect(button(page, /^Lights when I come home When Bedroom Lamp level Is 100%/)).toBeVisible()
  // The refused save and the one whose reply got lost. Neither the attempt without network nor the
  // second click adds a request.
  expect(platform.received({ on: update })).toHaveLength(2)
})

test('what has left the home is taken out of an automation, which can then be saved', async ({ page, platform }) => {
  const unit = platform.world.units.find(({ id }) => id === units.everything)
  const effect = { attribute: 'on', target_state: 'true' }
  // An id that no device of the unit has.
  const gone = 99
  // Gives the automation one missing trigger, one missing outcome and one outcome that still
  // works, hence the two entries that can't be found.
  Object.assign(unit?.automations[0] ?? {}, {
    device_attribute_causes: [{ device_id: gone, attribute: 'on', operator: '==', value: 'true' }],
    device_attribute_effects: [gone, KITCHEN].map((device_id) => ({ device_id, ...effect })),
  })
  await openAutomations(page)
  await stored(page).tap()
  const missing = button(page, 'Delete: Device not found')
  await expect(missing).toHaveCount(2)
  await expectAccessible(page)
  // The last of the two is the outcome. Its button vanishes with it, so the focus moves to the
  // button that adds another.
  await missing.last().press('Enter')
  await expect(button(page, 'Add an Outcome')).toBeFocused()
  // The missing trigger is not deleted by hand: choosing Hallway takes its place, which brings the
  // count to 0.
  await button(page, 'Add automation trigger').tap()
  await button(page, 'Hallway').tap()
  await button(page, 'Done').tap()
  await expect(missing).toHaveCount(0)
  await button(page, 'Done').tap()
  await expect(page.getByText('Automation updated')).toBeVisible()
  // The array has to match in length, so the outcome with the missing device must not be sent
  // along.
  expect(bodies(platform, update)).toMatchObject([{ device_attribute_effects: [{ device_id: KITCHEN, ...effect }] }])
})

test('a save that is refused because a device has just left the home says why at once', async ({ page, platform }) => {
  await openAutomations(page)
  await stored(page).tap()
  await button(page, /^Name/).tap()
  await page.getByRole('textbox', { name: 'Name' }).fill('Lights later')
  await page.keyboard.press('Enter')
  // The page must have read the devices before one is taken away, otherwise it would know of the
  // loss before saving.
  await expect(button(page, /^Kitchen Lights/)).toBeVisible()
  // No fault is added here. The platform itself refuses the save, because an outcome names a
  // device that it no longer has.
  for (const unit of platform.world.units) unit.devices = unit.devices.filter(({ id }) => id !== KITCHEN)
  await button(page, 'Done').tap()
  await expect(page.getByText('Error updating automation')).toBeVisible()
  // The short timeout asks for a new reading right after the refusal, not at some later refresh.
  await expect(button(page, 'Delete: Device not found')).toBeVisible({ timeout: 1000 })
})

test('a scene or an automation that somebody else has just deleted is not shown as if it were there', async ({
  page,
  platform,
}) => {
  await openAutomations(page)
  // Pairs a card with the name of the list that holds it in the platform's world. The const
  // assertion keeps the pairs as tuples, so that both parts have their own type in the loop.
  const deleted = [
    [button(page, 'Press to edit Movie Time scene'), 'scenes'],
    [stored(page), 'automations'],
  ] as const
  for (const [card, list] of deleted) {
    await expect(card).toBeVisible()
    // Emptied after the card has been seen, so the tap lands on something the page still shows but
    // the platform has lost.
    for (const unit of platform.world.units) Object.assign(unit, { [list]: [] })
    await card.tap()
    await expect(page.getByText('This no longer exists')).toBeVisible()
    await button(page, 'Back').last().tap()
  }
})

test('a scene or an automation that cannot be read just then is not said to be gone', async ({ page, platform }) => {
  const unit = platform.world.units.find(({ id }) => id === units.everything)
  const [automation] = unit?.automations ?? []
  // The fault below spoils the first record alone. With a second automation the list still holds a
  // readable one, and the unreadable one could easily be taken for deleted.
  if (automation) unit?.automations.push({ ...automation, id: 99, name: 'Another' })
  await openAutomations(page)
  const unreadable = [
    [button(page, 'Press to edit Good Night scene'), 'scenes', 'device_states'],
    [stored(page), 'automations', 'device_attribute_effects'],
  ] as const
  for (const [card, list, member] of unreadable) {
    await expect(card).toBeVisible()
    // Sets one member of the first record to null in the replies to a reading of the list. Without
    // a count the fault lasts until it is cleared, so the first Try again fails as well and the
    // second one succeeds.
    platform.addFault({ on: `GET /v2/units/*/${list}`, change: { [`records.0.${member}`]: null } })
    await card.tap()
    await button(page, 'Try again').tap()
    await expect(page.getByText('This no longer exists')).toHaveCount(0)
    platform.clearFaults()
    await button(page, 'Try again').tap()
    await expect(button(page, /^Name/)).toBeVisible()
    await button(page, 'Back').last().tap()
  }
})

test('an automation whose scene could not be read says so, and reads it again', async ({ page, platform }) => {
  const unit = platform.world.units.find(({ id }) => id === units.everything)
  // Leaves a scene as the sole outcome. Scene 702 is Movie Time, whose name can be shown only once
  // the scenes have been read.
  Object.assign(unit?.automations[0] ?? {}, { device_attribute_effects: [], scene_effects: [{ scene_id: 702 }] })
  platform.addFault({ on: `GET /v2/units/${units.everything}/scenes`, status: 422 })
  await openAutomations(page)
  await stored(page).tap()
  // The fault lasts until it is cleared, so the wait can be long without the scenes arriving in
  // the meantime.
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 30_000 })
  platform.clearFaults()
  await button(page, 'Try again').tap()
  await expect(button(page, 'Movie Time')).toBeVisible()
})

test('an automation that is opened right after a save is the saved one', async ({ page, platform }) => {
  await openAutomations(page)
  await stored(page).tap()
  await button(page, /^Name/).tap()
  await page.getByRole('textbox', { name: 'Name' }).fill('Lights when I come home late')
  await page.keyboard.press('Enter')
  // From here on a reading takes a minute, longer than the test waits. The new name can therefore
  // come only from the save itself, not from a fresh list.
  platform.addFault({ on: read, delay: 60_000 })
  await button(page, 'Done').tap()
  await expect(page.getByText('Automation updated')).toBeVisible()
  await stored(page).tap()
  await expect(button(page, 'Name Lights when I come home late')).toBeVisible()
})

test('an automation is deleted once the resident is sure, also when the reply gets lost', async ({
  page,
  platform,
}) => {
  await openAutomations(page)
  await stored(page).tap()
  // The first attempt is refused, after which the automation must still be there to be deleted
  // again.
  platform.addFault({ on: remove, status: 422, times: 1 })
  await button(page, 'Delete this Automation').tap()
  await expectAccessible(page)
  await button(page, 'Confirm').tap()
  await expect(page.getByText('Error deleting automation')).toBeVisible()
  // This time the platform deletes the automation and the reply is lost, which the page must
  // report as a success.
  platform.addFault({ on: remove, cutOff: true, times: 1 })
  await button(page, 'Delete this Automation').tap()
  await button(page, 'Confirm').tap()
  await expect(page.getByText('Automation deleted')).toBeVisible()
  await expect(button(page, /^No Automations set up yet/)).toBeVisible()
  // One refused and one lost, with no third request to make up for the lost reply.
  expect(platform.received({ on: remove })).toHaveLength(2)
})

test('a home with neither scenes nor automations says what they are for, page by page', async ({ page, platform }) => {
  for (const unit of platform.world.units) Object.assign(unit, { scenes: [], automations: [] })
  // Brings a banner with a Dismiss button onto the page, so the two explanations have to do with
  // less room.
  platform.addNotification({
    resident_id: residents.ben.id,
    unit_id: units.everything,
    event_type: 'away_mode_disabled',
    custom_data: { device_type: 'thermostat', caused_by: null },
  })
  await openAutomations(page)
  await expect(button(page, 'Dismiss')).toBeVisible()
  await expect(page.getByText('Scenes: One tap for many devices')).toBeInViewport()
  await expect(page.getByText('Automate your home')).not.toBeInViewport()
  await expectAccessible(page)
  // The explanations lie side by side, and the arrow key turns to the second one. The ratio of 1
  // asks for its text to be in view completely, not just by an edge.
  await page.getByRole('group', { name: 'Automations' }).press('ArrowRight')
  await expect(page.getByText('Automate your home')).toBeInViewport({ ratio: 1 })
})

test('an automation belongs to the unit in which it was begun, also when a notification leads to another one', async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').tap()
  await openTab(page)
  await addAutomation(page, 'Welcome')
  // Leads to another unit while the automation has a name but no trigger yet. Back then has to
  // return to it as it was.
  await openNotification(page, units.devices)
  await button(page, 'Back').tap()
  await button(page, 'Hallway').tap()
  await button(page, 'Done').tap()
  await button(page, 'Play a Scene').tap()
  await page.getByRole('radio', { name: 'Movie Time' }).tap()
  await button(page, 'Done').tap()
  // Without a trigger it is unfinished, but going back from its name loses nothing.
  await button(page, 'Delete Hallway').press('Enter')
  // Opens the name and leaves it unchanged. The scene chosen before must still be there, which the
  // request at the end confirms.
  await button(page, /^Name/).tap()
  await button(page, 'Back').tap()
  await button(page, 'Add automation trigger').tap()
  await button(page, 'Hallway').tap()
  await button(page, 'Done').tap()
  await button(page, 'Done').tap()
  await expect(page.getByText('Automation saved')).toBeVisible()
  // The pattern contains the id of the unit in which the automation was begun. A request for the
  // unit of the notification would not match, and the array would be empty.
  expect(bodies(platform, create)).toMatchObject([{ name: 'Welcome', scene_effects: [{ scene_id: 702 }] }])
})
