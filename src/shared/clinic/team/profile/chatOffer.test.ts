import type { MedicalAdmin } from '@/api-sdk/clinic/records'
import type { ClinicHost } from '../../ClinicContext'
import type { TriageItem } from '../../TriageItem'
import { chatOffer } from './chatOffer'

const goal = (title: string) => ({ title, message: title })
const item = (topic: TriageItem['topic'], goals?: string[]): TriageItem => ({
  key: `${topic}`,
  title: '',
  visual: 'Brain',
  specialty: 'psychology',
  topic,
  suggestedGoals: goals?.map(goal),
})
const host: ClinicHost = {
  app: 'app',
  hasChat: true,
  getItemsForTriage: () => [
    item('stress', ['Stress']),
    item('sleep', ['Sommeil']),
    item('stress'),
    { ...item('stress', ['Dos']), specialty: 'physiotherapy' },
    item('stress', ['Moral']),
    item(undefined, ['Parler']),
  ],
}
const psychologist: MedicalAdmin = {
  id: 'ma-4',
  medicalSpecialty: 'psychologist',
  accessTypes: ['video', 'chat'],
  openConversationParams: { specialty: 'psychology', topic: 'stress' },
}

test.each([
  ['stress', ['Stress', 'Moral']],
  [null, ['Parler']],
] as const)('a chat on the topic %s suggests %j', (topic, goals) => {
  expect(
    chatOffer({ ...psychologist, openConversationParams: { specialty: 'psychology', topic } }, host),
  ).toEqual({
    specialty: 'psychology',
    topic: topic ?? undefined,
    suggestedGoals: goals.map(goal),
  })
})

test.each<[string, Partial<MedicalAdmin>, Partial<ClinicHost>]>([
  ['who only consults by video', { accessTypes: ['video'] }, {}],
  ['who opens no conversations', { openConversationParams: null }, {}],
  ['in a country without a chat', {}, { hasChat: false }],
])('no chat is offered with a professional %s', (_, traits, country) => {
  expect(chatOffer({ ...psychologist, ...traits }, { ...host, ...country })).toBeUndefined()
})
