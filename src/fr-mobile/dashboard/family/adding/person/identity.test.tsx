import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { period, type Member } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { changeJob } from '@test/changeJob'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core/cache/persistedQueryClient'
import { formatDate } from '@/foundation/dates'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../../FrApp'

const server = withLocalServer()
const memberOf = (id: number) => server.world.state(frMembers).byId(id)!

test('what is typed stays while a limit that has failed is asked for again', async () => {
  const CONTRACT = /^GET \/policies\/\d+\/contract$/
  const timesAsked = () => server.requests.filter((line) => CONTRACT.test(line)).length
  server.fault({ path: '/policies/*/contract', status: 400 })
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiary'))
  fireEvent.press(await screen.findByRole('button', { name: 'A child' }))
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Tom')

  const before = timesAsked()
  server.fault({ path: '/policies/*/contract', hold: 'limit' })
  // As on each return to the app, such as from the one that shows the child's number.
  act(() => void queryClient.invalidateQueries())
  await waitFor(() => expect(timesAsked()).toBeGreaterThan(before))
  expect(screen.getByLabelText('First name')).toHaveProp('value', 'Tom')
  await server.control('/release/limit')
})

test('while the member’s own cover can’t be read, adding somebody waits with another try', async () => {
  server.fault({ path: '/users/101/states', status: 400 })
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiary'))
  const retry = await screen.findByRole('button', { name: 'Try again' })
  await fetch('http://local/local/faults', { method: 'DELETE' })
  fireEvent.press(retry)
  fireEvent.press(await screen.findByRole('button', { name: 'A child' }))
  await screen.findByLabelText('First name')
})

test.each([
  ['reads the first day that counts', false, /^Zoé is covered from/],
  ['as a new employee reads that nothing is left to do', true, 'Zoé is on your contract.'],
])('whoever adds somebody again %s', async (_, isOnboarding, told) => {
  const { user, enrollment } = server.world.state(frMembers).byId(103)!
  enrollment.startDate = day(40)
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiary', { isOnboarding }))
  fireEvent.press(await screen.findByRole('button', { name: 'A child' }))
  fireEvent.changeText(await screen.findByLabelText('First name'), user.firstName)
  fireEvent.changeText(screen.getByLabelText('Last name'), user.lastName)
  fireEvent.changeText(screen.getByLabelText('Date of birth'), user.birthDate!.split('-').reverse().join('/'))
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  await screen.findByText(told)
})

test('a partner joins the next company’s cover, whatever else the member has or stays out of', async () => {
  const { user, states } = server.world.state(frMembers).byId(142)!
  user.isIndividual = true
  states.push({ id: 791, type: 'exempted', ...period('2024-01-01', day(9)), exemptionId: 1149 })
  server.signIn(142)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiaryHome'))
  fireEvent.press(await screen.findByRole('button', { name: 'My partner' }))
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Odette')
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Martin')
  fireEvent.changeText(screen.getByLabelText('Date of birth'), '01/02/1950')
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('AddBeneficiaryPartnerStartDate'))
})

const WITH_SUPPORT = /^Kivo has covered Zoé before\. Write to us/

test.each([
  [
    'a partner of the job before goes on to their first day',
    102,
    'My partner',
    changeJob,
    /^When should Julien’s cover start/,
  ],
  [
    'a child of the job before doesn’t become a second person, who couldn’t have their number',
    103,
    'A child',
    (holder: Member) => {
      memberOf(103).profile!.ssn = '291027505678997'
      changeJob(holder)
    },
    WITH_SUPPORT,
  ],
  [
    'nor does a child who was taken off',
    103,
    'A child',
    () => (memberOf(103).enrollment.endDate = day(-1)),
    WITH_SUPPORT,
  ],
])('%s', async (_, id, type, leave, told) => {
  const { user } = memberOf(id)
  leave(memberOf(101))
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiaryHome'))
  fireEvent.press(await screen.findByRole('button', { name: type }))
  fireEvent.changeText(await screen.findByLabelText('First name'), user.firstName)
  fireEvent.changeText(screen.getByLabelText('Last name'), user.lastName)
  fireEvent.changeText(screen.getByLabelText('Date of birth'), user.birthDate!.split('-').reverse().join('/'))
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  await screen.findByText(told)
})

test('who goes on without choosing a first day covers a newborn from today', async () => {
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AddBeneficiaryHome'))
  fireEvent.press(await screen.findByRole('button', { name: 'A child' }))
  fireEvent.changeText(await screen.findByLabelText('First name'), 'Tom')
  fireEvent.changeText(screen.getByLabelText('Last name'), 'Moreau')
  fireEvent.changeText(screen.getByLabelText('Date of birth'), day(-9).split('-').reverse().join('/'))
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  fireEvent.press(await screen.findByRole('checkbox', { name: /Camille/ }))
  for (const page of [
    'AddBeneficiaryAttachedParent',
    'AddChildBeneficiaryProactiveCareConsent',
    'AddBeneficiaryChildStartDate',
  ]) {
    await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(page))
    fireEvent.press((await screen.findAllByRole('button', { name: 'Continue' })).at(-1)!)
  }
  await screen.findByText('Cover starts')
  expect(screen.getByText(formatDate(day(), 'mmmm d, yyyy'))).toBeVisible()
})
