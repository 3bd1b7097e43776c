import { commentTexts, feedbackFormOf } from './questions'

test.each([
  ['orientation', 3, 'title.orientation', ['rating', 'discussionRating'], undefined],
  ['consultation', 0, 'title.consultation', ['rating', 'discussionRating'], undefined],
  ['therapy', 0, 'title.session', ['discussionRating', 'effectivenessRating', 'rating'], undefined],
  ['physiotherapy', 0, 'title.session', ['rating', 'discussionRating'], undefined],
  ['physiotherapy', 1, 'title.session', ['effectivenessRating', 'rating'], { discussionRating: -1 }],
  ['physiotherapy', 2, 'qualityQuestion', ['rating'], undefined],
  ['physiotherapy', undefined, 'qualityQuestion', ['rating'], undefined],
] as const)('%s after %s sessions asks under "%s"', (type, past, title, fields, unasked) => {
  const form = feedbackFormOf(type, past)
  expect([form.title, form.questions.map(({ field }) => field), form.unasked]).toEqual([
    title,
    fields,
    unasked,
  ])
})

test.each([
  [1, 'commentLow', 'placeholderLow'],
  [2, 'commentMedium', 'placeholderLow'],
  [3, 'commentHigh', 'placeholderHigh'],
])('the short form words its comment by the rating %i', (rating, ...texts) => {
  expect(commentTexts(feedbackFormOf('physiotherapy', 2), rating)).toEqual(texts)
})
