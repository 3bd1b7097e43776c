import { shortenText } from './shortenText'

const letters = (count: number) => 'a'.repeat(count)

test.each([
  ['a text of 90 characters is whole', letters(90), letters(90)],
  ['a space right after the 90th still counts', `${letters(90)} b`, `${letters(90)}...`],
  ['punctuation goes, with the blank before it', `${letters(80)} : ${letters(20)}`, `${letters(80)}...`],
  ['one endless word is cut', letters(200), `${letters(90)}...`],
])('%s', (_, text, expected) => {
  expect(shortenText(text)).toEqual({ shortenedText: expected, shortened: text !== expected })
})
