import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useAdminedCompanyQuery } from './adminedCompanies'
import { useCreateOrUpdateCompanyMutation } from './companies'
import { useCreateHealthDsnAcknowledgementMutation } from './dsnAcknowledgements'
import {
  useInviteEmployeeByEmailMutation,
  useUpdateInvitedEmployeeEmailMutation,
} from './employeeInvitations'
import { usePaginatedEmployeesQuery } from './employees'
import {
  useAcknowledgePayrollChangesMutation,
  useCompanyPayrollChangesQuery,
  useContractPayrollSummaryQuery,
} from './payrollChanges'
import { useMarkSignedDocumentAsSignedFromClientMutation } from './signedDocuments'

const server = withLocalServer()
const render = <Result>(useHook: () => Result) => renderApiHook(server, useHook, { as: 134 }).result

test('a company shows its new name, and is read anew once it has signed', async () => {
  const page = render(() => ({
    company: useAdminedCompanyQuery(801),
    save: useCreateOrUpdateCompanyMutation(),
    markSigned: useMarkSignedDocumentAsSignedFromClientMutation(),
  }))
  await waitFor(() => expect(page.current.company.isSuccess).toBe(true))
  await act(() => page.current.save.mutateAsync({ id: 801, displayName: 'Lumen' }))
  await waitFor(() => expect(page.current.company.data?.displayName).toBe('Lumen'))

  const reads = () => server.requests.filter((request) => request === 'GET /users/134/admined_companies/801')
  const before = reads().length
  server.fault({ path: '/signed_documents/*', body: {} })
  await act(() => page.current.markSigned.mutateAsync({ signatureId: 5 }))
  await waitFor(() => expect(reads()).toHaveLength(before + 1))
})

test('a confirmation that comes before the company puts no empty one in its place', async () => {
  const page = render(() => ({
    company: useAdminedCompanyQuery(801),
    confirm: useCreateHealthDsnAcknowledgementMutation(),
  }))
  server.fault({ path: '/users/134/admined_companies/801', status: 503 })
  await act(() => page.current.confirm.mutateAsync({ companyId: 801, acknowledgementType: 'renewal' }))
  await waitFor(() => expect(page.current.company.isError).toBe(true))
  expect(page.current.company.data).toBeUndefined()
})

test('a corrected address shows in the list of employees', async () => {
  const page = render(() => ({
    list: usePaginatedEmployeesQuery(801),
    invite: useInviteEmployeeByEmailMutation(),
    correct: useUpdateInvitedEmployeeEmailMutation(),
  }))
  const listed = () => JSON.stringify(page.current.list.data)
  const invitation = { companyId: 801, inviteEmail: 'wrong@lumen.test', startDate: '2027-01-01' }
  const { id: userId } = (await act(() => page.current.invite.mutateAsync(invitation))) as { id: number }
  await waitFor(() => expect(listed()).toContain('wrong@lumen.test'))
  await act(() => page.current.correct.mutateAsync({ companyId: 801, userId, email: 'right@lumen.test' }))
  await waitFor(() => expect(listed()).toContain('right@lumen.test'))
})

test('a change that is ticked off no longer counts in the contract’s summary', async () => {
  const page = render(() => ({
    changes: useCompanyPayrollChangesQuery(801, '2026-12'),
    summary: useContractPayrollSummaryQuery(501),
    tick: useAcknowledgePayrollChangesMutation(),
  }))
  await waitFor(() => expect(page.current.summary.data).toEqual({ pending: 2 }))
  await waitFor(() => expect(page.current.changes.isSuccess).toBe(true))
  const [{ id }] = page.current.changes.data as [{ id: number }]
  const change = { contractId: 501, companyId: 801, month: '2026-12', payrollChangeIds: [id] }
  await act(() => page.current.tick.mutateAsync(change))
  await waitFor(() => expect(page.current.summary.data).toEqual({ pending: 1 }))
})
