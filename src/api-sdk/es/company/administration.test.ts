import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import { addLogSink } from '@/foundation/logger'
import * as companies from './adminedCompanies'
import * as account from './balanceAccount'
import * as benefits from './benefits'
import { useContractsQuery } from './contracts'
import * as invitations from './employeeInvitations'
import * as employees from './employees'
import { useSetAdminFactorialAuthorizationCodeMutation } from './factorialConnection'
import * as courses from './learningCourses'

const server = withLocalServer()

const company = { companyId: 6190 }
const companyIds = [6190]
const employee = { ...company, employeeOnboardingId: 6501 }
const request = { ...company, courseRequestId: 7 }
const year = { ...company, from: new Date(2026, 0, 1), to: new Date(2026, 11, 31) }
const ignore = () => {}
const invite = (count: number) => ({
  ...company,
  lang: 'es',
  startDate: '2027-02-01',
  invitations: Array.from({ length: count }, (_, index) => ({ email: `persona${index}@example.test` })),
})

runServices(server, 6106, {
  useGetAdminedCompanies: [() => companies.useGetAdminedCompanies()],
  connectorType: [() => companies.useCurrentAdminHasNonNullConnectorType(6190)],
  useAllEmployeesQuery: [
    () => employees.useAllEmployeesQuery({ companyIds, filterKeywords: ['ana', 'ruiz'], filterStatuses: [] }),
  ],
  useEmployeeQuery: [() => employees.useEmployeeQuery(employee)],
  useEmployeeMutation: [() => employees.useEmployeeMutation(), { ...employee, payrollId: 'N-7' }],
  useDownloadEmployeeMutation: [() => employees.useDownloadEmployeeMutation({ companyIds })],
  autoEnrollmentTemplate: [() => invitations.useDownloadAutoEnrollmentCSVTemplateMutation()],
  useSendInvitationsMutation: [() => invitations.useSendInvitationsMutation(), invite(2)],
  useCancelEmployeeInvitationMutation: [() => invitations.useCancelEmployeeInvitationMutation(), employee],
  useContractsQuery: [() => useContractsQuery(company)],
  useGetCompanyBalanceAccount: [() => account.useGetCompanyBalanceAccount(company)],
  topUpInformation: [() => account.useGetCompanyBalanceAccountTopUpInformation(company)],
  useGetCompanyMonthlySpendings: [() => account.useGetCompanyMonthlySpendings(company)],
  useGetCompanyTransactions: [() => account.useGetCompanyTransactions(year)],
  useHealthyBenefitsSubscriptionQuery: [() => benefits.useHealthyBenefitsSubscriptionQuery(company)],
  useBenefitLimitsQuery: [() => benefits.useBenefitLimitsQuery('food')],
  useUpdateBenefitAllowanceMutation: [
    () => benefits.useUpdateBenefitAllowanceMutation({ subscriptionId: 9 }),
    { allocationDate: new Date(), benefitType: 'food', allowance: 12000, populationId: 3 },
  ],
  useGetEmployeeNurseryOverview: [() => benefits.useGetEmployeeNurseryOverview({ ...company, userId: 6101 })],
  useGetMonthlyTaxSavings: [() => benefits.useGetMonthlyTaxSavings()],
  courseRequests: [() => courses.useGetCompanyLearningCourseRequestsQuery(company)],
  courseRequestDetails: [() => courses.useGetLearningCourseRequestDetailsQuery(request)],
  useApproveLearningCourseRequestMutation: [() => courses.useApproveLearningCourseRequestMutation(), request],
  useRejectLearningCourseRequestMutation: [
    () => courses.useRejectLearningCourseRequestMutation(),
    { ...request, rejectionReason: 'Sin relación con el puesto' },
  ],
  useSetAdminFactorialAuthorizationCodeMutation: [
    () => useSetAdminFactorialAuthorizationCodeMutation({ onSuccess: ignore, onError: ignore }),
    { ...company, adminId: 6106, authorizationCode: 'a1' },
  ],
})

const INVITE = 'POST /companies/6190/employee_onboardings'
const sent = () => server.requests.filter((line) => line === INVITE).length

const renderInvitations = (as = 6106) =>
  renderApiHook(
    server,
    () => ({
      batches: invitations.useSendBatchedInvitationsMutation(),
      count: employees.useEmployeesCountQuery({ companyIds }),
      page: employees.useAllEmployeesQuery({ companyIds, limit: 200, filterStatuses: ['invited'] }),
    }),
    { as },
  ).result

test('an administrator invites 120 people at once, who then stand on the page of employees', async () => {
  const result = renderInvitations()
  await waitFor(() => expect(result.current.count.data).toEqual({ count: 3 }))

  const { invitations: people } = invite(120)
  const outcome = await act(() => result.current.batches.mutateAsync(invite(120)))
  expect(outcome).toEqual({
    alreadyInvitedEmails: [],
    invitedEmails: people.map(({ email }) => email),
    errorEmails: [],
  })
  expect(sent()).toBe(3)
  expect(result.current.batches).toMatchObject({
    processedEmailsCount: 120,
    isBatched: true,
    estimatedRemainingTime: 0,
  })
  await waitFor(() => expect(result.current.count.data).toEqual({ count: 123 }))
  await waitFor(() => expect(result.current.page.data).toMatchObject({ total: 121 }))

  await act(() => result.current.batches.mutateAsync(invite(0)))
  expect(sent()).toBe(3)
  expect(result.current.batches).toMatchObject({ processedEmailsCount: 0, isBatched: false })
})

test('a request whose answer is lost is sent again, and the first that fails is the last', async () => {
  const path = '/companies/6190/employee_onboardings'
  server.fault({ path, status: 500, times: 2 })
  server.fault({ path, times: 1 }) // lets the first one through
  const logs: string[] = []
  const removeSink = addLogSink((_, message) => logs.push(message))

  const result = renderInvitations()
  await act(() =>
    expect(result.current.batches.mutateAsync(invite(120))).rejects.toMatchObject({ status: 500 }),
  )
  removeSink()
  expect(sent()).toBe(3)
  expect(logs).toContain('Employee invite: batch call 2 out of 3 failed')
  expect(result.current.batches.processedEmailsCount).toBe(50)
  await waitFor(() => expect(result.current.count.data).toEqual({ count: 53 }))
})

test('an employee may neither see the others nor invite anybody', async () => {
  const result = renderInvitations(6101)
  await act(() =>
    expect(result.current.batches.mutateAsync(invite(1))).rejects.toMatchObject({ status: 403 }),
  )
  await waitFor(() => expect(result.current.page.error).toMatchObject({ status: 403 }))
})

test('a page of employees is asked for in full, and an unknown employee is none', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch')
  const { result } = renderApiHook(
    server,
    () => [
      employees.useAllEmployeesQuery({ companyIds, filterKeywords: ['a b', 'c&d'], filterStatuses: [] }),
      employees.useEmployeeQuery({ ...company, employeeOnboardingId: 1 }),
    ],
    { as: 6106 },
  )
  await waitFor(() => expect(result.current.map(({ isSuccess }) => isSuccess)).toEqual([true, true]))
  expect(result.current[1]?.data).toBeNull()
  expect(String(fetch.mock.calls[0]?.[0]).split('?')[1]).toBe(
    'company_ids=6190&cursor=0&limit=20&filter_keywords=a+b%2Cc%26d&sort_by=last_name&sort_direction=asc&filter_statuses=',
  )
})

test('a decision on a course refreshes the requests and that one’s details, before the caller goes on', async () => {
  const { result, sdk } = renderApiHook(
    server,
    () => ({
      list: courses.useGetCompanyLearningCourseRequestsQuery(company),
      details: courses.useGetLearningCourseRequestDetailsQuery(request),
      others: courses.useGetLearningCourseRequestDetailsQuery({ ...request, courseRequestId: 8 }),
      contracts: useContractsQuery(company),
      approve: courses.useApproveLearningCourseRequestMutation({ onSuccess: () => steps.push('caller') }),
    }),
    { as: 6106 },
  )
  const steps: unknown[] = []
  await waitFor(() =>
    expect(result.current.contracts.isSuccess && result.current.others.isSuccess).toBe(true),
  )
  const refresh = sdk.queryClient.invalidateQueries.bind(sdk.queryClient)
  jest.spyOn(sdk.queryClient, 'invalidateQueries').mockImplementation((filters) => {
    steps.push(filters?.queryKey)
    return refresh(filters)
  })
  await act(() => result.current.approve.mutateAsync(request))
  expect(steps).toEqual([
    ['learningCourseRequestsQuery'],
    ['learningCourseRequestDetailsQuery', 6190, 7],
    'caller',
  ])
})

test('without an id nothing is sent', async () => {
  const { result } = renderApiHook(
    server,
    () => [
      employees.useAllEmployeesQuery({ companyIds: [] }),
      employees.useEmployeesCountQuery({ companyIds: [] }),
      employees.useEmployeeQuery({ ...company, employeeOnboardingId: '' }),
      benefits.useBenefitLimitsQuery(null, { enabled: true }),
      companies.useCurrentAdminHasNonNullConnectorType(undefined),
    ],
    { as: 6106 },
  )
  await act(async () => {})
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(5).fill('idle'))
  expect(server.requests).toEqual([])
})
