/*
 * Three journeys on explained cover run once in French and once in English, on a narrow phone
 * screen. wordsByLanguage gathers what a reader of each language should see, partly from the app's
 * translations through appWords and partly as literal patterns for content that comes from the
 * data. The loop at the end declares the same tests for both sets, so a new word has to be added
 * to both. Besides the screens, the journeys read the feedback and uploads the local server has
 * stored.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Texts } from '../harness'
import { pickFile, samplePdf } from '../harness/papers'

/**
 * Called once per language. The tuples are read by position further down, so their order is part
 * of the contract: answers holds answer4, answer2 and answer1, which the glasses test unpacks as
 * unknown, old and recent.
 */
const appWords = (t: Texts) => ({
  care: t('app:careEventDisplay.dermatologue'),
  question: t('app:userFeedbackOutOfPocket.title'),
  backFromComment: t('app:userFeedbackOutOfPocket.commentBackLabel'),
  check: t('coverageTable:healthGuaranteeDetail.glassesRenewalEligibility.alert.button'),
  answers: [
    t('coverageTable:healthGuaranteeDetail.askGlassesRenewalEligibility.answer4'),
    t('coverageTable:healthGuaranteeDetail.askGlassesRenewalEligibility.answer2'),
    t('coverageTable:healthGuaranteeDetail.askGlassesRenewalEligibility.answer1'),
  ] as const,
  notSaved: t('coverageTable:healthGuaranteeDetail.askGlassesRenewalEligibility.failed'),
  tooEarly: t('coverageTable:healthGuaranteeDetail.displayGlassesRenewalEligibility.notEligible.title'),
  understood: t('coverageTable:healthGuaranteeDetail.displayGlassesRenewalEligibility.button'),
  changed: t('coverageTable:healthGuaranteeDetail.displayGlassesRenewalEligibility.notEligible.button'),
  failed: t('frShared:sightHasChanged.error'),
  sent: t('frShared:sightHasChanged.success.title'),
  toDocuments: t('frShared:sightHasChanged.success.button'),
  prevoyance: [
    t('app:insuranceTabScreen.segment.prevoyance'),
    t('app:insuranceTabScreen.placeholder.prevoyance.cta'),
    t('app:prevoyanceQuickHelpCenter.cta'),
  ] as const,
  help: [
    t('app:prevoyanceQuickHelpCenter.section.declaration.title'),
    t('app:prevoyanceQuickHelpCenter.section.declaration.content.0'),
  ] as const,
})

/**
 * In the French patterns \s also matches the non-breaking spaces found in formatted amounts, where
 * a plain space would not. The figures belong together: 22.05 less 9.45 is the 12.60 in the title.
 * An entry of tabs holds the tab, the group to open, and the percentages in the order they must
 * appear.
 */
const wordsByLanguage = {
  fr: {
    ...appWords(textsOf('fr', 'fr')),
    claim: /^Dermatologue/,
    left: /à votre charge/,
    title: /^Reste à charge\s:\s12,60\s€/,
    why: /9,45\s€ au lieu de 22,05\s€/,
    guarantee: 'Médecin hors OPTAM',
    article: /^Le parcours de soins, mode d’emploi/,
    yes: /^Oui/,
    prescriptions: [/^Nouvelle ordonnance/, /^Ancienne ordonnance/],
    send: /^Envoyer$/,
    today: /Aujourd.hui/,
    tabs: [
      ['Arrêt de travail', 'Indemnités journalières', [/^90\s% du salaire/, /^100\s% du salaire/]],
      ['Invalidité', 'Rente d’invalidité', [/^48\s%/, /^80\s%/]],
      ['Décès', 'Capital décès', [/^300\s%/, /^50\s%/]],
    ],
  },
  en: {
    ...appWords(textsOf('fr', 'en')),
    claim: /^Dermatolog/,
    left: /left to pay/,
    title: /^Left to pay: €12.60/,
    why: /€9.45 instead of €22.05/,
    guarantee: 'Doctor outside OPTAM',
    article: /^How the care pathway works/,
    yes: /^Yes/,
    prescriptions: [/^New prescription/, /^Old prescription/],
    send: /^Send$/,
    today: /Today/,
    tabs: [
      ['Sick leave', 'Daily allowance', [/^90% of your salary/, /^100% of your salary/]],
      ['Disability', 'Disability pension', [/^48%/, /^80%/]],
      ['Death', 'Lump sum', [/^300%/, /^50%/]],
    ],
  },
} as const

const press = (page: Page, name: string | RegExp) => button(page, name).click()

test.use({ viewport: { width: 320, height: 640 } })

// Runs while the file is loaded, so both languages become separate tests; the describe title keeps
// their names apart.
for (const [language, words] of Object.entries(wordsByLanguage)) {
  test.describe(language, () => {
    // Gives fr-FR and en-FR: the language changes while the region stays France. The first and
    // last journeys open the app without naming a language, so this locale is what tells the two
    // runs apart.
    test.use({ locale: `${language}-FR` })

    test('a claim tells why something is left to pay, and leads to an article on it', async ({
      app,
      page,
    }) => {
      // Tall enough for the list to draw all of the family's claims.
      await page.setViewportSize({ width: 320, height: 4000 })
      await app.openAs(member(101))
      await press(page, words.claim)
      await press(page, words.left)
      await expect(heading(page, words.title)).toBeVisible()
      await expect(page.getByRole('heading', { name: words.care, level: 2 })).toBeVisible()
      for (const text of [words.why, words.guarantee]) await expect(shown(page, text)).toBeVisible()
      await app.expectAccessible()

      await press(page, words.article)
      await expect(heading(page, words.article)).toBeVisible()
      await goBack(page)

      // The rating is given by this press alone. The comment page that follows is left unfilled,
      // and the rating must be stored all the same.
      await press(page, words.yes)
      await press(page, words.backFromComment)
      await expect(heading(page, words.title)).toBeVisible()
      await expect(shown(page, words.question)).toBeHidden()
      // toMatchObject compares the length of arrays as well, so a rating sent twice would fail
      // here.
      expect(await (await page.request.get('/local/feedback')).json()).toMatchObject([
        { rated_feature: 'out_of_pocket_explanation', rating: 1, parameters: { care_event_id: 9018 } },
      ])
    })

    test('glasses: are new ones due, and if not, both prescriptions arrive once', async ({ app, page }) => {
      // The final count looks for buttons marked as today's, so the day must not change between
      // the upload and that check.
      await app.stayInToday()
      await app.openAs(member(101), { language, link: 'kivomobile://coverage/guarantee?shortCode=GLASSES' })
      const [unknown, old, recent] = words.answers
      // The first saving of an answer fails and shows the message; later ones go through.
      await app.fault({ method: 'POST', path: '*/glasses_renewal_eligibility_choice', status: 400, times: 1 })
      for (const name of [words.check, old]) await press(page, name)
      await expect(shown(page, words.notSaved)).toBeVisible()
      // Answering that she does not know leads back to where the check can be pressed again, so
      // the question can be put a second time with another answer.
      for (const name of [words.check, unknown, words.check, old]) await press(page, name)
      // Her allowance is used, whatever she remembers.
      await expect(heading(page, words.tooEarly)).toBeVisible()
      await press(page, words.understood)
      await press(page, words.check)
      // Waiting for an answer button makes sure the question is open before accessibility is
      // measured.
      await expect(page.getByRole('button', { name: recent })).toBeVisible()
      await app.expectAccessible()
      await press(page, recent)
      await expect(heading(page, words.tooEarly)).toBeVisible()
      await app.expectAccessible()

      await press(page, words.changed)
      // Sending stays disabled with no file and with just one: the check runs at the top of both
      // rounds, before the card of that round is filled. The index gives the two files different
      // names, ordonnance-0 and ordonnance-1.
      for (const [index, card] of words.prescriptions.entries()) {
        await expect(page.getByRole('button', { name: words.send })).toBeDisabled()
        await press(page, card)
        await pickFile(page, await samplePdf(`ordonnance-${index}`))
      }
      // The first attempt to send fails, and the same button is pressed again without picking the
      // files anew.
      await app.fault({ method: 'POST', path: '/insurance_documents', status: 400, times: 1 })
      await press(page, words.send)
      await expect(shown(page, words.failed)).toBeVisible()
      await app.expectAccessible()
      await press(page, words.send)
      await expect(shown(page, words.sent)).toBeVisible()

      const arrivals: { fields: object }[] = await (await page.request.get('/local/uploads')).json()
      // Exactly two arrivals after a failure and a retry means nothing was stored twice. The
      // length is checked first, because the optional chaining below would let missing entries
      // pass as undefined.
      expect(arrivals).toHaveLength(2)
      expect(arrivals[0]?.fields).toHaveProperty('document_group_id')
      // Equal fields include document_group_id, which ties both prescriptions to one request.
      expect(arrivals[1]?.fields).toEqual(arrivals[0]?.fields)
      await press(page, words.toDocuments)
      await expect(page.getByRole('button', { name: words.today })).toHaveCount(2)
    })

    test('the prevoyance cover, on its three tabs', async ({ app, page }) => {
      await app.openAs(member(140))
      await page.getByRole('tab', { name: words.prevoyance[0] }).click()
      await press(page, words.prevoyance[1])
      await press(page, words.help[0])
      await expect(shown(page, words.help[1])).toBeVisible()
      await app.expectAccessible()

      await press(page, words.prevoyance[2])
      for (const [tab, group, claims] of words.tabs) {
        await page.getByRole('tab', { name: tab }).click()
        await press(page, group)
        // Given an array, toHaveText wants the same number of elements in the same order. The
        // locator takes any text starting with a percentage, with or without a space before the
        // sign, so a surplus line on the tab fails the test.
        await expect(shown(page, /^\d+\s?% /)).toHaveText([...claims])
        await app.expectAccessible()
      }
    })
  })
}
