/*
 * Runs the reads and the upload behind an administrator's company pages against a local server, as
 * user 134. Hooks that need no further check go through a table with their arguments. The tests
 * after it look at results that the hooks reshape, at a refusal that must leave the cached queries
 * alone, and at the split of companies by size.
 */
import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { files } from '@/platform/files'
import { useUploadBulkInviteFileMutation } from './bulkInvitations'
import { useCCNDetailQuery } from './collectiveAgreements'
import { useCompanyDefaultPrevoyancePlanQuery, useOpenPlansQuery } from './companyPlans'
import { useCompanyBasicOperationalScopesQuery, useCompanyPopulationsQuery } from './companyPopulations'
import { useEntitiesNotUsingPayfitPartnerSuspicionQuery } from './companySettings'
import { EMPLOYEE_RANGE_DISPLAY, isSalesServe, isSelfServe, type EmployeeRange } from './companySizes'
import {
  useHealthContractMaxStartDateQuery,
  usePrevoyanceContractMaxStartDateQuery,
} from './contractStartDates'

const server = withLocalServer()

const list = { fileUri: files.uriOf('cache', 'list.csv'), fileName: 'list.csv' }
// The uri only names a place in the cache, so the file has to be there before an upload can read
// it.
beforeEach(() => files.write('cache', 'list.csv', new TextEncoder().encode('lea@example.test')))

// isAccount decides whether entityId goes out as company_id (801) or account_id (811). The first
// upload also sends one file twice.
runServices(server, 134, {
  useCCNDetailQuery: [() => useCCNDetailQuery('14/86?')],
  useCompanyPopulationsQuery: [() => useCompanyPopulationsQuery(801)],
  useCompanyBasicOperationalScopesQuery: [() => useCompanyBasicOperationalScopesQuery(801)],
  useEntitiesNotUsingPayfitPartnerSuspicionQuery: [() => useEntitiesNotUsingPayfitPartnerSuspicionQuery(801)],
  'useUploadBulkInviteFileMutation, for a company': [
    useUploadBulkInviteFileMutation,
    { bulkInviteFiles: [list, list], isAccount: false, entityId: 801 },
  ],
  'useUploadBulkInviteFileMutation, for an account': [
    useUploadBulkInviteFileMutation,
    { bulkInviteFiles: [list], isAccount: true, entityId: 811 },
  ],
})

test('a company reads its plans, and the days until which new contracts may begin', async () => {
  const { result } = renderApiHook(
    server,
    () => [
      useCompanyDefaultPrevoyancePlanQuery(801),
      useOpenPlansQuery(801),
      useHealthContractMaxStartDateQuery(),
      usePrevoyanceContractMaxStartDateQuery(),
      useOpenPlansQuery(802, { enabled: false }),
    ],
    { as: 134 },
  )
  // The two dates arrive as strings and become a Date in the hook's select. The last query is
  // disabled, so its data stays undefined.
  await waitFor(() =>
    expect(result.current.map(({ data }) => data)).toEqual([
      { id: 1601 },
      [expect.objectContaining({ id: 601 })],
      expect.any(Date),
      expect.any(Date),
      undefined,
    ]),
  )
})

test('a refused list of employees refreshes nothing', async () => {
  const { result, sdk } = renderApiHook(server, useUploadBulkInviteFileMutation, { as: 134 })
  const refresh = jest.spyOn(sdk.queryClient, 'invalidateQueries')
  const invitation = { bulkInviteFiles: [list], isAccount: false, entityId: 999 }
  // For a refusal, refresh returns an empty list. Any other outcome returns a list with one empty
  // key, and would reach invalidateQueries.
  await act(() => expect(result.current.mutateAsync(invitation)).rejects.toMatchObject({ status: 403 }))
  expect(refresh).not.toHaveBeenCalled()
})

test('only the smallest companies sign up by themselves', () => {
  // The keys keep the order of the object, so '1-5' comes first. The undefined at the end is a
  // company without a known range: it is not '1-5', so it goes to sales.
  const ranges = [...Object.keys(EMPLOYEE_RANGE_DISPLAY), undefined] as (EmployeeRange | undefined)[]
  expect(ranges.map(isSelfServe)).toEqual([true, false, false, false, false])
  expect(ranges.map(isSalesServe)).toEqual([false, true, true, true, true])
})
