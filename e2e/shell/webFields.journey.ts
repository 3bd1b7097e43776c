import { button, expect, test } from '../harness'

test.beforeEach(({ app }) => app.open({ showcase: 'fields' }))

test('a web page’s date field completes, judges and translates what is typed', async ({ page }) => {
  // The app's own field has the same label, and comes first.
  const field = page.getByLabel('Day of admission').last()
  async function expectDay(text: string, reported: string) {
    await expect(field).toHaveValue(text)
    await expect(page.getByText(`Reported: ${reported}`)).toBeVisible()
  }

  await field.pressSequentially('12052023')
  await expectDay('12/05/2023', '2023-05-12')
  await page.getByLabel('English').check()
  await expectDay('2023/05/12', '2023-05-12')
  await page.getByLabel('French').check()

  await field.press('End')
  await field.press('Backspace')
  await expectDay('12/05/202', 'no date')
  await expect(page.getByText('La date n’est pas complète !')).toBeVisible()
  await field.pressSequentially('3')
  await expectDay('12/05/2023', '2023-05-12')

  // In the middle, the caret stays by what is typed.
  await field.evaluate((input: HTMLInputElement) => input.setSelectionRange(3, 5))
  await field.press('Backspace')
  await field.pressSequentially('11')
  await expectDay('12/11/2023', '2023-11-12')

  await field.clear()
  await field.pressSequentially('31022023')
  await expectDay('31/02/2023', 'no date')
  await expect(page.getByText('La date indiquée est invalide !')).toBeVisible()
})

test('a web page’s file zone lists each accepted file once, and leaves the others to the page', async ({
  page,
}) => {
  const zone = page.getByText('Drag and drop your files')
  async function drop(...names: string[]) {
    const files = await page.evaluateHandle((dropped) => {
      const transfer = new DataTransfer()
      for (const name of dropped) {
        const type = name.endsWith('.pdf') ? 'application/pdf' : 'text/plain'
        transfer.items.add(new File([name], name, { type, lastModified: 1 }))
      }
      return transfer
    }, names)
    await zone.dispatchEvent('drop', { dataTransfer: files })
  }

  await expect(button(page, 'Select files')).toBeEnabled()
  await drop('invoice.pdf', 'prescription.pdf')
  await expect(page.getByText('Files list (2)')).toBeVisible()
  await drop('invoice.pdf', 'notes.txt')
  await expect(page.getByRole('alert').filter({ hasText: 'notes.txt' })).toBeVisible()
  await expect(page.getByText('Files list (2)')).toBeVisible()

  await button(page, 'Delete this file').click()
  await expect(page.getByText('Files list (1)')).toBeVisible()
  await expect(page.getByText('prescription.pdf')).toBeHidden()
})
