/*
 * Checks how a drop joins the list and how sizes are worded.
 */
import { addFiles, filesize } from './fileList'

/**
 * With the date fixed, two calls with one name give the same key.
 */
const file = (name: string, content = name) => new File([content], name, { lastModified: 1 })

// `corrected` has the name of the invoice but 14 bytes instead of 11, so its key differs and it
// stays as a file of its own.
test('the same file counts once, and a field for one file keeps the first of the latest drop', () => {
  const [invoice, card] = [file('invoice.pdf'), file('card.png')]
  const corrected = file('invoice.pdf', 'with the total')
  expect(addFiles([invoice], [card, file('invoice.pdf'), corrected], true)).toEqual([
    invoice,
    card,
    corrected,
  ])
  expect(addFiles([invoice], [card, corrected], false)).toEqual([card])
})

test.each([
  [14, 'en', '14 bytes'],
  [34_500, 'en', '34.5 kB'],
  [1_260_000, 'fr', '1,3 Mo'],
] as const)('%d bytes read in %s as %s', (bytes, language, text) => {
  // The formatter may part number and unit with a no-break space, which is made a plain one to
  // compare.
  expect(filesize(bytes, language).replace(/\s/, ' ')).toBe(text)
})
