import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import { files } from '@/platform/files'
import * as documents from './documents'
import * as events from './events'
import { useCheckPlansComplianceWith15RuleQuery } from './plans'

const server = withLocalServer()

runServices(server, 101, {
  useMemberPermanentDisabilityQuery: [() => events.useMemberPermanentDisabilityQuery(9511)],
  useMemberDeathQuery: [() => events.useMemberDeathQuery(9512)],
  useMemberPrevoyancePaymentsQuery: [() => events.useMemberPrevoyancePaymentsQuery(101)],
  useMemberUpdateWorkStoppageRelapseMutation: [
    events.useMemberUpdateWorkStoppageRelapseMutation,
    { id: 9501, isNotRelapse: true },
  ],
  useDownloadBeneficiaryClauseMutation: [
    documents.useDownloadBeneficiaryClauseMutation,
    { prevoyanceContractId: 1501 },
  ],
  useDownloadBeneficiarySwornStatementMutation: [
    documents.useDownloadBeneficiarySwornStatementMutation,
    { swornStatementType: 'partner' },
  ],
  useCheckPlansComplianceWith15RuleQuery: [() => useCheckPlansComplianceWith15RuleQuery(601, 60, 1601)],
})

test('a document that the member withdraws leaves the work stoppage, and can be restored', async () => {
  const useStoppage = () => ({
    ids: events.useMemberWorkStoppageQuery(9501).data?.documents?.map(({ id }) => id),
    update: documents.useUpdateMemberPrevoyanceDocumentMutation().mutateAsync,
  })
  const { result } = renderApiHook(server, useStoppage, { as: 101 })
  await waitFor(() => expect(result.current.ids).toEqual([9601]))
  for (const isTombstoned of [true, false]) {
    await act(() => result.current.update({ prevoyanceDocumentId: 9601, isTombstoned }))
    await waitFor(() => expect(result.current.ids).toEqual(isTombstoned ? [] : [9601]))
  }
})

test('a signed beneficiary clause shows among the latest', async () => {
  const useClauses = () => ({
    clauses: documents.useUserBeneficiaryClausesQuery().data,
    upload: documents.useUploadMemberPrevoyanceBeneficiaryClauseMutation().mutateAsync,
  })
  const { result } = renderApiHook(server, useClauses, { as: 101 })
  await waitFor(() => expect(result.current.clauses).toEqual([]))
  const fileUri = await files.write('cache', 'clause.pdf', new TextEncoder().encode('%PDF-1'))
  const signed = { files: [{ fileUri, fileName: 'clause.pdf' }], prevoyanceContractId: 1501 }
  await act(() => result.current.upload(signed))
  await waitFor(() => expect(result.current.clauses).toHaveLength(1))
})
