import { act, waitFor } from '@testing-library/react-native'
import { HOUR } from '@local-server/common/clinic/booking/clock'
import { diaryOf } from '@local-server/common/clinic/booking/diary'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { runServices } from '@test/services'
import { files } from '@/platform/files'
import {
  useDownloadTherapySessionInvoiceMutation,
  useExpertForAdmin,
  useGenerateTherapySessionInvoiceMutation,
  useGetMemberSessionsForAdminQuery,
  useGetTherapistSessionsForAdminQuery,
  useRefundSessionForAdminMutation,
  useUpdateExpertForAdminMutation,
  useUserCreditsStatsThisYearForAdminQuery,
} from './administrator'
import {
  useEditBillingAmountMutation,
  useGetClinicBillingAmountsQuery,
  useSendBillingAmountsMutation,
  useValidateBillingAmountsMutation,
} from './billingAmounts'
import type { NewProfessional } from './medicalAdminForm'
import {
  useCreateMedicalAdminMutation,
  useEditMedicalAdminForAdminMutation,
  useMedicalAdminContractGenerationMutation,
  useMedicalAdminForAdminQuery,
  useMedicalAdminsForAdmin,
  useMedicalAdminSendOnboardingEmailMutation,
} from './medicalAdmins'
import {
  useCancelExpertSessionMutation,
  useChangeExpertSettingsMutation,
  useGetMemberSessionsForTherapistQuery,
  useGetUpcomingSessionsForTherapistQuery,
  useSaveSessionIncidentMutation,
  useSessionConfigurationsForTherapistQuery,
  useSessionDetailsQuery,
  useTherapistAvailabilitiesForTherapistQuery,
  useTherapistBookingInviteMutation,
} from './professional'

const ADMINISTRATOR = 195
const camille = { appId: 'kivo_insurance', appUserId: 101 }
const session = { sessionId: 's1' }
const ines: NewProfessional = {
  firstname: 'Inès',
  lastname: 'de Brito',
  proEmail: 'ines@example.test',
  gender: 'female',
  medicalSpecialty: 'dietitian',
  appsDisplayedIn: ['kivo_insurance'],
  hasAccessToAppIds: [],
  answersToProactiveConversationTopics: ['nutrition'],
  description: '',
  languages: [],
  phone: '',
}

const server = withLocalServer((world) => {
  const { add } = diaryOf(world)
  const startsAt = Date.now() + 48 * HOUR
  add({
    id: 'own',
    patientId: 101,
    medicalAdminId: 'ma-1',
    sessionType: 'consultation',
    startsAt,
    endsAt: startsAt + HOUR,
  })
})

runServices(server, ADMINISTRATOR, {
  useExpertForAdmin: [() => useExpertForAdmin('t1')],
  useGetTherapistSessionsForAdminQuery: [() => useGetTherapistSessionsForAdminQuery('t3')],
  useGetMemberSessionsForAdminQuery: [() => useGetMemberSessionsForAdminQuery(camille)],
  useUserCreditsStatsThisYearForAdminQuery: [() => useUserCreditsStatsThisYearForAdminQuery(camille)],
  useUpdateExpertForAdminMutation: [
    useUpdateExpertForAdminMutation,
    { id: 't1', isEnabled: false, fullName: 'A. F.' },
  ],
  useRefundSessionForAdminMutation: [useRefundSessionForAdminMutation, session],

  useMedicalAdminSendOnboardingEmailMutation: [useMedicalAdminSendOnboardingEmailMutation, 'ma-1'],
  useSendBillingAmountsMutation: [useSendBillingAmountsMutation, { billingAmountIds: [1] }],

  useTherapistAvailabilitiesForTherapistQuery: [
    () =>
      useTherapistAvailabilitiesForTherapistQuery('t1', { sessionType: 'consultation', sessionDuration: 30 }),
  ],
  useGetMemberSessionsForTherapistQuery: [
    () => useGetMemberSessionsForTherapistQuery({ clinicUserId: 'cu-101' }),
  ],
  useSessionDetailsQuery: [() => useSessionDetailsQuery('own')],
  useSessionConfigurationsForTherapistQuery: [
    () => useSessionConfigurationsForTherapistQuery('kivo_insurance', 101, undefined),
  ],
  useCancelExpertSessionMutation: [useCancelExpertSessionMutation, { sessionId: 'own' }],
  useChangeExpertSettingsMutation: [
    useChangeExpertSettingsMutation,
    { acceptsOnlyExistingPatients: true, preferredLang: 'fr' },
  ],
})

test('a professional is added, edited and given a contract', async () => {
  const fileUri = await files.write('cache', 'ines.png', new TextEncoder().encode('PNG'))
  const { result } = renderApiHook(
    server,
    () => ({
      shown: useMedicalAdminForAdminQuery({ id: 'ma-8', locale: 'fr' }).data,
      all: useMedicalAdminsForAdmin().data,
      nobody: useMedicalAdminForAdminQuery({ id: undefined }, { enabled: true }),
      create: useCreateMedicalAdminMutation().mutateAsync,
      edit: useEditMedicalAdminForAdminMutation().mutateAsync,
      write: useMedicalAdminContractGenerationMutation().mutateAsync,
    }),
    { as: ADMINISTRATOR },
  )
  await waitFor(() => expect(result.current.all).toHaveLength(7))
  await act(() => result.current.create({ ...ines, profilePicture: { fileUri, fileName: 'ines.png' } }))
  await waitFor(() =>
    expect(result.current.shown).toMatchObject({ lastname: 'de Brito', languages: [], phone: '' }),
  )
  expect(result.current.shown).not.toHaveProperty('description')

  // An empty text is left out of a new record, and clears the field of an old one.
  await act(() =>
    result.current.edit({ id: 'ma-8', lastname: 'Brito', description: '', accessTypes: ['video'] }),
  )
  await waitFor(() => expect(result.current.shown).toMatchObject({ lastname: 'Brito', description: '' }))

  const contract = {
    contractType: 'cdi',
    startDate: '2026-09-01',
    endDate: '2027-08-31',
    signatory: 'O. Barre',
  }
  const file = await act(() => result.current.write({ medicalAdminId: 'ma-8', language: 'fr', ...contract }))
  expect(file).toMatchObject({ type: 'application/pdf' })
  expect(result.current.nobody.fetchStatus).toBe('idle')
  expect(server.requests.join()).not.toContain('undefined')
})

test('an amount is corrected, then approved', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      amounts: useGetClinicBillingAmountsQuery().data,
      correct: useEditBillingAmountMutation().mutateAsync,
      approve: useValidateBillingAmountsMutation().mutateAsync,
    }),
    { as: ADMINISTRATOR },
  )
  const details = { videoSessions: 12 }
  await act(() =>
    result.current.correct({ id: 1, amountInCents: 39_000, amountComment: 'One absence', details }),
  )
  await act(() => result.current.approve({ billingAmountIds: [1] }))
  await waitFor(() =>
    expect(result.current.amounts).toMatchObject([{ amountInCents: 39_000, details, status: 'validated' }]),
  )
})

test('a professional invites a member, reports an absence, and the invoice can be saved', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      sessions: useGetUpcomingSessionsForTherapistQuery(),
      invite: useTherapistBookingInviteMutation().mutateAsync,
      report: useSaveSessionIncidentMutation().mutateAsync,
      makeInvoice: useGenerateTherapySessionInvoiceMutation().mutateAsync,
      saveInvoice: useDownloadTherapySessionInvoiceMutation().mutateAsync,
    }),
    { as: ADMINISTRATOR },
  )
  const sessionTime = new Date(Date.now() + 72 * HOUR).toISOString()
  const invitation = { sessionTime, sessionType: 'consultation', sessionDuration: 30, userLang: '' } as const
  const member = { memberAppId: 'kivo_insurance', memberAppUserId: '101' }
  await act(() => result.current.invite({ therapistId: 't1', ...member, ...invitation }))
  await act(() => result.current.report({ sessionId: 'own', incidentType: 'no_show' }))
  expect(result.current.sessions.data).toMatchObject([
    { id: 'own', incidentType: 'no_show' },
    { status: 'pending', confirmedAt: null },
  ])

  await act(() => result.current.makeInvoice({ sessionId: 'own' }))
  const uri = await act(() => result.current.saveInvoice({ sessionId: 'own' }))
  expect(uri).toMatch(/invoice\.pdf$/)
})

test('what a lost answer has changed shows, and a cancelled session counts as such', async () => {
  const { result } = renderApiHook(
    server,
    () => ({
      sessions: useGetUpcomingSessionsForTherapistQuery(),
      cancel: useCancelExpertSessionMutation().mutateAsync,
      amounts: useGetClinicBillingAmountsQuery(),
      pay: useSendBillingAmountsMutation().mutateAsync,
    }),
    { as: ADMINISTRATOR },
  )
  await waitFor(() => expect(result.current.sessions.data?.[0]?.status).toBe('confirmed'))
  server.fault({ path: '/clinic/health_professional/booking/sessions/own/cancel', cut: 'after', times: 1 })
  await act(() => result.current.cancel({ sessionId: 'own' }))
  await waitFor(() => expect(result.current.sessions.data?.[0]?.status).toBe('cancelled'))

  server.fault({ path: '/clinic/admin/billing_amounts/send', cut: 'after', times: 1 })
  await act(() =>
    expect(result.current.pay({ billingAmountIds: [1] })).rejects.toMatchObject({ name: 'UnconfirmedError' }),
  )
  await waitFor(() => expect(result.current.amounts.data).toMatchObject([{ status: 'sent' }]))
})

test.each([{ forceSameLengthSlot: true }, { userTimeZone: 'America/Toronto' }])(
  'slots are asked for anew with %j',
  (change) => {
    const asked = { sessionType: 'consultation', sessionDuration: 30, userTimeZone: 'Europe/Paris' } as const
    const keyOf = (args: typeof asked) => useTherapistAvailabilitiesForTherapistQuery.getKey('t1', args)
    expect(keyOf({ ...asked, ...change } as typeof asked)).not.toEqual(keyOf(asked))
  },
)
