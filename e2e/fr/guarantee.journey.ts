/*
 * Follows members into the details of what their health cover pays: glasses, a doctor's visit, a
 * psychologist and a birth grant. The first two journeys run in French and in English with words
 * from one table, and the last two run once, in English. All use a narrow screen, and the glasses
 * journey ends by doubling the letters to see whether the amounts stay readable. Links name a
 * guarantee by its short code, also one that doesn't exist.
 */
import type { Page } from '@playwright/test'
import { expect, goBack, member, shown, test, textsOf, type Texts } from '../harness'
import { pickFile, samplePdf } from '../harness/papers'

const [camille, malik] = [member(101), member(140)]
const linkTo = (shortCode: string) => `kivomobile://coverage/guarantee?shortCode=${shortCode}`

/**
 * These words come from the app's own texts. The amounts and names in the table below are written
 * out, so a wrong figure can't pass by agreeing with itself.
 */
const appWords = (t: Texts) => ({
  tile: t('app:insuranceActions.coverageTable.title'),
  seeAll: t('coverageTable:healthGuaranteeDetail.views.global.seeAllGuarantees'),
  scheme: t('coverageTable:coverageHelpModals.health100pcHelp.header'),
  calculation: t('coverageTable:cta.reimbursement.title'),
  unknown: t('coverageTable:healthGuaranteeDetail.notFound.text'),
  search: t('coverageTable:healthGuaranteeDetail.notFound.search'),
})

/**
 * Both languages need the same keys, because the journeys read them by name. In the patterns \s
 * also matches the no-break spaces that French puts before the euro sign.
 */
const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    glasses: /^Lunettes.*200\s€/,
    simple: /^Verres simples/,
    amount: /^200\s€ la paire/,
    estimate: /^80\s€ à payer/,
    left: /équipement restant/,
    zoe: 'Pour Zoé',
    frame: 'Monture seule',
    condition: 'Une paire tous les 2 ans',
    doctor: 'Médecin généraliste',
    share: /^82,50\s€ de Kivo/,
    pathway: 'parcours de soins',
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    glasses: /^Glasses.*€200/,
    simple: /^Single-vision lenses/,
    amount: /^€200 a pair/,
    estimate: /^€80 left to pay/,
    left: /1 pair left/,
    zoe: 'For Zoé',
    frame: 'Frame only',
    condition: 'One pair every 2 years',
    doctor: 'General practitioner',
    share: /^€82.50 from Kivo/,
    pathway: 'care pathway',
  },
}

/** Doubles the letters, then gives the texts of the open amounts that leave the screen, are cut or break a word. */
const unreadableAmounts = (page: Page) =>
  page.getByRole('listitem').evaluateAll((amounts) => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir=auto]')]
    // All sizes are read before the first one is changed. A text inside another may inherit its
    // size: with 16 doubled to 32 outside, the inner one would be read as 32 and end at 64 instead
    // of 32.
    const sizes = texts.map((text) => Number.parseFloat(getComputedStyle(text).fontSize))
    // Words may no longer be broken to fit, so one that is too long sticks out and is counted as
    // cut.
    for (const [index, { style }] of texts.entries())
      Object.assign(style, { fontSize: `${sizes[index]! * 2}px`, lineHeight: '1.4', overflowWrap: 'normal' })
    return texts
      .filter((text) => amounts.some((amount) => amount.contains(text)))
      .filter((text) => {
        const { left, right } = text.getBoundingClientRect()
        // The browser rounds these sizes to whole pixels, hence the tolerance of one: 101 in a box
        // of 100 passes, 102 is cut.
        const isCut = text.scrollWidth > text.clientWidth + 1 || text.scrollHeight > text.clientHeight + 1
        return left < 0 || right > innerWidth || isCut
      })
      .map(({ textContent }) => textContent)
  })

// Applies to every test below. On 320 pixels, long amounts soon run out of room.
test.use({ viewport: { width: 320, height: 640 } })

for (const [language, words] of Object.entries(wordsByLanguage)) {
  test.describe(language, () => {
    // The glasses journey names no language when it opens the app, so its words match only if the
    // app follows this locale.
    test.use({ locale: `${language}-FR` })

    test('glasses: what is paid, what is left and on which conditions', async ({ app, page }) => {
      await app.openAs(camille)
      await page.getByRole('button', { name: words.tile }).first().click()
      await page.getByRole('searchbox').fill('lunettes')
      await page.getByRole('button', { name: words.glasses }).click()

      await page.getByRole('button', { name: words.simple }).click()
      for (const text of [words.amount, words.estimate, words.zoe, words.left])
        await expect(shown(page, text).first()).toBeVisible()
      await app.expectAccessible()

      await page.getByRole('button', { name: words.seeAll }).click()
      await expect(page.getByRole('button', { name: words.frame })).toBeVisible()

      await page.getByRole('tab', { name: 'Conditions' }).click()
      // The frame's button has to vanish, which shows that the tab replaced the content instead of
      // adding to it.
      await expect(page.getByRole('button', { name: words.frame })).toBeHidden()
      await expect(shown(page, words.condition).first()).toBeVisible()
      await app.expectAccessible()

      await page.getByRole('link', { name: /^100\s?%\sSanté/ }).click()
      await expect(page.getByRole('heading', { name: words.scheme })).toBeVisible()
      await app.expectAccessible()

      await goBack(page)
      await page.getByRole('tab').first().click()
      await page.getByRole('button', { name: words.simple }).click()
      // Two open amounts are required first, because with none the check below would find nothing
      // unreadable and pass without having looked.
      await expect(page.getByRole('listitem')).toHaveCount(2)
      // Comes last, as it changes the styles of the page and doesn't put them back.
      expect(await unreadableAmounts(page)).toEqual([])
    })

    test('a link opens a guarantee from its short code, through the sign-in', async ({ app, page }) => {
      // Opens the app signed out, so the link has to be kept until the sign-in is done.
      await app.open({ country: 'fr', language, link: linkTo('GENERALIST') })
      await app.signIn(camille)
      await expect(page.getByRole('heading', { name: words.doctor })).toBeVisible()
      await app.expectAccessible()

      await page.getByRole('button', { name: words.calculation }).click()
      await expect(shown(page, words.share).first()).toBeVisible()
      await app.expectAccessible()

      await goBack(page)
      await page.getByRole('tab', { name: 'Conditions' }).click()
      await page.getByRole('link', { name: words.pathway }).click()
      await expect(page.getByRole('link', { name: 'ameli.fr' })).toBeVisible()
      await app.expectAccessible()

      // A code that names no guarantee leads to a message with a way into the search, not to an
      // empty screen.
      await app.open({ link: linkTo('NO_SUCH_CARE') })
      await expect(shown(page, words.unknown).first()).toBeVisible()
      await app.expectAccessible()
      await page.getByRole('button', { name: words.search }).click()
      await expect(page.getByRole('searchbox')).toBeVisible()
    })
  })
}

test('a partner sees what is left for himself and the child, not for the holder', async ({ app, page }) => {
  await app.openAs(member(102), { language: 'en', link: linkTo('PSYCHOLOGY') })
  // The pattern would also find Camille, and the list has to match in number and order, so her
  // absence is checked along with the two names.
  await expect(page.getByText(/^For (Camille|Julien|Zoé)$/)).toHaveText(['For Julien', 'For Zoé'])
})

test('the birth certificate is sent from its guarantee, at the second try', async ({ app, page }) => {
  await app.openAs(malik, { language: 'en', link: linkTo('MATERNITY_DELIVERY_LUMP_SUM') })
  await expect(shown(page, 'With the option: €400 a child').first()).toBeVisible()
  await page.getByRole('button', { name: /^Claim your grant/ }).click()
  await pickFile(page, await samplePdf())

  // Collects the title of each group of documents that is created, from before the first try.
  const groups: string[] = []
  page.on('request', (request) => {
    if (request.url().endsWith('/insurance_document_groups')) groups.push(request.postDataJSON().title)
  })
  // Fails once, so the second press of the same button goes through without the file being picked
  // again.
  await app.fault({ path: '/insurance_documents', status: 400, times: 1 })
  const send = page.getByRole('button', { name: 'Confirm this document' })
  await send.click()
  await expect(shown(page, 'haven’t been sent').first()).toBeVisible()
  await app.expectAccessible()
  await send.click()
  await expect(page.getByRole('dialog').getByText('What happens next?')).toBeVisible()
  // A group made by the failed try would be a second entry here.
  expect(groups).toEqual(['Birth grant'])
})
