import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import { addLogSink } from '@/foundation/logger'
import * as approvals from '../../common/approvalRequests'
import { authHelpers } from '../../core'
import * as companies from './adminedCompanies'
import * as administrator from './administratorInvitation'
import * as billing from './billing'
import * as documents from './companyDocuments'
import * as company from './companyOnboarding'
import * as signature from './companySignature'
import * as cover from './employeeCover'
import * as invitations from './employeeInvitations'
import * as employee from './employeeOnboarding'
import * as employees from './employees'

const server = withLocalServer()

const schelde = { companyId: 2190 }
const sofie = { ...schelde, employmentId: 2501, employeeOnboardingId: 2501 }
const [employeeToken, companyToken] = ['be-employee-1', 'be-company-1']
const plan = { planBundlePrefix: 'G_1', lang: 'nl' }
const signer = { firstName: 'An', lastName: 'Claes', email: 'an.claes@example.test' }
const toSign = { token: companyToken, id: 2191, lang: 'nl', hellosignClientId: 'page' }
const contractToSign = { ...toSign, healthContractConfigId: 4 }

runServices(server, 2150, {
  useGetAdminedCompanies: [() => companies.useGetAdminedCompanies()],
  useUserAdminedAccountsQuery: [() => companies.useUserAdminedAccountsQuery(2150)],
  useGetCompanyDetails: [() => companies.useGetCompanyDetails(schelde)],
  useHealthContractsAdminInfoQuery: [() => companies.useHealthContractsAdminInfoQuery(schelde)],
  useEmployeeQuery: [() => employees.useEmployeeQuery(sofie)],
  useEmployeeContractInfoQuery: [() => employees.useEmployeeContractInfoQuery({ ...schelde, userId: 2101 })],
  useEmployeeMutation: [() => employees.useEmployeeMutation(), { ...sofie, payrollId: 'N-7' }],
  useTerminateEmploymentMutation: [
    () => employees.useTerminateEmploymentMutation(),
    { ...schelde, employmentId: 2501, endDate: '2027-03-31' },
  ],
  useCheckEmployeeOnboardingsQuery: [
    () => invitations.useCheckEmployeeOnboardingsQuery({ ...schelde, inviteEmails: [signer.email] }),
  ],
  useResendInvitationMutation: [() => invitations.useResendInvitationMutation(), sofie],
  useResendAllPendingInvitationsMutation: [
    () => invitations.useResendAllPendingInvitationsMutation(),
    schelde.companyId,
  ],
  useUpdateInvitationMutation: [
    () => invitations.useUpdateInvitationMutation(),
    { ...sofie, inviteEmail: 'sofie@example.test', lang: 'fr' },
  ],
  useUpdateInvitationPayrollIdMutation: [
    () => invitations.useUpdateInvitationPayrollIdMutation(),
    { ...sofie, payrollId: 'N-7' },
  ],
  useTerminateInvitationMutation: [
    () => invitations.useTerminateInvitationMutation(),
    { ...schelde, employeeOnboardingId: 2501 },
  ],
  useInvoicesQuery: [() => billing.useInvoicesQuery(schelde)],
  useVirtualIbanQuery: [() => billing.useVirtualIbanQuery(schelde)],
  usePayCsvsQuery: [() => billing.usePayCsvsQuery(schelde)],
  finalizedProposal: [() => approvals.useFinalizedProposalByApprovalRequestIdQuery({ approvalRequestId: 5 })],
  hellosignUrl: [() => approvals.useHellosignUrlByApprovalRequestIdQuery({ approvalRequestId: 5 })],
  useForwardApprovalRequestMutation: [
    () => approvals.useForwardApprovalRequestMutation(),
    { approvalRequestId: 5, ...signer },
  ],
  useResignAutoApprovedContractMutation: [
    () => approvals.useResignAutoApprovedContractMutation(),
    { prevoyanceContractIds: [1], healthContractVersionIds: [2], ...signer },
  ],
  useCompanyAdminInvitationQuery: [() => administrator.useCompanyAdminInvitationQuery({ token: 'a/b?c' })],
  useValidateAdminInvitationMutation: [
    () => administrator.useValidateAdminInvitationMutation(),
    { token: 'a' },
  ],
  useUpdateAdminInvitationEmailLangMutation: [
    () => administrator.useUpdateAdminInvitationEmailLangMutation(),
    { token: 'a', lang: 'fr' },
  ],
  useCompanyOnboardingQuery: [() => company.useCompanyOnboardingQuery({ token: companyToken, id: 2191 })],
  useUpdateCompanyOnboardingMutation: [
    () => company.useUpdateCompanyOnboardingMutation(),
    { id: 2191, token: companyToken, payload: { companyName: 'Schelde BV' } },
  ],
  useAddLegalRepresentativeMutation: [
    () => company.useAddLegalRepresentativeMutation(),
    {
      token: companyToken,
      legalRepresentativeEmail: signer.email,
      legalRepresentativeFirstName: signer.firstName,
      legalRepresentativeLastName: signer.lastName,
      legalRepresentativeLanguage: 'nl',
    },
  ],
  useCheckVATExistenceMutation: [
    () => company.useCheckVATExistenceMutation(),
    { vat: 'BE0403170701', companyOnboardingId: 2191 },
  ],
  useGetHellosignUrlMutation: [() => signature.useGetHellosignUrlMutation(), toSign],
  useGenerateHellosignUrlMutation: [() => signature.useGenerateHellosignUrlMutation(), contractToSign],
  useGetContractHellosignUrlMutation: [() => signature.useGetContractHellosignUrlMutation(), contractToSign],
  usePreviewDocumentMutation: [
    () => documents.usePreviewDocumentMutation(),
    { token: companyToken, documentType: 'contract' },
  ],
  usePreviewHealthContractDocumentMutation: [
    () => documents.usePreviewHealthContractDocumentMutation(),
    { token: companyToken, healthContractConfigId: 4, lang: 'fr' },
  ],
  useGetIpidDocumentMutation: [() => documents.useGetIpidDocumentMutation(), plan],
  useGetTermsAndConditionsDocumentMutation: [
    () => documents.useGetTermsAndConditionsDocumentMutation(),
    plan,
  ],
  useUpdateEmployeeOnboardingEmailLangMutation: [
    () => employee.useUpdateEmployeeOnboardingEmailLangMutation(),
    { id: 2501, token: employeeToken, lang: 'fr' },
  ],
})

describe('what an employee reads of their cover', () => {
  runServices(server, 2101, {
    useCoverageHistoryQuery: [() => cover.useCoverageHistoryQuery(2101)],
    useCurrentOrLastHealthCoverageQuery: [() => cover.useCurrentOrLastHealthCoverageQuery(2103)],
    useDependentsCoverageModuleQuery: [() => cover.useDependentsCoverageModuleQuery()],
    planBundlePrefix: [() => cover.useHealthCurrentOrLastPlanBundlePrefixQuery()],
  })
})

const jan = 'jan@example.test'
const password = 'Zonnebloem-2026'

const useHerPage = () => ({
  page: employees.useAllEmployeesQuery({ companyIds: [2190], filterKeywords: [jan] }),
  invite: invitations.useSendInvitationsMutation(),
})

test('an invited employee signs up with the token of his mail, and stands on the administrator’s page', async () => {
  const { result, unmount } = renderApiHook(server, useHerPage, { as: 2150 })
  await waitFor(() => expect(result.current.page.data).toMatchObject({ total: 0 }))
  await act(() =>
    result.current.invite.mutateAsync({
      ...schelde,
      healthContractId: 4,
      invitations: [{ email: jan, payrollId: 'N-12' }],
      lang: 'nl',
      startDate: '2027-02-01',
    }),
  )
  expect(result.current.page.data).toMatchObject({ employees: [{ status: 'invited', payrollId: 'N-12' }] })
  unmount()

  authHelpers.logout()
  const mail = server.world.mailbox.find(({ to }) => to === jan)
  const token = new URL(mail?.link ?? '').searchParams.get('token') ?? ''
  const {
    result: his,
    sdk,
    unmount: leave,
  } = renderApiHook(
    server,
    () => ({
      record: employee.useEmployeeOnboardingQuery({ token }),
      update: employee.useUpdateEmployeeOnboardingMutation(),
      signUp: employee.useSignupEmployeeOnboardingMutation(),
      confirm: employee.useConfirmEmployeeOnboardingMutation(),
    }),
    { locale: 'nl-BE' },
  )
  await waitFor(() => expect(his.current.record.data).toMatchObject({ email: jan, firstName: null }))
  const onboarding = { token, id: his.current.record.data?.id ?? 0 }
  const payload = { firstName: 'Jan', lastName: 'Maes' }
  await act(() => his.current.update.mutateAsync({ ...onboarding, payload }))
  const prehashedPassword = sdk.rawApi.prehashPassword(password)
  await act(() => his.current.signUp.mutateAsync({ ...onboarding, email: jan, prehashedPassword }))
  expect(authHelpers.currentUserID()).toBe(server.world.accountOf(jan)?.id)
  await act(() => his.current.confirm.mutateAsync(onboarding))
  leave()

  const { result: hers } = renderApiHook(server, useHerPage, { as: 2150 })
  await waitFor(() =>
    expect(hers.current.page.data).toMatchObject({
      employees: [{ ...payload, status: 'enrolled' }],
      total: 1,
    }),
  )
})

test('a company signs up by itself, and its onboarding counts as incomplete until it has signed', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch')
  // Its administrator is let in all the same.
  server.fault({ path: '/company_onboardings/self_serve/signup', cut: 'after', times: 1 })
  const { result } = renderApiHook(
    server,
    () => ({
      signUp: company.useSelfServeCompanyOnboardingSignupMutation(),
      confirmSignature: signature.useSetHellosignSuccessMutation(),
      all: company.useCompanyOnboardingsQuery(),
      incomplete: company.useCompanyOnboardingsQuery({ incompleteOnly: true }),
    }),
    { locale: 'nl-BE' },
  )
  await act(() =>
    result.current.signUp.mutateAsync({
      email: signer.email,
      password,
      companyName: 'Claes & Co',
      adminFirstName: signer.firstName,
      adminLastName: signer.lastName,
      lang: 'nl',
      estimatedEmployeesCount: 12,
      healthPlanBundlePrefix: 'G_1',
      partnerParticipation: 50,
      childParticipation: 100,
    }),
  )
  expect(JSON.stringify(fetch.mock.calls)).not.toContain(password)
  await waitFor(() => expect(result.current.incomplete.data).toMatchObject([{ companyName: 'Claes & Co' }]))

  const [{ token, id }] = result.current.all.data as [{ token: string; id: number }]
  const signed = { token, companyOnboardingId: id, healthContractConfigId: 4 }
  await act(() => result.current.confirmSignature.mutateAsync(signed))
  expect([result.current.all.data, result.current.incomplete.data]).toMatchObject([[{ id }], []])
})

test('an employee may neither see the others nor invite anybody', async () => {
  const { result } = renderApiHook(server, useHerPage, { as: 2101 })
  await waitFor(() => expect(result.current.page.error).toMatchObject({ status: 403 }))
  const sent = {
    ...schelde,
    healthContractId: 4,
    invitations: [{ email: jan }],
    lang: 'nl',
    startDate: '2027-02-01',
  }
  await act(() => expect(result.current.invite.mutateAsync(sent)).rejects.toMatchObject({ status: 403 }))
  expect(server.world.mailbox).toEqual([])
})

test('a page of employees is asked for in full, and an unknown employee is none', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch')
  const { result } = renderApiHook(
    server,
    () => [
      employees.useAllEmployeesQuery(
        { companyIds: [2190], limit: 0, sortBy: 'lastName', filterKeywords: [] },
        { staleTime: 0 },
      ),
      employees.useEmployeeQuery({ ...schelde, employmentId: 1 }),
    ],
    { as: 2150 },
  )
  await waitFor(() => expect(result.current.map(({ isSuccess }) => isSuccess)).toEqual([true, true]))
  expect(result.current[1]?.data).toBeNull()
  expect(String(fetch.mock.calls[0]?.[0]).split('?')[1]).toBe(
    'cursor=0&limit=20&filter_keywords=&sort_by=last_name&sort_direction=asc&company_ids=2190',
  )
})

test('a member without a plan sees the cover of Kivo Green, and one line of the log says so', async () => {
  server.fault({ path: '/users/2101/current_or_last_coverage', body: {} })
  const logs: string[] = []
  const removeSink = addLogSink((_, message) => logs.push(message))
  const { result } = renderApiHook(server, () => cover.useHealthCurrentOrLastPlanBundlePrefixQuery(), {
    as: 2101,
  })
  await waitFor(() => expect(result.current.data).toBe('G_1'))
  removeSink()
  expect(logs).toEqual([expect.stringContaining('Using Kivo Green')])
})

test('without an id, a token or a signed-in member nothing is sent', async () => {
  const { result } = renderApiHook(server, () => [
    employees.useAllEmployeesQuery({ companyIds: [] }),
    invitations.useCheckEmployeeOnboardingsQuery({ ...schelde, inviteEmails: [] }, { enabled: true }),
    employee.useEmployeeOnboardingQuery({ token: '' }),
    company.useCompanyOnboardingsQuery({}),
    companies.useGetAdminedCompanies({ enabled: true }),
    cover.useCoverageHistoryQuery(null),
  ])
  await act(async () => {})
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(6).fill('idle'))
  expect(server.requests).toEqual([])
})
