/*
 * Runs the hooks for a company's employees, managers and settings against one local server and
 * checks what they send, return and refresh. Hooks that need a single call with fixed arguments go
 * into the table given to `runServices`. The tests below it cover what depends on the order of
 * calls, the arguments or the person signed in. `as` chooses that person: 134 acts as an
 * administrator, while 101 is an employee whom the server refuses with status 403. The checks on
 * `server.world.mailbox` and `server.requests` look at whole lists, so they hold only if a test
 * starts with these empty.
 */
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import * as arrivals from './employeeArrivals'
import * as managers from './companyManagers'
import * as settings from './companySettings'
import { useCompanyEmployeeCountQuery, useEmployeesCountQuery } from './employeeCounts'
import * as departures from './employeeDepartures'
import { useDependentsForCompanyAdminQuery } from './employeeDependents'
import * as invitations from './employeeInvitations'
import {
  isExemptedEmployee,
  isInsuredEmployee,
  isInvitedEmployee,
  useAffiliationIssuesQuery,
  useEmployeeQuery,
  usePaginatedEmployeesQuery,
} from './employees'
import { toQueryText } from './paginatedQuery'
import { usePrevoyanceEmployeesQuery, usePrevoyanceEmploymentParamsQuery } from './prevoyanceEmployees'

const server = withLocalServer()

/**
 * Shared by the table and by `lea`. `group` is spread into both `exEmployees` and `lea`, so a
 * changed code or category reaches the old and the new way of inviting alike.
 */
const startDate = '2026-03-01'
const group = { ccnCode: '1486', professionalCategory: 'cadres' }
const exEmployees = { companyId: 801, emailList: ['old@example.test'], ...group }

runServices(server, 134, {
  useEmployeeQuery: [() => useEmployeeQuery(801, 101)],
  useAffiliationIssuesQuery: [() => useAffiliationIssuesQuery([801, 802])],
  useEmployeesCountQuery: [() => useEmployeesCountQuery([801, 802])],
  usePrevoyanceEmploymentParamsQuery: [() => usePrevoyanceEmploymentParamsQuery(901)],
  useCompanyManagersQueries: [() => managers.useCompanyManagersQueries([801, 802])],
  useUserCompanyManagerAttributesQuery: [() => managers.useUserCompanyManagerAttributesQuery(101)],
  useGiveManagerAttributeMutation: [() => managers.useGiveManagerAttributeMutation(801, 101)],
  useRemoveManagerAttributeMutation: [() => managers.useRemoveManagerAttributeMutation(801, 101)],
  useAccountSettingsForCompanyQuery: [() => settings.useAccountSettingsForCompanyQuery(801)],
  useCompanySettingForCompanyQuery: [() => settings.useCompanySettingForCompanyQuery(801, 'a&b')],
  useSiretBasedScopeStatusQuery: [() => settings.useSiretBasedScopeStatusQuery(801)],
  useAttachEmailToEmailLessInvitationMutation: [
    () => invitations.useAttachEmailToEmailLessInvitationMutation(),
    { companyId: 801, userId: 131, inviteEmail: 'basile@example.test' },
  ],
  useUpdateInvitedEmployeeEmailMutation: [
    () => invitations.useUpdateInvitedEmployeeEmailMutation(),
    { companyId: 801, userId: 131, email: 'basile@example.test' },
  ],
  useUpdateInvitedEmployeeInviteSsnAndNttMutation: [
    () => invitations.useUpdateInvitedEmployeeInviteSsnAndNttMutation(),
    { companyId: 801, userId: 131, inviteSsn: '184066938401292', inviteNtt: null },
  ],
  useStaleInvitationsQuery: [() => invitations.useStaleInvitationsQuery()],
  useStaleInvitationsResolutionMutation: [
    () => invitations.useStaleInvitationsResolutionMutation(),
    { resolutionParameters: { toRemind: [{ userId: 131 }] } },
  ],
  useImputeEmployeeDataFromDsnQuery: [
    () => invitations.useImputeEmployeeDataFromDsnQuery('a+b@example.test', undefined, undefined),
  ],
  useInviteExEmployeesMutation: [() => invitations.useInviteExEmployeesMutation(), exEmployees],
  useLegacyInviteExEmployeesMutation: [() => invitations.useLegacyInviteExEmployeesMutation(), exEmployees],
  useInsuredEmployeeStartDateMutation: [
    () => arrivals.useInsuredEmployeeStartDateMutation(),
    { employeeId: 401, startDate },
  ],
  useInsuredEmployeeCancelEmploymentMutation: [
    () => arrivals.useInsuredEmployeeCancelEmploymentMutation(),
    { policyId: 401 },
  ],
  useInvitedEmployeeStartDateMutation: [
    () => arrivals.useInvitedEmployeeStartDateMutation(),
    { employmentId: 931, startDate },
  ],
  useRemoveEmployeeMutation: [
    () => departures.useRemoveEmployeeMutation(),
    { employmentId: 931, employeeType: 'invited', aniStartOn: startDate, isCoveredInUnpaidLeave: false },
  ],
  useEmployeeTransferDestinationsQuery: [() => departures.useEmployeeTransferDestinationsQuery(901)],
  useMoveEmployeeMutation: [
    () => departures.useMoveEmployeeMutation(),
    { sourceCompanyId: 801, userId: 101, destinationCompanyId: 802, destinationCCNCode: '1486', startDate },
  ],
  useUpdateUnpaidLeaveMutation: [() => departures.useUpdateUnpaidLeaveMutation(), { unpaidLeaveId: 955 }],
  useExtendUnpaidLeaveOnboardingLimitDate: [
    () => departures.useExtendUnpaidLeaveOnboardingLimitDate(),
    { unpaidLeaveId: 955, extendedOnboardingLimitDate: startDate },
  ],
})

/**
 * Complete enough for the server to accept it from an administrator. The test with an employee
 * sends the same object, so a refusal there comes from the role and not from the data.
 */
const lea = {
  companyId: 801,
  inviteEmail: 'lea@example.test',
  firstName: 'Léa',
  lastName: 'Roux',
  startDate,
  ...group,
}

test('an administrator invites an employee, sends the mail again and withdraws the invitation', async () => {
  // All five hooks render together and so share one query cache. That is how the refresh after a
  // mutation reaches the counts and the page. The page size of 100 leaves room for the new
  // employee on the first page.
  const { result } = renderApiHook(
    server,
    () => ({
      counts: useCompanyEmployeeCountQuery(801),
      page: usePaginatedEmployeesQuery(801, { pageSize: 100 }),
      invite: invitations.useInviteEmployeeByEmailMutation(),
      resend: invitations.useResendEmployeeInviteEmailMutation(),
      withdraw: invitations.useRemoveInviteMutation(),
    }),
    { as: 134 },
  )
  // The counts are typed `unknown`, hence the cast. The result is undefined until the first answer
  // arrives.
  const invitedCount = () => (result.current.counts.data as { invited: number } | undefined)?.invited
  const mails = () => server.world.mailbox.filter(({ to }) => to === lea.inviteEmail)
  // The starting number has to be read after this wait. Taken earlier it would fall back to 0, and
  // the comparison with `before + 1` would fail for a company that already has invited employees.
  await waitFor(() => expect(invitedCount()).toBeGreaterThan(0))
  const before = invitedCount() ?? 0

  // Declared outside `act` because the later calls need it. The `id` in the server's answer is the
  // user's, which the page lists as `userId`.
  let userId = 0
  await act(async () => {
    userId = ((await result.current.invite.mutateAsync(lea)) as { id: number }).id
  })
  // Nothing is refetched by hand here: both queries must change because the invitation refreshes
  // everything.
  await waitFor(() => {
    expect(invitedCount()).toBe(before + 1)
    const invited = { userId, email: lea.inviteEmail, employeeType: 'invited' }
    expect(result.current.page.data).toMatchObject({
      employees: expect.arrayContaining([expect.objectContaining(invited)]),
    })
  })

  await act(() => result.current.resend.mutateAsync({ companyId: 801, userId }))
  // One mail from the invitation itself and one from the repetition.
  expect(mails()).toHaveLength(2)

  await act(() => result.current.withdraw.mutateAsync({ companyId: 801, inviteeId: userId }))
  // Asks for the counts directly, so the last check doesn't depend on when the refresh after the
  // withdrawal ends.
  await act(() => result.current.counts.refetch())
  await waitFor(() => expect(invitedCount()).toBe(before))
})

test('an employee may do none of this', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      reads: [useCompanyEmployeeCountQuery(801), usePaginatedEmployeesQuery(801)],
      invite: invitations.useInviteEmployeeByEmailMutation().mutateAsync,
      resend: invitations.useResendEmployeeInviteEmailMutation().mutateAsync,
      withdraw: invitations.useRemoveInviteMutation().mutateAsync,
    }),
    { as: 101 },
  )
  // `mutateAsync` is used rather than `mutate` because its promise rejects, which lets the loop
  // check each refusal.
  const { invite, resend, withdraw } = result.current
  // The writes run one after another, each within its own `act`, and each must fail by itself. A
  // single refusal for the whole group would not be enough.
  for (const write of [
    () => invite(lea),
    () => resend({ companyId: 801, userId: 131 }),
    () => withdraw({ companyId: 801, inviteeId: 131 }),
  ])
    await act(() => expect(write()).rejects.toMatchObject({ status: 403 }))
  // Both reads turn retries off unless the caller sets them, so the error shows after the first
  // refusal instead of after several attempts.
  await waitFor(() => {
    for (const { error } of result.current.reads) expect(error).toMatchObject({ status: 403 })
  })
  // The refused invitation and the refused repetition must not have sent a mail before failing.
  expect(server.world.mailbox).toEqual([])
})

test('filters are sent under their own names, without what is empty', () => {
  // Each field stands for one rule. Zero is kept, false becomes an empty value and true becomes
  // `True`. A list repeats its name once for each item. Nested objects lose their own name and
  // only their fields are written, so `range` yields `from_date` and `people` yields `xml_file`.
  // The `Date` object, the empty text, the empty list and null leave nothing behind.
  const filters = {
    pageNumber: 0,
    isActive: false,
    isExempted: true,
    tags: ['x y', 'é&'],
    range: { fromDate: '2024-01-31', toDate: new Date() },
    people: [{ XMLFile: 1.5 }],
    note: '',
    none: [],
    absent: null,
  }
  expect(toQueryText(filters)).toBe(
    'page_number=0&is_active=&is_exempted=True&tags=x+y&tags=%C3%A9%26&from_date=2024-01-31&xml_file=1.5',
  )
  // `usePaginatedEmployeesQuery` accepts null as its filters, so null has to give an empty text
  // and not an error.
  expect(toQueryText(null)).toBe('')
})

/**
 * Far enough ahead to count as a future deadline whenever the tests run, in contrast to
 * `2020-01-01` in the table.
 */
const later = '2999-01-01'
/**
 * `dryRun: true` is there to be overruled: both departure requests must still carry `dry_run:
 * false`. Neither expected body holds the company's id.
 */
const departure = { employeeId: 401, companyId: 801, dryRun: true }
const person = { userId: 131, firstName: 'Basile' }
/**
 * Both are passed as `ssnOrNtt`. The rows expect the first to arrive as `ssn` with a null `ntt`,
 * and the second the other way round.
 */
const [ssn, ntt] = ['1 84 06 69 384 012 92', '7 84 06']
/**
 * Wrapped in functions because a hook may only be called while rendering, which happens later,
 * inside the test.
 */
const leave = () => departures.useInsuredEmployeeDepartureMutation()
const skipOnboarding = () => arrivals.useSoftOnboardEmployeeMutation()

// The path also serves as the title of the row's test. `never` lets hooks with different variables
// share one column, at the price of the cast where they are called. The last two rows have the
// same future deadline: with `afterExemptionOverride` true the employee is onboarded at once, with
// false it is scheduled. A deadline in the past, as in the fourth row, doesn't schedule either.
test.each<
  [
    path: string,
    useWrite: () => { mutateAsync: (variables: never) => Promise<unknown> },
    variables: object,
    body: object,
  ]
>([
  ['/policies/401/cancel_departure', leave, departure, { dry_run: false }],
  [
    '/policies/401/modify_departure',
    leave,
    { ...departure, requestedEndDate: later },
    { requested_end_date: later, dry_run: false },
  ],
  [
    '/users/131/soft-onboarded',
    skipOnboarding,
    { ...person, ssnOrNtt: ssn },
    { first_name: 'Basile', ssn, ntt: null },
  ],
  [
    '/users/131/soft-onboarded',
    skipOnboarding,
    { ...person, ssnOrNtt: ntt, onboardingDeadline: '2020-01-01' },
    { first_name: 'Basile', ssn: null, ntt },
  ],
  [
    '/users/131/soft-onboarded',
    skipOnboarding,
    { userId: 131, onboardingDeadline: later, disableResetExemption: true, afterExemptionOverride: true },
    { ssn: null, invalidate_exemption_justifications: true },
  ],
  [
    '/users/131/scheduled-soft-onboarding',
    skipOnboarding,
    { userId: 131, onboardingDeadline: later, afterExemptionOverride: false, rejectionReason: 'Expired' },
    { ssn: null, rejection_reason: 'Expired' },
  ],
])('%s is chosen by what is known of the employee', async (path, useWrite, variables, body) => {
  const { result } = renderApiHook(server, useWrite, { as: 134 })
  // Set after rendering, so the first recorded call belongs to the mutation. The spy still passes
  // the request on, so the local server must accept it too.
  const fetch = jest.spyOn(globalThis, 'fetch')
  await act(() => result.current.mutateAsync(variables as never))
  const [address, request] = fetch.mock.calls[0] ?? []
  expect(address).toBe(`http://local/api${path}`)
  // Parsing the text that was really sent leaves out undefined fields, whereas a null such as
  // `ssn: null` stays and must be expected.
  expect(JSON.parse(String(request?.body))).toEqual(body)
})

test('namesakes in two companies are told apart by its name', async () => {
  const members = server.world.state(frMembers)
  // The names change on the server before the hook renders, so its first answer already holds the
  // namesakes. Were one of the two ids unknown, the name would go to a throwaway object and the
  // check below would fail.
  for (const id of [101, 170]) Object.assign(members.byId(id)?.user ?? {}, { normalizedFullName: 'Alex Roy' })
  // The null between the two ids checks that a missing company doesn't keep the others from
  // loading.
  const { result } = renderApiHook(server, () => usePrevoyanceEmployeesQuery([801, null, 802]), { as: 134 })
  await waitFor(() => expect(result.current.isSuccess).toBe(true))
  const names = result.current.data?.map(({ displayName }) => displayName)
  expect(names?.filter((name) => name.startsWith('Alex'))).toEqual([
    'Alex Roy - (Atelier Lumen)',
    'Alex Roy - (Studio Caravelle)',
  ])
  // Someone without a namesake keeps the bare name.
  expect(names).toContain('Malik Benali')
})

test('a caller’s own step at the end takes the place of the refresh, but for a mail that is sent again', async () => {
  const onSettled = jest.fn()
  const { result, sdk } = renderApiHook(
    server,
    () => ({
      give: managers.useGiveManagerAttributeMutation(801, 101, { onSettled }),
      resend: invitations.useResendEmployeeInviteEmailMutation({ onSettled }),
    }),
    { as: 134 },
  )
  // Watches only from here on, so that nothing done while rendering is counted.
  const refresh = jest.spyOn(sdk.queryClient, 'invalidateQueries')
  await act(() => result.current.give.mutateAsync())
  expect([onSettled.mock.calls.length, refresh.mock.calls.length]).toEqual([1, 0])
  await act(() => result.current.resend.mutateAsync({ companyId: 801, userId: 131 }))
  // The counts add up over both calls: sending the mail again ran the caller's step a second time
  // and also made the first refresh.
  expect([onSettled.mock.calls.length, refresh.mock.calls.length]).toEqual([2, 1])
})

test('without an id nothing is sent', async () => {
  // Each of the five is held back for its own reason: a null id, `enabled: false`, a null id
  // despite `enabled: true`, an empty list, and again a null id despite `enabled: true`. So
  // `enabled: true` can't force a request that lacks its id.
  const { result } = renderApiHook(
    server,
    () => [
      useEmployeeQuery(801, null),
      useEmployeeQuery(801, 101, { enabled: false }),
      useCompanyEmployeeCountQuery(null, { enabled: true }),
      useEmployeesCountQuery([]),
      settings.useAccountSettingsForCompanyQuery(null, { enabled: true }),
    ],
    { as: 134 },
  )
  // Lets pending effects and promises run first. Without it, the check could pass merely because a
  // request had not started yet.
  await act(async () => {})
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(5).fill('idle'))
  expect(server.requests).toEqual([])
})

test('an employee is of one kind, and nobody of none', () => {
  const kinds = [isInsuredEmployee, isExemptedEmployee, isInvitedEmployee]
  expect(kinds.map((is) => is({ employeeType: 'exempted' }))).toEqual([false, true, false])
  // Null must not match any kind, since the callers may not have loaded the employee yet.
  expect(kinds.map((is) => is(null))).toEqual([false, false, false])
})

test('an administrator who looks at two employees never sees the family of one with the other', async () => {
  // Both queries live in one cache at the same time, so they stay apart only because the user's id
  // is part of the key.
  const { result } = renderApiHook(
    server,
    () => [useDependentsForCompanyAdminQuery(101, 801), useDependentsForCompanyAdminQuery(130, 801)],
    { as: 134 },
  )
  await waitFor(() => {
    // The two expected answers differ in both fields, so a mix-up in either direction fails. Null
    // is kept as it is and not turned into false.
    expect(result.current[0]?.data).toEqual({ hasPartner: true, hasChildren: true })
    expect(result.current[1]?.data).toEqual({ hasPartner: null, hasChildren: null })
  })
})
