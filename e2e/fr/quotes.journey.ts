/*
 * Tests the insurance quotes of a member, from reading an estimate to sending a new document and
 * recovering from failures. A first group runs once per language with the words in
 * `wordsByLanguage`, and a second one runs in French with faults. The screens are reached through
 * `openQuote` and `addFile`, while `arrivals` tells what the local server really received. Flags
 * are set before the app is opened, because they decide which screens appear. Tests that upload
 * expect the new quote to be number 11, so they rely on starting from the same stored quotes.
 */
import type { Page, Route } from '@playwright/test'
import { PDFDocument } from 'pdf-lib'
import { button, expect, goBack, heading, member, test, textsOf, type Texts } from '../harness'
import { pressEscape } from '../harness/keyboard'
import { pickFile, pickPhoto, samplePdf, samplePicture, type SampleFile } from '../harness/papers'

const camille = member(101)
const UPLOAD = '/insurance_documents'

/**
 * Looks the labels up in the app's own texts, so rewording one doesn't break the tests. The sums,
 * and labels with odd spacing, are written out in `wordsByLanguage` instead.
 */
const appWords = (t: Texts) => ({
  add: t('app:quoteDocumentsScreen.add.title'),
  keep: t('app:documentValidation.cta.ok'),
  keepAndAdd: t('app:documentValidation.cta.addPage'),
  send: t('app:quoteDocumentsScreen.send'),
  received: t('frShared:quotePage.inProgressTimeline.step.first.title'),
  compare: t('frShared:quotePage.options.alertCta'),
  question: t('frShared:quotePage.faq.quoteValidity.title'),
  publicShareOnly: t('frShared:quotePage.notRefundedAlert.content.notCoveredByKivo'),
  missingDate: t('frShared:quotePage.rejected.subreasons.missing_date'),
  model: t('frShared:quotePage.rejected.requiredFormatLink'),
  signature: t('frShared:quoteRequiredFormatScreen.template.signature'),
  resend: t('frShared:quotePage.rejected.cta'),
  review: t('frShared:quotePage.reprocessing.reprocess.button'),
  somethingElse: t('frShared:quoteReprocessFlow.quoteReprocess.reasons.somethingElse'),
  details: t('frShared:quoteReprocessFlow.quoteReprocess.detailInput.title'),
  sendRequest: t('frShared:quoteReprocessFlow.quoteReprocess.button'),
  backToQuote: t('frShared:quoteReprocessFlow.quoteSuccess.button'),
  reviewing: t('frShared:quotePage.reprocessing.pending.title'),
  seeTwin: t('frShared:duplicatedQuoteModal.goToQuoteButton'),
  studied: t('app:quoteDetailsScreen.validated'),
  cancel: t('app:quoteDetailsScreen.cta.cancel'),
  confirmCancel: t('app:documentDeleteConfirmationModal.cta.cancel'),
})

const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    // `\s` also matches the non-breaking spaces used in French typography. The lookahead stops a
    // shorter number from matching a longer one: 1 doesn't find quote 10.
    quote: (number: number) => new RegExp(`^Devis n°\\s${number}(?!\\d)`),
    tile: /^Estimer\sun devis/,
    understood: 'J’ai compris',
    sum: '765 € remboursables sur 885 €',
    parts: ['132,00 € de la Sécurité sociale', '633,00 € de Kivo', '120,00 € à votre charge'],
    acts: [
      '540 € remboursables, 110 € à votre charge',
      '175 € remboursables, 0 € à votre charge',
      '50 € remboursables, 10 € à votre charge',
    ],
    withOption: '825,00 €',
    secondQuote: 'Devis 2',
    secondSum: '72 € remboursables sur 420 €',
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    // Differs from the French pattern in its words alone; the number is again closed by the
    // lookahead.
    quote: (number: number) => new RegExp(`^Quote no\\.\\s${number}(?!\\d)`),
    tile: /^Get an\sestimate/,
    understood: 'Got it',
    sum: '€765 reimbursable out of €885',
    parts: ['€132.00 from Social Security', '€633.00 from Kivo', '€120.00 left to pay'],
    acts: [
      '€540 reimbursable, €110 left to pay',
      '€175 reimbursable, €0 left to pay',
      '€50 reimbursable, €10 left to pay',
    ],
    withOption: '€825.00',
    secondQuote: 'Quote 2',
    secondSum: '€72 reimbursable out of €420',
  },
}
/**
 * Taken from the French entry. The helpers ask for this type, so an English entry that lacks a key
 * is caught by the type check.
 */
type Words = (typeof wordsByLanguage)['fr']

/** The numbers that Camille knows her quotes by. */
const [VALIDATED, NOT_REFUNDED, REJECTED, NEW] = [8, 9, 10, 11]

/**
 * The exact name matters, as other buttons may contain the same word.
 */
const send = (page: Page, words: Words) => page.getByRole('button', { name: words.send, exact: true }).click()
/**
 * Writes the flag for member 101, who is `camille`; another member would need another path. A
 * refused request throws, so a test can't go on with the wrong screen.
 */
const setFlag = (page: Page, name: string, enabled: boolean) =>
  page.request.post('/local/fr/members/101/flags', { data: { name, enabled }, failOnStatusCode: true })

type Arrival = { id: number; contentType: string; fields: Record<string, string> }
/**
 * Lists the uploads with their form fields. It reads once, so call it after the page has confirmed
 * the sending.
 */
const arrivals = async (page: Page): Promise<Arrival[]> => (await page.request.get('/local/uploads')).json()

/**
 * Waits for the heading, so a caller can look at the quote straight away. It needs a screen on
 * which the Documents tab can be reached.
 */
async function openQuote(page: Page, words: Words, number: number) {
  await page.getByRole('tab', { name: 'Documents' }).click()
  await button(page, words.quote(number)).click()
  await expect(heading(page, words.quote(number))).toBeVisible()
}

/**
 * Stops once the file is kept, before anything is sent. That lets a test add a page while an
 * earlier sending is still open.
 */
async function addFile(page: Page, words: Words, file: SampleFile) {
  await button(page, words.add).click()
  await pickFile(page, file)
  await button(page, words.keep).click()
}

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test.describe(language, () => {
    // Gives `fr-FR` and `en-FR`: the language changes, the country stays France.
    test.use({ locale: `${language}-FR` })

    test('an estimate is read act by act, and a review is asked for', async ({ app, page }) => {
      await setFlag(page, 'quote-page-with-options', true)
      await app.openAs(camille)
      await openQuote(page, words, VALIDATED)
      await expect(heading(page, words.sum)).toBeVisible()
      // The parts add up to the heading: 132 + 633 = 765 reimbursable, and with 120 left to pay
      // 885 in total.
      for (const part of words.parts) await expect(page.getByText(part)).toBeVisible()
      await button(page, words.question).click()
      await app.expectAccessible()
      // The acts repeat the same sums: 540 + 175 + 50 = 765 reimbursable and 110 + 0 + 10 = 120
      // left to pay.
      for (const [index, act] of words.acts.entries()) {
        // Acts are numbered from 1, and the escaped dot with its space keeps 1 from matching 10.
        await button(page, new RegExp(`^${index + 1}\\. `)).click()
        await expect(heading(page, act)).toBeVisible()
        if (index === 0) await app.expectAccessible()
        // Closes the act, so that the button of the next one can be reached.
        await pressEscape(page)
      }
      await button(page, words.compare).click()
      await expect(page.getByText(words.withOption)).toBeVisible()
      await app.expectAccessible()
      await pressEscape(page)

      const detail = 'Ma molaire est déjà dévitalisée'
      await button(page, words.review).click()
      await button(page, words.somethingElse).click()
      await expect(button(page, words.sendRequest)).toBeDisabled()
      await page.getByLabel(words.details).fill(detail)
      await app.expectAccessible()
      // The request refreshes the estimate, and the page has to follow.
      await page.route('**/1401/quotes', async (route) => {
        const response = await route.fetch()
        // Amounts travel in cents, so 76500 is the 765 € shown before. Raising it to 80000 while
        // the page is open makes a refresh visible: the heading must turn to 800.
        await route.fulfill({ response, body: (await response.text()).replace('76500', '80000') })
      })
      await button(page, words.sendRequest).click()
      await button(page, words.backToQuote).click()
      await expect(page.getByText(words.reviewing)).toBeVisible()
      await expect(heading(page, words.sum.replace('765', '800'))).toBeVisible()
      const told = async () => JSON.stringify(await app.outside())
      // Waiting for the event first gives the next check its worth: the request has been reported
      // by then, and the member's own sentence must not be in it.
      await expect.poll(told).toContain('quote_reprocess_request')
      expect(await told()).not.toContain(detail)

      await goBack(page)
      await openQuote(page, words, NOT_REFUNDED)
      // This document holds two quotes on separate tabs; the sum and the notice checked next
      // belong to the second.
      await page.getByRole('tab', { name: words.secondQuote }).click()
      await expect(heading(page, words.secondSum)).toBeVisible()
      await expect(page.getByText(words.publicShareOnly)).toBeVisible()
      await app.expectAccessible()
    })

    test('a rejected quote says why, and two photos of a better one go as one PDF', async ({ app, page }) => {
      await app.openAs(camille)
      await openQuote(page, words, REJECTED)
      await expect(page.getByText(words.missingDate)).toBeVisible()
      await app.expectAccessible()
      await page.getByText(words.model).click()
      await expect(page.getByText(words.signature, { exact: true })).toBeVisible()
      await app.expectAccessible()
      await goBack(page)

      await button(page, words.resend).click()
      await button(page, words.add).click()
      await pickPhoto(page, await samplePicture(page, 'one'))
      await expect(button(page, words.keep)).toBeVisible()
      await app.expectAccessible()
      // Keeps the first photo and goes straight on to another, so both become pages of one
      // document.
      await button(page, words.keepAndAdd).click()
      await pickPhoto(page, await samplePicture(page, 'two'))
      await button(page, words.keep).click()
      await app.expectAccessible()
      await send(page, words)
      await expect(button(page, words.understood)).toBeVisible()
      await app.expectAccessible()
      await button(page, words.understood).click()

      const sent = await arrivals(page)
      // One element in the expected array means exactly one upload: two photos sent separately
      // would fail here.
      expect(sent).toMatchObject([{ contentType: 'application/pdf', fields: { document_type: 'quote' } }])
      const pdf = await PDFDocument.load(
        await (await page.request.get(`/local/uploads/${sent[0]?.id}`)).body(),
      )
      // Opens the stored file itself, since its content type alone wouldn't show that both photos
      // are in it.
      expect(pdf.getPageCount()).toBe(2)
      await openQuote(page, words, NEW)
      await expect(page.getByText(words.received)).toBeVisible()
      await app.expectAccessible()
    })

    test('without the flag, the older screen shows, explains and cancels', async ({ app, page }) => {
      await setFlag(page, 'quote_in_app', false)
      await setFlag(page, 'user_feedback_health_document', true)
      await app.openAs(camille)
      await openQuote(page, words, VALIDATED)
      await expect(page.getByText(words.studied)).toBeVisible()
      await app.expectAccessible()
      await button(page, /^Estimation/).click()
      await expect(page.getByRole('group', { name: /document$/ })).toBeVisible()
      // The first step back leaves the document, the second the quote, which brings the tabs
      // within reach again.
      await goBack(page)
      await goBack(page)

      await openQuote(page, words, REJECTED)
      await expect(button(page, words.resend)).toBeVisible()
      await app.expectAccessible()
      await button(page, words.resend).click()
      await expect(button(page, words.add)).toBeVisible()
      await goBack(page)

      const quote = await samplePdf('devis')
      app.expectFailure(UPLOAD)
      // The same file is sent twice. The first sending is accepted; the second is recognised as a
      // duplicate and offers the way to the quote that already exists, which is why a failed
      // upload is announced above.
      for (const answer of [words.understood, words.seeTwin]) {
        await button(page, words.tile).click()
        await addFile(page, words, quote)
        await send(page, words)
        await button(page, answer).click()
      }
      await expect(heading(page, words.quote(NEW))).toBeVisible()
      await button(page, words.cancel).click()
      // Searched inside the dialog, so that a button on the screen behind it can't be tapped by
      // mistake.
      await page.getByRole('dialog').getByRole('button', { name: words.confirmCancel }).click()
      await page.getByRole('tab', { name: 'Documents' }).click()
      // Seeing the rejected quote proves that the list is loaded. Without it, the check that the
      // new one is hidden could pass on an empty screen.
      await expect(button(page, words.quote(REJECTED))).toBeVisible()
      await expect(button(page, words.quote(NEW))).toBeHidden()
    })
  })
}

test.describe('when things go wrong', () => {
  const words = wordsByLanguage.fr
  test.use({ locale: 'fr-FR' })

  test('a lost answer doubles nothing, and a page picked meanwhile is kept', async ({ app, page }) => {
    await app.openAs(camille)
    await button(page, words.tile).click()
    await addFile(page, words, await samplePdf('one'))
    app.expectFailure(UPLOAD)
    // The file on the server can't be compared, so only the answer to the second try tells.
    await app.fault({ path: '/files/*', status: 503 })
    // Keeps the intercepted request, so that the test decides when its answer gets lost.
    let held: Route | undefined
    await page.route(
      `**/api${UPLOAD}`,
      async (route) => {
        // Lets the upload reach the server but doesn't pass the reply on. The server then has the
        // file while the app is still waiting.
        await route.fetch()
        held = route
      },
      { times: 1 },
    )
    await send(page, words)
    await addFile(page, words, await samplePdf('two'))
    // The request must be held before it can be cut. By now the second file has been added, so the
    // failure comes while a newer page is waiting.
    await expect.poll(() => Boolean(held)).toBe(true)
    await held?.abort('connectionreset')
    await expect(page.getByText(/^Kivo n’a pas répondu/)).toBeVisible()
    await send(page, words)
    await button(page, words.understood).click()

    const sent = await arrivals(page)
    // Two files, two arrivals: trying the first again must not add a third.
    expect(sent).toHaveLength(2)
    // A single group id shows that the page added during the wait still joined the same document.
    expect(new Set(sent.map(({ fields }) => fields.document_group_id)).size).toBe(1)
    await page.getByRole('tab', { name: 'Documents' }).click()
    await expect(button(page, words.quote(NEW))).toBeVisible()
    // Looks for an entry that starts with Devis, has no number and reports an error: a leftover of
    // the failed try, which must be gone.
    await expect(page.getByRole('button', { name: /^Devis(?! n°).*Erreur/ })).toBeHidden()
  })

  test('a link leads through the sign-in to a quote, whose figures come at the second try', async ({
    app,
    page,
  }) => {
    // Sets the document's status on the server before the app starts, so the link finds a
    // validated quote.
    await page.request.post('/local/documents/1206', { data: { status: 'quote_validated' } })
    // Refuses the figures once. The quote must open all the same and offer a retry, which then
    // brings the sum.
    await app.fault({ path: '/quotes_coverage_computation_result_groups/*', status: 400, times: 1 })
    // Opened before anyone is signed in, so the target, including the part after `#`, has to
    // outlast the sign-in.
    await app.open({ country: 'fr', link: 'kivomobile://app/dashboard/document/1206#quotePage' })
    await app.signIn(member(143))
    await button(page, 'Réessayer').click()
    await expect(heading(page, '308,93 € remboursables sur 380 €')).toBeVisible()
  })
})
