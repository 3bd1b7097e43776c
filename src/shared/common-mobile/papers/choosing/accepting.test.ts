import { files } from '@/platform/files'
import { pictures } from '@/platform/pictures'
import { keptArea, WHOLE } from '@/platform/pictureSize'
import { moveCorner, turnCrop } from './crop'
import { acceptDocument, acceptPhoto, DocumentTypes, IMAGES_AND_PDF } from './accepting'

const [PDF, PNG, HEIC] = ['%PDF-1.7', '\x89PNG\r\n', '\0\0\0\x18ftypheic']

async function chosen(name: string, content: string) {
  const uri = await files.write('downloads', 'chosen', Buffer.from(content, 'latin1'))
  return { uri, name, size: content.length }
}

test.each([
  ['Reçu été.pdf'.normalize('NFD'), PDF, 'Reçu été.pdf', 'application/pdf'],
  ['../../"x', PDF, '_x.pdf', 'application/pdf'],
  ['Facture 12.03', PDF, 'Facture 12.03.pdf', 'application/pdf'],
  ['scan.pdf', PNG, 'scan.png', 'image/png'],
  ['IMG_0412.HEIC', HEIC, 'IMG_0412.jpg', 'image/jpeg'],
])('%s is taken for what it holds, under a safe name', async (name, content, fileName, mimeType) => {
  jest.spyOn(pictures, 'toJpeg').mockResolvedValue(new Uint8Array(9))
  const picked = await acceptDocument(await chosen(name, content), IMAGES_AND_PDF)
  expect(picked).toMatchObject({ fileName, mimeType })
  // Sign-out empties this folder.
  expect(await files.list('cache')).toContain(picked.fileUri)
  expect(picked.fileUri.slice(-4)).toBe(fileName.slice(-4))
})

test.each([
  ['a drawing that could hold a script', '<svg/>', IMAGES_AND_PDF],
  ['a PDF where pictures are asked for', PDF, [DocumentTypes.images]],
  ['a picture that can’t be drawn, since it was cut short', PNG, IMAGES_AND_PDF],
])('%s is refused, whatever its name', async (_, content, accepted) => {
  jest.spyOn(pictures, 'toJpeg').mockRejectedValue(new Error('No picture'))
  await expect(acceptDocument(await chosen('photo.png', content), accepted)).rejects.toMatchObject({
    reason: 'wrongKind',
  })
})

test('an iPhone’s own kind is sent as it is where it can’t be drawn', async () => {
  jest.spyOn(pictures, 'toJpeg').mockRejectedValue(new Error('No picture'))
  const picked = await acceptDocument(await chosen('IMG_0412.HEIC', HEIC), IMAGES_AND_PDF)
  expect(picked).toMatchObject({ fileName: 'IMG_0412.HEIC', mimeType: 'image/heic' })
})

test('a photo from the gallery may be larger than what can be sent, since it is made smaller', async () => {
  jest.spyOn(pictures, 'toJpeg').mockResolvedValueOnce(new Uint8Array(9))
  const photo = { ...(await chosen('IMG_200MP.jpg', '\xff\xd8\xff')), size: 60 * 1024 * 1024 }
  expect(await acceptPhoto(photo)).toMatchObject({ fileName: 'IMG_200MP.jpg', mimeType: 'image/jpeg' })
})

test('a crop stays on the picture, and on the same part of it when that is turned', () => {
  const crop = moveCorner(WHOLE, 'bottomRight', 0.5, 0.25)
  expect(moveCorner(crop, 'topLeft', -1, 2)).toMatchObject({ left: 0, top: expect.closeTo(0.1) })
  const area = keptArea({ width: 100, height: 200 }, { turns: 1, crop: turnCrop(crop) })
  expect(area).toEqual({ originX: 150, originY: 0, width: 50, height: 50 })
})
