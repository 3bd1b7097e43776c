/*
 * Follows a question from the shop to whoever can answer it: an article, an optician, support or a
 * dietitian. The first two journeys enter through the orders and a list of subjects, where
 * choosing a subject opens a dialog with articles and a button to go on to a person. Whether an
 * optician is available is settled before the app opens, and it decides which subjects are listed.
 * The third enters through the shop's general help instead.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { composer, control, quietly } from '../harness/clinic'
import { pressEscape } from '../harness/keyboard'
import { openShop } from '../harness/shop'

const fr = textsOf('fr', 'fr')
const camille = member(101)
const PROCEED = 'eyewear:chatTriage.modal.proceedToChat'

const subject = (page: Page, name: string) => button(page, fr(`eyewear:chatTriage.items.${name}Title`))
/**
 * Looks in the last main region of the document, and leaves out buttons without any letter or
 * digit in their text, such as bare icons.
 */
const subjects = (page: Page) => page.getByRole('main').last().getByRole('button').filter({ hasText: /\w/ })
const ask = (page: Page) => button(page, fr(PROCEED))
/**
 * The button that leads on to the chat sits in the same dialog, so it is excluded by its text.
 */
const articles = (page: Page) =>
  page
    .getByRole('dialog')
    .getByRole('button')
    .filter({ hasText: /\w/, hasNotText: fr(PROCEED) })

async function openSubjects(page: Page) {
  await openShop(page)
  await button(page, fr('kivoShop:header.orders')).click()
  await button(page, fr('eyewear:chatTriage.chatButton')).click()
  await expect(heading(page, fr('eyewear:chatTriage.title'))).toBeVisible()
}

test('a question about an order is led to an article, then to an optician or to support', async ({
  app,
  page,
}) => {
  await quietly(app)
  await app.openAs(camille, { language: 'fr' })
  await openSubjects(page)
  // Seven with an optician; the next journey expects three of them without one.
  await expect(subjects(page)).toHaveCount(7)
  await app.expectAccessible()

  await test.step('an optician helps with the size', async () => {
    await subject(page, 'size').click()
    await expect(articles(page)).toHaveText(['Trouver la bonne taille de monture'])
    await app.expectAccessible()
    // This click works because the size has a single article. With two, Playwright would refuse
    // the locator as ambiguous.
    await articles(page).click()
    await expect(heading(page, 'Trouver la bonne taille de monture', { level: 1 })).toBeVisible()
    await app.expectAccessible()
    // Back from the article leads to the dialog again, where the button to go on still is.
    await goBack(page)
    await ask(page).click()
    await expect(shown(page, fr('eyewear:opticianCTA.customIntro'))).toBeVisible()
    await expect(composer(page, fr)).toBeVisible()
    await goBack(page)
    // Back leaves the chat and Escape the dialog, which would otherwise cover the subjects that
    // the next step needs.
    await pressEscape(page)
  })
  await test.step('support, with a prescription', async () => {
    await subject(page, 'prescription').click()
    // A list of texts fixes the number and the order of the articles as well as their titles.
    await expect(articles(page)).toHaveText([
      'Mon ordonnance de lunettes est-elle encore valable ?',
      'Quels verres pour mes lunettes ?',
    ])
    await ask(page).click()
    await button(page, fr('app:contactCareScreen.body.async.titleVoiceMessage')).click()
    // The message comes already begun, and only its opening is compared.
    await expect(
      page.getByRole('textbox', { name: fr('commonMobile:asyncContactForm.message') }),
    ).toHaveValue(/^Bonjour, voici ma question/)
  })
})

test('without an optician, only what support can answer is left', async ({ app, page }) => {
  // Comes before the app opens, so that its first list of subjects already leaves the optician
  // out.
  await control(page, 'specialties/optician', { isAvailable: false })
  await app.openAs(camille, { language: 'fr' })
  await openSubjects(page)
  await expect(subjects(page)).toHaveText([/^Mon ordonnance/, /^Mon remboursement/, /^Autre question/])
})

test('the help on wellbeing leads to a dietitian', async ({ app, page }) => {
  await quietly(app)
  await app.openAs(camille, { language: 'fr' })
  await openShop(page)
  await button(page, fr('kivoShop:header.help')).click()
  await app.expectAccessible()
  await button(page, fr('kivoShop:help.wellbeingCTA')).click()
  await expect(button(page, 'Quand ma commande arrive-t-elle')).toBeVisible()
  await app.expectAccessible()
  await button(page, fr('shop:dietitianCTA.titleHelpCenter')).click()
  // The specialty may appear more than once, and a check for visibility would then fail on the
  // ambiguous locator, so one or more are accepted.
  await expect(shown(page, fr('medicalChat:specialties.dietetics'))).not.toHaveCount(0)
  await expect(composer(page, fr)).toBeVisible()
})
