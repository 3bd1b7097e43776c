/*
 * Two browser journeys through cards that lead to a space or a video. The first taps the cards in
 * a conversation and checks what they open. The second marks a card with its heart, opens the
 * space afresh by its link, then changes member to see that the mark stays with its owner.
 */
import { button, expect, goBack, heading, member, test, textsOf } from '../harness'
import { conversationRow, seeAll } from '../harness/clinic'
import { signOut } from '../harness/session'

const t = textsOf('fr', 'fr')
const [camille, malik] = [member(101), member(140)]

test('the links in a professional’s message are cards that open a space and a video', async ({
  app,
  page,
}) => {
  await app.openAs(camille, { language: 'fr' })
  await seeAll(page, t)
  await conversationRow(page, t, 'physiotherapy').click()
  await expect(button(page, /Mieux dormir/)).toBeVisible()
  await app.expectAccessible()

  await button(page, /^Mal de dos/).click()
  await expect(heading(page, 'Mal de dos', { level: 1 })).toBeVisible()
  await goBack(page)
  await button(page, /Mieux dormir/).click()
  await expect(button(page, t('player:close'))).toBeVisible()
})

test('a heart outlasts a restart, and the next member finds none', async ({ app, page }) => {
  // The label tells the state: a card that offers "remove" is already a favourite, so finding that
  // button proves the mark was kept.
  const heart = (does: 'add' | 'remove') =>
    button(page, t(`spaces:card.${does}Favorite`, { title: 'Mieux dormir' }))
  const openSpace = () => app.open({ link: 'kivomobile://space?space=sleep' })

  await app.openAs(camille, { language: 'fr' })
  await openSpace()
  await heart('add').click()
  await expect(heart('remove')).toBeVisible()
  await openSpace()
  await expect(heart('remove')).toBeVisible()

  await goBack(page)
  await signOut(page, t)
  await app.openSignIn('fr')
  await app.signIn(malik)
  await openSpace()
  await expect(heart('add')).toBeVisible()
  await expect(heart('remove')).toBeHidden()
})
