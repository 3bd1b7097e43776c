import { formatStringList, withArticle } from './strings'

test.each([
  [[], 'fr', ''],
  [['Léa'], 'fr', 'Léa'],
  [['Léa', 'Tom', 'Zoé'], 'fr', 'Léa, Tom et Zoé'],
  [['Ana', 'Inés'], 'es', 'Ana e Inés'],
  [['Ana', 'Iago'], 'es', 'Ana y Iago'],
] as const)('%j in %s', (names, language, text) => expect(formatStringList(names, language)).toBe(text))

test('inside a Spanish sentence a title takes its article', () => {
  const read = ['Dra. Elena Ortega', 'Dr. Marc Roussel', 'Marc Roussel'].map((name) =>
    withArticle(name, 'es'),
  )
  expect(read).toEqual(['la Dra. Elena Ortega', 'el Dr. Marc Roussel', 'Marc Roussel'])
})
