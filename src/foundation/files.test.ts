import { Directory, File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { files } from '@/platform/files'
import { delay } from './delay'
import {
  fileExists,
  getFileExtension,
  parseFileNameFromUri,
  parseMimeType,
  shareDocumentCommon,
} from './files'
import { forgetMember } from './signOut'

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }))

const bytes = new Uint8Array([0, 255, 128])

test.each([
  ['file:///a.b/Re%C3%A7u%201.PDF', 'Reçu 1.PDF', '.PDF', 'application/pdf'],
  ['https://kivo.test/a/scan.v2.jpg?from=a/b.png#c', 'scan.v2.jpg', '.jpg', 'image/jpeg'],
  ['Facture #2 100%.png', 'Facture #2 100%.png', '.png', 'image/png'],
  ['file:///a/100%.constructor', '100%.constructor', '.constructor', null],
  ['/a.pdf/notes', 'notes', '', null],
])('the name, extension and type of %s', (uri, ...facts) => {
  expect([parseFileNameFromUri(uri), getFileExtension(uri, { withDot: true }), parseMimeType(uri)]).toEqual(
    facts,
  )
})

test.each(['../../x.pdf', '..\\x.pdf', '%2e%2e%2fx.pdf', '..', '', 'a\0\n?#.pdf', `${'é'.repeat(400)}.pdf`])(
  'the name %#, from outside, stays in its folder',
  async (name) => {
    await files.empty('downloads')
    const uri = await files.write('downloads', name, bytes)
    expect(await files.list('downloads')).toEqual([uri])
    expect(await files.read(uri)).toEqual(bytes)
  },
)

test("a copy outlives its source, and is found after an update has moved the app's folders", async () => {
  const picked = await files.write('cache', 'scan.pdf', bytes)
  const copy = await files.copy(picked, 'uploads', 'doc 1.pdf')
  await files.remove(picked)
  await files.remove(picked)
  await expect(files.read(picked)).rejects.toThrow('No such local file')
  expect(await files.read(copy.replace('file:///', 'file:///before/'))).toEqual(bytes)
})

test.each([
  ['Carte 01/2025', 'Carte 01-2025.pdf'],
  ['Demande d’arrêt – re\u0301sume\u0301', "Demande d'arrêt - résumé.pdf"],
])('a document is shared under its title %s, with its extension', async (fileName, name) => {
  const fileUri = await files.write('downloads', '12.pdf', bytes)
  await shareDocumentCommon({ fileUri, fileName })
  const [shared, options] = jest.mocked(shareAsync).mock.lastCall ?? []
  expect([
    decodeURIComponent(shared ?? '')
      .split('/')
      .pop(),
    options?.mimeType,
  ]).toEqual([name, 'application/pdf'])
})

test('a document that was sent as mere bytes is shared with the extension of its type', async () => {
  const fileUri = await files.write('downloads', '13', bytes)
  await shareDocumentCommon({ fileUri, fileName: 'Certificat', mimeType: 'application/pdf' })
  expect(jest.mocked(shareAsync).mock.lastCall?.[0]).toMatch(/\/Certificat\.pdf$/)
})

test('sign-out removes a picker’s own copy, which an app that was ended left behind', async () => {
  const folder = new Directory(Paths.cache, 'DocumentPicker')
  folder.create({ intermediates: true })
  const picked = new File(folder, 'ordonnance.pdf')
  picked.create()
  await forgetMember()
  expect(picked.exists).toBe(false)
})

test('sign-out leaves no file', async () => {
  const folders = ['uploads', 'downloads', 'cache'] as const
  const uris = await Promise.all(folders.map((folder) => files.write(folder, 'a.pdf', bytes)))
  expect(await Promise.all(uris.map(fileExists))).toEqual([true, true, true])
  forgetMember()
  await delay(0)
  expect(await Promise.all(uris.map(fileExists))).toEqual([false, false, false])
})
