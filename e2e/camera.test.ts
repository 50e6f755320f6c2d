import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const DOORBELL = 61
const LOCK = 2001

test('a camera that the resident has put on the dashboard leads to its pictures, and leaves by its menu', async ({
  page,
  platform,
}) => {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  const widget = (type: string, id: number) => ({ category: 'smart_home_devices', type, data: { id } })
  const widgets = [widget('ring_device', DOORBELL), widget('device', LOCK)]
  home?.preferences.set(residents.ben.id, {
    version: 3,
    last_updated: new Date().toISOString(),
    dashboard: { primaryWidgets: [], scenes: [], widgets },
  })
  await openSignedIn(page, residents.ben)
  const card = page.getByRole('group', { name: 'Front Door' }).filter({ hasText: 'Live View' })
  await expect(card.getByText('Online')).toBeVisible()
  await expectAccessible(page)

  const reads = () => platform.received({ on: `GET /v1/ring/devices/${DOORBELL}` }).length
  const before = reads()
  await card.getByRole('button', { name: 'Live View' }).tap()
  await page.goBack()
  await expect.poll(reads).toBeGreaterThan(before)

  await card.getByRole('button', { name: 'Front Door Menu' }).press('Enter')
  await expect(page.getByText('88% Battery')).toBeVisible()
  await page.getByRole('menuitem', { name: 'Remove from Dashboard' }).press('Enter')
  await expect(page.getByText('Removed from dashboard')).toBeVisible()
  await expect(card).toBeHidden()
})
