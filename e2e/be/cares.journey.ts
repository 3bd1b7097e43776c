import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { follow, pressNotification } from '../harness/arrivals'

const lotte = member(2101)
const nl = textsOf('be', 'nl')
const inDutch = { language: 'nl' }

// Rows of the journal that are out of sight aren't on the page.
test.use({ locale: 'nl-BE', viewport: { width: 390, height: 1800 } })

const CARE = 'app:careCaseJournal'
const DETAILS = '/journal/care_event_details'
// A "Consultatie" is no "Videoconsultatie", which stands above the rows before they come.
const careRow = (page: Page, type: string) => button(page, new RegExp(`^${nl(`${CARE}.careType.${type}`)}`))
const journal = (page: Page) => page.getByRole('tab', { name: nl('app:homeScreen.tab.careJournal') })
const file = (page: Page) => page.getByLabel(nl('commonMobile:documentPreview.label'), { exact: true })
const supportContexts = async (page: Page) => (await page.request.get('/local/be/support-contexts')).json()
const toCare = (policyId: number, careEventId: number) => ({
  name: 'news',
  redirect_screen: 'CareEventDetails',
  redirect_params: JSON.stringify({ careEventKey: { policyId, careEventId } }),
})

test('a care tells who paid what, why a part was refused, and from which invoice', async ({ app, page }) => {
  await app.openAs(lotte, inDutch)
  await careRow(page, 'paramedical_treatments_if_prescribed').click()
  for (const [label, amount] of [
    ['details.totalPriceTitle', '90,00'],
    ['details.reimbursedByMutualiteTitle', '42,00'],
    ['costBreakdown.kivo', '14,40'],
    ['costBreakdown.member', '33,60'],
  ])
    await expect(shown(page, nl(`${CARE}.${label}`)).locator('..')).toContainText(`€ ${amount}`)
  const reason = shown(page, nl('beShared:rejectionReasons.not_covered'))
  await expect(reason).toBeVisible()
  await app.expectAccessible()

  await button(page, nl(`${CARE}.costBreakdown.careActs`)).click()
  await expect(heading(page, '€ 33,60')).toBeVisible()
  await expect(shown(page, '560011 - Individuele zitting')).toBeVisible()
  await expect(shown(page, 'Nekkussen').locator('..')).toContainText(
    nl('beShared:rejectionReasons.not_covered'),
  )
  await app.expectAccessible()
  await goBack(page)

  await button(page, nl(`${CARE}.paymentDetails.title`)).click()
  await expect(shown(page, 'BE68 5390 0754 7034')).toBeVisible()
  await goBack(page)

  await button(page, 'N° 14').click()
  await expect(file(page)).toBeVisible()
  await expect(heading(page, nl('app:userDocument.careEvents'))).toBeVisible()
  await careRow(page, 'paramedical_treatments_if_prescribed').click()
  await expect(reason).toBeVisible()
})

test('a care that is not validated shows only its totals; a used limit opens its details', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  for (const [type, total, banner] of [
    ['medicines', '€ 23,50', 'inProgressBanner'],
    ['lab_tests', '€ 54', 'refusedPaperBanner'],
  ] as const) {
    await careRow(page, type).click()
    await expect(shown(page, nl(`${CARE}.details.${banner}`))).toBeVisible()
    await expect(shown(page, total)).toBeVisible()
    await expect(shown(page, nl(`${CARE}.costBreakdown.title`))).toBeHidden()
    await goBack(page)
  }

  await careRow(page, 'doctor_s_honorary').click()
  await expect(heading(page, 'Gebruikt plafond van Lotte')).toBeVisible()
  await button(page, nl('app:coverage.limits.type.ambulatory')).click()
  await expect(heading(page, nl('app:coverage.limits.details.consumption'))).toBeVisible()
  await expect(shown(page, '€ 20 / € 1.500')).toBeVisible()
  await expect(shown(page, nl('beShared:careActTypes.physiotherapy'))).toBeVisible()
  await app.expectAccessible()
})

test('a link opens a refused document from a cold start, and support learns which it is', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, { ...inDutch, link: 'zadizizavedi://document-details/3202' })
  await expect(shown(page, 'De tweede pagina ontbreekt.')).toBeVisible()
  await expect(shown(page, nl('app:userDocument.documentStatus.rejected.title'))).toBeVisible()
  await expect(file(page)).toBeVisible()
  await app.expectAccessible()
  await goBack(page)

  await page.getByRole('tab', { name: nl('app:homeScreen.tab.documentsJournal') }).click()
  await button(page, 'N° 15').click()
  await button(page, nl('app:contactUs.questionAboutADocument')).click()
  await expect
    .poll(() => supportContexts(page))
    .toEqual([
      { userId: 2101, context: { document_id: 3202, dependent_id: 2102, is_medical_document: false } },
    ])
})

test('Lotte asks about a care in the app’s own messenger, and Karim, next on this phone, finds nothing of it', async ({
  app,
  page,
}) => {
  const question = 'Waarom krijg ik maar € 5,60 terug?'
  const newConversation = button(page, 'Nieuw gesprek')
  async function askAbout(careType: string) {
    await careRow(page, careType).click()
    await button(page, nl('app:contactUs.questionAboutYourReimbursement')).click()
    await expect(heading(page, nl('app:intercomWebComposer.title'))).toBeVisible()
  }
  const turnedOn = { data: { name: 'new_intercom_workspace_be_web' }, failOnStatusCode: true }
  await page.request.post('/local/flags', turnedOn)

  await app.openAs(lotte, inDutch)
  await askAbout('doctor_s_honorary')
  await newConversation.click()
  await page.getByRole('textbox', { name: 'Je bericht' }).fill(question)
  await button(page, 'Versturen').click()
  await expect(page.getByRole('log')).toContainText(question)
  await app.expectAccessible()
  const received = await (await page.request.get('/local/support')).json()
  expect(received).toMatchObject([
    {
      channel: 'chat',
      userId: 2101,
      text: question,
      context: { care_event_key: { policyId: 2401, careEventId: 3001 } },
    },
  ])

  await goBack(page)
  await expect(heading(page, nl(`${CARE}.careType.doctor_s_honorary`))).toBeVisible()
  await goBack(page)
  await page.getByRole('tab', { name: nl('app:tabProfile') }).click()
  await button(page, nl('app:logoutSubmit')).click()
  await expect(button(page, nl('commonMobile:landing.cta.start'))).toBeVisible()
  await follow(page, 'zadizizavedi://login')
  await app.signIn(member(2102))
  await askAbout('lab_tests')
  await expect(newConversation).toBeVisible()
  await expect(page.getByRole('region', { name: nl('app:intercomWebComposer.title') })).not.toContainText(
    question,
  )
})

test('the records of another family, or a broken id, show nothing and leave a way back', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  for (const id of ['3290', '..%2Fusers%2F2120']) {
    await follow(page, `zadizizavedi://document-details/${id}`)
    await expect(shown(page, nl('app:userDocument.notFound')).first()).toBeVisible()
    await expect(journal(page)).toBeVisible()
  }

  app.expectFailure(DETAILS)
  await pressNotification(page, toCare(2420, 3090))
  await expect(shown(page, nl('commonMobile:errorScreen.gone'))).toBeVisible()
  await goBack(page)

  await pressNotification(page, { name: 'claim_overpayment', user_id: '2120' })
  await expect(heading(page, nl('app:overpayment.details.none.title'))).toBeVisible()
  await goBack(page)
  await expect(journal(page)).toBeVisible()
})

test('an answer without care acts gives an error with a way back', async ({ app, page }) => {
  await app.openAs(lotte, inDutch)
  app.expectFailure(/no care acts returned/)
  await app.fault({
    path: DETAILS,
    status: 200,
    body: {
      status: 'validated',
      total_amount_invoiced_in_cents: 9000,
      total_amount_covered_by_mutuality_in_cents: 0,
      total_amount_covered_by_kivo_in_cents: 0,
      care_acts_info: [],
      payments: [],
    },
  })
  await careRow(page, 'doctor_s_honorary').click()
  await button(page, nl(`${CARE}.costBreakdown.careActs`)).click()
  await button(page, nl(`${CARE}.outOfPocketDetails.errorButton`)).click()
  await expect(heading(page, nl(`${CARE}.costBreakdown.title`))).toBeVisible()
})
