import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'

const nl = textsOf('be', 'nl')
const LIBRARY = 'app:meditationAndBreathingExercises'
const LINK = 'zadizizavedi://meditation-and-breathing-exercise?exercise_id='

const library = (page: Page) => heading(page, nl(`${LIBRARY}.title`))
const start = (page: Page) => button(page, nl(`${LIBRARY}.start`), { exact: true })

test('a meditation that is heard to its end leads back to its introduction', async ({ app, page }) => {
  // Otherwise the tab first shows its notice about health data.
  await page.request.post('/local/be/members/2101/consent')
  await app.openAs(member(2101), { language: 'nl' })
  await page.getByRole('tab', { name: nl('app:tabIconLabelHealth') }).click()

  await app.fault({ path: '/outside/content', status: 400, times: 1 })
  await button(page, nl('app:healthTab.meditationAndBreathingExercises.cta.title')).click()
  await button(page, nl('app:cta.retry')).click()
  await button(page, 'Een korte pauze').click()
  await start(page).click()

  await button(page, nl('player:play')).click()
  await expect(button(page, nl('player:pause'))).toBeVisible()
  const forward = button(page, nl('player:forward', { seconds: 10 }))
  await forward.click()
  await forward.click()
  await expect(shown(page, nl(`${LIBRARY}.toastMessage`))).toBeVisible()
  await expect(start(page)).toBeVisible()
  await goBack(page)
  await expect(library(page)).toBeVisible()

  const reported = async () =>
    (await app.outside('segment'))
      .map(({ body }) => body as { event?: string; properties?: { category?: string } })
      .filter(({ properties }) => properties?.category === 'Op adem komen')
      .map(({ event }) => event?.replace('meditation_breathing_exercise_', ''))
  await expect.poll(reported).toEqual(['cta_start_clicked', 'started', 'done'])
})

test('a link opens the introduction of its exercise once, and Back leads to the library', async ({
  app,
  page,
}) => {
  await app.openAs(member(2101), { language: 'nl' })
  await expect(page.getByRole('tab', { name: nl('app:tabIconLabelHealth') })).toBeVisible()
  await follow(page, `${LINK}b-2`)
  await expect(heading(page, 'Eén ademhaling')).toBeVisible()
  await goBack(page)
  await expect(library(page)).toBeVisible()

  await follow(page, `${LINK}unknown`)
  await expect(shown(page, nl('commonMobile:errorScreen.gone'))).toBeVisible()
  await goBack(page)
  await button(page, 'Vierkante ademhaling').click()
  await expect(start(page)).toBeVisible()
})
