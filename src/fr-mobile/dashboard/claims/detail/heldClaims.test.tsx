import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frDirectBillingContracts } from '@local-server/fr/billing/directBilling'
import { frClaims } from '@local-server/fr/claims/claims'
import { frDocuments } from '@local-server/fr/documents/documents'
import { frRights } from '@local-server/fr/family/privacy'
import { frProofs } from '@local-server/fr/leaving/proofs'
import { newPolicy, period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day, dayOfMonth } from '@local-server/http'
import { changeJob } from '@test/changeJob'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(90_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }
const routeName = () => rootNavigation.getCurrentRoute()?.name

/** Opens Rémi's claim of 32.26 €, of which Social Security has paid 19.36 €. */
async function open(publicStatus: string, missing: MissingInfo[] = [], totalSpentAmount = 3226) {
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9031)!
  Object.assign(claim, { publicStatus, totalSpentAmount })
  claim.careActs[0]!.missingInfoArray = missing
  await openAs(158, 9031)
}

async function openAs(memberId: number, careEventId: number) {
  server.signIn(memberId)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('CareEventDetail', { careEventId }))
}

test('a claim on hold for a missing IBAN says so, leads to it, and counts only what was paid', async () => {
  await open('missing_iban_for_user', [], 4000)
  expect(await screen.findByText('We need your IBAN', {}, slowly)).toBeVisible()
  expect(screen.getByText(/^€19.36 reimbursed/)).toHaveTextContent('€19.36 reimbursed out of €40')
  expect(screen.getByText('€12.90 pending')).toBeVisible()
  expect(screen.getByText('€7.74 left to pay')).toBeVisible()
  fireEvent.press(screen.getByText('Add an IBAN'))
  await waitFor(() => expect(routeName()).toBe('UpdateBeneficiarySettlementIban'), slowly)
})

test.each<[MissingInfo[], string, string]>([
  [['surco_suspicion'], 'Answer', 'SurcoSuspicionFlowConfirmation'],
  [['a_new_code' as MissingInfo], 'Send the documents', 'UploadDocument'],
  [[], 'Send the documents', 'UploadDocument'],
])('a claim that asks for %j leads on by "%s"', async (missing, button, route) => {
  await open('missing_info_notification_sent', missing)
  fireEvent.press(await screen.findByText(button, {}, slowly))
  await waitFor(() => expect(routeName()).toBe(route), slowly)
})

test('where no statement comes by itself, the member can send it at once', async () => {
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9031)!
  claim.careDate = day(-2)
  await server.control('/fr/members/158/teletransmission', { status: 'no_teletransmission' })
  await open('missing_info_notification_held', ['secu_decompte'])
  expect(await screen.findByText('Send the statement', {}, slowly)).toBeVisible()
})

const [blocked, outside] = ['reimbursement_blocked_for_user', 'no_kivo_refund_outside_of_covered_dates']

test.each([
  ['after the job', false, -30, blocked],
  ['after the job, a care from since then', false, -15, outside],
  ['in the next job, long after another portability', true, -30, blocked],
  ['in the next job, a care from between the two', true, -15, outside],
])(
  '%s: a claim waits for the last payslip although the cover hasn’t gone on',
  async (_, hasNewJob, on, status) => {
    const remi = server.world.state(frMembers).byId(158)!
    const policy = remi.profile!.currentPolicy!
    const atWork = period('2022-01-01', day(-20))
    const blockReimbursementsReason = 'ani_missing_justifications' as const
    Object.assign(policy, { ...atWork, aniStartOn: null, blockReimbursementsReason })
    if (hasNewJob) {
      const job = { ...remi.states[0]!, isAni: false }
      remi.formerPolicies.push(policy)
      remi.profile!.currentPolicy = newPolicy(470, remi.employer!, period(day(-10)))
      remi.states = [
        { ...job, ...period('2019-01-01', '2020-06-30'), id: 769, policyId: 469, isAni: true },
        { ...job, ...atWork },
        { ...job, ...period(day(-10)), id: 770, policyId: 470 },
      ]
    }
    server.world.state(frClaims).all.find(({ id }) => id === 9031)!.careDate = day(on)
    await open(status)
    fireEvent.press(await screen.findByText('See the documents', {}, slowly))
    await waitFor(() => expect(routeName()).toBe('AniDashboard'), slowly)
    expect(await screen.findByText('Last payslip', {}, slowly)).toBeVisible()
  },
)

test('while we check every proof of portability, no page of the claim asks for one', async () => {
  const proofs = server.world.state(frProofs)
  for (const month of [-4, -3, -2, -1].map((ago) => dayOfMonth(ago).slice(0, 7)))
    proofs.add({ policyId: 458, type: 'unemployment_proof', month, status: 'unchecked' })
  await open(blocked)
  fireEvent.press(await screen.findByText('€12.90 pending', {}, slowly))
  await screen.findByText('Pending: €12.90', {}, slowly)
  expect(screen.getByText(/^We’re checking the proof/)).toBeVisible()
  expect(screen.queryByText('See the documents')).toBeNull()
})

test('a child’s claim on hold leads to their own account, also when it is that of a parent who has left', async () => {
  const { byId } = server.world.state(frMembers)
  const [partner, child] = [byId(102)!, byId(103)!]
  const currentSettlementIban = { id: 1, iban: 'FR7630004000031234567890143' }
  for (const { user } of [partner, child]) Object.assign(user, { currentSettlementIban })
  await server.control('/fr/members/102/switches/removed')
  const claim = server.world.state(frClaims).all.find(({ insuranceProfileId }) => insuranceProfileId === 203)!
  Object.assign(claim, { publicStatus: 'blocked_iban_for_user' })
  await openAs(101, claim.id)
  fireEvent.press(await screen.findByText('Add an IBAN', {}, slowly))
  await screen.findByText(/Zoé/, {}, slowly)
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({ ibanOwnerUserId: '103' })
})

test('a claim that unpaid premiums hold back leads to all that is owed on the member’s own contract', async () => {
  const { contractId } = server.world.state(frMembers).byId(160)!.profile!.currentPolicy!
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9031)!
  Object.assign(claim, { insuranceProfileId: 261, publicStatus: 'benefits_suspended_for_contract' })
  await openAs(160, 9031)
  fireEvent.press(await screen.findByText('See what is still to be paid', {}, slowly))
  await waitFor(() => expect(routeName()).toBe('BillingRecovery'), slowly)
  expect(rootNavigation.getCurrentRoute()?.params).toEqual({ contractId, contractType: 'health' })
})

test('beside a company’s cover, a claim of the own contract leads to all payments', async () => {
  const { profile, states, formerPolicies } = server.world.state(frMembers).byId(160)!
  const { employer } = server.world.state(frMembers).byId(158)!
  const policy = newPolicy(471, employer!, period(day(-50)))
  formerPolicies.push(profile!.currentPolicy!)
  profile!.currentPolicy = policy
  states.push({ ...states[0]!, id: 771, type: 'employee', policyId: policy.id, ...period(policy.startDate!) })
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9031)!
  const held = {
    insuranceProfileId: 261,
    publicStatus: 'benefits_suspended_for_contract',
    careDate: day(-30),
  }
  Object.assign(claim, held)
  await openAs(160, 9031)
  fireEvent.press(await screen.findByText('See what is still to be paid', {}, slowly))
  await waitFor(() => expect(routeName()).toBe('Payments'), slowly)
})

test.each([
  ['their family’s premiums leads to what is owed', -30, 'BillingRecovery'],
  ['premiums from before this job leads to all payments', -5, 'Payments'],
])('an employee’s claim that waits for %s', async (_, start, route) => {
  const owner = server.world.state(frMembers).byId(158)!
  const policy = owner.profile!.currentPolicy!
  policy.startDate = day(start)
  server.world.state(frDirectBillingContracts).all.push({ id: 1701, policyId: policy.id, owner })
  await open('benefits_suspended_for_direct_billing_contract')
  fireEvent.press(await screen.findByText('See what is still to be paid', {}, slowly))
  await waitFor(() => expect(routeName()).toBe(route), slowly)
})

test('a partner whose claim waits for the family’s premiums reads who can see them', async () => {
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9031)!
  const publicStatus = 'benefits_suspended_for_direct_billing_contract'
  Object.assign(claim, { insuranceProfileId: 202, publicStatus })
  await openAs(102, claim.id)
  expect(await screen.findByText(/^The contract holder can see/, {}, slowly)).toBeVisible()
  expect(screen.queryByText('See what is still to be paid')).toBeNull()
})

test.each([
  ['outside the cover', '2021-03-07', false, /^It took place outside the period that Kivo covers/],
  ['that our own dates cover', day(-5), false, /^By our dates, Kivo covered that day/],
  ['from the last days of the former job', day(-25), true, /^By our dates, Kivo covered that day/],
])('a care %s says why nothing is paid for it', async (_, careDate, hasChangedJob, says) => {
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9019)!
  const publicStatus = 'no_kivo_refund_outside_of_covered_dates'
  Object.assign(claim, { publicStatus, careDate, insuranceProfileId: 201 })
  if (hasChangedJob) changeJob(server.world.state(frMembers).byId(101)!)
  await openAs(101, claim.id)
  expect(await screen.findByText(says, {}, slowly)).toBeVisible()
})

test('a baby’s care from before they were added leads to us, since nobody else insured them', async () => {
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9019)!
  const publicStatus = 'no_kivo_refund_outside_of_covered_dates'
  Object.assign(claim, { publicStatus, insuranceProfileId: 203, careDate: day(-20) })
  const zoe = server.world.state(frMembers).byId(103)!
  zoe.user.birthDate = day(-25)
  zoe.enrollment.startDate = day(-10)
  await openAs(101, claim.id)
  expect(await screen.findByText(/For care since the birth, write to us/, {}, slowly)).toBeVisible()
})

test('a paper that we have refused is marked on the claim that it was sent for', async () => {
  const paper = server.world.state(frDocuments).all.get(1210)!
  paper.record.status = 'rejected_unreadable'
  await openAs(101, 9019)
  expect(await screen.findByText('Needs checking', {}, slowly)).toBeVisible()
})

test('a claim that a partner keeps private from now on is gone, although the phone still has it', async () => {
  await openAs(101, 9016)
  await screen.findByText('A question about this claim?', {}, slowly)
  const [camille, julien] = [101, 102].map((id) => server.world.state(frMembers).byId(id)!)
  const { ForbidsAccessToInsuranceData } = BeneficiaryPrivacySettingType
  server.world.state(frRights).set(julien!, ForbidsAccessToInsuranceData, camille!, true)
  await act(() => queryClient.invalidateQueries())
  expect(await screen.findByText('We can’t show this claim', {}, slowly)).toBeVisible()
})
