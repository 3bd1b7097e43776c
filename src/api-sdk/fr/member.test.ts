import { act, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { addLogSink } from '@/foundation/logger'
import { ApiError } from '../core'
import { useUserCompanyQuery } from './company/userCompany'
import { useFlagReader } from '../core/globalFeatureFlags'
import { useFeatureFlagsQuery } from './featureFlags'
import { useGrowthMetricsQuery } from './growthMetrics'
import { useCreateOrUpdatePlaceOfPracticeReviewResponseReviewMutation } from './healthProfessionals'
import { useBeneficiariesQuery } from './insurance/beneficiaries'
import { useContractVersionIdOnDateQuery } from './insurance/contracts'
import { useInsuranceProfileQuery, useUpdateInsuranceProfileMutation } from './insurance/insuranceProfile'
import { useHealthPlanQuery } from './insurance/plans'
import { usePolicyContractQuery, usePolicyQuery, useUserPolicyQuery } from './insurance/policies'
import { useCurrentUserStateQuery, useUserStateContractQuery } from './insurance/userStates'
import { inviteRefusalOf } from './invitations'
import { useKivoPayCardNumbersMutation, useKivoPaymentCardSummaryQuery } from './payment-card/card'
import {
  useUpdateUserMedicalChatConsentMutation,
  useUpdateUserPreventionConsentMutation,
} from './profile/consents'
import {
  useCurrentUserQuery,
  useEnableTelemedecineForUserMutation,
  useUpdateUserMutation,
  useUserIntercomProPersoIdQuery,
  useUserQuery,
} from './profile/user'
import { userUpdateAction } from './store/resources'

const server = withLocalServer()
const sdkOf = (as: number) => renderApiHook(server, () => null, { as }).sdk

runServices(server, 101, {
  useGrowthMetricsQuery: [() => useGrowthMetricsQuery()],
  useUserIntercomProPersoIdQuery: [() => useUserIntercomProPersoIdQuery(101)],
  'a new review': [
    useCreateOrUpdatePlaceOfPracticeReviewResponseReviewMutation,
    { careEventId: 9001, rating: 4 },
  ],
  'a changed review': [
    useCreateOrUpdatePlaceOfPracticeReviewResponseReviewMutation,
    { healthProfessionalPlaceOfPracticeReviewId: 5, rating: 3 },
  ],
})

test.each([
  [{ kivocode: 9203, error_code: '99' }, 'knownAccount'],
  [{ kivocode: 205, error_code: '205' }, undefined],
  [{ kivocode: 301, error_code: '301' }, undefined],
])('the refusal %j says of an invitation: %s', (body, refusal) => {
  expect(inviteRefusalOf(new ApiError(400, body))).toBe(refusal)
})

test.each([
  [101, 401, 'Kivo Vert'],
  [102, 401, 'Kivo Vert'],
  [154, 455, 'Kivo Vert'],
  [171, 472, 'Kivo Bleu'],
  [130, undefined, 'Kivo Vert'],
])('the current state of %i leads to the policy %s and the plan %s', async (userId, policyId, planName) => {
  function useCover() {
    const state = useCurrentUserStateQuery(userId).data.currentUserState
    const contract = useUserStateContractQuery({ userId, userStateId: state?.id }).data
    return [
      usePolicyQuery(state?.policyId).data?.id,
      useHealthPlanQuery(contract?.currentPlanId).data?.displayName,
    ]
  }
  const { result } = renderApiHook(server, useCover, { as: userId })
  await waitFor(() => expect(result.current).toEqual([policyId, planName]))
})

test('a member without cover gets nothing, without an error', async () => {
  const sdk = sdkOf(148)
  const reads = [useUserPolicyQuery, useInsuranceProfileQuery, useUserCompanyQuery, useBeneficiariesQuery]
  expect(await Promise.all(reads.map((read) => read.fetch(sdk, 148)))).toEqual([null, null, null, []])
})

test('nothing of a stranger can be read', async () => {
  const sdk = sdkOf(171)
  const reads = await Promise.allSettled([
    useUserPolicyQuery.fetch(sdk, 101),
    useBeneficiariesQuery.fetch(sdk, 101),
    useKivoPaymentCardSummaryQuery.fetch(sdk, 101),
    useUserStateContractQuery.fetch(sdk, { userId: 101, userStateId: 772 }),
    usePolicyContractQuery.fetch(sdk, 401),
    useHealthPlanQuery.fetch(sdk, 601),
  ])
  expect(reads).toMatchObject(reads.map(() => ({ reason: { status: 403 } })))
})

test('flags follow the server through functions that stay the same, and a broken list switches them off', async () => {
  const { result, sdk } = renderApiHook(server, () => useFlagReader(useFeatureFlagsQuery().data), { as: 171 })
  const { isEnabled, getMetadata, areFeatureFlagsLoaded } = result.current
  expect(areFeatureFlagsLoaded).toBe(false)
  await waitFor(() => expect(isEnabled('tp_partial')).toBe(true))

  await server.control('/fr/members/171/flags', {
    name: 'clinic_new_consent',
    metadata: { minDate: '2024-01-01' },
  })
  await act(() => sdk.queryClient.invalidateQueries())
  await waitFor(() => expect(getMetadata('clinic_new_consent')).toEqual({ minDate: '2024-01-01' }))

  server.fault({ path: '/features', status: 200, body: { not: 'a list' } })
  await act(() => sdk.queryClient.invalidateQueries())
  await waitFor(() => expect(isEnabled('tp_partial')).toBe(false))
  expect(result.current.areFeatureFlagsLoaded).toBe(true)
})

test.each([
  [{ status: 403, kivocode: 206 }, 'info', ' [token validation error]'],
  [{ status: 429 }, 'info', ' [access blocked for too many attempts]'],
  [{ status: 404 }, 'error', ''],
])('a user query that fails with %j is logged as %s', async (fault, level, ending) => {
  const logged: string[][] = []
  const stop = addLogSink((...entry) => logged.push([entry[0], entry[1]]))
  server.fault({ path: '/users/101', ...fault })
  await expect(useUserQuery.fetch(sdkOf(101), 101)).rejects.toMatchObject(fault)
  stop()
  expect(logged.filter(([, text]) => text?.includes('user query'))).toEqual([
    [level, `Failed to make the user query${ending}`],
  ])
})

test('a refused consent is taken back without undoing the other one', async () => {
  const useConsents = () => ({
    user: useCurrentUserQuery().data,
    clinic: useUpdateUserMedicalChatConsentMutation(),
    prevention: useUpdateUserPreventionConsentMutation(),
  })
  const { result } = renderApiHook(server, useConsents, { as: 101 })
  await waitFor(() => expect(result.current.user).toBeDefined())
  server.fault({ path: '/users/101/medical_chat_consent', status: 500 })
  server.fault({ path: '/users/101', status: 400 }) // or the refresh would hide a wrong rollback

  const { clinic, prevention } = result.current
  await act(() => Promise.allSettled([clinic, prevention].map((one) => one.mutateAsync({ accepted: false }))))
  await waitFor(() => expect(result.current.clinic.isError).toBe(true))
  expect(result.current.user).toMatchObject({
    hasGivenConsentForClinicAt: '2024-02-01T10:00:00',
    hasGivenConsentForPrevention: false,
  })
})

test('a consent whose answer was lost isn’t given once more after its withdrawal', async () => {
  const { result } = renderApiHook(server, useUpdateUserMedicalChatConsentMutation, { as: 101 })
  const { mutateAsync: update } = result.current
  server.fault({ path: '/users/101/medical_chat_consent', hold: 'line', cut: 'before', times: 1 })
  await act(async () => {
    const changes = [update({ accepted: true }), update({ accepted: false })]
    await waitFor(() => expect(server.requests).toContain('POST /users/101/medical_chat_consent'))
    await server.control('/release/line')
    await Promise.allSettled(changes)
  })
  const { user } = server.world.state(frMembers).byId(101)!
  expect(user.hasGivenConsentForClinicAt).toBeNull()
})

test('a parent edits a child but not the partner, and the change shows in the household', async () => {
  const useFamily = () => ({
    child: useBeneficiariesQuery(101).data?.[2],
    updateUser: useUpdateUserMutation().mutateAsync,
    updateProfile: useUpdateInsuranceProfileMutation().mutateAsync,
  })
  const { result, sdk } = renderApiHook(server, useFamily, { as: 101 })
  const { updateUser, updateProfile } = result.current
  const setSsn = (ssn: string) => updateProfile({ insuranceProfileId: 203, data: { ssn, ntt: null } })
  const data = { birthDate: '2016-03-22' }

  await act(async () => {
    await expect(updateUser({ userId: 102, data })).rejects.toMatchObject({ status: 403 })
    await expect(setSsn('188097511402116')).rejects.toMatchObject({ kivocode: 311 })
    await expect(setSsn('123452A89012347')).rejects.toMatchObject({ kivocode: 400 })
    expect(sdk.dispatch).not.toHaveBeenCalled()

    await updateUser({ userId: 103, insuranceProfileId: 203, data })
    expect(sdk.dispatch.mock.calls).toEqual([
      [expect.objectContaining({ payload: { insuranceProfileId: 203, update: data } })],
    ])
    await setSsn('123452A89012346')
  })
  await waitFor(() => expect(result.current.child).toMatchObject({ ...data, ssn: '123452A89012346' }))
  expect(result.current.child?.referentSsns).toHaveLength(2)
})

test('a malformed date fails before any request', async () => {
  const read = useContractVersionIdOnDateQuery.fetch(sdkOf(101), { contractId: 501, onDate: '01/02/2024' })
  await expect(read).rejects.toThrow('YYYY-MM-DD')
  expect(server.requests).toEqual([])
})

test('the card sums up its payments, and its numbers leave memory with the screen', async () => {
  const { result, sdk, unmount } = renderApiHook(server, useKivoPayCardNumbersMutation, { as: 171 })
  expect(await useKivoPaymentCardSummaryQuery.fetch(sdk, 171)).toMatchObject({
    kivoBalance: { amountInCents: -6730, totalPaidAmountInCents: 9000, totalCoveredAmountInCents: 2270 },
    nextRecovery: { totalAmountToRecoverInCents: 6730, paymentsCount: 3 },
  })
  act(() => result.current.mutate())
  await waitFor(() => expect(result.current.data?.holderName).toBe('Yanis Haddad'))
  unmount()
  await waitFor(() => expect(sdk.queryClient.getMutationCache().getAll()).toEqual([]))
})

test('the consent to telemedicine reaches the store, and nothing is sent for nobody', async () => {
  const { result, sdk } = renderApiHook(server, useEnableTelemedecineForUserMutation, { as: 101 })
  const { mutateAsync } = result.current
  await act(() => expect(mutateAsync({ userId: null })).rejects.toThrow('invalid user id'))
  expect(server.requests).toEqual([])
  await act(() => mutateAsync({ userId: 101 }))
  expect(sdk.dispatch).toHaveBeenCalledWith(
    userUpdateAction({ hasConsentedSsnForTelemedicinePartnership: true }),
  )
})
