/*
 * Checks the ways into the lens store and out of it: its link, before and after the sign-in, the
 * subjects and articles behind the chat button, and the remark at the foot of the store. Every
 * test starts from the `STORE` link with the same member. Most checks go by what the page shows;
 * the last one also reads what was stored.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, pressTwice, shown, test, textsOf } from '../harness'
import { follow } from '../harness/arrivals'
import { composer, quietly } from '../harness/clinic'
import { pressEscape } from '../harness/keyboard'
import { heldLenses } from '../harness/lenses'
import { openWellbeing } from '../harness/shop'

const fr = textsOf('fr', 'fr')
const margaux = member(143)
const STORE = 'kivomobile://contact-lenses'

const storeTab = (page: Page, name: 'allOffers' | 'contactLenses' | 'wellbeing') =>
  page.getByRole('tab', { name: fr(`kivoShop:tabs.${name}`) })
const search = (page: Page) => button(page, fr('contactLens:catalogue.search'))

test('the link to the lenses waits for the sign-in, and leads back from another store', async ({
  app,
  page,
}) => {
  // The link is handed over while nobody is signed in. No other navigation follows the sign-in, so
  // the search can only appear if the link was kept.
  await app.open({ country: 'fr', language: 'fr', link: STORE })
  await app.signIn(margaux)
  await expect(search(page)).toBeVisible()
  await expect(storeTab(page, 'contactLenses')).toHaveAttribute('aria-selected', 'true')
  await app.expectAccessible()
  await openWellbeing(page)
  // Seeing a product of the other store proves that the lenses have been left. Without this wait,
  // the search of the old screen could satisfy the check after the link.
  await expect(button(page, 'Tisane du soir')).toBeVisible()
  await follow(page, STORE)
  await expect(search(page)).toBeVisible()
  await follow(page, `${STORE}?feature=solution`)
  await expect(button(page, 'Solution Claire')).toBeVisible()
  // Checked after the solution has appeared, so the missing lens is due to the filter and not to a
  // list that is still loading.
  await expect(button(page, 'Azur 1-Day')).toBeHidden()
})

/**
 * The order counts: the test below takes the titles by position as `get`, `read`, `allowance` and
 * `terms`. `as const` fixes the length, so each of the four is known to be there.
 */
const articles = {
  fr: [
    'Obtenir une ordonnance pour mes lentilles',
    'Lire l’ordonnance de mes lentilles',
    'Mes lentilles sont-elles remboursées ?',
    'Conditions de vente des lentilles',
  ],
  en: [
    'Get a prescription for my contact lenses',
    'Read my contact lens prescription',
    'Are my contact lenses paid back?',
    'Terms of sale for contact lenses',
  ],
} as const

// Playwright refuses two tests of the same title in one file, so the language has to be part of
// it.
for (const language of ['fr', 'en'] as const)
  test(`who answers on lenses, and the articles that do it first, in "${language}"`, async ({
    app,
    page,
  }) => {
    const t = textsOf('fr', language)
    const [get, read, allowance, terms] = articles[language]
    const subject = (key: string) => button(page, t(`${key}Title`))
    const article = (title: string) => button(page, title, { exact: true })
    await quietly(app)
    await app.openAs(margaux, { language, link: STORE })

    await test.step('five subjects', async () => {
      await button(page, t('eyewear:chatTriage.chatButton')).click()
      await expect(heading(page, t('eyewear:chatTriage.title'))).toBeVisible()
      // If several `main` elements are in the page, the last one in document order is counted. The
      // filter drops buttons without a letter or digit in their text, such as those that show only
      // an icon.
      await expect(page.getByRole('main').last().getByRole('button').filter({ hasText: /\w/ })).toHaveCount(5)
      await app.expectAccessible()
      await subject('eyewear:chatTriage.items.prescription').click()
      await expect(article(get)).toBeVisible()
      await article(read).click()
      await expect(heading(page, read, { level: 1 })).toBeVisible()
      await app.expectAccessible()
      await goBack(page)
      // Two layers lie above the subjects: Back leaves the article, and Escape the list it was
      // opened from. The next step presses a subject directly and needs both gone.
      await pressEscape(page)
    })
    await test.step('an optician helps to choose', async () => {
      await subject('contactLens:chatTriage.items.choiceTips').click()
      await expect(composer(page, t)).toBeVisible()
      await goBack(page)
    })
    await test.step('support has her question begun', async () => {
      await subject('contactLens:chatTriage.items.orderQuestion').click()
      await button(page, t('app:contactCareScreen.body.async.titleVoiceMessage')).click()
      // The pattern is tied to the beginning only, so more text may follow the opening words.
      await expect(
        page.getByRole('textbox', { name: t('commonMobile:asyncContactForm.message') }),
      ).toHaveValue(new RegExp(`^${t('contactLens:chatTriage.initialMessage')}`))
    })
    await test.step('the help holds all articles', async () => {
      await follow(page, 'kivomobile://contact-lenses/help')
      await expect(heading(page, t('kivoShop:help.contactLensesCTA'), { level: 1 })).toBeVisible()
      for (const title of [get, read, allowance, terms]) await expect(article(title)).toBeVisible()
      await app.expectAccessible()
    })
  })

test('a remark from the foot of the store reaches the insurer once', async ({ app, page }) => {
  await app.openAs(margaux, { language: 'fr', link: STORE })
  // A locator is looked up anew at each use, so it can be made before the form is open.
  const send = button(page, fr('kivoShop:feedback.shareMyFeedback'))
  await button(page, fr('contactLens:catalogue.remark')).click()
  const remark = page.getByRole('textbox', { name: fr('kivoShop:feedback.tellUsMore') })
  // Blanks alone don't count as a remark.
  await remark.fill('   ')
  await expect(send).toBeDisabled()
  await remark.fill('Il manque des lentilles de couleur.')
  await app.expectAccessible()

  // Only the first sending fails. The remark isn't filled in again afterwards, so the form has to
  // keep its text for the next press.
  await app.fault({ path: '/eyewear/ratings', status: 400, times: 1 })
  await send.click()
  await expect(shown(page, fr('kivoShop:feedback.notSent'))).toBeVisible()
  await pressTwice(send)
  await expect(shown(page, fr('kivoShop:feedback.thanksForYourHelp'))).toBeVisible()
  await expect(search(page)).toBeVisible()
  // The whole list is compared: one refused sending and two quick presses may leave a single entry
  // between them.
  expect((await heldLenses(page)).remarks).toEqual([
    { userId: 143, context: 'contact_lens_catalog', otherFeedback: 'Il manque des lentilles de couleur.' },
  ])
})
