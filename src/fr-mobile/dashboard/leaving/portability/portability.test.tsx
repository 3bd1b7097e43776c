import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frProofs } from '@local-server/fr/leaving/proofs'
import { enroll, newPolicy, period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day, dayOfMonth } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { formatDate } from '@/foundation/dates'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { nameOfMonth } from './months'

const server = withLocalServer()

async function openProofs(userId: number, aniStartOn = dayOfMonth(0)) {
  await server.control('/fr/members/101/switches/portability-begins')
  server.world.state(frMembers).byId(101)!.profile!.currentPolicy!.aniStartOn = aniStartOn
  server.signIn(userId)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AniDashboard'))
  await screen.findByText('Your portability')
}

test('a proof that was sent in the very first month shows with its refusal', async () => {
  server.world.state(frProofs).add({
    policyId: 401,
    type: 'unemployment_proof',
    month: dayOfMonth(0).slice(0, 7),
    status: 'invalid',
    rejectionReason: 'unreadable',
  })
  await openProofs(101)
  await screen.findByText(/^Refused/)
})

test('a partner with an account of his own reads that her proofs count for him too, and that one is missing', async () => {
  await openProofs(102, dayOfMonth(-3))
  await screen.findByText(/^Camille sends the proof/)
  expect(screen.getByText('Your reimbursements are on hold')).toBeVisible()
})

test('a partner who leaves before the others reads their own last day', async () => {
  const lastDay = day(20)
  server.world.state(frMembers).byId(102)!.enrollment.endDate = lastDay
  server.world.state(frMembers).byId(102)!.states[0]!.endDate = lastDay
  await openProofs(102)
  const text = await screen.findByText(/^After a job, your cover continues/)
  expect(text).toHaveTextContent(new RegExp(formatDate(lastDay, 'mmmm d, yyyy')))
})

test('a portability that ends early, as for a new job, is said to last until that day', async () => {
  const lastDay = day(20)
  server.world.state(frMembers).byId(101)!.profile!.currentPolicy!.endDate = lastDay
  await openProofs(101)
  const text = await screen.findByText(/^After a job, your cover continues/)
  expect(text).toHaveTextContent(new RegExp(formatDate(lastDay, 'mmmm d, yyyy')))
})

test('whoever has yet to prove the end of the job doesn’t read that their portability is over', async () => {
  server.signIn(154)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AniDashboard'))
  await screen.findByText('Last payslip')
  expect(screen.queryByText(/^Portability ended/)).toBeNull()
})

test('a payslip that is refused for another reason isn’t said to lack the benefits that were paid', async () => {
  const payslip = { policyId: 455, type: 'last_payslip', month: null } as const
  server.world.state(frProofs).add({ ...payslip, status: 'invalid', rejectionReason: 'other' as never })
  server.signIn(154)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AniDashboard'))
  fireEvent.press(await screen.findByText('Last payslip'))
  await screen.findByText(/^This isn’t the document we need\. We need your last payslip/)
})

test('whoever has joined a relative’s cover since still sends the proofs of their own job', async () => {
  const { byId } = server.world.state(frMembers)
  const [remi, camille] = [byId(158)!, byId(101)!]
  const former = remi.profile!.currentPolicy!
  const atWork = period(former.startDate, day(-1))
  remi.formerPolicies.push({ ...former, ...atWork })
  remi.states = [{ ...remi.states[0]!, ...atWork, id: 770 }]
  enroll(remi, { id: 258, policy: camille.profile!.currentPolicy!, type: 'partner' })

  server.signIn(158)
  await renderApp(FrApp)
  await screen.findByText('Profile')
  act(() => rootNavigation.navigate('AniDashboard'))
  await screen.findByText('Your reimbursements from before your new cover are on hold')
})

/** Rémi's portability has ended, and another job has begun. */
function startNextJob(aniStartOn: string | null = null) {
  const remi = server.world.state(frMembers).byId(158)!
  const [before] = remi.states
  const former = remi.profile!.currentPolicy!
  remi.formerPolicies.push({ ...former, ...period(former.startDate, day(-1)) })
  remi.profile!.currentPolicy = newPolicy(470, remi.employer!, { ...period(day()), aniStartOn })
  remi.states = [
    { ...before!, ...period(former.startDate, day(-1)) },
    // Nothing is held back of the job between.
    { ...before!, ...period(day(-1), day(-1)), id: 771, policyId: 471, isAni: false },
    {
      ...before!,
      id: 770,
      policyId: 470,
      ...period(day()),
      isAni: aniStartOn !== null,
      employeeTerminationDate: null,
    },
  ]
  return former
}

test('in a next job, the profile leads to last month’s proof before it holds anything back', async () => {
  const { id: policyId } = startNextJob()
  for (let monthsAgo = 2; monthsAgo < 13; monthsAgo++) {
    const month = dayOfMonth(-monthsAgo).slice(0, 7)
    server.world.state(frProofs).add({ policyId, type: 'unemployment_proof', month, status: 'valid' })
  }
  server.signIn(158)
  await renderApp(FrApp)
  fireEvent.press(await screen.findByText('Profile'))
  fireEvent.press(await screen.findByText('Your proof of unemployment', {}, { timeout: 20_000 }))
  await screen.findByText('To send')
})

test.each([
  ['still runs', null],
  ['has ended too', dayOfMonth(0)],
])(
  'while a later job %s, the proofs that hold back what was spent before it can be sent',
  async (_, aniStartOn) => {
    const former = startNextJob(aniStartOn)
    server.signIn(158)
    await renderApp(FrApp)
    await screen.findByText('Profile')
    act(() => rootNavigation.navigate('AniDashboard'))
    await screen.findByText('Your reimbursements from before your new cover are on hold')
    fireEvent.press(screen.getByText(nameOfMonth(dayOfMonth(-3))))
    await waitFor(() =>
      expect(rootNavigation.getCurrentRoute()).toMatchObject({
        name: 'MonthlyAniJustificationItem',
        params: { policyId: former.id },
      }),
    )
    expect(await screen.findByText(/^No benefit for some of the days/)).toBeVisible()
  },
)
