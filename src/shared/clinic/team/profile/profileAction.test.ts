import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import { profileAction, type ProfileWishes } from './profileAction'

const host = { app: 'app', hasChat: true, getItemsForTriage: () => [] }
const psychologist: MedicalAdmin = {
  id: 'ma-4',
  medicalSpecialty: 'psychologist',
  accessTypes: ['video', 'chat'],
  openConversationParams: { specialty: 'psychology' },
  booking: { cachedNextAvailability: '2026-03-02T09:00:00Z' },
}
const full = { booking: { cachedNextAvailability: null } }
const chat = { kind: 'chat', chat: { specialty: 'psychology', suggestedGoals: [] } }
const fallback = { fallbackToTherapistListIfNotAvailable: true }

test.each<[Partial<MedicalAdmin>, ProfileWishes, object | undefined]>([
  [{}, {}, { kind: 'book', sessionType: 'therapy' }],
  [{ medicalSpecialty: 'kivo_admin' }, {}, { kind: 'book', sessionType: 'consultation' }],
  [{ medicalSpecialty: 'dietitian' }, {}, chat],
  [{ accessTypes: ['chat'] }, {}, chat],
  [full, {}, chat],
  [full, fallback, { kind: 'seeTherapists' }],
  [{ ...full, medicalSpecialty: 'physiotherapist' }, fallback, chat],
  [{}, { hideBookSessionButton: true, hideConversationButton: true }, undefined],
])('%j opened with %j offers %j', (traits, wishes, action) => {
  expect(profileAction({ ...psychologist, ...traits }, wishes, host)).toEqual(action)
})

test('while nobody knows what the plan holds, a chat doesn’t take the place of a session', () => {
  const plan = { data: undefined, error: undefined, refetch: async () => {} }
  const unsure = { ...host, plan, mayBook: () => false }
  expect(profileAction(psychologist, {}, unsure)).toEqual({ kind: 'awaitPlan', plan })
  expect(profileAction({ ...psychologist, accessTypes: ['chat'] }, {}, unsure)).toEqual(chat)
})
