import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'

test.use({ locale: 'es-ES', timezoneId: 'Europe/Madrid' })

const t = textsOf('es', 'es')
const LINK = 'dorererodode://meditation-and-breathing-exercise?exercise_id='
const ALL = [
  'Respiración cuadradaRespiración · 4 min',
  'Una respiraciónRespiración · 1 min',
  'SoltarMeditación · 12 min',
  'Una pausa cortaMeditación · 1 min',
  'SoltarMeditación · 12 min',
]

const rows = (page: Page) => page.getByRole('button', { name: /\smin$/ })
const psychology = (page: Page) => heading(page, t('app:medicalSpecialty.64000'))

test('the tab lists all exercises, and those for sleep; a link opens one of them there', async ({
  app,
  page,
}) => {
  await app.openAs(member(6107), { language: 'es' })
  await page.getByRole('tab', { name: t('app:tabIconLabelWellbeing') }).click()
  await expect(rows(page)).toHaveText(ALL)
  await button(page, 'Sueño').click()
  await expect(rows(page)).toHaveText([ALL[2]!, ALL[4]!])

  await follow(page, `${LINK}b-1`)
  await expect(heading(page, 'Respiración cuadrada')).toBeVisible()
  await goBack(page)
  await expect(rows(page)).toHaveText([ALL[2]!, ALL[4]!])
  await follow(page, `${LINK}unknown`)
  await expect(shown(page, t('app:mind.library.unknownExercise'))).toBeVisible()
})

test('without that tab, a link plays its exercise above psychology, whatever was searched before', async ({
  app,
  page,
}) => {
  await app.openAs(member(6101), { language: 'es' })
  await button(page, 'Medicina general').click()
  await expect(heading(page, 'Medicina general')).toBeVisible()

  // This one lasts for minutes, so it can't end before Back is pressed.
  await follow(page, `${LINK}b-1`)
  await expect(heading(page, 'Respiración cuadrada')).toBeVisible()
  await goBack(page)
  await expect(psychology(page)).toBeVisible()
  await expect(rows(page)).toHaveText(ALL)

  await follow(page, `${LINK}b-2`)
  await expect(heading(page, 'Una respiración')).toBeVisible()
  await expect(psychology(page)).toBeVisible()
  await goBack(page)
  await expect(button(page, t('app:doctorSearchPlaceholder'))).toBeVisible()
})

test('a visitor finds the exercises too, and plays one', async ({ app, page }) => {
  await app.open({ country: 'es', language: 'es' })
  await button(page, t('app:landingDiscoverCta')).click()
  await button(page, 'Psicología').click()
  await expect(rows(page)).toHaveText(ALL)
  await app.expectAccessible()
  await button(page, 'Una respiración').click()
  await expect(heading(page, 'Una respiración')).toBeVisible()
  await expect(button(page, t('player:pause'))).toBeVisible()
  await expect(psychology(page)).toBeVisible()
})
