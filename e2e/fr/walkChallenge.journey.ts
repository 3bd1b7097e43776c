/*
 * Plays the company's collective challenge in French as member 101, once while it runs and once
 * when it is over. Both tests enter through openByLink, which grants step access before it opens
 * the challenge's link. The steps of the first test share one session and must keep their order:
 * the gift refused in one step is the gift taken in the next, and Back is tried from where that
 * leaves her. Her berry counter tells whether a double press or a lost answer was paid twice.
 */
import type { Page } from '@playwright/test'
import {
  button,
  expect,
  goBack,
  heading,
  member,
  pressTwice,
  shown,
  test,
  textsOf,
  type Journey,
} from '../harness'
import { follow } from '../harness/arrivals'
import { browserBack } from '../harness/browserBack'

const fr = textsOf('fr', 'fr')
const CHALLENGE = 'walkingChallenge:collectiveChallenge'
const LINK = 'kivomobile://walk/challenge?code='

const goOn = (page: Page) => button(page, fr('walkingChallenge:common.continue')).click()
const place = (page: Page, name: string) => page.getByRole('img', { name })
const steps = (page: Page) => shown(page, fr('walkingChallenge:stepsScreen.weeklyLeague'))
const tabs = (page: Page) => page.getByRole('tab', { name: fr('app:tabs.profile') })

async function openByLink(app: Journey) {
  await app.store('browser:stepAccess', 'granted')
  await app.openAs(member(101), { language: 'fr', link: `${LINK}alpes` })
}

test('the company walks along one path, and each member takes its gifts once', async ({ app, page }) => {
  await openByLink(app)
  await test.step('the introduction leads to the path', async () => {
    await expect(heading(page, 'Traversons les Alpes ensemble')).toBeVisible()
    await app.expectAccessible()
    await goOn(page)
    for (const reached of ['Lyon, Départ', 'Annecy, 250 000 pas', 'Chamonix, 500 000 pas'])
      await expect(place(page, reached)).toBeVisible()
    await expect(place(page, 'Aoste, À 130 000 pas')).toBeVisible()
    await app.expectAccessible()
  })

  const gift = button(page, fr(`${CHALLENGE}.gift.open_other`, { count: 50 }))
  // Used up by one request, so the next press reaches the server. The steps add what goes wrong: a
  // status for a refusal, or a cut answer for a collection that was made without the app hearing
  // of it.
  const collect = { path: '/gamification/walk_collective_challenge/collect', times: 1 }
  await test.step('a gift that is refused says so, and stays', async () => {
    await app.fault({ ...collect, status: 400 })
    await gift.click()
    await expect(shown(page, fr(`${CHALLENGE}.gift.notCollected`))).toBeVisible()
  })
  await test.step('it is hers although the answer is lost, and once although she presses twice', async () => {
    await app.fault({ ...collect, cut: 'answer' })
    await pressTwice(gift)
    await expect(heading(page, '50 baies gagnées')).toBeVisible()
    await expect(place(page, 'Chamonix')).toBeVisible()
    await expect(gift).toBeHidden()
    // She had 640 berries, so one gift of 50 makes 690; a gift paid twice would show 740.
    await expect(button(page, '690 baies')).toBeVisible()
  })

  await test.step('Back leads out of the challenge, and the steps screen straight to the path', async () => {
    await goBack(page)
    await expect(tabs(page)).toBeVisible()
    await follow(page, 'kivomobile://walk/steps')
    await button(page, 'La traversée des Alpes').click()
    await expect(place(page, 'Chamonix')).toBeVisible()
    await goBack(page)
    await expect(steps(page)).toBeVisible()
  })
  await test.step('a link to another challenge says that it isn’t there', async () => {
    // Followed from the steps screen in the running app, so Back from the error page must lead
    // there.
    await follow(page, `${LINK}pyrenees`)
    await expect(shown(page, fr('commonMobile:errorScreen.gone'))).toBeVisible()
    await goBack(page)
    await expect(steps(page)).toBeVisible()
  })
})

test('what is left of a challenge that is over: the gifts, the way and the berries', async ({
  app,
  page,
}) => {
  // Set before the app opens, so that it loads a finished challenge. Playwright doesn't throw for
  // an error status by itself, hence failOnStatusCode.
  await page.request.post('/local/fr/members/101/switches/walk-challenge-over', { failOnStatusCode: true })
  await openByLink(app)
  await goOn(page)
  await expect(
    shown(page, fr(`${CHALLENGE}.cards.failed.title`, { milestoneName: 'Chamonix' })),
  ).toBeVisible()
  await app.expectAccessible()

  await pressTwice(button(page, fr(`${CHALLENGE}.recap.seeRecap`)))
  await expect(heading(page, '50 baies gagnées')).toBeVisible()
  await expect(heading(page, /472\skm/)).toBeVisible()
  await app.expectAccessible()
  await goOn(page)
  // These berries are the company's. Her own counter gains just the 50 of her gift and reads 690
  // at the end.
  await expect(heading(page, '700 baies pour Atelier Lumen')).toBeVisible()
  await app.expectAccessible()

  await button(page, fr(`${CHALLENGE}.recap.reward.useBerries`)).click()
  await expect(heading(page, '700 baies')).toBeHidden()
  await expect(steps(page)).toBeHidden()
  await browserBack(page)
  await expect(steps(page)).toBeVisible()
  await expect(button(page, '690 baies')).toBeVisible()
  await goBack(page)
  await expect(tabs(page)).toBeVisible()
})
