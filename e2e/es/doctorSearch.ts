import type { Page } from '@playwright/test'
import { button, textsOf } from '../harness'

const t = textsOf('es', 'es')

/** On the screen or the sheet that asks where to look. */
export async function choosePlace(page: Page, name: string) {
  await page
    .getByRole('searchbox', { name: t('app:locationSelection.placeholder') })
    .last()
    .fill(name)
  await button(page, new RegExp(`^${name}.*España$`)).click()
}

export async function chooseTimes(page: Page, times: ('morning' | 'afternoon' | 'evening')[]) {
  await button(page, t('app:time'), { exact: true }).click()
  const sheet = page.getByRole('dialog', { name: t('app:time_preference') })
  for (const time of times) await sheet.getByRole('switch', { name: t(`app:filter_${time}`) }).click()
  await sheet.getByRole('button', { name: /^Ver \d|^Aplicar/ }).click()
  await sheet.waitFor({ state: 'hidden' })
}
