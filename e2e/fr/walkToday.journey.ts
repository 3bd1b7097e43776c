import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { healthTab } from '../harness/clinic'
import { pressEscape } from '../harness/keyboard'
import { stepsToday } from '../harness/walk'

const fr = textsOf('fr', 'fr')
const [camille, malik] = [member(101), member(140)]
const STEPS = 'kivomobile://walk/steps'
const SEND = '/users/101/send_async_message_to_intercom'

const widget = (page: Page, text: string | RegExp) =>
  button(page, text).filter({ hasText: fr('walkingChallenge:widgetCard.yourProgressForToday') })
const period = (page: Page, name: 'yesterday' | 'total') =>
  page.getByRole('tab', { name: fr(`walkingChallenge:stepsScreen.activity.categories.${name}`) })

test('a walker’s card leads to her steps of today and of every period, which go on counting', async ({
  app,
  page,
}) => {
  const asked: string[] = []
  page.on('request', (request) => request.url().includes('/gamification/') && asked.push(request.url()))
  await app.outside() // the samples are dated by the real day
  await page.clock.install({ time: new Date().setHours(12, 0, 0, 0) })
  const release = await app.hold({ path: '/insurance_profiles/*/care_events_public' })
  await app.openAs(camille, { language: 'fr' })
  await expect(button(page, fr('app:insuranceActions.quote.title'))).toBeVisible()
  expect(asked).toEqual([])
  await release()

  await healthTab(page, fr).click()
  await button(page, fr('walkingChallenge:widgetCard.progressionInaccessible')).click()
  await button(page, fr('walkingChallenge:authorizationScreen.cta')).click()
  const allow = fr('walkingChallenge:authorizationRationale.buttonPositive')
  await page.getByRole('alertdialog').getByRole('button', { name: allow }).click()

  await expect(stepsToday(page, '6 240')).toBeVisible()
  await expect(shown(page, fr('walkingChallenge:stepsScreen.unableToAccessSteps'))).toBeHidden()
  await expect(page.getByRole('img', { name: '4 jours d’affilée' })).toBeVisible()
  await expect(button(page, /Ligue Lumen/)).toContainText('3 / 7')
  await period(page, 'yesterday').click()
  await expect(shown(page, '9 812')).toBeVisible()
  await period(page, 'total').click()
  await expect(shown(page, '197 320')).toBeVisible()
  await app.expectAccessible()

  await page.request.post('/local/phone/steps', { data: { steps: 1000 }, failOnStatusCode: true })
  await expect(async () => {
    await page.clock.runFor(20_000)
    await expect(stepsToday(page, '7 240')).toBeVisible({ timeout: 1000 })
  }).toPass()
  await goBack(page)
  await expect(widget(page, /7 240/)).toBeVisible()
})

test('a part that can’t be loaded is asked for again, and the rest of the page stands', async ({
  app,
  page,
}) => {
  await app.stayInToday()
  await app.store('browser:stepAccess', 'granted')
  await app.fault({ path: '/gamification/walking_challenge/streaks', status: 404, times: 1 })
  await app.openAs(camille, { language: 'fr', link: STEPS })
  await expect(shown(page, fr('commonMobile:sectionNotLoaded'))).toBeVisible()
  await expect(stepsToday(page, '6 240')).toBeVisible()
  await button(page, fr('app:cta.retry')).click()
  await expect(page.getByRole('img', { name: '4 jours d’affilée' })).toBeVisible()
  await expect(shown(page, fr('commonMobile:sectionNotLoaded'))).toBeHidden()
})

test('feedback stays typed until it was sent, and is sent once', async ({ app, page }) => {
  const WORDS = 'J’aimerais marcher avec mon équipe.'
  const sent: string[] = []
  page.on('request', (request) => request.url().endsWith(SEND) && sent.push(request.postData() ?? ''))
  const ask = button(page, fr('walkingChallenge:feedback.cta'))
  const message = page.getByRole('textbox', { name: fr('walkingChallenge:feedback.label') })
  const send = button(page, fr('walkingChallenge:feedback.send'))
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(camille, { language: 'fr', link: STEPS })
  await ask.click()
  await message.fill('   ')
  await expect(send).toBeDisabled()
  await message.fill(WORDS)
  await app.fault({ method: 'POST', path: SEND, status: 400, times: 1 })
  await send.click()
  await expect(shown(page, fr('walkingChallenge:feedback.failed'))).toBeVisible()
  await pressEscape(page)
  await expect(message).toBeHidden()

  await ask.click()
  await expect(message).toHaveValue(WORDS)
  await app.expectAccessible()
  await pressTwice(send)
  await expect(shown(page, fr('walkingChallenge:feedback.thankYou'))).toBeVisible()
  expect(sent).toHaveLength(2)
  expect(sent[1]).toContain(WORDS)
  await ask.click()
  await expect(message).toHaveValue('')
})

test('before the launch a card counts the days, and another invites until it is sent away', async ({
  app,
  page,
}) => {
  await app.stayInToday()
  await page.request.post('/local/fr/members/140/switches/walk-launch-soon', { failOnStatusCode: true })
  const release = await app.hold({ path: '/gamification/walking_challenge/eligibility' })
  await app.openAs(malik, { language: 'fr' })
  await healthTab(page, fr).click()
  const title = fr('walkingChallenge:availableHomeCard.letsWalk.title', { firstName: 'Malik' })
  const invitation = heading(page, title)
  await expect(invitation).toBeVisible()
  const placeBefore = await invitation.boundingBox()
  await release()
  const countdown = button(page, /^Défi marche chez Atelier Lumen.*6 jours/)
  await expect(countdown).toBeVisible()
  expect(await invitation.boundingBox(), 'a late card pushes nothing away').toEqual(placeBefore)
  await countdown.click()
  await expect(heading(page, /^Le défi marche commence/)).toBeVisible()
  await goBack(page)

  await button(page, fr('walkingChallenge:availableHomeCard.letsWalk.cta'), { exact: true }).click()
  await expect(heading(page, /^Le défi marche commence/)).toBeVisible()
  await goBack(page)
  await button(page, fr('walkingChallenge:availableHomeCard.dismiss', { title })).click()
  await expect(invitation).toBeHidden()
  await expect(countdown).toBeVisible()
})
