/*
 * Walks through the claims of two members in French and in English, and checks what a claim page
 * says: the share of each payer, the reason for a delay or refusal, and the requests a member can
 * make from it. `wordsByLanguage` feeds one set of tests, registered once per language, so each
 * test reads its labels and patterns from `words`. Tests move from the list to a claim and back
 * with `goBack`, and depend on ending each visit where the next row can be found. Requests that
 * change something are first refused or held, to see what the page tells meanwhile.
 */
import type { Page } from '@playwright/test'
import {
  button,
  expect,
  goBack,
  member,
  pressTwice,
  shown,
  test,
  textsOf,
  type Journey,
  type Texts,
} from '../harness'

const [camille, margaux] = [member(101), member(143)]

// Tall enough for the list to draw all of the family's claims.
test.use({ viewport: { width: 390, height: 3200 } })

/**
 * Resolves texts by key, so these words follow the app's own wording in either language. `paid` is
 * a tuple because its order matters: the button, its confirmation, then the stage shown once the
 * server has answered.
 */
const appWords = (t: Texts) => ({
  missing: t('frShared:careEventInProgress.missing.invoice.title'),
  secu: t('frShared:careEventReimbursements.secu'),
  secuMessage: t('app:reimbursementPaymentDetailScreen.body.secuMessage.title'),
  withheld: t('frShared:careEventReimbursements.payment.recovery'),
  excess: t('frShared:careEventReimbursements.payment.overpaid'),
  excessMessage: t('frShared:overpayment.reasonsLong.document_was_reparsed'),
  paid: [
    t('frShared:careEventInProgress.paid.cta'),
    t('app:tpPartialModal.cta.ok'),
    t('frShared:careEventInProgress.stage.computing'),
  ] as const,
  archive: t('frShared:archiveCareEvent.button.content'),
  notArchived: t('frShared:archiveCareEvent.failed'),
  question: t('app:userFeedback.title'),
  no: t('app:cta.no'),
  comment: t('app:leaveComment.label'),
  send: t('app:leaveComment.send'),
  secondLook: t('frShared:documentReprocessFlow.alert.cta.button'),
  detail: t('frShared:documentReprocessFlow.form.detailInput.title'),
  sendRequest: t('frShared:documentReprocessFlow.form.button'),
  notSent: t('frShared:documentReprocessFlow.form.failed'),
  backToDocument: t('frShared:documentReprocessFlow.success.button'),
  underWay: t('frShared:documentReprocessFlow.alert.pending.title'),
})

/**
 * Holds what the keys can't give: patterns for whole rows and texts of the test data. Row patterns
 * are anchored at the start and narrowed by a name or a state where one kind of care occurs more
 * than once. Both languages need the same keys and the same order inside the tuples, because the
 * tests destructure them by position.
 */
const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    share: /^([\d,]+)\s€ (?:de |en attente|à votre charge)/,
    dental: /^Soin dentaire.*Camille/,
    imaging: /^Radiologie/,
    recovered: /^Kiné.*Julien/,
    glasses: /^Lunettes/,
    laboratory: /^Analyses/,
    crown: /^Prothèse dentaire/,
    alerts: [
      [/^Pharmacie.*Julien/, 'Il manque des documents'],
      [/^Ophtalmologue.*Zoé/, 'Un document tarde'],
    ],
    checks: [
      [/^Acupuncture.*À compléter/, 'Nous devons confirmer ce soin'],
      [/^Ostéopathie.*À l’étude/, 'Nous vérifions ce soin'],
      [/^Acupuncture.*Refusé/, 'Ce soin ne sera pas remboursé'],
    ],
    transfers: ['Virements', /^Plusieurs/, 'Soins remboursés', /^Orthoptiste/],
    archived: /^Pharmacie.*Archivé/,
    invoice: /^Facture n°/,
    reasons: ['Autre chose', 'La date du soin'],
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    share: /^€([\d.]+) (?:from |pending|left to pay)/,
    dental: /^Dental care.*Camille/,
    imaging: /^Radiology/,
    recovered: /^Physio.*Julien/,
    glasses: /^Glasses/,
    laboratory: /^Lab tests/,
    crown: /^Dental prosthesis/,
    alerts: [
      [/^Pharmacy.*Julien/, 'Send the documents'],
      [/^Ophthalmologist.*Zoé/, 'A document hasn’t reached us'],
    ],
    checks: [
      [/^Acupuncture.*Action needed/, 'We need to confirm this care'],
      [/^Osteopathy.*review/, 'We’re checking this claim'],
      [/^Acupuncture.*Refused/, 'This claim won’t be reimbursed'],
    ],
    transfers: ['Transfers', /^Several/, 'Reimbursed claims', /^Orthoptist/],
    archived: /^Pharmacy.*Archived/,
    invoice: /^Invoice no/,
    reasons: ['Something else', 'The date of the care'],
  },
} as const

/**
 * Sets a flag for member 101 only, so it serves `camille` and not `margaux`. Tests call it before
 * opening the app, and a refused request throws instead of leaving the test to run without its
 * flag.
 */
const switchOn = (page: Page, name: string) =>
  page.request.post('/local/fr/members/101/flags', { data: { name }, failOnStatusCode: true })

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test.describe(language, () => {
    // The browser's locale (`fr-FR` or `en-FR`) is what chooses the language here: `openAs` is
    // called without one in these tests.
    test.use({ locale: `${language}-FR` })

    /** The amounts of the payers' rows, from top to bottom, in cents. */
    async function expectShares(page: Page, cents: number[]) {
      // Only the last `main` is read, so amounts in an earlier one on the same page don't mix with
      // those of the claim on top.
      const rows = page.getByRole('main').last().getByText(words.share)
      // Takes the captured amount and strips everything but digits: "26,88 €" gives "26,88", then
      // 2688, and "€26.88" gives the same. This needs two decimals, as "35 €" would read as 35
      // cents. A row that doesn't match becomes NaN and is filtered out below. The pattern must
      // stay without the `g` flag, or `exec` would remember its position from one row to the next.
      const toCents = (row: string) => Number(words.share.exec(row)?.[1]?.replace(/\D/g, ''))
      // The whole list is compared, order included, and polled because rows can arrive after the
      // page opens.
      await expect
        .poll(async () => (await rows.allTextContents()).map(toCents).filter(Number.isFinite))
        .toEqual(cents)
    }

    test('a claim tells who paid what, to the cent, and its rows explain themselves', async ({
      app,
      page,
    }) => {
      await app.openAs(camille)
      await button(page, words.dental).click()
      await expect(shown(page, words.missing)).toBeVisible()
      await expect(shown(page, /Camille · Paul Lefèvre/)).toBeVisible()
      // The three shares add up to 64.00: 26.88, 0 and 37.12. A zero row is still expected to be
      // on the page.
      await expectShares(page, [2688, 0, 3712])
      await app.expectAccessible()
      await button(page, words.secu).click()
      await expect(shown(page, words.secuMessage)).toBeVisible()
      await app.expectAccessible()
      // Two steps back are needed: from the explanation to the claim, then from the claim to the
      // list where the next row is.
      await goBack(page)
      await goBack(page)

      await button(page, words.imaging).click()
      await expectShares(page, [3969, 1701, 3830, 0])
      await goBack(page)

      await button(page, words.recovered).click()
      await expectShares(page, [9678, 2952, 3500, 0])
      // The withheld amount on one claim is explained by another: its page links to the claim that
      // was overpaid, and there the excess row gives the reason.
      await button(page, words.withheld).click()
      const overpaidClaim = page.getByRole('link', { name: words.crown })
      await expect(overpaidClaim).toBeVisible()
      await app.expectAccessible()
      await overpaidClaim.click()
      await expectShares(page, [7200, 42800, 15000, 0])
      await button(page, words.excess).click()
      await expect(shown(page, words.excessMessage)).toBeVisible()
      await expect(shown(page, /0189/)).toBeVisible()
      await app.expectAccessible()
    })

    // Each pair is a row to open and the alert its page must show. Going back at the end of every
    // round leaves the list in view for the next row, and for the caller.
    async function expectAlerts(app: Journey, alerts: readonly (readonly [RegExp, string])[]) {
      for (const [row, alert] of alerts) {
        await button(app.page, row).click()
        await expect(shown(app.page, alert)).toBeVisible()
        await app.expectAccessible()
        await goBack(app.page)
      }
    }

    test('a claim that is being checked says why, and takes the member’s word', async ({ app, page }) => {
      await app.openAs(margaux)
      await expectAlerts(app, words.checks)

      const [iPaid, confirm, computing] = words.paid
      await button(page, words.laboratory).click()
      await button(page, iPaid).click()
      await expect(button(page, confirm)).toBeVisible()
      await app.expectAccessible()
      // With the proof held by the server, the member leaves the claim and opens it again. The
      // button must still be busy, so the pending state can't live in the page that was closed.
      // The stage changes only after the release.
      const release = await app.hold({ path: '/care_acts/add_manual_proof_of_payment' })
      await button(page, confirm).click()
      await expect(page.getByRole('dialog')).toBeHidden()
      await goBack(page)
      await button(page, words.laboratory).click()
      await expect(button(page, iPaid)).toHaveAttribute('aria-busy', 'true')
      await release()
      await expect(shown(page, computing)).toBeVisible()
    })

    test('a claim that waits says why, and a transfer leads to its claims', async ({ app, page }) => {
      await app.openAs(camille)
      await expectAlerts(app, words.alerts)

      const [tab, transfer, title, claim] = words.transfers
      await page.getByRole('tab', { name: tab }).click()
      await button(page, transfer).click()
      await expect(page.getByRole('heading', { name: title }).last()).toBeVisible()
      // Accepts a comma or a point, as the two languages write the decimals differently.
      await expect(shown(page, /Kivo.*35[.,]60/)).toBeVisible()
      await app.expectAccessible()
      await button(page, claim).click()
      await expectShares(page, [1560, 1040, 0])
      // The claim was opened from a transfer, so one step back must return to the transfers and
      // not to the list of claims.
      await goBack(page)
      await expect(page.getByRole('tab', { name: tab })).toBeVisible()
    })

    test('a claim is archived only once the server agrees', async ({ app, page }) => {
      await switchOn(page, 'pharmacy_claims_flow')
      await app.openAs(camille)
      // The refusal works once: the first `archive()` meets it, the second goes through with the
      // very same steps.
      await app.fault({ path: '/care_events/9005/archived', status: 400, times: 1 })
      async function archive() {
        // The translated label goes into the pattern unescaped, so it must hold no characters with
        // a meaning in regular expressions. `Pharmac` is the part common to "Pharmacie" and
        // "Pharmacy".
        await button(page, new RegExp(`^${words.archive}.*Pharmac`)).press('Enter')
        const confirm = page.getByRole('dialog').getByRole('button', { name: words.archive })
        await expect(confirm).toBeVisible()
        await app.expectAccessible()
        // Two presses before the next render: a second request would be granted.
        await pressTwice(confirm)
        await expect(page.getByRole('dialog')).toBeHidden()
      }

      await archive()
      await expect(shown(page, words.notArchived)).toBeVisible()
      // After the refusal the row must not appear as archived, not even for lack of news: the list
      // follows the server's answer.
      await expect(button(page, words.archived)).toBeHidden()
      await archive()
      await expect(button(page, words.archived)).toBeVisible()
    })

    test('“was this clear?” is asked until it has an answer, and takes a comment', async ({ app, page }) => {
      await switchOn(page, 'user_feedback_care_event_processed')
      await app.openAs(camille)
      await app.fault({ path: '/user_feedback', status: 400, times: 1 })
      app.expectFailure(/Failed to post member feedback/)
      await button(page, words.glasses).click()
      const no = button(page, words.no, { exact: true })
      // The first "no" is refused. Waiting for that response, and then for the button to stop
      // being busy, keeps the second press from being swallowed while the first is still under
      // way.
      await Promise.all([page.waitForResponse('**/user_feedback'), no.click()])
      await expect(no).not.toHaveAttribute('aria-busy', 'true')
      await app.expectAccessible()

      await no.click()
      await page.getByLabel(words.comment).fill('80 € ?')
      await app.expectAccessible()
      await button(page, words.send, { exact: true }).click()
      await expect(page.getByRole('heading', { name: words.glasses })).toBeVisible()
      await expect(shown(page, words.question)).toBeHidden()
      // One entry is expected, since array lengths are compared too: the refused attempt left
      // nothing, and the answer and its comment end up together. "No" is stored as rating 0.
      expect(await (await page.request.get('/local/feedback')).json()).toMatchObject([
        {
          rated_feature: 'care_event_processed',
          rating: 0,
          parameters: { care_event_id: 9004 },
          comment: '80 € ?',
        },
      ])
    })

    test('a second look is asked for, and the member’s words reach no analytics', async ({ app, page }) => {
      const detail = 'Mon astigmatisme'
      await app.openAs(camille)
      await button(page, words.glasses).click()
      await button(page, words.invoice).click()
      await button(page, words.secondLook).click()
      for (const reason of words.reasons) await button(page, reason).click()
      const send = button(page, words.sendRequest)
      // Reasons alone are not enough here; the request can be sent only once the detail is filled
      // in.
      await expect(send).toBeDisabled()
      await page.getByLabel(words.detail, { exact: true }).fill(detail)
      await app.expectAccessible()

      await app.fault({ path: '/insurance_documents/*/reprocess', method: 'POST', status: 400, times: 1 })
      await send.click()
      await expect(shown(page, words.notSent)).toBeVisible()
      // The listener is set up after the refused attempt and before the click, so the body
      // examined is that of the retry. The reasons travel as one comma-separated string.
      const [request] = await Promise.all([
        page.waitForRequest((one) => one.method() === 'POST' && one.url().endsWith('/reprocess')),
        send.click(),
      ])
      expect(request.postDataJSON()).toEqual({ reason: 'somethingElse,incorrectCareDate', detail })
      await expect(button(page, words.backToDocument)).toBeVisible()
      await app.expectAccessible()
      await button(page, words.backToDocument).click()
      await expect(shown(page, words.underWay)).toBeVisible()

      const told = async () => JSON.stringify(await app.outside())
      // Waiting for the event first matters: without it, the check below could pass merely because
      // nothing had been reported yet. The detail is plain letters, which JSON leaves unescaped,
      // so a text search would find it at any depth.
      await expect.poll(told).toContain('insurance_document_reprocess_request')
      expect(await told()).not.toContain(detail)
    })
  })
}
