import { contentTarget } from './opening'

test.each([
  ['article', undefined, 'PreventionArticle', { articleId: 'c', showBack: true, showClose: false }],
  ['article', 'replace', 'PreventionArticle', { articleId: 'c', showBack: false, showClose: true }],
  ['breathing', 'navigate', 'BreathingExercise', { breathingExerciseId: 'c', showBack: true }],
  ['meditation', undefined, 'MeditationExercise', { meditationExerciseId: 'c', showBack: true }],
] as const)('%s opened by %s', (contentType, navigationType, name, params) => {
  const space = { spaceId: 'sp-1', spaceSlug: 'back-pain' }
  const target = contentTarget({ contentId: 'c', contentType, navigationType, ...space })
  expect(target).toMatchObject({ name, params: { ...params, ...space } })
})
