import type { Page } from '@playwright/test'
import { dayOfMonth } from '../../local-server/http'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { signatures, signingPage } from '../harness/signing'

const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const IBAN = 'FR1420041010050500013M02606'
const [TABLE, WAITING] = ['app:subscribeOptionTable.options', 'app:subscribeOptionWaitingHellosign']
const SUBSCRIBE = 'kivomobile://option/subscribe'
const PSYCHOLOGY = 'kivomobile://coverage/guarantee?shortCode=PSYCHOLOGY'

const comparison = (page: Page) => page.frameLocator('iframe[src*="/option-coverage/"]')
const ibanField = (page: Page) => page.getByRole('textbox', { name: 'IBAN' })
const contracts = async (page: Page) => (await page.request.get('/local/fr/option-contracts')).json()

test('from a guarantee, a member compares the options and signs for one at the second try', async ({
  app,
  page,
}) => {
  await app.openAs(member(140), {
    language: 'fr',
    link: PSYCHOLOGY,
  })
  await page
    .getByRole('link', { name: fr('coverageTable:healthGuaranteeDetail.views.global.option.link') })
    .click()
  await expect(page.getByRole('columnheader', { name: /^Sans option\s*24,80\s€/ })).toBeVisible()
  await expect(page.getByRole('columnheader', { name: /^Option 2\s*\+\s17\s€/ })).toBeVisible()
  await app.expectAccessible()
  const compare = button(page, fr('app:subscribeOptionIntroduction.compare'))
  await compare.click()
  await comparison(page).getByRole('link', { name: 'Fermer' }).click()
  await compare.click()
  await comparison(page).getByRole('link', { name: 'Choisir l’option 1' }).click()

  await expect(shown(page, /^9\s€ par mois$/)).toBeVisible()
  await expect(comparison(page).getByRole('main')).toBeHidden()
  await app.expectAccessible()
  await button(page, fr('app:subscribeOptionSummary.continue')).click()

  // The first mandate fails. The next ones are for the same contract.
  const sign = button(page, fr('app:subscribeOptionIban.cta'))
  await ibanField(page).fill(IBAN)
  await app.fault({ path: '/sepa_signed_documents', status: 400, times: 1 })
  app.expectFailure(/Could not create option contract/)
  await sign.dblclick()
  await expect(shown(page, fr('frShared:apiError.invalidData'))).toBeVisible()
  await sign.dblclick()
  await signingPage(page).cancel.click()
  await expect(ibanField(page)).toBeVisible()
  await app.expectAccessible()
  await goBack(page)
  await goBack(page)
  await goBack(page)
  await expect(heading(page, 'Psychologue')).toBeVisible()
  expect(await contracts(page)).toMatchObject([{ optionNumber: 1, isSigned: false }])

  await follow(page, `${SUBSCRIBE}?selectedOptionNumber=1`)
  await button(page, fr('app:subscribeOptionSummary.continue')).click()
  await expect(page.getByRole('radio', { name: /^FR14[ *]+606$/ })).toBeChecked()
  await sign.click()
  await signingPage(page).sign.click()
  await expect(shown(page, fr(`${WAITING}.body.paragraph.default`))).toBeVisible()
  await app.expectAccessible()

  const success = page.getByRole('dialog', { name: fr('app:subscribeOptionModalFinish.title') })
  await expect(success).toBeVisible()
  expect(await contracts(page)).toMatchObject([{ optionNumber: 1, startDate: dayOfMonth(1), isSigned: true }])
  expect((await signatures(page)).map(({ status }) => status)).toEqual(['canceled', 'signed'])
  await button(page, fr('app:subscribeOptionModalFinish.cta')).click()
  await expect(success).toBeHidden()
  await button(page, /^Option 1\s*9\s€ par mois à partir du/).click()
  await expect(heading(page, 'Votre option 1')).toBeVisible()
  await goBack(page)
  await expect(success).toBeHidden()

  await page.request.post('/local/fr/members/140/switches/option-begins', { failOnStatusCode: true })
  await page.reload()
  await follow(page, PSYCHOLOGY)
  await expect(shown(page, /^60\s€ par séance/)).toBeVisible()
})

test('a member ends her option once, resumes it, takes a higher one and changes the account', async ({
  app,
  page,
}) => {
  const changes: unknown[] = []
  page.on('request', (request) => {
    if (request.method() === 'PATCH' && !request.url().includes('/users/'))
      changes.push(request.postDataJSON())
  })
  await app.openAs(member(101), { language: 'en', link: 'kivomobile://option' })
  await expect(button(page, /^€22\.50 a month/)).toBeVisible()
  await button(page, `${en(`${TABLE}.actions.terminate`)}, Option 1`).click()
  await app.expectAccessible()
  await button(page, en('app:terminateOptionModal.cta')).dblclick()
  await expect(shown(page, /^Your option 1 ends on/)).toBeVisible()
  await button(page, `${en(`${TABLE}.actions.resume`)}, Option 1`).click()
  await expect(shown(page, /^Your option 1 ends on/)).toBeHidden()
  expect(changes).toEqual([{ end_date: dayOfMonth(1, 0) }, { is_resumed: true }])

  await button(page, `${en(`${TABLE}.actions.subscribe`)}, Option 2`).click()
  await expect(shown(page, '€42.50 a month')).toBeVisible()
  await app.fault({ path: '/policies/*/option-settings', status: 503, times: 3 })
  await button(page, 'Move to option 2').dblclick()
  await expect(shown(page, /^You move to option 2 on/)).toBeVisible()
  await app.expectAccessible()

  await button(page, en('app:heldOption.changeAccount')).click()
  await page.getByRole('radio', { name: en('app:subscribeOptionIban.other') }).click()
  await ibanField(page).fill(IBAN)
  await button(page, en('app:subscribeOptionIban.cta')).click()
  await signingPage(page).sign.click()
  await expect(shown(page, /^Account we debit:\s+FR14[ *]+606$/)).toBeVisible()
  expect(await contracts(page)).toEqual([])
})

test('whoever has signed and leaves isn’t asked to sign again, and has one contract', async ({
  app,
  page,
}) => {
  const subscribe = async () => {
    await follow(page, `${SUBSCRIBE}?selectedOptionNumber=1`)
    await button(page, fr('app:subscribeOptionSummary.continue')).click()
  }
  const openCover = async () => {
    await follow(page, 'kivomobile://profile')
    await button(page, fr('app:userProfileTabScreen.body.listItem.coverage.title')).click()
  }
  const sign = button(page, fr('app:subscribeOptionIban.cta'))
  await app.openAs(member(140), { language: 'fr' })
  await subscribe()
  await ibanField(page).fill(IBAN)
  // The contract is made, and its answer lost.
  await page.route('**/policy_option_contracts', async (route) => {
    await route.fetch()
    await route.abort()
  })
  app.expectFailure(/Could not create option contract|policy_option_contracts/)
  await sign.click()
  await expect(signingPage(page).sign).toBeVisible()

  await page.reload()
  await subscribe()
  await sign.click()
  const settings = '**/option-settings'
  await page.route(settings, async (route) => {
    const response = await route.fetch()
    const unheard = { has_option: false, policy_option_contract: null }
    await route.fulfill({ response, json: { ...(await response.json()), ...unheard } })
  })
  await signingPage(page).sign.click()
  await expect(shown(page, fr(`${WAITING}.body.paragraph.default`))).toBeVisible()
  await button(page, fr('ondrel:BackButton.close')).click()

  for (const isRestarted of [false, true]) {
    if (isRestarted) await page.reload()
    await openCover()
    await expect(shown(page, fr('app:coverRows.awaitedOption.subtitle'))).toBeVisible()
    await expect(button(page, fr('app:coverRows.addOption.title'))).toBeHidden()
  }
  await app.expectAccessible()
  await follow(page, `${SUBSCRIBE}?selectedOptionNumber=1`)
  await expect(heading(page, fr('app:subscribeOptionIntroduction.awaited.title'))).toBeVisible()
  await app.expectAccessible()

  await openCover()
  await page.unroute(settings)
  await expect(button(page, /^Option 1\s*9\s€ par mois à partir du/)).toBeVisible()
  expect(await contracts(page)).toMatchObject([{ optionNumber: 1, isSigned: true }])
})

test('an unknown option leads to all of them, and a signature that is never confirmed ends the wait', async ({
  app,
  page,
}) => {
  await app.openAs(member(140), { language: 'en', link: `${SUBSCRIBE}?selectedOptionNumber=7` })
  await button(page, `${en(`${TABLE}.actions.subscribe`)}, Option 2`).click()
  await button(page, en('app:subscribeOptionSummary.continue')).click()
  await ibanField(page).fill(IBAN)
  await button(page, en('app:subscribeOptionIban.cta')).click()
  await signingPage(page).sign.hover()

  await page.clock.install()
  await app.fault({ path: '/policies/441/option-settings', status: 400 })
  await signingPage(page).sign.click()
  await expect(shown(page, en(`${WAITING}.body.paragraph.default`))).toBeVisible()
  const failed = shown(page, en(`${WAITING}.body.paragraph.error`))
  await expect(async () => {
    await page.clock.runFor(5000)
    expect(await failed.isVisible()).toBe(true)
  }).toPass({ intervals: [50] })
  await app.expectAccessible()
  await button(page, en(`${WAITING}.close`), { exact: true }).click()
  await expect(page.getByRole('tab', { name: en('app:tabs.profile') })).toBeVisible()
})
