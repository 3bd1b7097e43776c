/*
 * Opens the path of a programme from its space and checks what a day allows: one that is done or
 * active is a button that opens the day, a locked one is an image. The accessible names carry
 * number, title and state, so one lookup by name checks all three.
 */
import type { Page } from '@playwright/test'
import { button, expect, goBack, heading, member, test, textsOf } from '../harness'

const t = textsOf('fr', 'fr')

const nameOf = (day: number, title: string, state: 'active' | 'done' | 'locked') =>
  t('healthProgram:progressPath.day', { day, title, state: t(`healthProgram:progressPath.state.${state}`) })
const places = (page: Page) => page.getByRole('listitem').filter({ visible: true })

test('all days of a programme stand on one path, and those that were reached can be opened', async ({
  app,
  page,
}) => {
  await app.openAs(member(160), { language: 'fr', link: 'kivomobile://space?space=back-pain' })
  await button(page, t('healthProgram:spaceHome.section.seeProgramCta')).click()

  await expect(heading(page, 'Bouger mieux', { level: 1 })).toBeVisible()
  await expect(places(page)).toHaveCount(13)
  const today = button(page, nameOf(5, 'Les bons gestes', 'active'))
  // Checked before a day is pressed, since a press may scroll: the path itself must open at
  // today's place.
  await expect(today).toBeInViewport()
  await expect(page.getByRole('img', { name: nameOf(6, 'Lâcher prise', 'locked') })).toBeVisible()
  // It is also the last day that can be pressed.
  await expect(button(page, /^Jour/)).toHaveAccessibleName(nameOf(5, 'Les bons gestes', 'active'))
  await app.expectAccessible()

  await today.click()
  await expect(heading(page, 'Les bons gestes', { level: 1 })).toBeVisible()
  await goBack(page)
  await button(page, nameOf(1, 'Réveiller le dos', 'done')).click()
  await expect(heading(page, 'Réveiller le dos', { level: 1 })).toBeVisible()
})
