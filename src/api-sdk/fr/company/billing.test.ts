import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { files } from '@/platform/files'
import { useCreateSepaSignedDocumentMutation } from '../individual/signedDocuments'
import * as entities from './adminedEntities'
import * as changes from './billingChanges'
import * as history from './billingHistory'
import * as ibans from './billingIbans'
import { useCCNsQuery } from './collectiveAgreements'
import * as dsn from './dsnReconciliation'
import * as monthly from './monthlyPayroll'
import * as payroll from './payrollChanges'

const server = withLocalServer()

const month = '2026-11'
const acknowledged = { contractId: 501, payrollChangeIds: [8011], companyId: 801, month }
runServices(server, 134, {
  useContractPayrollSummaryQuery: [() => payroll.useContractPayrollSummaryQuery(501)],
  useUnacknowledgePayrollChangesMutation: [
    () => payroll.useUnacknowledgePayrollChangesMutation(),
    acknowledged,
  ],
  useDownloadPayCsvMutation: [
    () => payroll.useDownloadPayCsvMutation(),
    { companyId: 801, month, exportType: 'all', format: 'csv' },
  ],
  useCompanyMissingPayrollDataQuery: [() => monthly.useCompanyMissingPayrollDataQuery({ companyId: 801 })],
  missingSummaries: [() => monthly.useCompanyMissingPayrollSummariesQuery(801)],
  useAddPayrollMonthlySummaryAsAccountantMutation: [
    () => monthly.useAddPayrollMonthlySummaryAsAccountantMutation(),
    { totals: [{ grossSalary: 1 }] },
  ],
  useAddPayrollMonthlySummaryMutation: [
    () => monthly.useAddPayrollMonthlySummaryMutation(),
    { prevoyanceContractId: 1501, totals: [{ grossSalary: 1 }] },
  ],
  useCurrentBillingIbanQueries: [() => ibans.useCurrentBillingIbanQueries([801, 802])],
  useBillingChangesMonths: [() => changes.useBillingChangesMonths(801)],
  useCompanyBillingHistoryQuery: [() => history.useCompanyBillingHistoryQuery(801, 'health')],
  billingStatus: [() => history.useCompanyPrevoyanceBillingStatusQuery(801)],
  useDsnYearsForReconciliation: [() => dsn.useDsnYearsForReconciliation(801)],
  useDownloadDsnVsBillingReconciliationFile: [
    () => dsn.useDownloadDsnVsBillingReconciliationFile(),
    { companyId: 801, year: 2025 },
  ],
  usePremiumDiscrepanciesQuery: [() => dsn.usePremiumDiscrepanciesQuery(801)],
  useCCNsQuery: [() => useCCNsQuery()],
})

test('an administrator sets the account that pays, signs for it, ticks a change off and saves the month', async () => {
  const setIsChecked = jest.fn()
  const { result } = renderApiHook(
    server,
    () => ({
      current: ibans.useCurrentBillingIbanQuery(802),
      authorized: ibans.useAuthorizedBillingIbansQuery(802),
      list: changes.useBillingChangesQuery(802, month, 'health'),
      setIban: ibans.useSetBillingIbanMutation(),
      sign: useCreateSepaSignedDocumentMutation(),
      tick: changes.useBillingChangeAckMutation(802, month, 'health'),
      save: changes.useDownloadBillingChangesFileMutation(),
    }),
    { as: 134 },
  )
  await waitFor(() => expect(result.current.authorized.data).toHaveLength(1))
  const billingIban = 'FR7630006000011234567890189'
  await act(() => result.current.setIban.mutateAsync({ companyId: 802, billingIban }))
  await waitFor(() => expect(result.current.current.data).toMatchObject({ iban: billingIban }))
  await waitFor(() => expect(result.current.authorized.data).toHaveLength(2))

  // The company's former account pays again once she has signed for it.
  const ibanId = result.current.authorized.data?.[0]?.id ?? 0
  await act(async () => {
    const { signUrl } = await result.current.sign.mutateAsync({
      ibanId,
      signerId: 134,
      hellosignClient: 'local',
    })
    const page = `http://local/outside/web/document-signing/${encodeURIComponent(signUrl)}`
    await fetch(`${page}/sign`, { method: 'POST' })
    await result.current.current.refetch()
  })
  expect(result.current.current.data).toMatchObject({ id: ibanId })

  const tick = { companyId: 802, billingChangeId: 8021, isChecked: false, setIsChecked }
  await act(() => result.current.tick.mutateAsync(tick))
  expect(setIsChecked).toHaveBeenCalledWith(true)
  await waitFor(() => expect(result.current.list.data).toContainEqual({ id: 8021, isAcknowledged: true }))

  await act(async () => {
    const file = await result.current.save.mutateAsync({
      companyIds: [801, 802],
      month,
      exportType: 'new_activity',
      exportFormat: 'csv',
    })
    expect(await files.size(file)).toBeGreaterThan(0)
  })
})

test('an answer that left before an acknowledgement never shows after it', async () => {
  const old = { hold: 'old', times: 1 }
  server.fault({
    path: '/companies/801/payroll_changes',
    body: [{ id: 8011, is_acknowledged: false }],
    ...old,
  })
  const { result } = renderApiHook(
    server,
    () => ({
      changes: payroll.useCompanyPayrollChangesQuery(801, month),
      summary: payroll.useCompanyPayrollSummaryQuery(801),
      acknowledge: payroll.useAcknowledgePayrollChangesMutation(),
    }),
    { as: 134 },
  )
  expect(result.current.summary.data).toBeNull()
  await waitFor(() => expect(server.requests).toHaveLength(2))
  await act(() => result.current.acknowledge.mutateAsync(acknowledged))
  await act(() => server.control('/release/old'))
  expect(result.current.changes.data).toContainEqual({ id: 8011, isAcknowledged: true })
  expect(result.current.summary.data).toEqual({ pending: 1 })
})

test('each accountant’s token has an entry of its own', async () => {
  const { result } = renderApiHook(server, () =>
    ['a', 'b'].map((token) => monthly.useCompanyMissingPayrollDataQuery({ token })),
  )
  await waitFor(() => expect(result.current.every(({ isSuccess }) => isSuccess)).toBe(true))
  expect(server.requests).toHaveLength(2)
})

test('without an id nothing is sent', async () => {
  const { result } = renderApiHook(
    server,
    () => [
      payroll.useCompanyPayrollChangesQuery(801, ''),
      payroll.useCompanyPayrollSummariesQuery([], { enabled: true }),
      monthly.useCompanyMissingPayrollDataQuery({}),
      ibans.useCurrentBillingIbanQuery(undefined, { enabled: true }),
      changes.useBillingChangesQuery(801, month, undefined),
      entities.useAdminedEntitiesPrevoyanceSummaryQuery(134, []),
      entities.useAdminedEntitiesContractualStatusQuery(134, [null]),
    ],
    { as: 134 },
  )
  await act(async () => {})
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(7).fill('idle'))
  expect(server.requests).toEqual([])
})
