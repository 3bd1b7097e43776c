/*
 * Runs the company's writes against a local server that cuts, delays or refuses their requests,
 * and checks whether each write is rightly taken for made. The first test sends five kinds of
 * write whose answer is lost, and compares what is held before and after. The others cover the
 * limits of that recovery: a look-up that fails as well, a request that never arrived, and a
 * refusal that resembles an earlier success. Every fault is set before the write it is meant for,
 * and what was made is read from the page's lists or straight from the server's state.
 */
import { act, waitFor } from '@testing-library/react-native'
import { frCompanyContracts } from '@local-server/fr/company/contracts'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useAdminSelfInsureMutation } from './administratorSelfInsurance'
import { useCreateDeathMutation, useDeathsQuery } from './deaths'
import { useInviteEmployeeByEmailMutation } from './employeeInvitations'
import { useCreateHealthContractMutation } from './healthContracts'
import { useCreatePermanentDisabilityMutation, usePermanentDisabilitiesQuery } from './permanentDisabilities'
import { useCreateWorkStoppage, useWorkStoppagesQuery } from './workStoppages'

const server = withLocalServer()

/**
 * The company here is 802, and the second test's failing look-up path ends in the same id.
 */
const terms = {
  startDate: '2027-01-01',
  companyId: 802,
  planId: 601,
  participation: 50,
  coverPartner: false,
  coverChildren: true,
}
const event = { companyId: 801, employeeId: 101, date: '2026-12-20', birthDate: '1990-01-01' }
const stoppage = {
  companyId: 801,
  employee: { userId: 140 },
  reason: 'sickness',
  startDate: '2026-03-02',
  endDate: '2026-03-20',
  employmentContractStartDate: '2020-01-01',
  ssn: '192046938401292',
  birthDate: '1992-04-18',
  professionalCategory: 'cadres',
  files: [],
}

/**
 * The writes and the lists are mounted in one hook, so a list shows a new entry only if the write
 * has led to its refresh.
 */
const usePage = () => ({
  contract: useCreateHealthContractMutation(),
  death: useCreateDeathMutation(),
  disability: useCreatePermanentDisabilityMutation(),
  declareStoppage: useCreateWorkStoppage(),
  invite: useInviteEmployeeByEmailMutation(),
  deaths: useDeathsQuery([801]),
  disabilities: usePermanentDisabilitiesQuery([801]),
  stoppages: useWorkStoppagesQuery([801]),
})
type Page = ReturnType<typeof usePage>

/**
 * Contracts and people are read from the server's own state. These are functions because the tests
 * need a fresh reading before and after a write.
 */
const contracts = () => server.world.state(frCompanyContracts).health
const people = () => server.world.state(frMembers).all

// The columns are the name, the path that gets the fault, the write, and what is held. The last
// gives undefined while a list is still loading.
test.each<[string, string, (page: Page) => Promise<unknown>, held: (page: Page) => unknown[] | undefined]>([
  ['a contract', '/contracts', ({ contract }) => contract.mutateAsync({ data: terms }), contracts],
  ['a death', '/admin/deaths', ({ death }) => death.mutateAsync(event), ({ deaths }) => deaths.data],
  [
    'a disability',
    '/admin/permanent_disabilities',
    ({ disability }) => disability.mutateAsync({ ...event, professionalCategory: 'cadres' }),
    ({ disabilities }) => disabilities.data,
  ],
  [
    'a work stoppage',
    '/admin/work_stoppages',
    ({ declareStoppage }) =>
      new Promise((onWorkStoppageCreation, onError) => {
        // The outcome arrives through the two callbacks, so they settle the promise that the test
        // waits for.
        void declareStoppage({ data: stoppage, onWorkStoppageCreation, onError })
      }),
    ({ stoppages }) => stoppages.data,
  ],
  [
    'an invitation',
    '/companies/801/invite_employee',
    ({ invite }) =>
      invite.mutateAsync({ companyId: 801, inviteEmail: 'new@lumen.test', startDate: '2027-01-01' }),
    people,
  ],
])('%s counts as made, and is made once, though its answer is lost', async (_, path, send, held) => {
  const { result } = renderApiHook(server, usePage, { as: 134 })
  // The lists must have loaded first, or there would be no length to compare with.
  await waitFor(() => expect(held(result.current)).toBeDefined())
  const before = held(result.current)!.length
  // Cut after the server has acted: the entry exists, but the caller gets no answer.
  server.fault({ path, method: 'POST', cut: 'after', times: 1 })
  await act(() => send(result.current))
  await waitFor(() => expect(held(result.current)).toHaveLength(before + 1))
  // The length alone wouldn't show a repeated request that the server turned down, so the requests
  // are counted too.
  expect(server.requests.filter((request) => request === `POST ${path}`)).toHaveLength(1)
})

test('a contract whose look-up fails too isn’t made again by a second press', async () => {
  const { result } = renderApiHook(server, () => useCreateHealthContractMutation(), { as: 134 })
  const before = contracts().length
  const press = () => result.current.mutateAsync({ data: terms })
  server.fault({ path: '/contracts', method: 'POST', cut: 'after', times: 1 })
  // The contract is made, but the look-up is answered with 503 twice, so the first press has to
  // fail.
  server.fault({ path: '/users/134/admined_companies/802', status: 503, times: 2 })
  await act(() => expect(press()).rejects.toBeDefined())
  await act(press)
  // Two presses add one contract: from n to n + 1, not n + 2.
  expect(contracts()).toHaveLength(before + 1)
})

test('an invitation that never arrived isn’t taken for made because somebody has accepted theirs meanwhile', async () => {
  const { result } = renderApiHook(server, () => useInviteEmployeeByEmailMutation(), { as: 134 })
  const invite = (inviteEmail: string) =>
    result.current.mutateAsync({ companyId: 801, inviteEmail, startDate: '2027-01-01' })
  await act(() => invite('first@lumen.test'))
  const path = '/companies/801/invite_employee'
  // The request is held, then cut before the server acts on it, which leaves time to change the
  // first invitation meanwhile.
  server.fault({ path, method: 'POST', cut: 'before', hold: 'invitation', times: 1 })
  const second = invite('second@lumen.test')
  // The first invitation's request counts as well, so two means that the second has left and is
  // being held.
  await waitFor(() => expect(server.requests.filter((request) => request === `POST ${path}`)).toHaveLength(2))
  // The second invitation hasn't been carried out, so the last person is still the first invitee,
  // who now becomes an employee.
  people().at(-1)!.states[0]!.type = 'employee'
  await server.control('/release/invitation')
  await act(() => expect(second).rejects.toMatchObject({ status: 502 }))
})

test('an administrator’s refused choice of a company isn’t taken for made because another one has invited them', async () => {
  const { result } = renderApiHook(server, () => useAdminSelfInsureMutation(), { as: 134 })
  const choose = (companyId: number) => result.current.mutateAsync({ companyId, companyContract: true })
  const path = '/users/134/admin_self_insure'
  // The choice of 802 goes through although its answer is lost. It is the earlier success that the
  // refusal for 801 must not be confused with.
  server.fault({ path, method: 'POST', cut: 'after', times: 1 })
  await act(() => choose(802))
  server.fault({ path, method: 'POST', status: 400, times: 1 })
  await act(() => expect(choose(801)).rejects.toMatchObject({ status: 400 }))
})
