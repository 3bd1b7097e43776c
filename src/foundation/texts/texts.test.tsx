import { act, render, renderHook, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Text } from 'react-native'
import {
  addTexts,
  changeLocale,
  currentLocale,
  loadTexts,
  rewordTexts,
  startTexts,
  textHook,
  translator,
} from '.'

const fr = {
  'app:hello': 'Bonjour {{ name }} ({{other}})',
  'app:hello.again': 'Rebonjour',
  'app:terms': 'Lisez <link>nos <strong>conditions</strong></link>,<br/><odd>{{name}}</odd>',
  'app:files_one': '{{count}} fichier',
  'app:files_other': '{{count}} fichiers',
  'app:covered_one': 'assuré',
  'app:covered_other': 'assurés',
  'app:covered_F_one': 'assurée',
  'app:born': '{{gender, mf_Né_Née}} le {{date, d mmmm yyyy}}, vu le {{seen}}',
  'app:claims': 'De {{name}} : les soins de {{name}}',
  'app:owns': 'Il possède {{name}}',
  'app:steps.0': 'Un',
  'app:steps.1': 'Deux',
  'app:errorGeneric': 'Réessayez',
  'error:322': 'Déjà reçu',
  'error:Refused: too big.': 'Trop lourd',
}
const en = {
  'app:hello.again': 'Hello again',
  'app:files_one': '{{count}} file',
  'app:files_other': '{{count}} files',
  'app:claims': 'De {{name}}',
}

const Strong = ({ children }: { children: ReactNode }) => <Text>{children}</Text>

const t = translator<keyof typeof fr>()
const useT = textHook<keyof typeof fr>()
const loader = (file: Record<string, string>) => async () => ({ default: file })

function heldBack(file: Record<string, string>) {
  let arrive = () => {}
  const arrival = new Promise<void>((resolve) => (arrive = resolve))
  return { arrive, load: () => arrival.then(loader(file)) }
}

beforeEach(() => startTexts('fr-FR', [{ fr: loader(fr), en: loader(en) }]))

test('tags become components, and an unknown tag leaves its words', () => {
  const tags = { link: <Text role="link" />, strong: Strong }
  render(<Text testID="text">{t.rich('app:terms', tags, { name: 'Léa' })}</Text>)
  expect(screen.getByTestId('text')).toHaveTextContent('Lisez nos conditions, Léa')
  expect(screen.getByRole('link')).toHaveTextContent('nos conditions')
})

test.each(['<link>x</link>', '{{other}}', '$t(app:errorGeneric)', "$& $' & <b>"])(
  'the value %s is never interpreted',
  (name) => {
    expect(t('app:hello', { name, other: 'ok' })).toBe(`Bonjour ${name} (ok)`)
    expect(t.rich('app:hello', { link: Strong }, { name, other: 'ok' })).toBe(`Bonjour ${name} (ok)`)
  },
)

test('plurals follow the language, also without Intl.PluralRules', async () => {
  const rules = jest.spyOn(Intl, 'PluralRules').mockImplementation(() => {
    throw new Error('Not on phones')
  })
  const files = () => [0, 1, 2, 1e6].map((count) => t('app:files', { count }))
  expect(files()).toEqual(['0 fichier', '1 fichier', '2 fichiers', '1000000 fichiers'])
  await changeLocale('en-FR')
  expect(files()).toEqual(['0 files', '1 file', '2 files', '1000000 files'])
  rules.mockRestore()
})

test('genders, dates and lists', () => {
  expect(t('app:covered', { context: 'F', count: 1 })).toBe('assurée')
  expect(t('app:covered', { context: 'M', count: 2 })).toBe('assurés')
  expect(t('app:born', { gender: 'F', date: '1990-03-01', seen: new Date(2024, 0, 5) })).toBe(
    'Née le 1 mars 1990, vu le 05/01/2024',
  )
  expect(t('app:born')).toMatch(/^Né\(e\) le/)
  expect(t.list('app:steps')).toEqual(['Un', 'Deux'])
})

test.each([
  ['Élise', 'D’Élise : les soins d’Élise'],
  ['Hélène', 'D’Hélène : les soins d’Hélène'],
  ['Yves', 'D’Yves : les soins d’Yves'],
  ['Yanis', 'De Yanis : les soins de Yanis'],
  ['11 €', 'De 11 € : les soins de 11 €'],
])('French elides "de" before %s where it must', (name, text) => expect(t('app:claims', { name })).toBe(text))

test('only the word "de" is elided, and only in French', async () => {
  expect(t('app:owns', { name: 'Anne' })).toBe('Il possède Anne')
  await changeLocale('en-FR')
  expect(t('app:claims', { name: 'Anne' })).toBe('De Anne')
})

test("an unknown key doesn't compile, and a server's word finds only a text", () => {
  // @ts-expect-error: there is no such text
  expect(t('app:no.such')).toBe('no.such')
  for (const key of ['app:nothing', 'app:constructor', 'app:hello.length', 'other:hello', ''])
    expect(t.fromServer(key)).toBeUndefined()
})

test.each([
  [{ kivodesc: 'Refused: too big.', kivocode: 322 }, 'Trop lourd'],
  [{ kivodesc: 'Unknown', kivocode: 322 }, 'Déjà reçu'],
  [new Error('Network request failed'), 'Réessayez'],
  [null, undefined],
])('the error %j reads %s', (error, text) => expect(t.error(error)).toBe(text))

test('a locale shows once its texts are there, those asked for meanwhile too', async () => {
  const slow = heldBack({})
  await loadTexts([{ nl: slow.load }])
  const change = changeLocale('nl-BE')
  await loadTexts([{ nl: loader({ 'app:hello.again': 'Dag' }) }])
  expect(t('app:hello.again')).toBe('Rebonjour')
  slow.arrive()
  await change
  expect(t('app:hello.again')).toBe('Dag')
})

test('of two quick choices the last holds, and a failed one changes nothing', async () => {
  const slow = heldBack({})
  await loadTexts([{ nl: slow.load, es: () => Promise.reject(new Error('offline')) }])
  const first = changeLocale('nl-BE')
  await changeLocale('en-BE')
  slow.arrive()
  await first
  await expect(changeLocale('es-ES')).rejects.toThrow('offline')
  expect(currentLocale()).toBe('en-BE')
})

test('a screen follows the locale, and texts that come later', async () => {
  const { result } = renderHook(() => useT()('app:hello.again'))
  await act(() => changeLocale('en-FR'))
  expect(result.current).toBe('Hello again')
  act(() => addTexts('en-FR', { 'app:hello.again': 'Welcome back' }))
  expect(result.current).toBe('Welcome back')
})

test('a rewording holds for a text that loads after it, adds no key, and can be taken back', async () => {
  const takeBack = rewordTexts({ 'app:late': 'Autrement', 'app:unknown': 'Inconnu' })
  await loadTexts([{ fr: loader({ 'app:late': 'Tard' }) }])
  expect([t.fromServer('app:late'), t.fromServer('app:unknown')]).toEqual(['Autrement', undefined])
  takeBack()
  expect(t.fromServer('app:late')).toBe('Tard')
})
