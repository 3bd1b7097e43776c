import type { HealthSpace } from '@/api-sdk/content/spaces'
import { selectActions, selectNextArticle } from './whatFollows'

const tagged = (id: string, ...tags: string[]) => ({ id, filterTags: tags.map((tag) => ({ id: tag })) })

/** Each article by its letter, with its subjects: "A:sleep,stress". A small letter is a film. */
const library = (words: string) =>
  words.split(' ').map((word) => {
    const [id = '', tags = ''] = word.split(':')
    const __typename = id < 'a' ? 'PreventionArticleRecord' : 'StandaloneVideoRecord'
    return { __typename, ...tagged(id, ...tags.split(',').filter(Boolean)) }
  })

test.each([
  ['the next one on the subject', 'A B:sleep C:sleep D:sleep', 'C', 'D'],
  ['from the start again after the last', 'A:sleep B C:sleep D', 'C', 'A'],
  ['the first of them for an article from elsewhere', 'A B:stress,sleep C:sleep', 'X', 'B'],
  ['articles only', 'C:sleep d:sleep E:sleep', 'C', 'E'],
  ['nothing else on the subject', 'A:stress B C:sleep', 'C', undefined],
])('the next article: %s', (_case, words, id, expected) => {
  const space = { contentLibrary: library(words) } as unknown as HealthSpace
  const preventionArticle = tagged(id, 'sleep') as never
  expect(selectNextArticle({ preventionArticle, space })?.id).toBe(expected)
  expect(selectNextArticle({ preventionArticle, space: undefined })).toBeNull()
})

const plainArticle = { content: { blocks: [] } }
const plainSpace = { id: 'sp-1', clinicTriageItems: [] }
const button = { __typename: 'PreventionArticleCtaRecord', id: 'b' }
const advice = { __typename: 'FoldablePreventionArticleAdviceRecord', id: 'c' }
const guarantee = { healthGuaranteeCode: 'OSTEOPATHY' }

test.each([
  ['a guarantee alone, from the space', {}, guarantee, true, null],
  ['the same from elsewhere', {}, guarantee, false, 'space healthGuaranteeCode'],
  ['a topic of the article', { clinicMedicalTopic: 'sleep' }, {}, true, 'clinic'],
  ['a topic of the space', {}, { defaultMedicalConversationTopic: 'sleep' }, true, 'clinic'],
  ['topics to choose from', {}, { clinicTriageItems: [{ key: 'sleep' }] }, true, 'clinic'],
  ['a cover', { coverageCategory: 'optic' }, guarantee, true, 'coverageCategory healthGuaranteeCode'],
  ['the editors’ button', { content: { blocks: [advice, button] } }, {}, true, 'buttons'],
  ['no text with records, no space', { content: {} }, undefined, false, null],
])('the actions for %s', (_case, article, space, comesFromSpace, expected) => {
  const actions = selectActions({
    preventionArticle: { ...plainArticle, ...article } as never,
    space: space && ({ ...plainSpace, ...space } as unknown as HealthSpace),
    comesFromSpace,
  })
  const names = Object.entries(actions ?? {}).flatMap(([name, value]) =>
    !value || (Array.isArray(value) && !value.length) ? [] : name,
  )
  expect(actions && names.join(' ')).toBe(expected)
})
