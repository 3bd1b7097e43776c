import { getSpecialityTags, tagOf } from './tags'

const speciality = (label: string, suggestedSearchTagPosition: number, keywords: string[] = []) => ({
  id: label,
  label,
  shortLabel: '',
  keywords,
  suggestedSearchTagPosition,
  reviewEnabled: false,
})
const catalogue = [
  speciality('Psychiatre', 0),
  speciality('Pédiatre', 2),
  speciality('Ophtalmologue', 1, ['yeux']),
  speciality('Pharmacie', -1),
]
const inEnglish = (label: string) => (label === 'Ophtalmologue' ? 'Eye doctor' : label)

test.each([
  ['', ['Ophtalmologue', 'Pédiatre']],
  ['y', ['Ophtalmologue', 'Pédiatre']],
  [' PEDI ', ['Pédiatre']],
  ['iâtre', ['Pédiatre', 'Psychiatre']],
  ['yeu', ['Ophtalmologue']],
  ['eye d', ['Ophtalmologue']],
  ['pharma', []],
])('"%s" offers %j', (text, tags) => {
  expect(getSpecialityTags(catalogue, text, inEnglish).map(tagOf)).toEqual(tags)
})

test.each([
  ['yeux', {}, ['Ophtalmologue']],
  ['yeux', { selected: ['Pharmacie'] }, ['Pharmacie', 'Ophtalmologue']],
  ['yeux', { display: 'suggested' }, ['Ophtalmologue', 'Pédiatre']],
  ['p', { display: 'match' }, ['Ophtalmologue', 'Pédiatre', 'Psychiatre']],
  ['yeux', { display: 'all' }, ['Pharmacie', 'Ophtalmologue', 'Pédiatre', 'Psychiatre']],
] as const)('"%s" with %j offers %j', (text, options, tags) => {
  expect(getSpecialityTags(catalogue, text, inEnglish, options).map(tagOf)).toEqual(tags)
})
