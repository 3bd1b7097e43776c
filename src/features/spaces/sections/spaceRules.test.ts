import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import type { HealthSpace, SpaceContentItem } from '@/api-sdk/content/spaces'
import type { ContentFilterTag } from '@/api-sdk/content/values'
import { filtersOf } from './filters'
import { openConversationsOf } from './openConversations'
import { sectionsOf } from './sectionsOf'

const full = {
  recommendedActions: [{ id: 'first' }, { id: 'second' }],
  medicalAdminSpecialties: ['psychologist'],
  medicalConversationSpecialties: ['psychology', 'general_medicine'],
  memberQuestions: [{ content: '?' }],
  contentLibrary: [{ __typename: 'PreventionArticleRecord' }],
  books: [{}],
  medicalWarningMessage: 'Do you snore?',
  medicalWarningLink: 'Ask',
  medicalWarningConversationSpecialty: 'general_medicine',
  mapTerm: 'Ostéopathe',
} as unknown as HealthSpace

const bare = {
  ...full,
  recommendedActions: full.recommendedActions.slice(0, 1),
  medicalConversationSpecialties: ['physiotherapy'],
  memberQuestions: [],
  contentLibrary: [],
  books: [],
  medicalWarningConversationSpecialty: null,
  mapTerm: null,
} as unknown as HealthSpace

const empty = {
  ...bare,
  recommendedActions: [],
  medicalAdminSpecialties: [],
  medicalConversationSpecialties: [],
} as unknown as HealthSpace

const alone = { coaches: [] }
const coached = { coaches: [{}] } as unknown as Parameters<typeof sectionsOf>[1]
const rest = 'appointments memberQuestions contentLibrary books medicalWarning products actions'

test.each([
  ['no programme', full, undefined, false, `first team second:flat conversations ${rest}`],
  ['no programme, the second action switched off', full, undefined, true, `first team conversations ${rest}`],
  ['a programme without coaches', full, alone, false, `program team first:flat conversations ${rest}`],
  ['the same, switched off', full, alone, true, `program team first:flat conversations ${rest}`],
  ['a programme with coaches', full, coached, false, `program ${rest}`],
  ['a programme that may be under way', full, 'unknown' as const, false, `conversations ${rest}`],
  ['a space with little in it', bare, undefined, false, 'first team conversations products'],
  ['the same with a programme', bare, alone, false, 'program team first:flat conversations products'],
  ['a space with nothing in it', empty, undefined, false, 'products'],
])('%s', (_case, space, program, hidesSecondaryAction, expected) => {
  const names = sectionsOf(space, program, hidesSecondaryAction).map((section) =>
    section.name === 'recommendedAction'
      ? [(section.action as { id: string }).id, section.ctaVariant].filter(Boolean).join(':')
      : section.name,
  )
  expect(names.join(' ')).toBe(expected)
})

test('only open conversations on the space’s subjects show, and one without a time counts as the oldest', () => {
  const one = (id: string, lastMessageTime: string | null, more = {}) =>
    ({ id, lastMessageTime, specialty: 'psychology', ...more }) as MedicalConversationData
  const all = [
    one('ten', '2026-03-01T10:00:00Z'),
    one('timeless', null),
    one('eleven', '2026-03-01T11:00:00Z', { specialty: 'general_medicine' }),
    one('closed', '2026-03-01T12:00:00Z', { hasBeenClosedByMedicalAdmin: true }),
    one('other subject', '2026-03-01T12:00:00Z', { specialty: 'dietetics' }),
  ]
  expect(openConversationsOf(full, all).map(({ id }) => id)).toEqual(['eleven', 'ten', 'timeless'])
})

test('a filter is offered when it leaves some contents in and some out', () => {
  const tag = (slug: string, position: number) => ({ slug, position, label: slug }) as ContentFilterTag
  const [stress, sleep, back] = [tag('stress', 2), tag('sleep', 1), tag('back', 0)]
  const calm = { ...tag('calm', 1.5), shortLabel: 'Calm' }
  const items = [{ filterTags: [stress, sleep, calm] }, { filterTags: [sleep] }] as SpaceContentItem[]
  expect(filtersOf(items, [stress, sleep, back, calm])).toEqual([
    { slug: 'calm', name: 'Calm' },
    { slug: 'stress', name: 'stress' },
  ])
})
