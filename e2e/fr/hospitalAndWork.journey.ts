import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import hospitalEn from '../../src/fr-mobile/dashboard/claims/hospital/texts/en.json'
import hospitalFr from '../../src/fr-mobile/dashboard/claims/hospital/texts/fr.json'
import tabEn from '../../src/fr-mobile/dashboard/insurance-tab/texts/en.json'
import tabFr from '../../src/fr-mobile/dashboard/insurance-tab/texts/fr.json'
import customEn from '../../src/fr-mobile/dashboard/papers/custom-upload/texts/en.json'
import customFr from '../../src/fr-mobile/dashboard/papers/custom-upload/texts/fr.json'
import postCareEn from '../../src/fr-mobile/dashboard/papers/post-care/texts/en.json'
import postCareFr from '../../src/fr-mobile/dashboard/papers/post-care/texts/fr.json'
import prevoyanceEn from '../../src/fr-mobile/dashboard/prevoyance/texts/en.json'
import prevoyanceFr from '../../src/fr-mobile/dashboard/prevoyance/texts/fr.json'
import surcoEn from '../../src/fr-mobile/dashboard/claims/second-insurer/texts/en.json'
import surcoFr from '../../src/fr-mobile/dashboard/claims/second-insurer/texts/fr.json'
import periodEn from '../../src/fr-mobile/dashboard/claims/period/texts/en.json'
import periodFr from '../../src/fr-mobile/dashboard/claims/period/texts/fr.json'
import { expect, member, test } from '../harness'
import { pickFile, samplePdf } from '../harness/papers'

const editions = {
  fr: { ...hospitalFr, ...prevoyanceFr, ...surcoFr, ...periodFr, ...tabFr, ...postCareFr, ...customFr },
  en: { ...hospitalEn, ...prevoyanceEn, ...surcoEn, ...periodEn, ...tabEn, ...postCareEn, ...customEn },
}
type Key = keyof (typeof editions)[keyof typeof editions]

const POST_CARE = 'frShared:postCareActionsScreenV2'

// Counted once, since midnight may pass between typing a day and checking it.
const STAY = { care_date: day(20), care_end_date: day(23) }
const PERIOD = { start_date: day(-30), end_date: day(200) }

const surcoLink = (id: string) => `kivomobile://insurance/surco?insuranceProfileId=${id}`

function controls(page: Page, texts: Record<Key, string>) {
  /** Its longest stretch without a placeholder. */
  const words = (key: Key) => texts[key].split(/\{\{.*?\}\}/).sort((a, b) => b.length - a.length)[0]!
  const button = (key: Key) => page.getByRole('button', { name: words(key) }).last()
  const shown = (text: string) => page.getByText(text).filter({ visible: true }).last()
  const field = (key: Key) => page.getByLabel(words(key)).filter({ visible: true }).last()
  return {
    words,
    button,
    shown,
    field,
    choose: (name: RegExp) => page.getByRole('button', { name }).last().click(),
    press: (key: Key) => button(key).click(),
    see: (key: Key) => expect(shown(words(key))).toBeVisible(),
    back: () => page.getByRole('button', { name: 'back_button' }).last().click(),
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

for (const [language, texts] of Object.entries(editions)) {
  test.describe(language, () => {
    test.beforeEach(async ({ app }) => {
      await app.store('@fr-mobile:locale', `${language}-FR`)
      await app.signIn(member(101))
    })

    test('direct payment of a stay is asked for, and a sick leave gets its payslip', async ({
      app,
      page,
    }) => {
      const { words, button, shown, field, press, see, back } = controls(page, texts)
      const requests = posted(page, '/pec_requests/')
      await press('app:insuranceActions.hospital')
      await see('app:hospitalTypeOfVisitDialogScreen.cta.sameDay.title')
      await app.expectAccessible()
      await press('app:hospitalTypeOfVisitDialogScreen.cta.sameDay.title')
      await see('app:hospitalDayVisitHelpScreen.title')
      await app.expectAccessible()
      await back()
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
      await expect(page.locator('textarea:visible')).toHaveValue(/Zoé Moreau[^]*Clinique du Parc/)
      await back()
      await see('app:hospitalVisitTooSoonHelpScreen.title.inTheFuture')
      await back()

      await field('app:hospitalPecRequest.arrival').fill(STAY.care_date)
      await field('app:hospitalPecRequest.departure').fill(STAY.care_end_date)
      await app.fault({ path: '/pec_requests/create_intercom_ticket', status: 500, times: 1 })
      await press('app:hospitalPecRequest.send')
      await see('app:hospitalPecRequest.failed')
      await button('app:hospitalPecRequest.send').dblclick()
      await see('app:hospitalPecRequest.sent')
      const stay = {
        policy_id: 401,
        user_id: 103,
        care_type: 'surgery',
        ...STAY,
      }
      expect(requests).toMatchObject([stay, stay])
      await expect(page.getByRole('button', { name: /^Hospital(isation| stay)/ })).toHaveCount(2)

      await page.getByRole('tab', { name: words('app:insuranceTabScreen.segment.prevoyance') }).click()
      await press('app:prevoyanceEventListItem.title')
      const asks = page.getByRole('button', { name: words('app:prevoyanceEventDetail.missing.cta') })
      await expect(asks).toHaveCount(2)
      await app.expectAccessible()
      await press('app:prevoyanceEventDetail.documents.documentTitle.payslip')
      await pickFile(page, await samplePdf('paie'))
      await expect(shown('paie.pdf')).toBeVisible()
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
      const { button, choose, field, press, see, back } = controls(page, texts)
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
      await expect(button('app:insuranceActions.hospital')).toBeEnabled()

      await app.open({ link: surcoLink('201') })
      await press('frShared:surcoSuspicionFlow.surcoConfirmation.yes')
      await press('app:surcoDeclarationPeriod.whatChanges')
      await see('app:surcoConfirmationModal.body.list.third.subtitle.default')
      await app.expectAccessible()
      await back()
      await field('app:surcoDeclarationPeriod.since').fill(PERIOD.start_date)
      await field('app:surcoDeclarationPeriod.until').pressSequentially('3112')
      await press('app:surcoDeclarationPeriod.declare')
      await see('frShared:period.incomplete')
      await app.expectAccessible()
      await field('app:surcoDeclarationPeriod.until').fill(PERIOD.end_date)
      await button('app:surcoDeclarationPeriod.declare').dblclick()
      await see('frShared:surcoSuspicionFlow.surcoConfirmed.forMe.title')
      await app.expectAccessible()
      await press('frShared:surcoSuspicionFlow.understoodButton')
      await expect(button('app:insuranceActions.hospital')).toBeDisabled()
      expect(answers).toEqual([
        { kivo_always_primary: true, start_date: expect.any(String), end_date: null },
        { commit: true, ...PERIOD },
      ])
    })
  })
}

test('a link to what isn’t the member’s, or has no screen, ends on the insurance tab', async ({
  app,
  page,
}) => {
  const { button } = controls(page, editions.fr)
  await app.store('@fr-mobile:locale', 'fr-FR')
  await app.signIn(member(101))
  app.expectFailure('/member/work_stoppages/*')
  for (const [id, type] of [
    [9502, 'work_stoppage'],
    [9501, 'death'],
  ]) {
    await app.open({
      link: `kivomobile://insurance/prevoyance-events?prevoyanceEventId=${id}&prevoyanceEventType=${type}`,
    })
    await expect(page.getByRole('tab', { name: 'Prévoyance', selected: true })).toBeVisible()
  }

  app.expectFailure(/while loading the beneficiary/)
  await app.open({ link: surcoLink('abc') })
  await page.waitForLoadState('networkidle')
  await expect(button('app:insuranceActions.hospital')).toBeVisible()
})
