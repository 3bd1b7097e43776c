import { deserializeAttachmentInfo, serializeAttachmentInfo } from './attachmentText'

test.each([
  ['[attachment]abc::internally_encrypted::photo.jpg', 'abc', 'photo.jpg', true],
  ['[attachment] abc::cleartext::photo.jpg ', 'abc', 'photo.jpg', false],
  ['[attachment]abc::other::a::b.jpg', 'abc', 'a', false],
  ['see [attachment]abc::internally_encrypted::photo.jpg', undefined, undefined, false],
  ['', undefined, undefined, false],
])('reads "%s"', (text, id, filename, isInternallyEncrypted) => {
  expect(deserializeAttachmentInfo(text)).toEqual({ id, filename, isInternallyEncrypted })
})

test.each([true, false])('reads back what it wrote, encrypted: %s', (isInternallyEncrypted) => {
  const info = { id: 'abc', filename: 'radio du genou.pdf', isInternallyEncrypted }
  expect(deserializeAttachmentInfo(serializeAttachmentInfo(info))).toEqual(info)
})
