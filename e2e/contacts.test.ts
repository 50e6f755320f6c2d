import type { Page } from '@playwright/test'
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const READ_CONTACTS = 'android.permission.READ_CONTACTS'

const person = (id: string, givenName: string, familyName: string, numbers: string[], addresses: string[]) => ({
  id,
  displayName: `${givenName} ${familyName}`,
  givenName,
  familyName,
  phoneNumbers: numbers.map((number, index) => ({ label: 'mobile', number, isDefault: index === 1 })),
  emailAddresses: addresses.map((email) => ({ label: 'home', email })),
})

const contacts = [
  person('7', 'Rosa', 'Zamora', ['(201) 555-0111', '(201) 555-0122'], ['rosa@example.com']),
  person('8', 'Álvaro', 'Ibáñez', ['(201) 555-0133'], []),
  person('9', 'Bea', 'Lund', ['(201) 555-0144'], ['bea@example.com']),
]

const done = (page: Page) => button(page, 'Done').last().click()

/** The form for a guest for good, on a phone that answers as given. */
async function openForm(page: Page, answers: object) {
  await page.addInitScript((given) => Object.assign(window, { phone: { answers: given } }), answers)
  await openSignedIn(page, residents.ben)
  await button(page, 'Access, tab').click()
  await button(page, 'Create Guest Access Code').click()
  await button(page, /^Permanent/).click()
}

const grant = (page: Page) =>
  page.evaluate(
    (name) => void Object.assign(window.phone?.answers ?? {}, { permissions: { [name]: 'granted' } }),
    READ_CONTACTS,
  )

const field = (page: Page, name: string) => page.getByRole('textbox', { name })

test('a guest is taken from the address book into the open form, with the chosen number', async ({ page }) => {
  await openForm(page, { contacts })
  await button(page, 'Learn More').press('Enter')
  await expect(page.getByRole('dialog')).toHaveAccessibleDescription(/^When you allow/)
  await page.keyboard.press('Escape')
  await button(page, 'Import Contacts').first().click()
  await expect(page.getByText(/^You must grant/)).toBeVisible()
  await grant(page)
  await button(page, 'Import Contacts').last().click()
  await expect(page.getByText(/^You must grant/)).toBeHidden()
  await page.getByRole('checkbox', { name: 'Rosa Zamora' }).click()
  await page.getByRole('checkbox', { name: 'Álvaro Ibáñez' }).click()
  await expectAccessible(page)
  await done(page)

  // The second time the imported ones come first.
  await button(page, 'Import Contacts').last().click()
  await expect(page.getByRole('radio')).toHaveCount(2)
  await done(page)
  await expect(page.getByText('Select one contact to import')).toBeVisible()
  await page.getByRole('radio', { name: 'Rosa Zamora' }).click()
  await expect(page.getByRole('radio', { name: '0122' })).toBeChecked()
  await page.getByRole('radio', { name: '0111' }).click()
  await button(page, 'Select').click()
  await expect(page.getByRole('radio', { name: 'Rosa Zamora' })).toBeChecked()
  await expect(page.getByText('Select one contact to import')).toBeHidden()
  await expectAccessible(page)
  await done(page)

  await expect(field(page, 'First Name')).toHaveValue('Rosa')
  await expect(field(page, 'Last Name')).toHaveValue('Zamora')
  await expect(field(page, 'Phone')).toHaveValue(/555.0111/)
  await expect(field(page, 'Email')).toHaveValue('rosa@example.com')
  await expect(field(page, 'First Name')).toHaveCount(1)
})

test('contacts are found by number, and deleted by key and in their drawer', async ({ page }) => {
  await openForm(page, { permissions: { [READ_CONTACTS]: 'granted' }, contacts })
  await button(page, 'Import Contacts').last().click()
  for (const { displayName } of contacts) await page.getByRole('checkbox', { name: displayName }).click()
  await done(page)
  await button(page, 'Import Contacts').last().click()

  await page.getByRole('searchbox').fill('5550133')
  await expect(page.getByRole('radio')).toHaveCount(1)
  await button(page, 'Delete Álvaro Ibáñez').press('Enter')
  await expect(page.getByRole('radio')).toHaveCount(0)
  await page.getByRole('searchbox').fill('')
  await expect(page.getByRole('radio')).toHaveCount(2)

  await page.getByRole('radio', { name: 'Rosa Zamora' }).press('Space')
  await expect(page.getByRole('dialog').getByText('Rosa Zamora')).toBeFocused()
  await button(page, 'Delete Contact').press('Enter')
  await expect(page.getByRole('radio', { name: 'Rosa Zamora' })).toHaveCount(0)
  await expect(page.getByRole('radio', { name: 'Bea Lund' })).toBeFocused()
})

test('without the permission the resident is led to the settings, and a book that can’t be read costs nothing', async ({
  page,
}) => {
  await openForm(page, {})
  await button(page, 'Import Contacts').last().click()
  await expect(page.getByText('You must grant contact permissions in order to import contacts')).toBeVisible()
  await button(page, 'Open Settings').click()
  const asked = () => page.evaluate(() => window.phone?.asked?.map(({ call }) => call))
  expect(await asked()).toContain('permissions.openSettings')

  await grant(page)
  await button(page, 'Import Contacts').last().click()
  await expect(page.getByText('Error importing contacts')).toBeVisible()
  await expect(button(page, 'Done')).toHaveCount(0)
  await page.evaluate((given) => Object.assign(window.phone?.answers ?? {}, { contacts: given }), contacts)
  await button(page, 'Try again').click()
  await expect(page.getByRole('checkbox')).toHaveCount(contacts.length)
})
