import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { button, expect, goBack, member, shown, test, textsOf } from '../harness'
import { pickFile, samplePdf } from '../harness/papers'

const POST_CARE = 'frShared:postCareActionsScreenV2'

// Counted once, since midnight may pass between typing a day and checking it.
const STAY = { care_date: day(20), care_end_date: day(23) }
const PERIOD = { start_date: day(-30), end_date: day(200) }

const surcoLink = (id: string) => `kivomobile://insurance/surco?insuranceProfileId=${id}`

function controls(page: Page, language: string) {
  const words = textsOf('fr', language)
  return {
    words,
    field: (key: string) => page.getByLabel(words(key)).filter({ visible: true }).last(),
    choose: (name: RegExp) => button(page, name).click(),
    press: (key: string) => button(page, words(key)).click(),
    see: (key: string) => expect(shown(page, words(key)).last()).toBeVisible(),
  }
}

/** The bodies that are posted to a path from now on. */
function posted(page: Page, path: string) {
  const bodies: unknown[] = []
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().includes(path)) bodies.push(request.postDataJSON())
  })
  return bodies
}

for (const language of ['fr', 'en']) {
  test.describe(language, () => {
    test.beforeEach(({ app }) => app.openAs(member(101), { language }))

    test('direct payment of a stay is asked for, and a sick leave gets its payslip', async ({
      app,
      page,
    }) => {
      const { words, field, press, see } = controls(page, language)
      const requests = posted(page, '/pec_requests/')
      await press('app:insuranceActions.hospital')
      await see('app:hospitalTypeOfVisitDialogScreen.cta.sameDay.title')
      await app.expectAccessible()
      await press('app:hospitalTypeOfVisitDialogScreen.cta.sameDay.title')
      await see('app:hospitalDayVisitHelpScreen.title')
      await app.expectAccessible()
      await press('app:triage.topics.general_medicine')
      await see('app:triageMedicalConversationModality.chat.title')
      await goBack(page)
      await goBack(page)
      await press('app:hospitalTypeOfVisitDialogScreen.cta.longerStay.title')
      await press('app:hospitalOvernightVisitHelpScreen.cta')
      await press('app:hospitalPecRequest.send')
      await see('app:hospitalPecRequest.establishment.error')
      await app.expectAccessible()

      await field('app:hospitalPecRequest.patient').selectOption({ label: 'Zoé Moreau' })
      await field('app:hospitalPecRequest.establishment.label').fill('Clinique du Parc')
      await field('app:hospitalPecRequest.careType.label').selectOption({
        label: words('app:hospitalPecRequest.careType.surgery'),
      })
      await field('app:hospitalPecRequest.arrival').fill(day(90))
      await press('app:hospitalPecRequest.send')
      await see('app:hospitalVisitTooSoonHelpScreen.title.inTheFuture')
      await app.expectAccessible()
      await press('app:hospitalVisitTooSoonHelpScreen.cta')
      await press('app:contactCareScreen.body.async.titleVoiceMessage')
      await expect(page.locator('textarea:visible')).toHaveValue(/Zoé Moreau[^]*Clinique du Parc/)
      await goBack(page)
      await goBack(page)
      await see('app:hospitalVisitTooSoonHelpScreen.title.inTheFuture')
      await goBack(page)

      await field('app:hospitalPecRequest.arrival').fill(STAY.care_date)
      await field('app:hospitalPecRequest.departure').fill(STAY.care_end_date)
      await app.fault({ path: '/pec_requests/create_intercom_ticket', status: 400, times: 1 })
      await press('app:hospitalPecRequest.send')
      await see('app:hospitalPecRequest.failed')
      await button(page, words('app:hospitalPecRequest.send')).dblclick()
      await see('app:hospitalPecRequest.sent')
      const stay = {
        policy_id: 401,
        user_id: 103,
        care_type: 'surgery',
        ...STAY,
      }
      expect(requests).toMatchObject([stay, stay])
      await expect(page.getByRole('button', { name: /^Hospital(isation| stay)/ })).toHaveCount(1)

      await page.getByRole('tab', { name: words('app:insuranceTabScreen.segment.prevoyance') }).click()
      await press('app:prevoyanceEventListItem.title')
      const asks = page.getByRole('button', { name: words('app:prevoyanceEventDetail.missing.cta') })
      await expect(asks).toHaveCount(2)
      await app.expectAccessible()
      await press('app:prevoyanceEventDetail.documents.documentTitle.payslip')
      await pickFile(page, await samplePdf('paie'))
      await expect(shown(page, 'paie.pdf').last()).toBeVisible()
      await page.getByRole('button', { name: /^(Envoyer|Send)$/ }).click()
      await expect(asks).toHaveCount(1)
      expect(await (await page.request.get('/local/uploads')).json()).toMatchObject([
        { fields: { document_type: 'payslip' } },
      ])
      await press('app:prevoyanceEventDetail.documents.documentTitle.payslip')
      await expect(page.getByRole('group', { name: /^(Aperçu du|Preview of the) document$/ })).toBeVisible()
      await app.expectAccessible()
    })

    test('a second insurer is denied for the child and declared for the member', async ({ app, page }) => {
      const { words, choose, field, press, see } = controls(page, language)
      const answers = posted(page, '/surco/')
      await page.request.post('/local/recognition', {
        data: { category: 'invoice', insurerName: 'Les Coteaux' },
      })
      await press('app:insuranceActions.postCare')
      await pickFile(page, await samplePdf())
      await press(`${POST_CARE}.summaryUploadDoc.button.validateDocument`)
      await press(`${POST_CARE}.confirmCategory.yes`)
      await choose(/^(Médecines douces|Alternative medicine)/)
      await choose(/Zoé/)
      await press(`${POST_CARE}.documentCheck.buttons.validate`)
      await press(`${POST_CARE}.noMoreDocsToUpload.buttons.validate`)
      await choose(/Les Coteaux/)
      await expect(page.getByRole('heading', { name: /Zoé/ }).last()).toBeVisible()
      await press('frShared:surcoSuspicionFlow.surcoConfirmation.collapsibleInformation.reimbursement.title')
      await app.expectAccessible()
      await press('frShared:surcoSuspicionFlow.surcoConfirmation.no')
      await see('frShared:surcoSuspicionFlow.surcoSuccess.content')
      await app.expectAccessible()
      await press('frShared:surcoSuspicionFlow.understoodButton')
      await expect(button(page, words('app:insuranceActions.hospital'))).toBeEnabled()

      await app.open({ link: surcoLink('201') })
      await press('frShared:surcoSuspicionFlow.surcoConfirmation.yes')
      await press('app:surcoDeclarationPeriod.whatChanges')
      await see('app:surcoConfirmationModal.body.list.third.subtitle.default')
      await app.expectAccessible()
      await goBack(page)
      await field('app:surcoDeclarationPeriod.since').fill(PERIOD.start_date)
      await field('app:surcoDeclarationPeriod.until').pressSequentially('3112')
      await press('app:surcoDeclarationPeriod.declare')
      await see('frShared:period.incomplete')
      await app.expectAccessible()
      await field('app:surcoDeclarationPeriod.until').fill(PERIOD.end_date)
      // Only the answer is lost.
      await app.fault({ path: '/insurance_profiles/201/surco/add', cut: 'answer', times: 1 })
      await button(page, words('app:surcoDeclarationPeriod.declare')).dblclick()
      await see('frShared:surcoSuspicionFlow.surcoConfirmed.forMe.title')
      await app.expectAccessible()
      await press('frShared:surcoSuspicionFlow.understoodButton')
      // The others of the household can still go to hospital with Kivo first.
      await press('app:insuranceActions.hospital')
      await see('app:hospitalTypeOfVisitDialogScreen.cta.longerStay.title')
      expect(answers).toEqual([
        { kivo_always_primary: true, start_date: expect.any(String), end_date: null },
        { commit: true, ...PERIOD },
      ])
    })
  })
}

test('a link to what isn’t the member’s says so, and one that has no screen ends on the insurance tab', async ({
  app,
  page,
}) => {
  const words = textsOf('fr', 'fr')
  await app.openAs(member(101), { language: 'fr' })
  await expect(button(page, words('app:insuranceActions.hospital'))).toBeVisible()
  app.expectFailure('/member/work_stoppages/*')
  const linkTo = (id: number, type: string) =>
    `kivomobile://insurance/prevoyance-events?prevoyanceEventId=${id}&prevoyanceEventType=${type}`
  await app.open({ link: linkTo(9502, 'work_stoppage') })
  await expect(shown(page, words('commonMobile:errorScreen.gone'))).toBeVisible()
  await app.open({ link: linkTo(9501, 'death') })
  await expect(page.getByRole('tab', { name: 'Prévoyance', selected: true })).toBeVisible()

  app.expectFailure(/while loading the beneficiary/)
  await app.open({ link: surcoLink('abc') })
  await page.waitForLoadState('networkidle')
  await expect(button(page, words('app:insuranceActions.hospital'))).toBeVisible()
})
