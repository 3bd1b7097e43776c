import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { frRights } from '@local-server/fr/family/privacy'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { changeJob } from '@test/changeJob'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import { useCreatePecRequestIntercomTicketMutation } from '@/api-sdk/fr/insurance/pecRequests'
import { createStore } from '@/shared/common-mobile/store/createStore'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { frStore } from '../../../store/frStore'
import { askedStaysAddAction } from '../../../store/slices'
import { useVisibleStays } from './useVisibleStays'

jest.setTimeout(90_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }

async function open(as: number, name: string) {
  server.signIn(as)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(name))
}

/** A new one, which remembers nothing. */
const phone = () => createStore(frStore)
let store = phone()
const Phone = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>

test('who can’t see a relative’s cares reads nothing of a stay', async () => {
  const ask = renderApiHook(server, useCreatePecRequestIntercomTicketMutation, { as: 101 }).result
  const stay = {
    policyId: 401,
    establishment: 'Clinique du Parc',
    careType: 'psychiatry',
    careDate: '2031-05-04',
  }
  await act(() => ask.current.mutateAsync({ ...stay, userId: 101 }))

  const seenBy = async (as: number) => {
    const { result } = renderApiHook(server, useVisibleStays, { as, provider: Phone })
    await waitFor(() => expect(result.current.queries[0]!.data).toHaveLength(1))
    await waitFor(() => expect(server.requests).toContain(`GET /privacy/${as}`))
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
    return result.current.stays?.length
  }
  expect([await seenBy(101), await seenBy(102)]).toEqual([1, 0])

  // He has asked for it himself.
  store.dispatch(askedStaysAddAction({ careDate: '2031-05-04', establishment: 'Clinique du Parc' }))
  expect(await seenBy(102)).toBe(1)
  store = phone()

  // Whose cover ends before the stay can't be the patient.
  server.world.state(frMembers).byId(101)!.enrollment.endDate = '2031-05-01'
  expect(await seenBy(102)).toBe(1)
})

test('the agreement for a stay stays at hand when a new job’s cover begins in the middle of it', async () => {
  store = phone()
  const stay = { careDate: day(-21), careEndDate: day(2), establishment: 'Clinique du Parc' }
  const camille = server.world.state(frMembers).byId(101)!
  // The second can't be under the cover that has ended.
  const requests = [stay, { ...stay, careDate: day(5) }].map((one, id) => ({ id, ...one }))
  camille.profile!.currentPolicy!.pecRequests = requests
  changeJob(camille)
  for (const one of requests) store.dispatch(askedStaysAddAction(one))
  const { result } = renderApiHook(server, useVisibleStays, { as: 101, provider: Phone })
  await waitFor(() => expect(result.current.stays).toMatchObject([stay]))
})

test.each([
  [102, 'whose partner keeps her cares from him', true],
  [101, 'whose former partner kept his from her', false],
])('%i, %s, reads that an earlier request may not be listed: %s', async (member, _, isTold) => {
  const [camille, julien] = [101, 102].map((id) => server.world.state(frMembers).byId(id)!)
  const { ForbidsAccessToInsuranceData } = BeneficiaryPrivacySettingType
  server.world.state(frRights).set(julien!, ForbidsAccessToInsuranceData, camille!, true)
  if (!isTold) julien!.enrollment.endDate = day(-1)
  await open(member, 'HospitalPECRequestForm')
  await screen.findByText('Send the request', {}, slowly)
  await waitFor(() => expect(server.requests).toContain(`GET /privacy/${member}`))
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)))
  expect(screen.queryByText(/before signing in on this phone/) !== null).toBe(isTold)
})

test('a parent with a first insurer of her own asks for her child, whom Kivo pays first', async () => {
  await server.control('/fr/members/101/switches/second-insurer')
  await open(101, 'HospitalTypeOfVisitDialog')
  fireEvent.press(await screen.findByText(/staying a night/, {}, slowly))
  fireEvent.press(await screen.findByText(/Ask for direct payment/, {}, slowly))
  await screen.findByText('Send the request', {}, slowly)
  expect(screen.getByText(/Their other insurer pays first/)).toBeVisible()
  expect(screen.queryByText('Camille Moreau')).toBeNull()

  act(() => rootNavigation.navigate('HospitalDayVisitHelp'))
  expect(await screen.findByText(/Show their card in place of the Kivo card/)).toBeVisible()
})

test.each([
  ['nothing follows', false],
  ['the next employer covers', true],
])('a stay after the end of the policy, when %s, may be asked for: %s', async (_, isCovered) => {
  const member = server.world.state(frMembers).byId(140)!
  const [present] = member.states
  Object.assign(member.profile!.currentPolicy!, { endDate: day(5) })
  member.states = [{ ...present!, endDate: day(5) }]
  if (isCovered) member.states.push({ ...present!, ...period(day(6)), id: 999, policyId: 999 })

  await open(140, 'HospitalPECRequestForm')
  const arrival = await screen.findByLabelText('Arrival date', {}, slowly)
  fireEvent.changeText(arrival, day(10).split('-').reverse().join('/'))
  fireEvent.press(screen.getByText('Send the request'))
  await screen.findByText('Check the marked fields.')
  expect(screen.queryByText(/doesn’t cover this person/) === null).toBe(isCovered)
})

test.each(['HospitalTypeOfVisitDialog', 'HospitalPECRequestForm'])(
  'after the cover, %s says so',
  async (name) => {
    await open(154, name)
    expect(await screen.findByText(/no cover/i, {}, slowly)).toBeVisible()
    expect(screen.getByRole('button', { name: 'Write to us' })).toBeVisible()
  },
)

test('who has left a policy that goes on asks for nobody else’s stay by mistake', async () => {
  const { enrollment, states } = server.world.state(frMembers).byId(161)!
  enrollment.endDate = day(-10)
  Object.assign(states[0]!, period(states[0]!.startDate, day(-10)))
  await open(161, 'HospitalPECRequestForm')
  expect(await screen.findByLabelText(/^Patient/, {}, slowly)).toHaveAccessibilityValue({ text: 'Choose' })
  fireEvent.press(screen.getByText('Send the request'))
  await screen.findByText('Choose who is going to hospital.')
  await screen.findAllByText(/^Your cover ended on/, {}, slowly)
})
