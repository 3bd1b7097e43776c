const MIME_TYPES = new Map(
  Object.entries({
    pdf: 'application/pdf',
    jpg: 'image/jpeg',
    jpeg: 'image/jpeg',
    jfif: 'image/jpeg', // as Windows may save it
    png: 'image/png',
    gif: 'image/gif',
    webp: 'image/webp',
    heic: 'image/heic',
    heif: 'image/heif',
    bmp: 'image/bmp',
    tif: 'image/tiff',
    tiff: 'image/tiff',
    txt: 'text/plain',
    csv: 'text/csv',
    ics: 'text/calendar',
    rtf: 'application/rtf',
    doc: 'application/msword',
    docx: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
    xls: 'application/vnd.ms-excel',
    xlsx: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
    odt: 'application/vnd.oasis.opendocument.text',
    zip: 'application/zip',
    pkpass: 'application/vnd.apple.pkpass',
    wav: 'audio/wav',
    mp3: 'audio/mpeg',
    m4a: 'audio/mp4',
    mp4: 'video/mp4',
    mov: 'video/quicktime',
  }),
)

export const UNKNOWN_MIME_TYPE = 'application/octet-stream'

export const mimeTypeOf = (fileName: string) =>
  MIME_TYPES.get(/\.(\w+)$/.exec(fileName)?.[1]?.toLowerCase() ?? '')

/** One segment that every file system takes, so a name from outside never climbs out of its folder. */
export function safeFileName(name: string) {
  // Some systems hand an accent over as a sign of its own, and our titles are written with curly apostrophes and dashes.
  const segment = (name.normalize().split(/[/\\]/).pop() ?? '')
    .replace(/[\u2018\u2019]/g, "'")
    .replace(/[\u2010-\u2015]/g, '-')
  // "%" goes too: decoded further down, "%2F" would be a separator again.
  const plain = segment.replace(/[^ -~\u00a0-\u024f]|[%?#:*"<>|]/g, '_')
  // The end is kept, for the extension.
  return plain.slice(-120).replace(/^[.\s]+/, '') || 'file'
}

/** React Native writes whatever else stands in a form's file name as a code, such as "%20", and nobody decodes it. */
export const formFileName = (name: string) =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[^\w.-]+/g, '_')

export const extensionOf = (mimeType: string) => [...MIME_TYPES].find(([, type]) => type === mimeType)?.[0]
