import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frHeldExemptions } from '@local-server/fr/onboarding/heldExemptions'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

const LUCIE = 145
const photo = { bytes: new Uint8Array(9), contentType: 'image/jpeg' }
const server = withLocalServer()
const slowly = { timeout: 20_000 }
jest.setTimeout(60_000)

test.each([
  ['Send your proof', true],
  ['Your exemption is registered', false],
])('whoever has signed and then joins the contract leaves "%s"', async (title, requiresJustification) => {
  const lucie = server.world.state(frMembers).byId(LUCIE)!
  const exemptions = server.world.state(frHeldExemptions)
  const exemption = exemptions.all.find(({ userId }) => userId === LUCIE)!
  // Signed, and not yet settled.
  Object.assign(exemption, { requiresJustification, exemptionSignedDocumentId: 1 })
  server.signIn(LUCIE)
  await renderApp(FrApp)
  await screen.findAllByText(title, {}, slowly)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)

  Object.assign(lucie.capabilities, { exemptionOnboarding: false, employeeOnboarding: true })
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toMatch(/^EmployeeOnboarding/), slowly)
})

test('whose proof is refused reads it with the last day of the exemption, until another has been sent', async () => {
  const lucie = server.world.state(frMembers).byId(LUCIE)!
  const exemptions = server.world.state(frHeldExemptions)
  const exemption = exemptions.all.find(({ userId }) => userId === LUCIE)!
  exemptions.sign(lucie, exemption, 1)
  exemptions.prove(exemption, photo, { status: 'rejected' })
  exemption.isMissingJustification = true
  lucie.states[0]!.endDate = day(20)
  server.signIn(LUCIE)
  await renderApp(FrApp)
  await screen.findByText(/^We need new proof.*This exemption lasts until/, {}, slowly)
  fireEvent.press(screen.getByRole('button', { name: 'Send my proof' }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('UploadDocument'), slowly)

  exemptions.prove(exemption, photo, {})
  act(() => rootNavigation.navigate('Exempted'))
  await act(() => queryClient.invalidateQueries())
  await screen.findByText(/^You have an exemption/, {}, slowly)
})
