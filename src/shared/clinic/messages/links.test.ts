import { readPublicPage } from '@/platform/publicPage'
import { readLinkPreview, withoutTrailingLink } from './linkPreview'
import { splitByLinks } from './textLinks'

const drawn = (pieces: ReturnType<typeof splitByLinks>) =>
  pieces.map(({ text, url }) => (url ? `<${text}|${url}>` : text)).join('')

test.each([
  ['See https://a.org/0612345678.', 'See <https://a.org/0612345678|https://a.org/0612345678>.'],
  ['www.a.org or me@a.org', '<www.a.org|https://www.a.org> or <me@a.org|mailto:me@a.org>'],
  ['[Sleep](https://a.org/b_(c)) helps', '<Sleep|https://a.org/b_(c)> helps'],
  ['Open kivomobile://coverage!', 'Open <kivomobile://coverage|kivomobile://coverage>!'],
  [
    '06 12 34 56 78, +32 470 12 34 56',
    '<06 12 34 56 78|tel:0612345678>, <+32 470 12 34 56|tel:+32470123456>',
  ],
])('what can be pressed: %s', (text, expected) => expect(drawn(splitByLinks(text))).toBe(expected))

test.each([
  '[here](javascript:alert(1))',
  '[here](intent://scan) file:///etc/passwd ftp://a.org/b //a.org',
  '[here](otherapp://pay?to=1)',
  'J’ai mal.de plus 38,2 °C le 01.02.2026 10:30, 1000 mg',
])('what stays plain text: %s', (text) => expect(splitByLinks(text)).toEqual([{ text }]))

test.each([
  ['https://a.org/b', ''],
  ['Read https://a.org/b', 'Read'],
  ['https://a.org/b helps', '<https://a.org/b|https://a.org/b> helps'],
  ['Read [this](https://a.org/b)', 'Read <this|https://a.org/b>'],
])('the text above a preview: %s', (text, expected) => {
  expect(drawn(withoutTrailingLink(splitByLinks(text), 'https://a.org/b'))).toBe(expected)
})

test.each([
  [
    `<title>No</title><meta content="L'eau &amp; l&#233;t&#xE9;" property="og:title"><meta property='og:image' content='https://a.org/i'>`,
    { title: "L'eau & lété", host: 'a.org', image: 'https://a.org/i' },
  ],
  [`<title>${'x'.repeat(71)}</title>`, { title: `${'x'.repeat(70)}...`, host: 'a.org' }],
  [
    '<meta name="description" content="Rest"><meta property="og:image" content="file:///i">',
    { title: 'Rest', host: 'a.org' },
  ],
  ['<p>Nothing</p>', undefined],
])('the preview of a page, case %#', (html, expected) => {
  expect(readLinkPreview('https://a.org/b?c', html)).toEqual(expected)
})

test('a page is asked for over https only, and as a stranger', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('Offline'))
  expect(await readPublicPage('http://a.org')).toBeUndefined()
  expect(await readPublicPage('https://a.org')).toBeUndefined()
  expect(fetched.mock.calls).toEqual([['https://a.org', expect.objectContaining({ credentials: 'omit' })]])
  fetched.mockRestore()
})
