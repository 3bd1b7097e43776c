import { frMembers } from '@local-server/fr/members'
import { invite } from '@local-server/fr/onboarding/sampleEmployees'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { act, waitFor } from '@testing-library/react-native'
import { files } from '@/platform/files'
import { ExemptionReducer, type exemptionSyncAction } from '../store/exemption'
import * as leaving from './exemptionChanges'
import * as justifications from './exemptionJustifications'
import * as onboarding from './exemptionOnboarding'
import { useUserPendingOnboardingsQuery } from './userStates'

const server = withLocalServer()

const paper = (fileName = 'proof.pdf') => ({ fileUri: files.uriOf('cache', 'paper.pdf'), fileName })
beforeEach(() => files.write('cache', 'paper.pdf', new TextEncoder().encode('%PDF-1')))

const exemptionId = 953
const helloSignClient = 'page'

runServices(server, 146, {
  useExemptionOnboardingInfoQuery: [() => onboarding.useExemptionOnboardingInfoQuery('fr-exemption-1')],
  useExemptionCompanyContractQuery: [() => onboarding.useExemptionCompanyContractQuery(exemptionId)],
  useExemptionSignedSwornStatementQuery: [
    () => onboarding.useExemptionSignedSwornStatementQuery(exemptionId),
  ],
  useRestartExemptionOnboardingMutation: [onboarding.useRestartExemptionOnboardingMutation, { exemptionId }],
  useUpdateExemptionMutation: [leaving.useUpdateExemptionMutation, { id: exemptionId, type: 'madelin' }],
  useSubscribeAsEmployeeFromExemptedInfoQuery: [
    () => leaving.useSubscribeAsEmployeeFromExemptedInfoQuery(exemptionId),
  ],
  useSubscribeAsEmployeeFromExemptedMutation: [
    leaving.useSubscribeAsEmployeeFromExemptedMutation,
    exemptionId,
  ],
})
runServices(server, 150, {
  useCreateExemptionMutation: [onboarding.useCreateExemptionMutation, { employmentId: 950 }],
})

/** Signs as the member does on the signature service's page. */
const sign = (signUrl: string) =>
  fetch(`http://local/outside/web/document-signing/${encodeURIComponent(signUrl)}/sign`, { method: 'POST' })

const openEmployeePage = () =>
  renderApiHook(
    server,
    () => ({
      sent: justifications.useExemptionJustificationsQuery(951),
      onboardings: useUserPendingOnboardingsQuery(145),
      sign: leaving.useCreateExemptionSignedDocumentMutation(),
      send: justifications.useUploadExemptionJustificationMutation(),
      leave: leaving.useEndExemptionAndStartEmployeeOnboardingMutation(),
    }),
    { as: 145 },
  )

test('an employee proves her exemption at the second try, and later leaves it for the company’s cover', async () => {
  let lucie = openEmployeePage()
  const toSign = { exemptionId: 951, hellosignClient: helloSignClient }
  const document = await act(() => lucie.result.current.sign.mutateAsync(toSign))
  expect(document).toEqual({ id: expect.any(Number), signUrl: expect.any(String) })
  await sign(document.signUrl)

  const reviews = [{ status: 'rejected', rejectionReason: 'unreadable' }, { status: 'validated' }]
  for (const [index, review] of reviews.entries()) {
    const sent = () => lucie.result.current.sent.data?.[index]
    await act(() => lucie.result.current.send.mutateAsync({ exemptionId: 951, file: paper() }))
    await waitFor(() => expect(sent()?.status).toBe('pending_validation'))
    const justificationId = sent()?.id ?? 0
    lucie.unmount()

    const odile = renderApiHook(server, justifications.useExemptionJustificationReviewAdminMutation, {
      as: 134,
    })
    await act(() => odile.result.current.mutateAsync({ justificationId, ...review }))
    odile.unmount()

    lucie = openEmployeePage()
    await waitFor(() => expect(sent()).toMatchObject(review))
  }

  await act(() => lucie.result.current.leave.mutateAsync(951))
  await waitFor(() =>
    expect(lucie.result.current.onboardings.data).toMatchObject({
      pendingEmployeeOnboarding: { companyId: 801 },
      pendingExemptionOnboarding: null,
    }),
  )
})

test('a proof is sent as a file, or the address and name of one that is kept elsewhere', async () => {
  let shown: number | undefined
  const { result, rerender } = renderApiHook(
    server,
    () => ({
      view: justifications.useExemptionJustificationView(shown),
      sent: justifications.useExemptionJustificationsQuery(exemptionId),
      create: justifications.useCreateExemptionJustificationDocumentMutation(),
      change: justifications.useUpdateExemptionJustificationMutation(11_000),
    }),
    { as: 134 },
  )
  const { create, change } = result.current
  const elsewhere = { file_url: 'https://files.example.test/a.pdf', file_name: 'a.pdf' }
  const add = (proof: object) => act(() => create.mutateAsync({ exemptionId, ...proof }))
  await add({ file: paper('a"; name="status.pdf'), file_name: 'a.pdf', status: 'unread' })
  await add({ ...elsewhere, endDate: '2027-01-31' })
  await act(() =>
    expect(create.mutateAsync({ exemptionId, file_url: elsewhere.file_url })).rejects.toMatchObject({
      status: 400,
    }),
  )
  await act(() => change.mutateAsync({ comment: 'Cut off', end_date: '2027-06-30' }))
  await waitFor(() =>
    expect(result.current.sent.data).toMatchObject([
      { status: 'unread', comment: 'Cut off', endDate: '2027-06-30' },
      { status: 'pending_validation', endDate: '2027-01-31' },
    ]),
  )

  // Only the first has a file here. It must not stand in for the second.
  for (const [id, fileType] of [
    [11_000, 'application/pdf'],
    [11_001, ''],
  ] as const) {
    shown = id
    rerender({})
    expect(result.current.view).toEqual({ loading: true, fileZora: undefined, fileType: '' })
    await waitFor(() => expect(result.current.view).toMatchObject({ loading: false, fileType }))
  }
})

test('whoever changes an exemption hears of it once everything is refreshed, and a refusal refreshes nothing', async () => {
  const steps: string[] = []
  const { result, sdk } = renderApiHook(
    server,
    () => leaving.useUpdateExemptionMutation({ onSuccess: () => void steps.push('told') }),
    { as: 146 },
  )
  jest
    .spyOn(sdk.queryClient, 'invalidateQueries')
    .mockImplementation(async () => void steps.push('refreshed'))
  const change = (id: number) => result.current.mutateAsync({ id, type: 'madelin' })
  await act(() => expect(change(1)).rejects.toMatchObject({ status: 403 }))
  expect(steps).toEqual([])
  await act(() => change(exemptionId))
  expect(steps).toEqual(['refreshed', 'told'])
})

test('a sworn statement is read once it is signed', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      signed: onboarding.useExemptionSignedSwornStatementQuery(exemptionId),
      create: onboarding.useCreateExemptionSwornStatementDocumentMutation(),
    }),
    { as: 146 },
  )
  await waitFor(() => expect(result.current.signed.data).toBeNull())
  const statement = { insurerName: 'Mutuelle du Port', contractEndDate: '2027-01-31' }
  const { signUrl } = await act(() =>
    result.current.create.mutateAsync({ exemptionId, helloSignClient, ...statement }),
  )
  await sign(signUrl)
  await act(() => result.current.signed.refetch())
  await waitFor(() => expect(result.current.signed.data).toEqual(statement))
})

test('whoever has another job to join isn’t taken for having left an exemption that they still hold', async () => {
  const member = server.world.state(frMembers).byId(146)!
  invite(member, member.employer!)
  server.fault({ path: `/exemptions/${exemptionId}/*`, method: 'POST', cut: 'before', times: 1 })
  const { result } = renderApiHook(server, leaving.useSubscribeAsEmployeeFromExemptedMutation, { as: 146 })
  await act(() => expect(result.current.mutateAsync(exemptionId)).rejects.toMatchObject({ status: 502 }))
})

test('an employee who hasn’t signed goes over to the company’s cover, and the store forgets the exemption', async () => {
  const { result, sdk } = renderApiHook(
    server,
    () => ({
      onboardings: useUserPendingOnboardingsQuery(145),
      join: leaving.useUpdateEmployeeLifecycleFromExemptingToOnboarding(),
    }),
    { as: 145 },
  )
  await act(() => result.current.join.mutateAsync(145))
  await waitFor(() => expect(result.current.onboardings.data?.pendingEmployeeOnboarding).toBeTruthy())
  const [[action]] = jest.mocked(sdk.dispatch).mock.calls as [[ReturnType<typeof exemptionSyncAction>]]
  const kept = { id: 951, isActive: true, currentJustification: null }
  expect(ExemptionReducer(kept, action)).toMatchObject({
    id: null,
    isActive: false,
    currentJustification: {},
  })
})

test('without an id, or a token, nothing is sent', async () => {
  const { result } = renderApiHook(
    server,
    () => [
      onboarding.useExemptionOnboardingInfoQuery(''),
      onboarding.useExemptionCompanyContractQuery(null, { enabled: true }),
      justifications.useExemptionJustificationsQuery(953, { enabled: false }),
      leaving.useSubscribeAsEmployeeFromExemptedInfoQuery(undefined),
    ],
    { as: 146 },
  )
  await act(async () => {})
  expect(result.current.map(({ fetchStatus }) => fetchStatus)).toEqual(Array(4).fill('idle'))
  expect(server.requests).toEqual([])
})
