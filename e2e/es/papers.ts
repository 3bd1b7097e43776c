import type { Page } from '@playwright/test'
import { button, textsOf } from '../harness'
import { pickFile, type SampleFile } from '../harness/papers'

const t = textsOf('es', 'es')

export const openSource = (page: Page, source: 'camera' | 'document') =>
  page
    .getByRole('tab', { name: t(`commonMobile:documentPicker.${source}.tab`) })
    .last()
    .click()

/** In the open picker, in Spanish. */
export async function chooseFile(page: Page, file: SampleFile) {
  await openSource(page, 'document')
  await pickFile(page, file, new RegExp(t('commonMobile:documentPicker.document.choose')))
}

export async function photograph(page: Page) {
  await openSource(page, 'camera')
  await button(page, t('commonMobile:documentPicker.camera.take')).click()
}

/** The row whose words begin so, whatever emoji stands before them. */
export const row = (page: Page, words: string) => button(page, new RegExp(`^\\P{L}*${words}`, 'u'))
