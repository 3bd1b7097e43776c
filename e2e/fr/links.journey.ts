/*
 * Opens claims, documents and accounts from outside the app, by links and by notifications, and
 * checks where each one leads. The first test runs in French and in English and goes from signed
 * out to a cold start to a running app, then to addresses that must lead nowhere; each step relies
 * on the member signed in by the first. The second test views another account with a token and
 * searches the storage and the recorded calls for what must not stay there.
 */
import { button, expect, goBack, heading, member, test, textsOf, type Texts } from '../harness'
import { follow, pressNotification, sendNotification } from '../harness/arrivals'

const camille = member(101)
const CLAIM = 'https://kivo.example/app/dashboard/care-event/'
const DOCUMENT = 'kivomobile://app/dashboard/document/'
const paid = { name: 'reimbursement_push_notification', reimbursement_id: '7005' }
/**
 * `redirect_params` is itself JSON in a string. When the whole notification goes into an address
 * it is therefore encoded twice, and the app has to parse it twice.
 */
const invoice = {
  name: 'news',
  redirect_screen: 'InsuranceDocumentDetails',
  redirect_params: '{"documentId":"1208"}',
}

/**
 * The words that can be looked up in either language. The titles of the claim and the document are
 * added below as patterns, one pair for each language.
 */
const appWords = (t: Texts) => ({
  transfer: t('app:careEventDetailList.title'),
  noClaim: t('app:careEventDetail.error.title'),
  noDocument: t('app:insuranceDocumentDetailsScreen.notFound.title'),
  pending: t('app:mfaPendingOperation.title'),
  understood: t('app:mfaPendingOperation.understood'),
  profile: t('app:tabs.profile'),
})

const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    claim: /Ostéopath/,
    document: /^Facture/,
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    claim: /Ost[eé]opath/,
    document: /^Invoice/,
  },
}

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test(`links and notifications open a claim or a document, with a way back (${language})`, async ({
    app,
    page,
  }) => {
    // Triples the time limit, as this one test starts the app several times.
    test.slow()
    const tabs = page.getByRole('tab', { name: words.profile })
    // Each case ends with the tabs in view, so the next one starts from the same place. This also
    // proves that Back leads into the app when the link was the first thing opened.
    async function seeAndLeave(title: string | RegExp) {
      await expect(heading(page, title, { level: 1 })).toBeVisible()
      await goBack(page)
      await expect(tabs).toBeVisible()
    }
    // Storage belongs to an origin, so a page of the app has to be open before it can be cleared.
    // Only the keys of the app go, and `Object.keys` lists them beforehand, so removing some while
    // looping skips none.
    async function startSignedOut(query: Record<string, string>) {
      await page.goto('/')
      await page.evaluate(() =>
        Object.keys(localStorage).forEach(
          (key) => key.includes('@KivoMobile') && localStorage.removeItem(key),
        ),
      )
      await page.goto(`/app?${new URLSearchParams(query)}`)
      await app.signIn(camille)
    }

    await test.step('signed out', async () => {
      await app.open({ country: 'fr', language, link: `${CLAIM}9016` })
      await app.signIn(camille)
      await seeAndLeave(words.claim)
      await startSignedOut({ notification: JSON.stringify(invoice) })
      await seeAndLeave(words.document)
    })

    await test.step('from a cold start', async () => {
      await app.open({ link: `${DOCUMENT}1208` })
      await seeAndLeave(words.document)
      // A full page load with the notification in the address, for a member who is still signed
      // in.
      await page.goto(`/app?${new URLSearchParams({ notification: JSON.stringify(paid) })}`)
      await seeAndLeave(words.transfer)
    })

    await test.step('signed in', async () => {
      // The inner address is encoded as a whole, so that its own colon and slashes stay part of
      // the one value.
      await follow(page, `kivomobile://login?nextLocation=${encodeURIComponent(`${CLAIM}9016`)}`)
      await seeAndLeave(words.claim)
      // The same kind of notification as `paid`, but this id leads straight to a claim, where 7005
      // led to the list of a transfer.
      await pressNotification(page, { ...paid, reimbursement_id: '7006' })
      await seeAndLeave(words.claim)
      await pressNotification(page, { name: 'news', redirect_deep_link: `${DOCUMENT}1208` })
      await seeAndLeave(words.document)
    })

    await test.step('another member’s ids, a foreign host, broken values', async () => {
      // Covers the refused ids and the address without a target. `%25` is an encoded percent sign,
      // as the broken id below has them in its request.
      app.expectFailure(/^40[34] GET .*(9051|1251|%25)|No deeplink found/)
      await follow(page, `${CLAIM}9051`)
      await seeAndLeave(words.noClaim)
      await follow(page, `${DOCUMENT}1251`)
      await seeAndLeave(words.noDocument)
      // Ends in a percent sign without digits, which `decodeURIComponent` answers with an
      // exception. The member still has to get the usual screen for a claim that isn't there.
      await follow(page, `${CLAIM}..%2F..%2Fusers%E0%`)
      await seeAndLeave(words.noClaim)
      // This host only begins like the app's own, so a comparison of the beginnings would take it
      // for the same. From here on nothing may open, which is why no heading is awaited until the
      // tabs are checked.
      await follow(page, 'https://kivo.example.evil.test/app/dashboard/care-event/9016')
      await follow(page, 'kivomobile://login?nextLocation=https://evil.test')
      await pressNotification(page, {
        name: 'news',
        redirect_screen: 'Dashboard',
        redirect_params: '{"screen":"LoginAs"}',
      })
      await pressNotification(page, {
        name: 'news',
        redirect_screen: 'MissingCareDocumentsUpload',
        redirect_params: '{}',
      })
      await expect(tabs).toBeVisible()
      // None of the addresses may have opened a second tab in the browser either.
      expect(page.context().pages()).toHaveLength(1)
    })

    await test.step('a pending operation shows without a press', async () => {
      // Sent but not pressed, unlike the notifications above: the screen has to come up by itself.
      await sendNotification(page, {
        name: 'mfa_operation_pending_push_notification',
        operation_id: 'a1',
        description: 'IBAN',
      })
      await expect(heading(page, words.pending, { level: 1 })).toBeVisible()
      await button(page, 'Ding', { exact: true }).click()
      await app.expectAccessible()
      await button(page, words.understood).click()
      await expect(tabs).toBeVisible()
    })
  })
}

test('staff view an account only after confirming, and neither token nor former member stays', async ({
  app,
  page,
}) => {
  const issued = await page.request.post('/local/admin-tokens', { data: { user_id: 171 } })
  const { admin_token: token, link } = await issued.json()
  const view = button(page, 'View this account')
  // The whole storage as one text, so that a search finds a value under any key and at any depth.
  const stored = async () => JSON.stringify(await app.storage())
  await app.openAs(camille, { language: 'en' })
  await expect(page.getByRole('tab', { name: 'Profile' })).toBeVisible()

  app.expectFailure(/^403 GET .*users\/140|GET \S+ failed/)
  // The token stays the one issued for 171 while the address now names 140, so the server has to
  // refuse it with a 403.
  await follow(page, link.replace('171', '140'))
  await view.click()
  await expect(page.getByText('This token doesn’t open this account')).toBeVisible()
  await app.expectAccessible()
  await button(page, 'Cancel').click()
  await page.getByRole('tab', { name: 'Profile' }).click()
  // After the refusal the member who was signed in before must still be there.
  await expect(page.getByText(camille.email)).toBeVisible()

  await follow(page, `${link}&env=nowhere`)
  await expect(view).toBeVisible()
  // Read while the question is still open: until it is confirmed, the token may not be stored.
  expect(await stored()).not.toContain(token)
  await view.click()
  await page.getByRole('tab', { name: 'Profile' }).click()
  await expect(page.getByText(member(171).email)).toBeVisible()
  // After the change nothing may be left of the former member, of a refresh token, or of the `env`
  // value that the link carried.
  expect(await stored()).not.toMatch(/camille|refreshToken|nowhere/i)
  // Waits until the opening of the link has been recorded. Without that, the search for the token
  // below could pass merely because nothing had arrived yet.
  await expect.poll(async () => JSON.stringify(await app.outside())).toContain('deeplink_clicked')
  expect(JSON.stringify([await app.outside(), app.complaints])).not.toContain(token)

  // A restart ends the visit. Signed out, the link works as well.
  await app.open({ link })
  await expect(view).toBeVisible()
  // The new start has to ask again, and until the answer neither the account viewed before nor its
  // token may be in the storage.
  expect(await stored()).not.toMatch(/yanis|adminToken/i)
  await view.click()
  await expect(page.getByRole('tab', { name: 'Profile' })).toBeVisible()
})
