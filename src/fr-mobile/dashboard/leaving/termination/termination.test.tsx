import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { enroll, newMember, newPolicy, period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { noteAccountChange } from '../../../signing/signed'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }

async function open(name: string, params?: object) {
  server.signIn(160)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(name, params))
}

test('whoever ends a contract on which premiums are unpaid reads that they stay due', async () => {
  const bill = { owner: 160, contractId: 561, contractType: 'health', premium: 7900, daysAgo: 12 }
  await server.control('/fr/bills', { ...bill, isRejected: true })
  await open('IndividualTermination')
  await screen.findByText(/^You still have €79 to pay on this contract/, {}, slowly)
  fireEvent.press(screen.getByText('See what is still to be paid'))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('BillingRecovery'), slowly)
})

/** Paul's own contract goes on beside it, and covers a partner too. */
function joinCompany() {
  const { byId, all } = server.world.state(frMembers)
  const { profile, states, formerPolicies } = byId(160)!
  const [own, policy] = [profile!.currentPolicy!, newPolicy(471, byId(158)!.employer!, period(day(-20)))]
  all.push(enroll(newMember(169, { firstName: 'Eva' }), { id: 269, policy: own, type: 'partner' }))
  formerPolicies.push(own)
  profile!.currentPolicy = policy
  states.push({ ...states[0]!, ...period(day(-20)), id: 771, type: 'employee', policyId: policy.id })
}

test.each(['EmployeeCoverage', 'BeneficiaryProfile'])(
  'beside a company’s cover, %s tells that an own contract goes on, and whom it covers',
  async (name) => {
    joinCompany()
    await open(name, { insuranceProfileId: 261 })
    await screen.findByText(
      /^Your individual contract has no end date.+ This contract covers your relatives too/,
      {},
      slowly,
    )
  },
)

test.each([
  ['a company’s cover', 'primary'],
  ['a partner’s cover', 'partner'],
] as const)('beside %s, the mandate for an own contract is still asked for', async (_, type) => {
  joinCompany()
  server.world.state(frMembers).byId(160)!.profile!.currentEnrollmentType = type
  await open('UpdateBankingInfo')
  await screen.findByText('Account we debit', {}, slowly)
  act(() => noteAccountChange('FR7630006000011234567890189'))
  await screen.findByText(/^The mandate for the account we debit still needs/, {}, slowly)
})
