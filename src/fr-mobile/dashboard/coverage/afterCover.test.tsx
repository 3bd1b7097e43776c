import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test.each([
  ['the guarantees', 'Coverage', undefined, 'Dental'],
  ['a doctor', 'DoctorDetails', { healthProfessionalId: 6001 }, /Such visits are usually/],
])(
  'once the cover is over, the page of %s says so, and promises nothing',
  async (_, name, params, content) => {
    server.signIn(154)
    await renderApp(FrApp)
    await screen.findByText('Profile', {}, slowly)
    act(() => rootNavigation.navigate(name, params))
    await screen.findByText(content, {}, slowly)
    expect(screen.getByText(/^Your cover ended on/)).toBeVisible()
    expect(screen.queryByText(/reimbursed with your cover/)).toBeNull()
  },
)

test.each([
  [101, 'More than 2 years', 'It’s a little early'],
  [102, 'More than 2 years', 'You’re due a pair of glasses'],
  // As after an early renewal.
  [102, 'Less than 2 years', /^Your glasses allowance is available/],
])('the allowance decides, whatever the member remembers (%i, "%s")', async (id, answer, words) => {
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('AskGlassesRenewalEligibility'))
  fireEvent.press(await screen.findByText(answer, {}, slowly))
  expect(await screen.findAllByText(words, {}, slowly)).not.toHaveLength(0)
})

test.each([
  [101, 'GLASSES', 'What you have left', ['Check now', 'Ask for an early renewal']],
  [102, 'GLASSES', 'What you have left', ['Check now']],
  [101, 'CONTACT_LENSES', 'Find out more', []],
])(
  'an early pair is offered where one is used up, and with glasses alone (%i, %s)',
  async (id, code, last, ways) => {
    server.signIn(id)
    await renderApp(FrApp)
    await screen.findByText('Profile', {}, slowly)
    act(() => rootNavigation.navigate('HealthGuaranteeDetailV2', { healthGuaranteeShortCode: code }))
    await screen.findByText(last, {}, slowly)
    const shown = () => ['Check now', 'Ask for an early renewal'].filter((text) => screen.queryByText(text))
    await waitFor(() => expect(shown()).toEqual(ways), slowly)
  },
)

test.each([
  ['whose job is to come', 133, 1, 'your employer'],
  ['at work', 101, 0, 'your employer'],
  ['who has left, and hasn’t proved it yet', 154, 0, 'France Travail'],
])('income protection, for somebody %s', async (_, id, notices, receiver) => {
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('PrevoyanceCoverageHelpCenter'))
  await screen.findByText('See what I’m covered for', {}, slowly)
  const advice = new RegExp(`^Send your sick note.*${receiver}`)
  await screen.findByText(advice, { includeHiddenElements: true }, slowly)
  expect(screen.queryAllByText(/^This cover doesn’t start before your job/)).toHaveLength(notices)
})

test.each([
  [101, 0],
  [140, 1],
])('who is off work since the job before isn’t told that nothing is paid (%i)', async (id, notices) => {
  const member = server.world.state(frMembers).byId(id)!
  member.employer = server.world.state(frMembers).byId(170)!.employer
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('PrevoyanceCoverageHelpCenter'))
  await screen.findAllByText('My income protection', {}, slowly)
  await waitFor(() => expect(server.requests).toContain(`GET /users/${id}/prevoyance_contracts`), slowly)
  await waitFor(() => {
    expect(queryClient.isFetching()).toBe(0)
    expect(screen.queryAllByText('You have no income protection with Kivo')).toHaveLength(notices)
  }, slowly)
})
