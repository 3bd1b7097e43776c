import { formatStringList } from './strings'

test.each([
  [[], 'fr', ''],
  [['Léa'], 'fr', 'Léa'],
  [['Léa', 'Tom', 'Zoé'], 'fr', 'Léa, Tom et Zoé'],
  [['Ana', 'Inés'], 'es', 'Ana e Inés'],
  [['Ana', 'Iago'], 'es', 'Ana y Iago'],
] as const)('%j in %s', (names, language, text) => expect(formatStringList(names, language)).toBe(text))
