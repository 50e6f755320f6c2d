/*
 * Drives the uploads sketch in a browser through its three fields: one for several papers, one for
 * a single file and a disabled one. Files go in by the file chooser or by a drag, and the tests
 * then read the status element, which lists the papers held by the form, or the alerts and dialogs
 * that explain a refusal. Within a test the steps build on each other, as every choice adds to
 * what the field already holds. Focus is checked along the way, since the keyboard steps press
 * whatever has it.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { chooseFiles, dragFiles } from '../e2e/files'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

// The second test makes requests fail on purpose, and the browser logs this message for them.
test.use({ expectedErrors: [/Failed to load resource/] })

/**
 * Sizes are in units of 1024 bytes: 1025 gives 1,049,600 bytes, just over the 1,048,576 of 1 MB.
 */
const paper = (name: string, kilobytes = 1) => ({ name, mimeType: '', buffer: Buffer.alloc(kilobytes * 1024) })

test('documents are chosen and dropped, and one is removed after a question', async ({ page }) => {
  await page.setViewportSize({ width: 1000, height: 900 })
  await openSketch(page, 'uploads')
  const papers = page.getByRole('group', { name: 'Papers' })
  const held = page.getByRole('status')
  await chooseFiles(page, papers.getByRole('button', { name: 'Browse to add files' }), paper('my lease.pdf'))
  // The sketch prints the last part of each URL's path, so a space shows as `%20`, and several
  // names follow each other without a gap.
  await expect(held).toHaveText('my%20lease.pdf')
  await expect(papers.getByText('my lease.pdf')).toBeVisible()
  const add = papers.getByRole('button', { name: 'ADD FILES' })
  await expect(add).toBeFocused()

  const invitation = papers.getByText('Drop your files here')
  await add.dispatchEvent('dragenter')
  await expect(invitation).toBeVisible()
  // So fast that the drag met nothing but the button.
  await add.evaluate((button) =>
    button.dispatchEvent(new DragEvent('dragleave', { bubbles: true, relatedTarget: document.body })),
  )
  await expect(invitation).toBeHidden()
  // The files hover until the returned function lets them go, so the invitation can be checked in
  // between. `Keys.PDF` shows that the accepted endings match in capitals too.
  const drop = await dragFiles(page, papers, paper('rules.docx'), paper('Keys.PDF'))
  await expect(invitation).toBeVisible()
  await drop()
  await expect(held).toHaveText('my%20lease.pdfrules.docxKeys.PDF')
  await expect(invitation).toBeHidden()
  await expectAccessible(page)

  const remove = papers.getByRole('button', { name: 'Remove rules.docx' })
  await remove.press('Enter')
  await expect(papers.getByRole('button', { name: 'Cancel' })).toBeFocused()
  await expectAccessible(page)
  // Cancel has the focus, so this Enter declines and the focus returns to the remove button. The
  // next Enter therefore asks the same question again.
  await page.keyboard.press('Enter')
  await expect(remove).toBeFocused()
  await page.keyboard.press('Enter')
  // Without `exact`, the name would also match the button "Remove rules.docx".
  await papers.getByRole('button', { name: 'Remove', exact: true }).press('Enter')
  await expect(held).toHaveText('my%20lease.pdfKeys.PDF')
  // The button that had opened the question is gone with its file, so the focus needs another
  // place.
  await expect(add).toBeFocused()
})

test('what can’t be attached is told, leaves the rest alone, and the next try works', async ({ page, platform }) => {
  await openSketch(page, 'uploads', { spanish: true, dark: true })
  const papers = page.getByRole('group', { name: 'Papers' })
  const held = page.getByRole('status')
  const lease = paper('lease.pdf')
  // With nothing held yet, the refusal is expected in a dialog. Once a file is held, the tests
  // look for an alert inside the field instead.
  await chooseFiles(page, papers.getByRole('button', { name: 'Buscar archivos' }), paper('photo.png'))
  const dialog = page.getByRole('dialog', { name: 'Error' })
  await expect(dialog).toContainText('Tipo de archivo no válido. Inténtalo de nuevo')
  await dialog.getByRole('button').click()
  await chooseFiles(page, papers.getByRole('button', { name: 'Buscar archivos' }), lease)
  await expect(held).toHaveText('lease.pdf')

  const add = papers.getByRole('button', { name: 'AGREGAR ARCHIVOS' })
  const alert = papers.getByRole('alert')
  // One file that is too large turns down the whole choice: the loop below still finds `lease.pdf`
  // alone, without `plan.pdf`.
  await chooseFiles(page, add, paper('plan.pdf'), paper('large.pdf', 1025))
  await expect(alert).toContainText('El archivo es demasiado grande. El tamaño máximo es de 1 MB')
  for (const fault of [
    { on: 'POST /base/', status: 500 },
    { on: 'POST /base/', cutOff: true },
    { on: 'GET /info/', cutOff: true },
  ]) {
    // With `times: 1` a fault is meant for a single request, so it doesn't spill over into the
    // next round.
    platform.addFault({ ...fault, times: 1 })
    await chooseFiles(page, add, paper('plan.pdf'))
    await expect(alert).toContainText('Algo salió mal. Inténtalo de nuevo')
    await expect(papers.getByRole('progressbar')).toBeHidden()
    await expect(held).toHaveText('lease.pdf')
  }
  await expectAccessible(page)
  // The same file as in the failed rounds, now with no fault set: it is added, and the old alert
  // goes away.
  await chooseFiles(page, add, paper('plan.pdf'))
  await expect(held).toHaveText('lease.pdfplan.pdf')
  await expect(alert).toBeHidden()
})

test('in a long list, what came last is in sight, and so is why a file was refused', async ({ page }) => {
  await openSketch(page, 'uploads')
  const papers = page.getByRole('group', { name: 'Papers' })
  // Named `0.pdf` to `6.pdf`, so `6.pdf` is the last. A ratio of 1 asks for the whole element to
  // be in view, not just its edge.
  const many = Array.from({ length: 7 }, (_, index) => paper(`${index}.pdf`))
  await chooseFiles(page, papers.getByRole('button', { name: 'Browse to add files' }), ...many)
  await expect(papers.getByText('6.pdf')).toBeInViewport({ ratio: 1 })
  await chooseFiles(page, papers.getByRole('button', { name: 'ADD FILES' }), paper('photo.png'))
  await expect(papers.getByRole('alert')).toBeInViewport({ ratio: 1 })
})

test('a field for one file takes no second, and a disabled one none at all', async ({ page }) => {
  await openSketch(page, 'uploads')
  const form = page.getByRole('group', { name: 'Form' })
  await chooseFiles(page, form.getByRole('button', { name: 'Browse to add files' }), paper('entry.txt'))
  await expect(form.getByText('entry.txt')).toBeVisible()
  // This field isn't `multiple`, so with `entry.txt` in it a second file is refused, not swapped
  // in.
  await chooseFiles(page, form.getByRole('button', { name: 'ADD FILE' }), paper('other.txt'))
  await expect(form.getByRole('alert')).toContainText("You've reached the maximum amount of files")
  await form.getByRole('button', { name: 'Dismiss' }).click()
  await expect(form.getByRole('alert')).toBeHidden()

  const signed = page.getByRole('group', { name: 'Signed' })
  await signed.scrollIntoViewIfNeeded()
  await (
    await dragFiles(page, signed, paper('entry.txt'))
  )()
  await expect(signed.getByRole('button', { name: 'Browse to add files' })).toBeDisabled()
  await expect(signed.getByText('No file added')).toBeVisible()

  // `dispatchEvent` returns false when a listener has prevented the default of a cancelable event.
  // Here that means the page has kept the browser from opening the file.
  const isLeftToBrowser = await page.evaluate(() => {
    const dataTransfer = new DataTransfer()
    dataTransfer.items.add(new File([], 'entry.txt'))
    return document.body.dispatchEvent(new DragEvent('drop', { dataTransfer, bubbles: true, cancelable: true }))
  })
  expect(isLeftToBrowser, 'a file dropped beside the fields would be opened in place of the app').toBe(false)
})
