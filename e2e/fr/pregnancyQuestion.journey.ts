/*
 * Answers the pregnancy question with a double press and checks that the answer goes out once, to
 * analytics, and isn't kept in the app's storage.
 */
import { button, expect, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { healthTab } from '../harness/clinic'

const t = textsOf('fr', 'fr')

test('whether she is pregnant is told to analytics once, and to nobody else', async ({ app, page }) => {
  const telling: string[] = []
  // Listens before the app opens and searches both address and body, so the answer is caught
  // whichever way it leaves the browser.
  page.on('request', (request) => {
    const sent = `${request.url()} ${request.postData()}`
    if (sent.includes('no_answer')) telling.push(sent)
  })
  await app.openAs(member(151), { language: 'fr' })
  await healthTab(page, t).click()
  await button(page, 'Répondre', { exact: true }).click()
  await expect(heading(page, t('frShared:tmModulation.screen.title'), { level: 1 })).toBeVisible()
  await app.expectAccessible()

  await pressTwice(button(page, t('frShared:tmModulation.no_answer')))
  await expect(shown(page, t('frShared:tmModulation.toast'))).toBeVisible()
  await expect(healthTab(page, t)).toHaveAttribute('aria-selected', 'true')
  await expect(shown(page, t('frShared:tmModulation.screen.question'))).toHaveCount(0)

  // The analytics call may come after the toast, so it is polled. Comparing the whole list also
  // rules out a call to a second service.
  const told = async () => (await app.outside()).filter((call) => JSON.stringify(call).includes('no_answer'))
  await expect.poll(told).toEqual([expect.objectContaining({ service: 'segment', kind: 'track' })])
  expect(telling).toHaveLength(1)
  expect(telling[0]).toContain('asking_pregnancy_for_women')
  expect(JSON.stringify(await app.storage())).not.toContain('no_answer')
})
