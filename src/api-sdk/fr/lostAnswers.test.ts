import { act, waitFor } from '@testing-library/react-native'
import { frAccounts } from '@local-server/fr/billing/accounts'
import { dayOfMonth } from '@local-server/http'
import { renderApiHook } from '@test/api'
import { loseAnswers } from '@test/lostAnswers'
import { withLocalServer } from '@test/server'
import { files } from '@/platform/files'
import { mutation } from '../core/endpoints'
import { useEndEnrollmentMutation } from './beneficiary/enrollments'
import { useCreateContractPaymentIntentMutation } from './individual/contractPayments'
import { useUpdateHealthContractWithTerminationMutation } from './individual/healthContract'
import { useCreatePolicyOptionContractMutation } from './individual/optionContracts'
import { useSetCareEventArchivedMutation } from './insurance/careEvents'
import { createDocumentGroup } from './insurance/documentGroups'
import { useReprocessInsuranceDocumentMutation } from './insurance/documents'
import { useAddSurcoMutation } from './insurance/surco'
import { useResendTpCardMutation } from './insurance/tpCard'
import { useUploadMemberPrevoyanceDocumentsMutation } from './prevoyance/documents'

const server = withLocalServer()
const nextMonth = dayOfMonth(1)
const useCreateGroup = mutation({ ifLost: 'settled', send: createDocumentGroup })

loseAnswers(server, 101, {
  'a paper card is ordered': {
    use: useResendTpCardMutation,
    sent: { insuranceProfileId: 201 },
    request: 'POST /tp_cards/resend_tp_card',
    held: ['/insurance_profiles/201/tp_cards', [{ status: 'in_review' }]],
  },
  'a child’s cover ends': {
    use: useEndEnrollmentMutation,
    sent: { enrollmentId: 303, endDate: nextMonth, terminationReason: 'has_madelin_coverage' },
    request: 'PATCH /enrollments/303',
    held: ['/enrollments/303', { endDate: nextMonth }],
  },
  'a claim is archived': {
    use: useSetCareEventArchivedMutation,
    sent: { careEventId: 9005, insuranceProfileId: 201 },
    request: 'POST /care_events/9005/archived',
    held: ['/care_events/9005/care_event_public', { isArchived: true }],
  },
  'a group of papers is made': {
    use: useCreateGroup,
    sent: { title: 'Dentiste', emoji: '🦷' },
    request: 'POST /insurance_document_groups',
    held: ['/insurance_document_groups/all', [{ title: 'Dentiste' }, {}]],
  },
  'a paper is looked at again': {
    use: useReprocessInsuranceDocumentMutation,
    sent: { insuranceDocumentId: 1201, reason: 'other' },
    request: 'POST /insurance_documents/1201/reprocess',
    held: ['/insurance_documents/1201/reprocess', [{ status: 'pending' }]],
  },
  'another insurer is declared': {
    use: useAddSurcoMutation,
    sent: { insuranceProfileId: 201, startDate: '2026-01-01', commit: true },
    request: 'POST /insurance_profiles/201/surco/add',
    held: ['/insurance_profiles/201/surco', { periods: [{ startDate: '2026-01-01' }] }],
  },
  'a payslip joins a work stoppage': {
    use: useUploadMemberPrevoyanceDocumentsMutation,
    async sent() {
      const fileUri = await files.write('cache', 'payslip.pdf', new TextEncoder().encode('%PDF-1.4 May'))
      const payslip = { fileUri, fileName: 'payslip.pdf' }
      return { files: [payslip], documentType: 'payslip', eventType: 'work_stoppage', eventId: 9501 }
    },
    request: 'POST /member/work_stoppages/9501/documents',
    held: ['/member/work_stoppages/9501', { documents: [{}, { type: 'payslip' }] }],
  },
})

loseAnswers(server, 140, {
  'an option is taken': {
    use: useCreatePolicyOptionContractMutation,
    sent: { policyId: 441, startDate: nextMonth, optionNumber: 1 },
    request: 'POST /policy_option_contracts',
    held: ['/users/140/option_contracts', [{ startDate: nextMonth }]],
  },
})

loseAnswers(server, 160, {
  'a contract is ended': {
    use: useUpdateHealthContractWithTerminationMutation,
    sent: { id: 561, contractTerminationType: 'other', contractTerminationDetails: null },
    request: 'POST /contracts/561/terminate_individual',
    held: ['/contracts/561', { endDate: expect.any(String) }],
  },
})

test('a group that never arrived isn’t taken for an older one of its name, whose papers still wait', async () => {
  const path = '/insurance_document_groups'
  const { result } = renderApiHook(server, useCreateGroup, { as: 101 })
  const glasses = { title: 'Lunettes', emoji: '👓' }
  const older = await act(() => result.current.mutateAsync(glasses))
  server.fault({ method: 'POST', path, cut: 'before', times: 1 })
  await act(() => expect(result.current.mutateAsync(glasses)).rejects.toMatchObject({ status: 502 }))
  expect(await act(() => result.current.mutateAsync(glasses))).not.toBe(older)
})

test('a premium that was taken after it had been shown isn’t charged once more', async () => {
  const { result } = renderApiHook(server, useCreateContractPaymentIntentMutation, { as: 160 })
  const debt = { contractType: 'health', contractId: 561, amount: 7900, balance: 7900 } as const
  await act(() => expect(result.current.mutateAsync(debt)).rejects.toMatchObject({ status: 400 }))
  expect(server.requests).not.toContain('POST /contracts/561/payment_intents')
})

test.each([
  ['has lowered the debt counts', 7900, { data: { status: 'succeeded' } }],
  ['may be on its way is told as unconfirmed', 0, { error: { name: 'UnconfirmedError' } }],
])('a saved card’s payment that %s, when its answer is lost', async (_, paid, outcome) => {
  const path = '/contracts/561/payment_intents'
  const account = server.world.state(frAccounts).find(({ contractId }) => contractId === 561)!
  account.bill(-5, 'customer_initiated')
  const { result } = renderApiHook(server, useCreateContractPaymentIntentMutation, { as: 160 })
  server.fault({ path, cut: 'after', hold: 'answer', times: 1 })
  const debt = { contractType: 'health', contractId: 561, amount: 7900 } as const
  act(() => result.current.mutate(debt))
  await waitFor(() => expect(server.requests).toContain(`POST ${path}`))
  if (paid) account.receive(paid)
  await server.control('/release/answer')
  await waitFor(() => expect(result.current).toMatchObject(outcome))
})
