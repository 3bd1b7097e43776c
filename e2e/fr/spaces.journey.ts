/*
 * Two browser journeys through the spaces of the health tab. The first follows a member from the
 * tab into a space, checks its contents and their order, filters them, begins a question to an
 * expert, and then opens spaces by link. The second looks at a member's own conversation and
 * sessions inside a space and deletes the conversation there, with the first attempt refused.
 * Conversations held by the server are compared through allHeld, so the checks don't rest on the
 * screen alone.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, shown, test, textsOf, type Texts } from '../harness'
import { allHeld, composer, conversationRow, healthTab } from '../harness/clinic'

const fr = textsOf('fr', 'fr')
const [camille, yanis] = [member(101), member(171)]

const ask = (page: Page, t: Texts) => button(page, t('spaces:space.actions.askAnExpert'), { exact: true })
/** Each content of the library has a heart. */
const hearts = (page: Page) => page.getByRole('button', { name: /^Ajouter aux favoris/ })

test('the health tab offers the spaces, and one holds all that helps with its subject', async ({
  app,
  page,
}) => {
  await app.openAs(yanis, { language: 'fr' })
  await healthTab(page, fr).click()
  await expect(button(page, 'Mal de dos')).toBeVisible()
  await expect(button(page, 'Alimentation')).toBeHidden()
  await button(page, 'Sommeil').click()

  await expect(heading(page, 'Sommeil', { level: 1 })).toBeVisible()
  await expect(hearts(page)).toHaveCount(5)
  const inOrder = [
    'Une question sur vos nuits',
    'Salomé Vidal',
    'Marc Roussel',
    'Lâcher prise',
    'Bien dormir, ça s’apprend',
    'Les nuits claires',
    'Vous ronflez',
  ]
  // Joined with ".*", the titles must appear in this order with any text between them. The "s"
  // flag lets the dot cross line breaks, without which text on separate lines would not match.
  await expect(page.getByRole('main').last()).toContainText(new RegExp(inOrder.join('.*'), 's'))
  await app.expectAccessible()

  await button(page, 'Stress').click()
  await expect(hearts(page)).toHaveCount(1)
  await expect(hearts(page)).toHaveAccessibleName(/Lâcher prise/)

  // Taken before the button is pressed, so that the comparison below shows that the question is
  // merely drafted: the composer is filled, yet no conversation has been added.
  const before = await allHeld(page)
  await ask(page, fr).click()
  await expect(composer(page, fr)).toHaveValue('Je dors mal depuis')
  await expect(shown(page, fr('medicalChat:specialties.psychology'))).not.toHaveCount(0)
  expect(await allHeld(page)).toEqual(before)

  await test.step('a link opens one that the tab leaves out, and one that does not exist says so', async () => {
    await app.open({ link: 'kivomobile://space?space=nutrition' })
    await expect(heading(page, 'Alimentation', { level: 1 })).toBeVisible()
    await goBack(page)
    await expect(button(page, 'Mal de dos')).toBeVisible()

    // Announced before the link is opened, since the failure comes while it opens.
    app.expectFailure(/No space/)
    await app.open({ link: 'kivomobile://health/space?space_id=gone' })
    await expect(shown(page, fr('commonMobile:errorScreen.gone'))).toBeVisible()
    await goBack(page)
    await expect(healthTab(page, fr)).toBeVisible()
  })
})

test('a space shows the member’s own conversation and sessions, and a refused deletion can be tried again', async ({
  app,
  page,
}) => {
  const deletions: string[] = []
  // Listens from before the app opens, so that no deletion escapes the count made at the end.
  page.on('request', (one) => one.method() === 'DELETE' && deletions.push(new URL(one.url()).pathname))
  await app.openAs(camille, { language: 'fr' })
  await healthTab(page, fr).click()
  await expect(conversationRow(page, fr)).toBeVisible()
  await button(page, 'Sommeil').click()
  await expect(heading(page, 'Sommeil', { level: 1 })).toBeVisible()
  await expect(conversationRow(page, fr)).toBeVisible()
  await expect(button(page, fr('medicalChat:mobileClinicBooking.joinVideoCallButton.joinNow'))).toBeVisible()
  await expect(button(page, fr('medicalChat:mobileClinicBooking.sessions.answerInvitation'))).toBeVisible()
  await app.expectAccessible()

  const confirm = button(page, fr('medicalChat:conversation.actions.deleteConversation'))
  // The fault holds for one request: the first DELETE gets a 400, and the next one reaches the
  // server.
  await app.fault({ method: 'DELETE', path: '/clinic/member_conversations/mc-1', status: 400, times: 1 })
  app.expectFailure(/Failed to delete medical conversation/)
  await button(page, new RegExp(`^${fr('medicalChat:conversationList.delete')}`)).press('Enter')
  await confirm.click()
  await expect(shown(page, fr('spaces:space.conversations.deletion.failed'))).toBeVisible()
  // The confirmation stays open after a refusal and serves for the second attempt. The double
  // click checks that two quick presses send one request: one refused and one accepted make the
  // two deletions expected below, where a repeated one would make three.
  await confirm.dblclick()
  await expect(confirm).toBeHidden()
  await expect(conversationRow(page, fr)).toBeHidden()
  expect(deletions).toHaveLength(2)
  expect((await allHeld(page)).map(({ id }) => id)).toEqual(['mc-2'])

  await goBack(page)
  await expect(button(page, 'Mal de dos')).toBeVisible()
  await expect(conversationRow(page, fr)).toBeHidden()
})
