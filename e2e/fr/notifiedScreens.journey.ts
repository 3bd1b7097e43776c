/*
 * Presses notifications that name a screen and its parameters, and checks where each takes a
 * signed-in member. The profile tab is chosen first, so that finding it selected after going back
 * shows that the app has returned to where it was.
 */
import { expect, goBack, heading, member, shown, test, textsOf } from '../harness'
import { pressNotification } from '../harness/arrivals'

const t = textsOf('fr', 'fr')

test('a notification opens a specialty’s team; an unknown team, claim or payment opens nothing, or says so', async ({
  app,
  page,
}) => {
  const press = (redirect_screen: string, redirect_params: object) =>
    pressNotification(page, { name: 'news', redirect_screen, redirect_params })
  const profile = page.getByRole('tab', { name: t('app:tabs.profile') })
  await app.openAs(member(101), { language: 'fr' })
  await profile.click()

  // Nothing is awaited between these two presses. That a single step back from psychology reaches
  // the profile shows that the unknown specialty left no screen behind.
  await press('MedicalTeamForConversationSpecialty', { specialty: 'astrology' })
  await press('MedicalTeamForConversationSpecialty', { specialty: 'psychology' })
  await expect(heading(page, t('medicalChat:specialties.psychology'))).toBeVisible()
  await goBack(page)
  await expect(profile).toHaveAttribute('aria-selected', 'true')

  // Announced before the press that causes the failure, as is the one for the payment.
  app.expectFailure(/care_events/)
  await press('OverpaidCareEventDetail', { careEvent: { id: 999999 } })
  await expect(heading(page, t('app:careEventDetail.error.title'))).toBeVisible()
  await goBack(page)

  app.expectFailure(/payments\/last/)
  await press('CardHealthPaymentSuccessful', { contractId: 999999, contractType: 'policy_direct_billing' })
  await expect(shown(page, t('commonMobile:errorScreen.gone'))).toBeVisible()
  await goBack(page)
  await expect(profile).toHaveAttribute('aria-selected', 'true')
})
