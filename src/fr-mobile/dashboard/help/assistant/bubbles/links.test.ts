/*
 * Checks that splitAtLinks finds only http and https addresses that begin a word, leaves the
 * punctuation after them outside, and loses no character: the joined pieces must equal the input.
 */
import { splitAtLinks } from './links'

test.each([
  ['Lisez https://kivo.example/aide.', ['https://kivo.example/aide']],
  [
    'Deux pages (http://a.example/b?c=1, puis [https://d.example/e])',
    ['http://a.example/b?c=1', 'https://d.example/e'],
  ],
  ['Ni xhttps://a.example, ni éhttps://a.example, ni https://a', []],
  ['javascript:alert(1) <a href="kivomobile://login">ici</a>', []],
])('%s', (text, addresses) => {
  const pieces = splitAtLinks(text)
  expect(pieces.filter(({ isLink }) => isLink).map((piece) => piece.text)).toEqual(addresses)
  expect(pieces.map((piece) => piece.text).join('')).toBe(text)
})
