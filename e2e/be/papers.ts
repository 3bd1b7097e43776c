import type { Page } from '@playwright/test'
import { button, textsOf } from '../harness'
import { pickFile, type SampleFile } from '../harness/papers'

const nl = textsOf('be', 'nl')

/** In the open picker. */
export async function chooseFile(page: Page, file: SampleFile) {
  await page
    .getByRole('tab', { name: nl('commonMobile:documentPicker.document.tab') })
    .last()
    .click()
  await pickFile(page, file, new RegExp(nl('commonMobile:documentPicker.document.choose')))
}

export const confirmPaper = (page: Page) => button(page, nl('app:documentUpload.confirmButton')).click()

/** Presses a slot's card and fills it with a file, in Dutch. */
export async function addPaper(page: Page, card: string | RegExp, file: SampleFile) {
  await button(page, card).click()
  await chooseFile(page, file)
  await confirmPaper(page)
}
