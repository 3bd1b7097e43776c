/*
 * Covers two cards: the insurance card, which is shown, sent and ordered on paper, and the payment
 * card, from its onboarding to its transactions and numbers. Each test opens the app as a member
 * who suits the case, often directly on a screen through a link. Where the screen can't tell what
 * was sent, requests are counted or the server is asked. Altered or lost answers are set up before
 * the step that will ask for them.
 */
import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { signatures, signingPage } from '../harness/signing'

/**
 * Same country, two languages. A test has to use the texts of the language in which it opens the
 * app.
 */
const [fr, en] = [textsOf('fr', 'fr'), textsOf('fr', 'en')]
const SHARE = 'app:kivoCardShareScreen'
const REQUEST = 'app:requestNewKivoCardScreen'
const FLOW = 'app:kivoPaymentCardOnboarding'
const PAY = 'app:kivoCards.kivoPaymentCard'
const NUMBER = '4242 4242 4242 4242'

/**
 * A name given as a string matches any part of a label, without regard to case. Where several
 * boxes match, the last in the document is taken, since filling an ambiguous locator would throw.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name }).last()
/**
 * The buttons are told apart by position: the first confirms the owner, the second refuses.
 */
const answerPrompt = (page: Page, isOwner: boolean) =>
  page
    .getByRole('alertdialog')
    .getByRole('button')
    .nth(isOwner ? 0 : 1)
    .click()

/**
 * Returns a live array that keeps growing while the page sends, so call it before the action to be
 * counted. A request counts when it is sent, whatever its answer, and only if its URL ends with
 * `end`, without a query after it.
 */
function watchPosts(page: Page, end: string) {
  const sent: string[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(end)) sent.push(request.url())
  })
  return sent
}

test('Camille shows her card and sends it', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr' })
  await button(page, fr('app:insuranceActions.kivoCard')).click()
  for (const text of ['Almerys 98 532 001', 'Julien Moreau', 'Zoé Moreau', 'Pharmacie'])
    await expect(shown(page, text)).toBeVisible()
  // On the card's face, and among the codes.
  await expect(shown(page, '104552318')).toHaveCount(2)
  // Zoé is covered under her mother's number.
  await expect(shown(page, '2 86 11 69 123 045 61')).toHaveCount(2)
  // The code only has to be in the document, as `toBeAttached` doesn't ask whether it can be seen.
  await expect(page.getByRole('img', { name: fr('app:kivoCardTiersPayant.datamatrix.label') })).toBeAttached()
  await app.expectAccessible()

  await button(page, fr(`${SHARE}.title`)).click()
  const email = field(page, fr(`${SHARE}.email.label`))
  // An address without a domain must be refused, here through the Enter key instead of the button.
  await email.fill('pharmacie@')
  await email.press('Enter')
  await expect(shown(page, fr(`${SHARE}.toast.wrongEmail`))).toBeVisible()
  await email.fill(' pharmacie@example.test ')
  // Two quick clicks must send one mail. `toEqual` below accepts exactly one entry, and its
  // address has lost the spaces typed around it.
  await button(page, fr(`${SHARE}.cta.send`)).dblclick()
  await expect(email).toBeHidden()
  expect(await (await page.request.get('/local/fr/sent-cards')).json()).toEqual([
    { userId: 101, email: 'pharmacie@example.test' },
  ])
})

test('a link waits for the sign-in, and a former member’s card can’t be sent', async ({ app, page }) => {
  // The link arrives while nobody is signed in, and must still lead to the card after `signIn`.
  await app.open({ country: 'fr', language: 'en', link: 'kivomobile://tp-card' })
  await app.signIn(member(154))
  await expect(shown(page, en('app:kivoCardScreen.inactive'))).toBeVisible()
  // `toBeHidden` also passes when the screen isn't drawn yet, so the notice above has to be seen
  // first.
  await expect(button(page, en(`${SHARE}.title`))).toBeHidden()
})

test('the card of a cover that starts later tells from when it holds, and shows no code', async ({
  app,
  page,
}) => {
  await app.openAs(member(142), { language: 'fr', link: 'kivomobile://tp-card' })
  await expect(shown(page, fr('app:kivoCardScreen.startsOn'))).toBeVisible()
  // On the card's face, and among those whom it will cover.
  await expect(shown(page, 'Thomas Rey')).toHaveCount(2)
  await expect(heading(page, fr('app:kivoCardDetailsScreen.operator'))).toBeHidden()
})

test('a partner who joins a running policy later sees from when their card holds', async ({ app, page }) => {
  // Must stand before the app opens, or the first answer would slip through. The real answer is
  // fetched and only the entry of member 102 is changed, in place, so the rest of the policy stays
  // as the server gave it.
  await page.route('**/users/102/beneficiaries*', async (route) => {
    const response = await route.fetch()
    const json: { user_id: number }[] = await response.json()
    const joined = json.find(({ user_id }) => user_id === 102)!
    Object.assign(joined, { start_date: day(4), is_active: false })
    await route.fulfill({ response, json })
  })
  await app.openAs(member(102), { language: 'fr', link: 'kivomobile://tp-card' })
  await expect(shown(page, fr('app:kivoCardScreen.startsOn'))).toBeVisible()
  await expect(heading(page, fr('app:kivoCardDetailsScreen.operator'))).toBeHidden()
})

test('Camille asks for a new card at a new address, then turns the paper off', async ({ app, page }) => {
  const requests = watchPosts(page, '/resend_tp_card')
  await app.openAs(member(101), { language: 'en', link: 'kivomobile://tp-card' })
  await button(page, en('app:kivoCardNotification.default.cta')).click()
  await button(page, en(`${REQUEST}.title`)).click()
  // A single space has to count as an empty street.
  await field(page, en(`${REQUEST}.street`)).fill(' ')
  await button(page, en(`${REQUEST}.cta`)).click()
  await expect(shown(page, en(`${REQUEST}.error.street`))).toBeVisible()
  await field(page, en(`${REQUEST}.street`)).fill('3 quai Perrache')
  await button(page, en(`${REQUEST}.cta`)).dblclick()
  await expect(shown(page, en('frShared:tpCard.statusParams.inReview.label.tag'))).toBeVisible()
  // Three clicks on the button have led to one request: the blank street sent nothing, and the
  // double click sent one.
  expect(requests).toHaveLength(1)

  await page.getByRole('switch', { name: en('app:kivoCardOptOut.label') }).click()
  await expect(shown(page, en('app:kivoCardOptOut.alreadyOnItsWay'))).toBeVisible()
  await app.expectAccessible()
  await follow(page, 'kivomobile://profile')
  // The street typed for the card must have become the address in the profile.
  await button(page, /^Camille Moreau/).click()
  await button(page, en('app:cta.update'), { exact: true }).click()
  await expect(shown(page, '3 quai Perrache')).toBeVisible()
})

test('the profile tab has a badge until Camille opens her card’s status, also after a reload', async ({
  app,
  page,
}) => {
  await app.openAs(member(101), { language: 'fr' })
  // The badge is part of the tab's accessible name, so the same tab is found by one text with it
  // and by another without it.
  const badge = page.getByRole('tab', { name: fr('app:tabs.profileBadge') })
  await expect(badge).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('app:insuranceActions.kivoCard')).click()
  await button(page, fr('app:kivoCardNotification.default.cta')).click()
  await expect(heading(page, fr('app:kivoCardStatusScreen.title'))).toBeVisible()
  await goBack(page)
  await goBack(page)
  const profile = page.getByRole('tab', { name: fr('app:tabs.profile') })
  await expect(profile).toBeVisible()
  await expect(badge).toBeHidden()

  // The wait is registered before the reload, so that a quick answer can't be missed. It is
  // awaited before the badge is checked, because a badge is also absent while the notices are
  // still loading.
  const notices = page.waitForResponse(/visible_?notifications/i)
  await page.reload()
  await notices
  await expect(profile).toBeVisible()
  await expect(badge).toBeHidden()
})

test('Camille gets the payment card', async ({ app, page }) => {
  await app.openAs(member(101), { language: 'fr', link: 'kivomobile://profile' })
  const row = button(page, fr(`${PAY}.tabTitle`))
  await row.click()
  await button(page, fr(`${FLOW}.intro.cta`)).click()
  await page.getByRole('checkbox').click()
  await button(page, fr(`${FLOW}.termsOfService.cta`)).click()
  await signingPage(page).sign.click()
  const phoneNumber = field(page, fr(`${FLOW}.phoneNumberVerification.form.phoneNumber`))
  await expect(phoneNumber).toBeVisible()

  // She has signed once and for all, whether she goes back or the app starts again.
  await goBack(page)
  // After going back, the next step must be the phone number again, without a second signature.
  await button(page, fr('app:cta.next')).click()
  await expect(phoneNumber).toBeVisible()
  await page.reload()
  await follow(page, 'kivomobile://profile')
  await row.click()
  await phoneNumber.fill('06 12 34 56 78')
  await button(page, fr(`${FLOW}.phoneNumberVerification.form.cta`)).click()

  const code = field(page, fr(`${FLOW}.phoneNumberValidation.form.code`))
  // The wrong code makes this request fail on purpose, so the failure is announced before the code
  // is typed.
  app.expectFailure('/phone_number_validation')
  // Filling in the six digits is enough to send them; no button follows.
  await code.fill('000000')
  await expect(shown(page, fr(`${FLOW}.phoneNumberValidation.errors.wrongCode`))).toBeVisible()
  await button(page, fr(`${FLOW}.phoneNumberValidation.form.newCode`)).click()
  await expect(shown(page, fr(`${FLOW}.phoneNumberValidation.form.newCodeSent`))).toBeVisible()
  const status = '**/kivo_pay/onboarding/status'
  // Holds the status at pending until `unroute` below. Without it the card could become active
  // before the waiting screen has been checked, left and opened again.
  await page.route(status, (route) => route.fulfill({ json: { kivo_pay_profile_status: 'pending' } }))
  // The code is right, and only the answer is lost.
  await app.fault({ path: '/kivo_pay/onboarding/phone_number_validation', cut: 'answer', times: 1 })
  await code.fill('123456')
  const waiting = heading(page, fr(`${FLOW}.activation.waiting.title`))
  await expect(waiting).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('ondrel:BackButton.close')).click()
  await expect(waiting).toBeHidden()
  await follow(page, 'kivomobile://profile')
  await button(page, fr(`${PAY}.pending`)).click()
  await expect(waiting).toBeVisible()
  // From here the server's real status gets through, and the flow moves on to the phone's prompt.
  await page.unroute(status)
  await answerPrompt(page, true)
  await expect(shown(page, NUMBER)).toBeVisible()
  await app.expectAccessible()
  // Leaving for another screen and coming back must bring the prompt again before the number is
  // shown.
  await follow(page, 'kivomobile://tp-card')
  await expect(shown(page, fr('app:kivoCardScreen.title'))).toBeVisible()
  await goBack(page)
  await answerPrompt(page, true)
  await expect(shown(page, NUMBER)).toBeVisible()
  await button(page, fr(`${FLOW}.outro.cta`)).click()
  await expect(shown(page, fr('app:kivoPaymentCardSummary.cardNotUsedYet'))).toBeVisible()
  // Still one signature, after the way back, the reload and the links.
  expect(await signatures(page)).toHaveLength(1)
})

test('Yanis reads his transactions, and sees his numbers only after the phone’s prompt', async ({
  app,
  page,
}) => {
  const reveals = watchPosts(page, '/cards/numbers')
  // The id `..` names no recovery, and the app must end on the card's own screen, which shows five
  // of the six transactions.
  await app.openAs(member(171), {
    language: 'en',
    link: 'kivomobile://kivo-pay/recovery?recoverySessionId=..',
  })
  await expect(page.getByTestId('transaction')).toHaveCount(5)
  await button(page, en(`${PAY}.transactions.cta`)).click()
  await expect(page.getByTestId('transaction')).toHaveCount(6)
  await app.expectAccessible()
  await follow(page, 'kivomobile://kivo-pay/recovery?recoverySessionId=8801')
  // The closing `\d` asks for a digit after "on", so a title with an empty date would fail.
  await expect(heading(page, /^Direct debit of €67.30 on .*\d/)).toBeVisible()
  await goBack(page)

  const reveal = button(page, en(`${PAY}.cardNumbers.cta`))
  await reveal.click()
  await answerPrompt(page, true)
  await expect(shown(page, NUMBER)).toBeVisible()
  // The number may be on the screen but not in the app's storage, nor in what went to outside
  // services. The pattern finds the digits with or without spaces between the groups.
  expect(JSON.stringify([await app.storage(), await app.outside()])).not.toMatch(/(4242 ?){4}/)
  await button(page, en('ondrel:BackButton.close')).click()
  await reveal.click()
  await answerPrompt(page, false)
  await reveal.click()
  await answerPrompt(page, true)
  await expect(shown(page, NUMBER)).toBeVisible()
  // Three prompts so far, two requests: the refused prompt must not ask the server for the
  // numbers.
  expect(reveals).toHaveLength(2)

  // Whoever comes back to the card may be somebody else.
  await follow(page, 'kivomobile://kivo-pay/recovery?recoverySessionId=8801')
  await expect(heading(page, /^Direct debit of €67.30 on .*\d/)).toBeVisible()
  await goBack(page)
  await expect(reveal).toBeVisible()
  await expect(shown(page, NUMBER)).toBeHidden()
  await reveal.click()
  await answerPrompt(page, true)
  await expect(shown(page, NUMBER)).toBeVisible()

  // Imitates the app going to the background. Both properties are getters that can't be assigned,
  // so they are redefined on the document itself, before the event that makes the app read them.
  await page.evaluate(() => {
    for (const [name, value] of Object.entries({ hidden: true, visibilityState: 'hidden' }))
      Object.defineProperty(document, name, { value })
    document.dispatchEvent(new Event('visibilitychange'))
  })
  await expect(shown(page, NUMBER)).toBeHidden()
})
