/*
 * Walks the hospital stay flow in a narrow page, from the news that opens it to the row in the
 * journal. The tests press buttons found by their Dutch texts and then compare the screen with
 * what the local server recorded. Faults laid on a path make a request fail or cut its line, and
 * the count of declarations afterwards shows that a retry adds no second one. `describe` and
 * `finish` share the walk: the first stops at the description screen, where the second begins.
 */
import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'
import { samplePdf, startAndCut } from '../harness/papers'
import { addPaper } from './papers'

const lotte = member(2101)
const nl = textsOf('be', 'nl')
const inDutch = { language: 'nl' }

// Rows that are out of sight aren't on the page.
test.use({ viewport: { width: 390, height: 1800 } })

const DESCRIPTION = 'app:hospital.diseaseDescription'
const STATUS = 'app:journal.hospitalizationDeclaration.status'
const UNBLOCK = 'app:hospitalization.unblock'

/**
 * Turns year-month-day around, so 2031-04-09 becomes 09/04/2031, the form that the date field
 * takes and that summaries and rows show.
 */
const written = (offset: number) => day(offset).split('-').reverse().join('/')
const press = (page: Page, key: string) => button(page, nl(key)).click()
const field = (page: Page, key: string) => page.getByRole('textbox', { name: nl(key) })
/**
 * Asked of the local server directly rather than read off the screen, so a test sees what was
 * recorded even while the app reports a failure.
 */
const declarations = async (page: Page): Promise<{ id: number }[]> =>
  (await page.request.get('/local/be/declarations')).json()
/**
 * Ids up to 3305 don't count as made by a test; 3302, for one, is there beforehand and gets
 * unblocked further down.
 */
const declared = async (page: Page) => (await declarations(page)).filter(({ id }) => id > 3305)

test('a stay after an accident is declared once, whatever fails on the way', async ({ app, page }) => {
  // 2102 is Karim, whose cover lacks hospital stays, so his button stays disabled. 2104 is Elias,
  // whose cover fails to load just once and can be chosen after the retry.
  await app.fault({ path: '/users/2102/health_coverage', body: { hospitalization: false } })
  await app.openAs(lotte, inDutch)
  await pressNotification(page, { name: 'news', redirect_screen: 'Hospitalization' })
  await app.fault({ path: '/users/2104/health_coverage', status: 400, times: 1 })
  await press(page, 'app:hospitalHomeAccidentSubtext')
  await expect(button(page, 'Karim')).toBeDisabled()
  await expect(shown(page, nl('app:preCare.coverFailed', { firstName: 'Elias' }))).toBeVisible()
  await press(page, 'app:cta.retry')
  await button(page, 'Elias').click()
  await press(page, 'app:hospitalStayDuration.choice.night')

  await expect(button(page, nl(`${DESCRIPTION}.next`))).toBeDisabled()
  await page.getByRole('combobox').selectOption({ label: nl(`${DESCRIPTION}.accidentCircumstance.school`) })
  await field(page, `${DESCRIPTION}.subTitle`).fill('Gebroken been')
  await app.expectAccessible()
  await press(page, `${DESCRIPTION}.next`)

  const date = field(page, 'app:hospitalStayDateLabel')
  // Eleven days back is refused as a past date. Three days ahead is accepted, and that day returns
  // in the summary and in the name of the journal row.
  await date.fill(written(-11))
  await press(page, 'app:hospitalStayDateButton')
  await expect(shown(page, nl('app:errorDateInThePast'))).toBeVisible()
  await date.fill(written(3))
  await press(page, 'app:hospitalStayDateButton')
  await heading(page, nl('app:hospitalRoomTypeChoice.title')).waitFor()
  // Two steps back lead from the room choice over the date to the description. With person and
  // reason unchanged, both the text and the date must still be filled in.
  await goBack(page)
  await goBack(page)
  await expect(field(page, `${DESCRIPTION}.subTitle`)).toHaveValue('Gebroken been')
  await press(page, `${DESCRIPTION}.next`)
  await expect(date).toHaveValue(written(3))
  await press(page, 'app:hospitalStayDateButton')
  await press(page, 'app:hospitalization.room.multi')

  app.expectFailure('/outside/algolia/*')
  // Has to be in place before the search box is filled. It answers one search with 400 and then
  // falls away, so the retry gets the usual results.
  await page.route('**/outside/algolia/**', (route) => route.fulfill({ status: 400, json: {} }), { times: 1 })
  await page.getByRole('searchbox').fill('gent')
  await expect(shown(page, nl('app:hospitalSearchFailed'))).toBeVisible()
  await press(page, 'app:cta.retry')
  await button(page, 'Gent, 9000').waitFor()
  await app.expectAccessible()
  await button(page, 'Gent, 9000').click()
  await expect(shown(page, `${written(3)} in Kinderziekenhuis De Vlinder`)).toBeVisible()

  // The first send gets a 500, then the retry is pressed twice in quick succession. Those three
  // presses may leave one new declaration at most.
  await app.fault({ path: '/users/*/hospitalization_declarations', status: 500, times: 1 })
  await press(page, 'app:hospitalSummary.hospitalSummaryMessage')
  await button(page, nl('app:cta.retry')).dblclick()
  await press(page, 'app:hospitalFinish.button')
  await expect(button(page, `${written(3)} • Elias`)).toContainText(nl(`${STATUS}_in_review`))
  // toMatchObject ignores extra fields but holds an array to its length, so a duplicate would fail
  // here as well. The description joins the chosen duration to the typed text.
  expect(await declared(page)).toMatchObject([
    {
      type: 'accident',
      accidentCircumstance: 'school',
      description: 'Eén nacht of langer. Gebroken been',
      roomType: 'multi',
    },
  ])
  // The hospital search goes through /outside/algolia, so this checks that neither the injury nor
  // the chosen hospital turns up among the outside traffic.
  expect(JSON.stringify(await app.outside())).not.toMatch(/Gebroken|Vlinder/)
})

/**
 * `kind` is the key of a text, while `firstName` is the name as the button shows it.
 */
async function describe(page: Page, kind: string, firstName: string) {
  await press(page, kind)
  await button(page, firstName).click()
  await press(page, 'app:hospitalStayDuration.choice.night')
}

/** From the description to the summary. */
async function finish(page: Page, description: string) {
  // No circumstance of an accident is chosen, so the callers use this for a disease.
  await field(page, `${DESCRIPTION}.subTitle`).fill(description)
  await press(page, `${DESCRIPTION}.next`)
  // The date stays as the screen offers it; a test that needs a certain day has to fill it in
  // itself.
  await press(page, 'app:hospitalStayDateButton')
  await press(page, 'app:hospitalization.room.multi')
  await page.getByRole('searchbox').fill('gent')
  await button(page, 'Gent, 9000').click()
}

test('whoever goes back for another person and reason describes the stay anew', async ({ app, page }) => {
  await app.openAs(lotte, inDutch)
  await pressNotification(page, { name: 'news', redirect_screen: 'Hospitalization' })
  await describe(page, 'app:hospitalHomeAccidentSubtext', 'Elias')
  await page.getByRole('combobox').selectOption({ label: nl(`${DESCRIPTION}.accidentCircumstance.school`) })
  await field(page, `${DESCRIPTION}.subTitle`).fill('Gebroken pols van Elias')
  await press(page, `${DESCRIPTION}.next`)
  // Without this wait the first step back could start from the description screen, and the four
  // would end one screen too far.
  await heading(page, /opgenomen/).waitFor()
  // From the date the four steps pass the description, the duration and the person, and end at the
  // choice of reason.
  for (let screens = 4; screens; screens--) await goBack(page)

  await describe(page, 'app:hospitalHomeDiseasesSubtext', 'Karim')
  await expect(field(page, `${DESCRIPTION}.subTitle`)).toHaveValue('')
  await finish(page, 'Nieuwe heup')
  await expect(shown(page, 'Karim', { exact: true })).toBeVisible()
  await expect(shown(page, nl('app:hospitalHomeDiseasesButton'), { exact: true })).toBeVisible()
  await expect(shown(page, 'Nieuwe heup')).toBeVisible()
  await app.expectAccessible()
  await press(page, 'app:hospitalSummary.hospitalSummaryMessage')
  await press(page, 'app:hospitalFinish.button')
  // The circumstance chosen for Elias may not travel along with Karim's disease, hence the null.
  expect(await declared(page)).toMatchObject([
    {
      type: 'disease',
      accidentCircumstance: null,
      description: 'Eén nacht of langer. Nieuwe heup',
      beneficiaryFirstName: 'Karim',
    },
  ])
})

// With 'before' the line breaks before anything is recorded, with 'answer' only the reply is lost.
// So the server holds 0 or 1 declarations after the cut, and 1 in both cases after the second
// press.
for (const cut of ['before', 'answer'] as const) {
  test(`a stay whose line is cut (${cut}) is declared once by a second press`, async ({ app, page }) => {
    await app.openAs(member(2102), inDutch)
    await pressNotification(page, { name: 'news', redirect_screen: 'Hospitalization' })
    await describe(page, 'app:hospitalHomeDiseasesSubtext', 'Karim')
    await finish(page, 'Nieuwe heup')
    // The press starts the request, and the line breaks only when the returned function is called,
    // which leaves room to lay another fault in between.
    const cutLine = await startAndCut(app, { path: '/users/2102/hospitalization_declarations', cut }, () =>
      press(page, 'app:hospitalSummary.hospitalSummaryMessage'),
    )
    // While the journal's list fails too, the app can't learn from it whether the stay arrived, so
    // it has to offer the retry. This fault has no `times` and lasts until the faults are deleted.
    await app.fault({ path: '/journal/hospitalization_declarations', status: 500 })
    await cutLine()
    await expect(button(page, nl('app:cta.retry'))).toBeVisible()
    expect(await declared(page)).toHaveLength(cut === 'answer' ? 1 : 0)

    await page.request.delete('/local/faults')
    await press(page, 'app:cta.retry')
    await expect(heading(page, nl('app:hospitalFinish.title'))).toBeVisible()
    expect(await declared(page)).toHaveLength(1)
  })
}

test('a stay that the end of the app cut short waits among the documents', async ({ app, page }) => {
  await app.openAs(member(2102), inDutch)
  await pressNotification(page, { name: 'news', redirect_screen: 'Hospitalization' })
  await describe(page, 'app:hospitalHomeDiseasesSubtext', 'Karim')
  await finish(page, 'Nieuwe heup')
  // The returned function is left uncalled: the request is still under way when the page is loaded
  // anew, as when an app is closed halfway.
  await startAndCut(app, { path: '/users/2102/hospitalization_declarations', cut: 'before' }, () =>
    press(page, 'app:hospitalSummary.hospitalSummaryMessage'),
  )
  await page.goto('/app')
  await page.request.delete('/local/faults')

  await page.getByRole('tab', { name: nl('app:homeScreen.tab.documentsJournal') }).click()
  await button(page, new RegExp(nl('app:userDocument.documentStatus.upload_failed.title'))).click()
  await expect(shown(page, 'Nieuwe heup')).toBeVisible()
  await press(page, 'app:userDocument.documentStatus.upload_failed.primaryButton')
  await expect(shown(page, nl('app:hospitalization.timeline.received.text'))).toBeVisible()
  expect(await declared(page)).toHaveLength(1)
  // Once the stay is sent, its description may no longer lie in the app's storage.
  expect(JSON.stringify(await app.storage())).not.toContain('Nieuwe heup')
})

test('a member who is alone isn’t asked who, and a reload sends nothing', async ({ app, page }) => {
  await app.openAs(member(2110), inDutch)
  await shown(page, nl('app:careCaseJournal.pointToHospitalization.link')).click()
  // For a member without others the reason leads straight to the next question, with no choice of
  // person between them.
  await press(page, 'app:hospitalHomeChildbirthButton')
  await expect(shown(page, nl('app:hospitalChildbirthComplicationChoiceMessage'))).toBeVisible()
  await page.reload()
  await expect(shown(page, nl('app:careCaseJournal.pointToHospitalization.link'))).toBeVisible()
  expect(await declared(page)).toEqual([])
})

test('a push opens a declaration that waits, and an explanation with a report puts it in review', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  await pressNotification(page, {
    name: 'hospitalization_status_changed',
    hospitalization_declaration_id: '3302',
  })
  await press(page, `${UNBLOCK}.send`)
  await expect(shown(page, nl(`${UNBLOCK}.explanationMissing`))).toBeVisible()
  await field(page, `${UNBLOCK}.explanation`).fill('Op advies van de NKO-arts')
  await addPaper(page, nl(`${UNBLOCK}.report`), await samplePdf())
  await app.expectAccessible()

  // Laid after the report was added, so that only the unblocking fails and the second press has to
  // finish the work.
  await app.fault({ path: '/hospitalization_declarations/*/unblock', status: 400, times: 1 })
  await press(page, `${UNBLOCK}.send`)
  await expect(shown(page, nl('app:errorGeneric'))).toBeVisible()
  await press(page, `${UNBLOCK}.send`)
  await expect(shown(page, nl('app:hospitalization.timeline.decision.in_review'))).toBeVisible()

  // One upload in the list means that the failed attempt didn't leave a second copy of the report.
  // Its id must be the one the declaration refers to.
  const reports = await (await page.request.get('/local/uploads')).json()
  expect(reports).toMatchObject([{ fields: { document_type: 'medical_report', beneficiary_id: '2103' } }])
  expect((await declarations(page)).find(({ id }) => id === 3302)).toMatchObject({
    unblockedWith: { textual_explanation: 'Op advies van de NKO-arts', medical_report_id: reports[0].id },
  })
  await goBack(page)
  await expect(button(page, `${written(12)} • Noor`)).toContainText(nl(`${STATUS}_in_review`))
})
