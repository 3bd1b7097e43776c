import { act, screen, waitFor } from '@testing-library/react-native'
import { beFamilies } from '@local-server/be/families'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import BeApp from '@/be-mobile/BeApp'
import { appState } from '@/platform/appState'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

jest.setTimeout(90_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
const returns = jest.spyOn(appState, 'onReturn')
const comeBack = () => act(() => returns.mock.calls.forEach(([tell]) => tell(5000)))

test.each<[string, object, RegExp]>([
  ['SevereIllnessDetails', { severeIllnessId: 3401 }, /Diabetes/],
  ['HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3301 }, /Knieoperatie/],
  ['CareEventDetails', { careEventKey: { policyId: 2401, careEventId: 3004 } }, /Labo Noord/],
])('%s: once Karim hides his care, Lotte’s open page loses it, and so does her phone', async (...page) => {
  const [route, params, secret] = page
  const families = server.world.state(beFamilies)
  const [lotte, karim] = [2101, 2102].map((id) => families.byId(id)!)
  const open = () => act(() => rootNavigation.navigate(route, params))
  server.signIn(2101)
  await renderApp(BeApp)
  await screen.findAllByText('Profile', {}, slowly)
  open()
  await screen.findAllByText(secret, {}, slowly)

  families.privacySettings.push({
    userId: 2102,
    insuranceProfileId: karim!.profile.id,
    subjectInsuranceProfileId: lotte!.profile.id,
    type: BeneficiaryPrivacySettingType.ForbidsAccessToInsuranceData,
    value: true,
  })
  comeBack()
  await waitFor(() => expect(screen.queryAllByText(secret)).toEqual([]), slowly)
  act(() => rootNavigation.goBack())
  server.offline = true
  open()
  await screen.findByText('Try again', {}, slowly)
  expect(screen.queryAllByText(secret)).toEqual([])
})
