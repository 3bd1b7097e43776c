import type { Locator, Page } from '@playwright/test'
import { expect, member, test, textsOf, type Texts } from '../harness'

const [camille, yanis] = [member(101), member(171)]
const CARE_EVENTS = '/insurance_profiles/*/care_events_public'

const appWords = (t: Texts) => ({
  lists: [
    t('app:insuranceTabScreen.segment.careEvents'),
    t('app:insuranceTabScreen.segment.documents'),
    t('app:insuranceTabScreen.segment.wireTransfers'),
    t('app:insuranceTabScreen.segment.prevoyance'),
  ] as const,
  inProgress: t('commonMobile:insuranceTabSections.inProgress'),
  toComplete: t('app:careEventListItem.optionProps.blocked'),
  glasses: t('app:careEventDisplay.lunettes'),
  loading: t('app:insuranceTabScreen.loading'),
  empty: [
    t('app:insuranceTabScreen.placeholder.careEvents.title'),
    t('app:insuranceTabScreen.placeholder.documents.title'),
    t('app:insuranceTabScreen.placeholder.transfers.title'),
    t('app:insuranceTabScreen.placeholder.prevoyance.title'),
  ] as const,
  physio: t('app:careEventDisplay.kinésithérapeute'),
  card: t('app:kivoPaymentCardSummary.title'),
  starts: t('app:policyBanner.title.startDate'),
  ended: t('app:policyBanner.title.endDate'),
  addNumber: t('app:insuranceProfileWithoutSSNScreen.list.listItem.first.title'),
  write: t('app:contactCareScreen.body.async.titleVoiceMessage'),
  tile: t('app:insuranceActions.coverageTable.title'),
  failed: t('app:insuranceTabScreen.error.careEvents'),
  outdated: t('app:insuranceTabScreen.error.outdated'),
  retry: t('app:cta.retry'),
  profile: t('app:tabs.profile'),
  logOut: t('app:logoutSubmit'),
})

const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    covered: '200,00 €',
    quote: 'Devis n° 10',
    transfer: '199,91 €',
    workStoppage: 'Arrêt de travail',
    debit: '-67,30 €',
    bigSum: '1 234,56 €',
    march: ['Mars 2024', 'Versé le 1er mars'],
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    covered: /200[.,]00/,
    quote: 'Quote no. 10',
    transfer: /199[.,]91/,
    workStoppage: 'Action needed',
    debit: /-.?67[.,]30/,
    bigSum: /1.234[.,]56/,
    march: ['March 2024', 'Paid on March 1'],
  },
} as const

const openList = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).click()

async function pullDown(page: Page) {
  await page.mouse.move(195, 320)
  await page.mouse.down()
  await page.mouse.move(195, 500, { steps: 6 })
  await page.mouse.up()
}

/** Rows that are out of sight aren't on the page. */
async function scrollTo(page: Page, row: Locator) {
  await page.mouse.move(195, 500)
  await expect(async () => {
    await page.mouse.wheel(0, 200)
    await expect(row).toBeInViewport({ timeout: 300 })
  }).toPass({ intervals: [0], timeout: 30_000 })
}

/** Where an element would be if nothing were scrolled. */
const topOf = (element: Locator) =>
  element.evaluate((node) => {
    let { top } = node.getBoundingClientRect()
    for (let box = node.parentElement; box; box = box.parentElement) top += box.scrollTop
    return top
  })

/** Screen readers and the Tab key follow the page, wherever a recycled row is drawn. */
async function expectReadingOrder(page: Page) {
  await expect(async () => {
    const tops = await page
      .locator('main [style*="position: absolute"][style*="top:"]:visible')
      .filter({ hasText: /\S/ })
      .evaluateAll((cells) => cells.map((cell) => cell.getBoundingClientRect().top))
    expect(tops.length).toBeGreaterThan(3)
    expect(tops).toEqual([...tops].sort((a, b) => a - b))
  }).toPass({ timeout: 3000 })
}

for (const [language, words] of Object.entries(wordsByLanguage)) {
  const [, documents, transfers, workStoppages] = words.lists

  test.describe(language, () => {
    test.beforeEach(({ app }) => app.store('@fr-mobile:locale', `${language}-FR`))

    test('a member finds last month’s claim, and her other lists', async ({ app, page }) => {
      await app.openAs(camille)
      await expect(page.getByRole('heading', { name: words.inProgress })).toBeVisible()
      await expect(page.getByText(words.toComplete).first()).toBeVisible()
      await expect(page.getByText(words.card)).toBeHidden()
      await app.expectAccessible()
      await scrollTo(page, page.getByText(/28[.,]00/))

      const lastMonth = new Date(new Date().setDate(0))
      const month = page.getByRole('heading', {
        name: lastMonth.toLocaleDateString(language, { month: 'long', year: 'numeric' }),
      })
      const glasses = page.getByText(words.glasses)
      // Early in a month, so many claims lie between the two that they may not be on the page together.
      await scrollTo(page, month)
      const monthTop = await topOf(month)
      await scrollTo(page, glasses)
      expect(monthTop).toBeLessThan(await topOf(glasses))
      await expect(page.getByText(words.covered)).toBeVisible()
      await expectReadingOrder(page)
      await app.expectAccessible()

      const thumbnail = page.waitForResponse(/thumbnail\?thumbnail_key=/)
      await openList(page, documents)
      await expect(page.getByText(words.quote)).toBeInViewport()
      expect((await thumbnail).ok()).toBe(true)
      await expectReadingOrder(page)
      await app.expectAccessible()

      await openList(page, transfers)
      await expect(page.getByText(words.transfer)).toBeVisible()
      await app.expectAccessible()
      await openList(page, workStoppages)
      await expect(page.getByText(words.workStoppage).first()).toBeVisible()
      await app.expectAccessible()
    })

    test('a first load shows the skeleton, and empty lists explain themselves', async ({ app, page }) => {
      const release = await app.hold({ path: CARE_EVENTS })
      await app.openAs(member(140))
      await expect(page.getByRole('progressbar', { name: words.loading })).toBeVisible()
      await expect(page.getByText(words.empty[0])).toBeHidden()
      await app.expectAccessible()
      await release()
      for (const [index, list] of words.lists.entries()) {
        await openList(page, list)
        await expect(page.getByText(words.empty[index]!)).toBeVisible()
      }
      await app.expectAccessible()
    })

    test('the next member sees his own claims and his card, and nothing of hers', async ({ app, page }) => {
      await app.openAs(camille)
      await expect(page.getByText('Zoé').first()).toBeVisible()
      await page.getByRole('tab', { name: words.profile }).click()
      await page.getByRole('button', { name: words.logOut }).click()
      await page.getByRole('alertdialog').getByRole('button', { name: words.logOut }).click()
      await expect(page.getByRole('tab', { name: words.profile })).toBeHidden()

      await app.openSignIn('fr')
      await app.signIn(yanis)
      await expect(page.getByText(words.physio)).toBeVisible()
      await expect(page.getByText(words.card)).toBeVisible()
      await expect(page.getByText(words.debit)).toBeVisible()
      await expect(page.getByText(/Zoé|Camille/)).toHaveCount(0)
      // His flags put the day into a claim's title.
      await expect(page.getByText(new RegExp(`${words.physio}.*•`))).toBeVisible()
      expect(JSON.stringify(await app.storage())).not.toMatch(/Camille|Zoé/)
      await app.expectAccessible()
    })

    for (const [id, text, hasTiles] of [
      [142, words.starts, true],
      [154, words.ended, true],
      [141, words.addNumber, false],
    ] as const) {
      test(`member ${id} is told: ${text}`, async ({ app, page }) => {
        await app.openAs(member(id))
        await expect(page.getByText(text)).toBeVisible()
        await expect(page.getByText(words.tile)).toBeVisible({ visible: hasTiles })
        await app.expectAccessible()
      })
    }

    test('a member without a profile to put the number in can write to us', async ({ app, page }) => {
      await page.route(/\/api\/users\/141\?.*current_?policy/i, (route) =>
        route.fulfill({ json: { id: 141 } }),
      )
      await app.openAs(member(141))
      await page.getByRole('button', { name: words.addNumber }).click()
      await page.getByRole('button', { name: words.write }).click()
      await expect(page.locator('textarea:visible')).toBeVisible()
    })

    test('a list that fails says what to do, and the others work', async ({ app, page }) => {
      await app.fault({ path: CARE_EVENTS, status: 500, times: 3 })
      await app.openAs(yanis)
      await expect(page.getByText(words.failed)).toBeVisible()
      await app.expectAccessible()
      await openList(page, transfers)
      await expect(page.getByText(/25[.,]20/)).toBeVisible()
      await openList(page, words.lists[0])
      await page.getByRole('button', { name: words.retry }).click()
      await expect(page.getByText(words.physio)).toBeVisible()

      await app.fault({ path: CARE_EVENTS, body: null })
      await pullDown(page)
      await expect(page.getByText(words.outdated)).toBeVisible()
      await expect(page.getByText(words.physio)).toBeVisible()
      await app.expectAccessible()
    })

    for (const timezone of ['America/Martinique', 'Pacific/Noumea']) {
      test(`sums and days are right in ${timezone}`, async ({ app, page }) => {
        const transfer = {
          amount: 123456,
          succeeded_at: '2024-03-01',
          care_events: [{ id: 1, label: 'Lunettes' }],
        }
        const undated = { ...transfer, amount: 100, succeeded_at: null }
        await app.fault({
          path: '/users/*/reimbursements',
          body: [
            { id: 1, ...undated },
            { id: 2, ...transfer },
          ],
        })
        await app.openAs(camille, { timezone })
        await openList(page, transfers)
        for (const text of [words.bigSum, ...words.march]) await expect(page.getByText(text)).toBeVisible()
        // The one that is still due stands under a heading of its own, before the months.
        const due = await topOf(page.getByText(/1[.,]00/))
        expect(due).toBeGreaterThan(await topOf(page.getByRole('heading', { name: words.inProgress })))
        expect(due).toBeLessThan(await topOf(page.getByText(words.march[0])))
      })
    }
  })
}

test('pulling down asks for every list, and keeps the rows until the new ones are there', async ({
  app,
  page,
}) => {
  const asked: string[] = []
  page.on(
    'request',
    (request) => request.method() === 'GET' && request.url().includes('/api/') && asked.push(request.url()),
  )
  await app.signIn(yanis)
  await expect(page.getByText('Physiotherapist')).toBeVisible()
  await expect(page.getByText('Kivo payment card')).toBeVisible()
  // The account itself is read again once it has taken the app's language.
  const aboutMember = asked.filter((url) => /users\/\d+\D|policies|insurance_|features/.test(url))
  expect(aboutMember, 'nothing is asked twice').toEqual([...new Set(aboutMember)])

  await page.request.post('/local/many-care-events', { data: { count: 1, userId: yanis.id } })
  const release = await app.hold({ path: CARE_EVENTS })
  asked.length = 0
  await pullDown(page)
  await expect(page.getByRole('button', { name: 'Refresh' })).toHaveAttribute('aria-busy', 'true')
  await expect(page.getByText('Physiotherapist')).toBeVisible()
  await release()
  await expect(page.getByText(/28[.,]00/)).toBeVisible()
  for (const list of [
    'care_events',
    'visible_insurance',
    'groups',
    'reimbursements',
    'prevoyance',
    'summary',
  ]) {
    expect(
      asked.filter((url) => url.includes(list)),
      list,
    ).toHaveLength(1)
  }
})

test('after a restart the saved claims show without any answer', async ({ app, page }) => {
  await app.openAs(yanis)
  await expect.poll(async () => Object.keys(await app.storage()).join()).toMatch(/careEventsPublic/)
  await page.route('**/api/**', () => {})
  await app.open()
  await expect(page.getByText('Physiotherapist')).toBeVisible()
})

for (const [what, body] of Object.entries({
  null: null,
  'a wrong type': 'nonsense',
  'fields missing': [{ id: 1 }],
})) {
  test(`every answer of the tab replaced by ${what}`, async ({ app, page }) => {
    const lists = [
      CARE_EVENTS,
      '/users/*/visible_insurance_documents',
      '/users/*/reimbursements',
      '/users/*/prevoyance-events',
    ]
    const others = [
      '/insurance_document_groups/all',
      '/users/*/beneficiaries',
      '/users/*/kivo_payment_card/summary',
    ]
    for (const path of [...lists, ...others]) await app.fault({ path, body, times: 1 })
    await app.openAs(yanis)
    await expect(page.getByText('We can’t show the summary')).toBeVisible()
    for (const list of wordsByLanguage.en.lists) {
      await openList(page, list)
      await expect(page.getByText(`We can’t show your ${list}`)).toBeVisible()
    }
    await pullDown(page)
    await expect(page.getByText('We can’t show')).toHaveCount(0)
  })
}

test('an answer without one usable row costs its own list only', async ({ app, page }) => {
  const careEvent = {
    id: 1,
    label: 'Lunettes',
    care_date: '2024-03-01',
    public_status: {},
    care_acts: [],
  }
  const amounts = { total_spent_amount: 1, total_covered_amount: 1 }
  await app.fault({
    path: CARE_EVENTS,
    body: [{ ...careEvent, ...amounts, emoji: 7, insurance_profile_id: 1 }],
    times: 1,
  })
  await app.fault({
    path: '/users/*/beneficiaries',
    body: [1, 2].map((id) => ({ insurance_profile_id: id, first_name: {} })),
    times: 1,
  })
  await app.openAs(camille)
  await expect(page.getByText('We can’t show your claims')).toBeVisible()
  await expect(page.getByText(/[Tt]he problem is on our side/)).toBeVisible()
  await openList(page, 'Transfers')
  await expect(page.getByText(/199[.,]91/)).toBeVisible()
  await openList(page, 'Claims')
  await page.getByRole('button', { name: 'Try again' }).click()
  await expect(page.getByText('Action needed').first()).toBeVisible()
})
