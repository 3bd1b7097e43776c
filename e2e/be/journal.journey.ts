/*
 * Checks the journal of a signed-in member: which rows stand under which header, how a blocked
 * request is archived, what the banner says about cover, and what remains when an answer fails, is
 * late or is malformed. `sections` reads the screen into a map from header to words, and
 * `expectUnder` keeps asking it until a word appears. Expected days are counted from today, so
 * whether a recent row belongs under "this month" depends on the day of the run. Faults must be
 * laid before the app sends the request they are meant for.
 */
import type { Page } from '@playwright/test'
import { day } from '../../local-server/http'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'

const lotte = member(2101)
const nl = textsOf('be', 'nl')
const fr = textsOf('be', 'fr')
const inDutch = { language: 'nl' }

// Rows that are out of sight aren't on the page.
test.use({ viewport: { width: 390, height: 1800 } })

const CARE = 'app:careCaseJournal.careType'
const REQUESTS = 'app:reimbursementRequests'
const SECTIONS = 'commonMobile:insuranceTabSections'

const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true })
const written = (offset: number) => day(offset).split('-').reverse().join('/')

/**
 * A day without a time is read as midnight UTC, so it is also written out in UTC; in a zone west
 * of it the first of a month would slip into the month before. Dutch and French month names start
 * with a small letter, hence the capital: "april 2031" becomes "April 2031".
 */
function monthOf(offset: number, locale = 'nl-BE') {
  const name = new Date(day(offset)).toLocaleDateString(locale, {
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  })
  return name.charAt(0).toUpperCase() + name.slice(1)
}
/**
 * Twelve days ago is this month on the 20th but last month on the 5th. Offsets of 40 days or more
 * can't fall in the current month, so the tests give those to `monthOf` directly.
 */
const headerOf = (offset: number) =>
  monthOf(offset) === monthOf(0) ? nl(`${SECTIONS}.date.thisMonth`) : monthOf(offset)

/** All the words under each header, as the eye finds them: the list recycles its rows, so the page's order says nothing. */
const sections = (page: Page) =>
  page.evaluate(() => {
    // Only elements without child elements count, or a text would be found again in each of its
    // parents. Fully transparent ones are dropped. Equal heights keep the order of the document,
    // because the sort is stable.
    const leaves = [...document.querySelectorAll<HTMLElement>('main *')]
      .filter(
        (node) =>
          !node.childElementCount && node.textContent && node.checkVisibility({ opacityProperty: true }),
      )
      .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
    // A header followed by a date and an amount gives an entry such as "09/04/2031 • Noor|€
    // 18,60|". The bar closes each text, so a test can also ask that nothing follows it. Words
    // above the first header are skipped, and a header without words gets no entry.
    const words: Record<string, string> = {}
    let header = ''
    for (const leaf of leaves) {
      // Amounts are often written with a no-break space, which \s matches too; made plain, it
      // equals the space in the tests' own '€ 18,60'.
      const text = leaf.textContent.replace(/\s/g, ' ')
      if (leaf.closest('[aria-level="2"]')) header = text
      else if (header) words[header] = `${words[header] ?? ''}${text}|`
    }
    return words
  })

/**
 * Each word is sought on its own somewhere under the header, so this doesn't prove that the words
 * share a row.
 */
async function expectUnder(page: Page, header: string, ...words: string[]) {
  for (const word of words) await expect.poll(async () => (await sections(page))[header]).toContain(word)
}

const blockedRequest = (page: Page) => shown(page, nl(`${REQUESTS}.requestTitle.claim`), { exact: true })

/**
 * Returns the confirming button unpressed, so that a test can press it once, press it twice or go
 * back.
 */
async function swipeAndArchive(page: Page) {
  // There is no box while the row is out of view, so the caller must first have seen the request
  // on the page.
  const { y } = (await blockedRequest(page).boundingBox())!
  await page.mouse.move(240, y + 10)
  await page.mouse.down()
  // Drags 150 pixels to the left in eight moves, so that the list follows a gesture instead of
  // seeing one jump.
  await page.mouse.move(90, y + 10, { steps: 8 })
  await page.mouse.up()
  await button(page, nl(`${REQUESTS}.archiveRequest.label`)).click()
  return page.getByRole('dialog').getByRole('button', { name: nl(`${REQUESTS}.archiveRequest.button`) })
}

test('the journal shows what runs, what needs action and what is coming, follows the language, and goes at sign-out', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  await expect(shown(page, nl(`${CARE}.medicines`))).toBeVisible()
  // Care events are kept in storage, as the end of this test shows, so the checks below run on a
  // start that may find earlier data there.
  await page.reload()

  await expectUnder(page, nl(`${SECTIONS}.now`), `${written(-2)} • Noor`, nl('app:careCaseJournal.onHold'))
  await expectUnder(page, nl(`${SECTIONS}.actionRequired`), `${written(-5)} • Noor`, '€ 18,60')
  await expectUnder(page, nl(`${SECTIONS}.upcoming`), `${written(24)} • Karim`)
  await expectUnder(page, headerOf(-12), `${written(-12)} • Lotte`, '€ 5,60')
  await expectUnder(page, monthOf(-40), '€ 14,40')
  await expectUnder(page, monthOf(-200), nl(`${CARE}.severe_illness`))
  // The keys keep the order in which they were added, which is the order of height on the screen.
  expect(Object.keys(await sections(page)).slice(0, 3)).toEqual(
    ['now', 'actionRequired', 'upcoming'].map((name) => nl(`${SECTIONS}.${name}`)),
  )
  await app.expectAccessible()

  await tab(page, nl('app:tabProfile')).click()
  await button(page, 'Nederlands').click()
  await page.getByRole('radio', { name: 'Français' }).click()
  await tab(page, fr('app:tabIconLabelHome')).click()
  await expectUnder(
    page,
    monthOf(-40, 'fr-BE'),
    fr(`${CARE}.paramedical_treatments_if_prescribed`),
    '14,40 €',
  )

  const stored = async () => JSON.stringify(await app.storage())
  // Waits until there is something to clear; otherwise the check after signing out could pass on a
  // storage that was never filled.
  await expect.poll(stored).toContain('doctor_s_honorary')
  await tab(page, fr('app:tabProfile')).click()
  await button(page, fr('app:logoutSubmit')).click()
  await expect.poll(stored).not.toMatch(/doctor_s_honorary|careEventId|Noor|Karim/)
})

test('the documents stand by month, and the chosen list outlasts a visit to another tab', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  const documents = tab(page, nl('app:homeScreen.tab.documentsJournal'))
  await documents.click()
  await expectUnder(
    page,
    headerOf(-9),
    `N° 15 - ${nl('beShared:documentType.mutuality_listing')}`,
    `${written(-9)} • Karim`,
    nl('app:userDocument.documentStatus.rejected.title'),
  )
  await expect(shown(page, /^N° /)).toHaveCount(4)
  await app.expectAccessible()

  await tab(page, nl('app:tabProfile')).click()
  await tab(page, nl('app:tabIconLabelHome')).click()
  // Nobody pressed the documents again, so the choice itself has survived the visit to the
  // profile.
  await expect(documents).toHaveAttribute('aria-selected', 'true')
})

test('a blocked request is archived by a swipe; a failure says so, and a double press sends once', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  await expectUnder(
    page,
    nl(`${SECTIONS}.actionRequired`),
    nl(`${REQUESTS}.requestStatus.blocked`),
    '€ 18,60',
  )
  await expectUnder(page, nl(`${SECTIONS}.now`), 'Noor')

  await expect(await swipeAndArchive(page)).toBeVisible()
  await app.expectAccessible()
  // Leaving the dialog archives nothing: the same row can be swiped again right after.
  await goBack(page)
  await expect(page.getByRole('dialog')).toBeHidden()

  await app.fault({ path: '*/archive', status: 400, times: 1 })
  await (await swipeAndArchive(page)).click()
  await expect(shown(page, nl(`${REQUESTS}.archiveRequest.failed`))).toBeVisible()
  await expect(page.getByRole('dialog')).toBeHidden()

  // Listening starts after the refused attempt, so only the sends of the double press are counted.
  const sent: string[] = []
  page.on(
    'request',
    (request) => request.url().endsWith('/archive') && sent.push(new URL(request.url()).pathname),
  )
  // The server does its work but the answer is lost. The row must still move from "action
  // required" to the header of its own day, without a second send.
  await app.fault({ path: '*/archive', cut: 'answer', times: 1 })
  await pressTwice(await swipeAndArchive(page))
  await expectUnder(
    page,
    headerOf(-5),
    nl(`${REQUESTS}.requestTitleArchived.claim`),
    nl(`${REQUESTS}.requestStatus.archived`),
  )
  await expect(blockedRequest(page)).toHaveCount(0)
  await expect(button(page, nl(`${REQUESTS}.archiveRequest.label`))).toHaveCount(0)
  expect(sent).toEqual(['/api/users/2101/reimbursement_request/3501/archive'])
})

// The numbers are days from today: cover that starts in 20 days and cover that ended 10 days ago.
// The other two cases have no day.
for (const [name, banner, offset] of [
  ['later-cover', 'start', 20],
  ['ended-cover', 'end', -10],
  ['missing-cover', 'noCoverage'],
  ['not-onboarded', 'notOnboarded'],
] as const) {
  test(`the banner tells of a ${name}`, async ({ app, page }) => {
    // Set before the app opens, so that it starts with this cover. Without failOnStatusCode a
    // refused switch would go unnoticed here, and the test would fail later at the banner.
    await page.request.post(`/local/be/members/2101/switches/${name}`, { failOnStatusCode: true })
    await app.openAs(lotte, inDutch)
    const date = new Date(day(offset)).toLocaleDateString('nl-BE', { dateStyle: 'long', timeZone: 'UTC' })
    const words = shown(page, nl(`app:coverage.banner.${banner}`, { date }))
    await expect(words).toBeVisible()
    await app.expectAccessible()
    // The banner for a later start isn't pressed; the other three open the chat.
    if (banner === 'start') return
    await words.click()
    await expect(page.locator('.kivo-chat')).toBeVisible()
  })
}

test('a single member with nothing under way is told so, but not while the answer is missing', async ({
  app,
  page,
}) => {
  const release = await app.hold({ path: '/journal/care_events' })
  await app.openAs(member(2110), inDutch)
  // Seeing another part of the journal first gives the count of zero its meaning: the screen is
  // there, and only the held answer is missing.
  await expect(shown(page, nl('app:careCaseJournal.pointToHospitalization.title'))).toBeVisible()
  const noCare = shown(page, nl('app:careCaseJournal.noEvents'))
  await expect(noCare).toHaveCount(0)
  await release()
  await expect(noCare).toBeVisible()
  await app.expectAccessible()
  await tab(page, nl('app:homeScreen.tab.documentsJournal')).click()
  await expect(shown(page, nl('app:homeScreen.noDocuments.title'))).toBeVisible()
})

test('when requests fail, the other rows show under one alert; a failed refresh takes nothing away', async ({
  app,
  page,
}) => {
  await app.fault({ path: '/journal/care_events', status: 500 })
  await app.fault({ path: '/severe_illnesses', status: 500 })
  await app.openAs(lotte, inDutch)
  const alert = page.getByRole('alert').filter({ hasText: nl('app:homeScreen.failed') })
  await expect(alert).toHaveCount(1)
  await expectUnder(page, nl(`${SECTIONS}.actionRequired`), '€ 18,60')
  // A failed request is not the same as an empty journal, so the text for no events has to stay
  // away.
  await expect(shown(page, nl('app:careCaseJournal.noEvents'))).toHaveCount(0)
  await app.expectAccessible()

  await page.request.delete('/local/faults')
  await alert.getByRole('button').click()
  await expectUnder(page, monthOf(-40), '€ 14,40')
  await expect(alert).toHaveCount(0)

  await app.fault({ path: '/journal/care_events', status: 500 })
  await button(page, nl('ondrel:PullToRefresh.refresh')).press('Enter')
  // The alert shows that the refresh has failed, so the rows checked next are those that outlived
  // it.
  await expect(alert).toHaveCount(1)
  await expectUnder(page, monthOf(-40), '€ 14,40')
})

test('a row of an unknown kind or status, without a date, or broken, spoils no other', async ({
  app,
  page,
}) => {
  // The amount in cents equals the id, which lets a row be told by its price: 103 shows as € 1,03.
  // The given fields come last and replace the defaults.
  const care = (id: number, fields: object) => ({
    key: { care_event_id: id },
    care_type: 'vaccines',
    start_date: day(-40),
    status: 'validated',
    amount_covered_by_kivo_in_cents: id,
    insurance_profile_id: 2201,
    ...fields,
  })
  // 'constructor' is a name that plain objects inherit, so a careless lookup would find something
  // that isn't a text. 102 has an unknown status and a profile without a name, 103 and 104 lack a
  // usable date, and 105 has no key.
  await app.fault({
    path: '/journal/care_events',
    body: [
      care(101, { care_type: 'constructor' }),
      care(102, { status: 'escalated', insurance_profile_id: 1 }),
      care(103, { start_date: null }),
      care(104, { start_date: 'soon' }),
      care(105, { key: null }),
    ],
  })
  await app.fault({ path: '/journal/hospitalization_declarations', body: [{ id: 1, status: 'postponed' }] })
  app.expectFailure(/A part of an answer was left out/)
  await app.openAs(lotte, inDutch)

  await expectUnder(page, monthOf(-40), nl('app:careCaseJournal.reimbursement'), '€ 1,01')
  // The bar right after the date shows that the text ends there, with no dot or name for the
  // unknown profile.
  await expectUnder(page, nl(`${SECTIONS}.now`), `${written(-40)}|`, nl('app:careCaseJournal.inProgress'))
  await expectUnder(
    page,
    nl(`${SECTIONS}.inProgress`),
    '€ 1,03',
    nl('app:journal.hospitalizationDeclaration.status_declared'),
  )
  await expect(shown(page, '€ 1,04')).toBeVisible()
  await expect(shown(page, nl('commonMobile:incompleteNotice'))).toBeVisible()
  await expect(heading(page, nl(`${SECTIONS}.actionRequired`))).toBeVisible()
  // No text on the page may betray a missing value or the bare key of a translation.
  await expect(shown(page, /undefined|null|NaN|app:|careCaseJournal/)).toHaveCount(0)
})

test('a press on the news of a reimbursement shows it, though the journal was loaded before', async ({
  app,
  page,
}) => {
  await app.openAs(lotte, inDutch)
  await expect(shown(page, nl(`${CARE}.medicines`))).toBeVisible()
  // This changes only the server. The page still holds the older list, so the count of zero below
  // shows that it is the press on the news that brings the new row.
  await page.request.post('/local/be/members/2101/many-care-events', { data: { count: 1 } })
  const refund = shown(page, new RegExp(`^${written(-41)}`))
  await expect(refund).toHaveCount(0)
  await pressNotification(page, { name: 'care_act_push_notification' })
  await expect(refund).toBeVisible()
})
