import { PDFDocument } from 'pdf-lib'
import { files } from './files'
import { joinPages } from './joinPages'
import { pictures } from './pictures'
import { fitted } from './pictureSize'

/** The header of a JPEG of 200 by 100, which is all that a PDF reads of it. */
const jpeg = new Uint8Array([255, 216, 255, 192, 0, 17, 8, 0, 100, 0, 200, 3, 0, 0])

jest.spyOn(pictures, 'toJpeg').mockImplementation(files.read)

async function pdfOf(...widths: number[]) {
  const pdf = await PDFDocument.create()
  for (const width of widths) pdf.addPage([width, 50])
  return pdf.save({ useObjectStreams: false })
}

const saved = (...contents: Uint8Array[]) =>
  Promise.all(contents.map((bytes, index) => files.write('cache', `page${index}`, bytes)))

test('pictures and PDFs keep their order, and the same pages give the same bytes', async () => {
  const uris = await saved(await pdfOf(10, 20), jpeg, await pdfOf(30))
  const onProgress = jest.fn()
  const joined = await joinPages(uris, { onProgress })

  const pages = (await PDFDocument.load(joined)).getPages()
  expect(pages.map((page) => page.getWidth())).toEqual([10, 20, 842, 30])
  expect(onProgress.mock.calls.flat()).toEqual([0, 1 / 3, 2 / 3, 1])
  expect(await joinPages(uris)).toEqual(joined)
})

test.each([
  ['no picture', async () => new Uint8Array(9)],
  ['an empty file', async () => new Uint8Array()],
  ['half a PDF', async () => (await pdfOf(10, 20)).slice(0, 200)],
])('%s is named, never left out', async (_, content) => {
  await expect(joinPages(await saved(jpeg, await content(), jpeg))).rejects.toMatchObject({
    name: 'UnreadablePageError',
    index: 1,
  })
})

test.each([
  ['a photo', {}, [3000, 4000], [1440, 1920]],
  ['a small one', {}, [800, 600], [800, 600]],
  ['a long receipt, which has to stay legible', {}, [1200, 6000], [1200, 6000]],
  ['a line', { maxSide: 1920 }, [9000, 2], [1920, 1]],
] as const)('%s with %j: %j becomes %j', (_, edit, [width, height], size) => {
  expect(Object.values(fitted({ width, height }, edit))).toEqual(size)
})
