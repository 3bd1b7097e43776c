import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../../FrApp'

const server = withLocalServer()

async function press(name: string | RegExp) {
  await waitFor(() => expect(screen.getAllByRole('button', { name }).at(-1)).toBeEnabled())
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!)
}

test('a partner’s child joins without the holder’s number while the partner’s is missing, and gets one later', async () => {
  const members = server.world.state(frMembers)
  members.byId(102)!.profile!.ssn = null
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiary'))
  await press('A child')
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Tom')
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Moreau')
  fireEvent.changeText(screen.getByLabelText('Date of birth'), '03/02/2018')
  await press('Continue')
  await press('On somebody else’s card')
  await screen.findByText(/^Reimbursements for Tom don’t reach us by themselves/)
  await press('Continue')
  const next = 'AddChildBeneficiaryProactiveCareConsent'
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(next))
  await press('Continue')
  fireEvent.press((await screen.findAllByRole('radio'))[0]!)
  await press('Continue')
  await screen.findByText('Is everything right?')
  fireEvent.press(screen.getByRole('checkbox'))
  await press(/^Add Tom/)
  const findTom = () => members.household(members.byId(101)!).find(({ user }) => user.firstName === 'Tom')
  await waitFor(() => expect(findTom()?.profile.referentSsns).toEqual([]))

  const insuranceProfileId = findTom()!.profile.id
  act(() => rootNavigation.navigate('BeneficiaryProfile', { insuranceProfileId }))
  await screen.findByText('Parent’s Social Security number')
  fireEvent.press(screen.getByText('Add'))
  fireEvent.press(await screen.findByRole('checkbox', { name: 'Camille' }))
  await press('Save')
  await waitFor(() => expect(findTom()?.profile.referentSsns).toEqual(['286116912304561']))
})
