import type { Page } from '@playwright/test'
import { button, expect, goBack, member, shown, test, textsOf, type Journey } from '../harness'
import { follow } from '../harness/arrivals'
import { pickFile, samplePdf, sendPreview, storedFiles, type SampleFile } from '../harness/papers'

const t = textsOf('fr', 'fr')
const UPLOAD = { path: '/insurance_documents', method: 'POST' }
const DENTIST = 9003
const PHARMACY = 9005
const ACUPUNCTURE = 9009

const paper = (key: string) => t(`frShared:missingCareDocumentsUpload.paper.${key}`)
const item = (key: string) => t(`app:errorCTA.missingInfoItemToText.${key}`)
const step = (key: string) => t(`frShared:postCareActionsScreenV2.${key}`)
const nothingToDo = t('frShared:careEventInProgress.stage.reading')
const unsent = t('app:careEventDetail.unsent.title_one')

const send = (page: Page) =>
  button(page, t('frShared:missingCareDocumentsUpload.submit'), { exact: true }).click()
const read = async (page: Page, path: string) => (await page.request.get(path)).json()
const mendLine = (page: Page) => page.request.delete('/local/faults')
const isUpload = (request: { url(): string }) => request.url().endsWith(UPLOAD.path)

/** Too long for one piece on the socket. */
async function heavyPdf() {
  const file = await samplePdf()
  return { ...file, buffer: Buffer.concat([file.buffer, Buffer.alloc(1_000_000, ' ')]) }
}

async function start(app: Journey, memberId = 101) {
  app.expectFailure(UPLOAD.path)
  await app.openAs(member(memberId), { language: 'fr' })
}

const openClaim = (page: Page, id: number) =>
  page.goto(`/app?link=kivomobile://app/dashboard/care-event/${id}`)

async function fill(page: Page, card: string, file: SampleFile) {
  await button(page, card).click()
  await pickFile(page, file)
}

async function chooseInvoice(app: Journey, page: Page) {
  await start(app)
  await openClaim(page, DENTIST)
  await button(page, 'Envoyer la facture').click()
  await fill(page, item('invoice'), await heavyPdf())
}

/** Of papers, on the phone. */
const copies = async (page: Page) =>
  ((await storedFiles(page)) as string[]).filter((address) => address.includes('uploads'))

/** The claim, both lists and the server agree, and no copy is left. */
async function expectReceived(page: Page, count = 1) {
  await expect(shown(page, nothingToDo)).toBeVisible()
  await expect(shown(page, 'Erreur')).toHaveCount(0)
  await goBack(page)
  await expect(page.getByRole('tab', { name: 'Documents' })).toBeVisible()
  await expect(shown(page, 'Erreur')).toHaveCount(0)
  await page.getByRole('tab', { name: 'Documents' }).click()
  await expect(button(page, /^Justificatif n°/)).toBeVisible()
  await expect(shown(page, 'Erreur')).toHaveCount(0)
  expect(await read(page, '/local/uploads')).toHaveLength(count)
  await expect.poll(() => copies(page)).toEqual([])
}

for (const cut of ['before', 'middle', 'after'] as const) {
  const arrives = cut === 'after'

  test.describe(`the line is cut: ${cut}`, () => {
    test.beforeEach(({ app, page }) => chooseInvoice(app, page))

    // A browser repeats such a request by itself, when it had used the connection before.
    test('once', async ({ app, page }) => {
      await app.fault({ ...UPLOAD, cut, times: 1 })
      await send(page)
      await expect(shown(page, nothingToDo).or(shown(page, paper('failed')))).toBeVisible()
      if (!arrives && (await shown(page, paper('failed')).isVisible())) await send(page)
      await expectReceived(page)
    })

    test('each time', async ({ app, page }) => {
      await app.fault({ ...UPLOAD, cut })
      await send(page)
      if (!arrives) {
        await expect(shown(page, paper('failed'))).toBeVisible()
        expect(await read(page, '/local/uploads')).toEqual([])
        await mendLine(page)
        await send(page)
      }
      await expectReceived(page)
    })

    test('by a restart', async ({ app, page }) => {
      await app.hold({ ...UPLOAD, cut, times: 1 })
      await Promise.all([page.waitForRequest(isUpload), send(page)])
      await expect.poll(() => read(page, '/local/uploads')).toHaveLength(arrives ? 1 : 0)
      await openClaim(page, DENTIST)
      if (!arrives) {
        await expect(shown(page, unsent)).toBeVisible()
        await mendLine(page)
        await button(page, 'Envoyer la facture').click()
        await expect(shown(page, paper('failed'))).toBeVisible()
        await send(page)
      }
      await expectReceived(page)
    })
  })
}

test('of two papers one is lost: the claim shows it, and sends it again', async ({ app, page }) => {
  await start(app)
  await openClaim(page, PHARMACY)
  await button(page, t('frShared:careEventInProgress.missing.several.cta')).click()
  await fill(page, 'Facture de la pharmacie', await samplePdf())
  await fill(page, 'Ordonnance', await samplePdf('ordonnance'))
  await app.fault({ ...UPLOAD, status: 500, times: 1 })
  await send(page)
  await expect(shown(page, paper('failed'))).toBeVisible()
  await expect(shown(page, paper('sent'), { exact: true })).toBeVisible()

  await openClaim(page, PHARMACY)
  await expect(shown(page, unsent)).toBeVisible()
  await expect(button(page, /^(Facture|Ordonnance).*Erreur/)).toBeVisible()
  await expect(button(page, /^Envoyer (la facture|l’ordonnance)$/)).toBeVisible()
  await app.expectAccessible()
  await button(page, t('app:careEventDetail.unsent.retry')).click()
  await expectReceived(page, 2)
})

test('a paper that is added and lost leaves something to do', async ({ app, page }) => {
  await chooseInvoice(app, page)
  await send(page)
  await expect(shown(page, nothingToDo)).toBeVisible()
  await app.fault({ ...UPLOAD, cut: 'before' })
  await button(page, t('app:careEventDetail.documents.add')).click()
  await pickFile(page, await samplePdf('ticket'))
  await sendPreview(page)
  await expect(shown(page, unsent)).toBeVisible()
  await expect(shown(page, nothingToDo)).toBeHidden()
})

test('a care that has to be confirmed takes the invoice and the proof of payment', async ({ app, page }) => {
  await start(app, 143)
  await openClaim(page, ACUPUNCTURE)
  await button(page, t('app:errorCTA.cta')).click()
  await fill(page, item('invoice'), await samplePdf())
  await fill(page, item('proofOfPayment'), await samplePdf('ticket'))
  await send(page)
  await expectReceived(page, 2)
})

for (const failure of [
  { status: 409, body: { kivocode: 322, document_id: 1201 } },
  { cut: 'before' as const },
]) {
  test(`leaving after ${failure.cut ? 'a cut' : 'a duplicate'} leaves no empty request`, async ({
    app,
    page,
  }) => {
    await start(app)
    await app.fault({ ...UPLOAD, ...failure })
    await page.request.post('/local/recognition', { data: { category: 'invoice' } })
    await button(page, /Envoyer\s+une facture/).click()
    await pickFile(page, await samplePdf())
    await button(page, step('summaryUploadDoc.button.validateDocument')).click()
    await button(page, step('confirmCategory.yes')).click()
    await button(page, step('selectCareTypeScreen.buttons.continueManual')).click()
    await button(page, 'Julien').click()

    const deletion = page.waitForResponse(
      (answer) =>
        answer.request().method() === 'DELETE' && answer.url().includes('/insurance_document_groups/'),
    )
    await button(page, step('summaryUploadDoc.button.upload')).click()
    await button(page, step('documentsUploadError.buttons.goBack')).click()
    if (failure.cut) await button(page, /^Retirer/).click()
    await goBack(page)
    await expect(page.getByRole('tab', { name: 'Documents' })).toBeVisible()
    expect((await deletion).ok()).toBe(true)
  })
}

async function chooseTwo(app: Journey, page: Page) {
  await start(app)
  await openClaim(page, PHARMACY)
  await button(page, t('frShared:careEventInProgress.missing.several.cta')).click()
  await fill(page, 'Facture de la pharmacie', await samplePdf())
  await fill(page, 'Ordonnance', await samplePdf('ordonnance'))
}

/** Two papers for the pharmacy, which both wait on the phone. */
async function leaveTwoUnsent(app: Journey, page: Page) {
  await chooseTwo(app, page)
  await app.fault({ ...UPLOAD, cut: 'before' })
  await send(page)
  await expect(shown(page, paper('failed'))).toHaveCount(2)
  await mendLine(page)
}

for (const id of [101, 102]) {
  test(`papers that wait when the server ends the sign-in are there for their owner alone: ${id}`, async ({
    app,
    page,
  }) => {
    await leaveTwoUnsent(app, page)
    await app.fault({ path: '/users/*', status: 401, kivocode: 201 })
    await app.fault({ path: '/refresh', status: 401, kivocode: 201 })
    await app.open()
    await expect(shown(page, t('commonMobile:loggedOutWithUnsent'))).toBeVisible()
    await mendLine(page)
    expect(await copies(page)).toHaveLength(2)

    // A look at another country's app costs nothing.
    await app.open({ country: 'be' })
    await expect(page.getByText(textsOf('be', 'en')('commonMobile:landing.headline'))).toBeVisible()
    await app.openSignIn('fr')
    await app.signIn(member(id))
    await expect(page.getByRole('tab', { name: t('app:tabs.profile') })).toBeVisible()
    if (id === 101) {
      await openClaim(page, PHARMACY)
      await expect(shown(page, t('app:careEventDetail.unsent.title_other', { count: 2 }))).toBeVisible()
      await button(page, t('app:careEventDetail.unsent.retry')).click()
      await expectReceived(page, 2)
    } else {
      await expect.poll(() => copies(page)).toEqual([])
      // He may see the claim itself, so only what waits in the store would be hers.
      const { frRoot = '' } = await app.storage()
      expect(JSON.parse(frRoot).state.fileUploads).toEqual([])
      expect(await read(page, '/local/uploads')).toEqual([])
    }
  })
}

test('papers at whose sending the server ends the sign-in wait for the next one', async ({ app, page }) => {
  await chooseTwo(app, page)
  await app.fault({ ...UPLOAD, status: 401, kivocode: 201 })
  await app.fault({ path: '/refresh', status: 401, kivocode: 201 })
  await send(page)
  await expect(shown(page, t('commonMobile:loggedOutWithUnsent'))).toBeVisible()
  await mendLine(page)
  await follow(page, 'kivomobile://login')
  await app.signIn(member(101))
  await follow(page, `kivomobile://app/dashboard/care-event/${PHARMACY}`)
  await expect(shown(page, t('app:careEventDetail.unsent.title_other', { count: 2 }))).toBeVisible()
  await button(page, t('app:careEventDetail.unsent.retry')).click()
  await expectReceived(page, 2)
})

test('“too many requests” at the start ends no sign-in, and papers that wait stay', async ({ app, page }) => {
  await leaveTwoUnsent(app, page)
  await app.fault({ path: '/users/101*', status: 429, times: 1 })
  await openClaim(page, PHARMACY)
  await expect(shown(page, t('app:careEventDetail.unsent.title_other', { count: 2 }))).toBeVisible()
  expect(await copies(page)).toHaveLength(2)
})
