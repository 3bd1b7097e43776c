import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { useDownloadContractualDocument } from './contractualDocuments'
import { useGetRewardBenefitForCareTypeQuery } from './hospitalizationReward'
import { useCurrentUserQuery } from './profile'
import { useReimbursementRequestsQuery } from './reimbursementRequests'
import { useGetInsuranceProfileQuery } from './relativeProfile'

const server = withLocalServer()
const [LOTTE, ADMINISTRATOR] = [2101, 2150]
const KARIMS_PROFILE = 2202

runServices(server, LOTTE, {
  useGetRewardBenefitForCareTypeQuery: [() => useGetRewardBenefitForCareTypeQuery('child_birth')],
  allRequests: [() => useReimbursementRequestsQuery({ status: '' })],
})
runServices(server, ADMINISTRATOR, {
  mandate: [
    () => useDownloadContractualDocument(),
    { documentType: 'sepa-mandate', companyId: 2190, healthContractId: 0, validityDate: '2026-01-31' },
  ],
  conditions: [() => useDownloadContractualDocument(), { documentType: 'cp', healthContractId: 4 }],
})

test('a contractual paper without its company or contract is not asked for', async () => {
  const { result } = renderApiHook(server, () => useDownloadContractualDocument(), { as: ADMINISTRATOR })
  await act(() =>
    expect(result.current.mutateAsync({ documentType: 'cp', companyId: 2190 })).rejects.toThrow(
      'healthContractId with documentType cp',
    ),
  )
  expect(server.requests).toEqual([])
})

test("a relative's profile refreshes all else once, when it first comes", async () => {
  const timesMemberWasRead = () => server.requests.filter((one) => one === `GET /users/${LOTTE}`).length
  const { result: member, sdk } = renderApiHook(server, () => useCurrentUserQuery(), { as: LOTTE })
  await waitFor(() => expect(member.current.isSuccess).toBe(true))

  const { queryClient } = sdk
  const useProfile = () => useGetInsuranceProfileQuery(KARIMS_PROFILE)
  const { result: profile } = renderApiHook(server, useProfile, { queryClient })
  await waitFor(() => expect(profile.current.data).toMatchObject({ id: KARIMS_PROFILE }))
  await waitFor(() => expect([timesMemberWasRead(), queryClient.isFetching()]).toEqual([2, 0]))

  await act(() => profile.current.refetch())
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  expect(timesMemberWasRead()).toBe(2)
})
