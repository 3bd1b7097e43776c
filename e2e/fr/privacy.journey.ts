/*
 * Plants telltale words about health in a chat message, a professional's answer, a treatment name
 * and several links, then reads back the calls that the app made to the outside. Search and link
 * events are left out of the last check; such a word in another recorded call fails the test. The
 * site and the rewritten server replies are routed before the app opens, so that its first
 * requests already meet them.
 */
import { expect, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { composer, control, openFirstConversation, quietly, write } from '../harness/clinic'

const t = textsOf('fr', 'fr')

test('what Camille writes, reads, searches and was treated for stays hers', async ({ app, page }) => {
  const site = 'https://sante.test'
  await page.route(`${site}/**`, (route) =>
    route.fulfill({
      contentType: 'text/html',
      headers: { 'access-control-allow-origin': '*' },
      body: '<title>Fiche</title>',
    }),
  )
  await page.route('**/api/**', async (route) => {
    const response = await route.fetch()
    const text = await response.text()
    // Other replies pass through unchanged. Where the word occurs, only the body is swapped, so
    // that a treatment turns up as "Algologie", which the last check can look for.
    if (!text.includes('Ostéopathie')) return route.fulfill({ response })
    return route.fulfill({ response, body: text.replaceAll('Ostéopathie', 'Algologie') })
  })
  await quietly(app)
  await app.openAs(member(101), { language: 'fr' })

  await openFirstConversation(page, t)
  await write(page, t, `Est-ce cela ? ${site}/themes/endometriose`)
  await expect(composer(page, t)).toHaveValue('')
  await control(page, 'conversations/mc-1/answer', { text: `Lisez ${site}/themes/adenomyose` })
  await expect(shown(page, /adenomyose/)).toBeVisible()

  app.expectFailure(/careEventDisplay/)
  await follow(page, 'https://kivo.example/app/dashboard/care-event/9016')
  await expect(heading(page, 'Algologie', { level: 1 })).toBeVisible()

  await follow(page, 'kivomobile://medical-chat?triage=depression')
  await expect(heading(page, t('app:triageMedicalConversation.title'), { level: 1 })).toBeVisible()
  await follow(page, 'kivomobile://coverage/lymphome')
  await follow(page, 'kivomobile://coverage?coverageSearchQuery=psychiatre')
  const searches = async () =>
    (await app.outside('segment')).filter((call) => JSON.stringify(call).includes('search_submitted'))
  // The first coverage link has no query, so the two links make one search. Waiting for it also
  // keeps the snapshot below from being taken too early.
  await expect.poll(searches).toHaveLength(1)

  const told = (await app.outside()).map((call) => JSON.stringify(call))
  expect(told.join()).toMatch(/deeplink_clicked.*coverageLink/)
  const words = /endom|adeno|algologie|depression|lymphome|psychiatre/i
  const others = told.filter((call) => !/"(search_|deeplink_clicked)/.test(call))
  expect(others.filter((call) => words.test(call))).toEqual([])
})
