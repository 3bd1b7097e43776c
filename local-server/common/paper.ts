import type { Bytes } from './uploads'

/** A one-page document that the server draws on demand. */
export interface Paper {
  /** What the server's reading recognises in it. */
  kind: string
  title: string
  /** The name, then the address. */
  issuer: string[]
  facts: string[]
  rows: [label: string, value?: string][]
  total?: [label: string, value: string]
  note?: string
  /** Says that the paper is made up: in French, unless it is given. */
  footer?: string
}

interface Text {
  text: string
  x: number
  y: number
  size: number
  bold?: boolean
  /** `x` is where it ends. */
  right?: boolean
}

const [WIDTH, HEIGHT, LEFT, RIGHT] = [595, 842, 56, 539]

/** The paper's font has the letters of Western Europe only. */
export const printable = (text: string) =>
  text.replace(/[^ -~¡-ÿ]/g, (sign) => /[a-z]/i.exec(sign.normalize('NFD'))?.[0] ?? '?')

/** In points from the top left corner. */
function layOut({
  title,
  issuer,
  facts,
  rows,
  total,
  note = '',
  footer = 'Document fictif, sans valeur',
}: Paper) {
  const top = 250 + facts.length * 18
  const end = top + rows.length * 30
  const row = ([label, value = '']: Paper['rows'][number], y: number, bold = false): Text[] => [
    { text: label, x: LEFT, y, size: 12, bold },
    { text: value, x: RIGHT, y, size: 12, bold, right: true },
  ]
  const texts: Text[] = [
    ...issuer.map((text, line) => ({ text, x: LEFT, y: 76 + line * 18, size: line ? 11 : 16, bold: !line })),
    { text: title, x: LEFT, y: 196, size: 24, bold: true },
    ...facts.map((text, line) => ({ text, x: LEFT, y: 228 + line * 18, size: 12 })),
    ...rows.flatMap((one, line) => row(one, top + 20 + line * 30)),
    ...(total ? row(total, end + 26, true) : []),
    { text: note, x: LEFT, y: end + 76, size: 11 },
    { text: footer, x: LEFT, y: 800, size: 9 },
  ]
  return { texts, rules: [136, top, end] }
}

/** The same paper always gives the same bytes. */
export async function toPdf(paper: Paper) {
  const { PDFDocument, PDFName, StandardFonts, grayscale } = await import('pdf-lib')
  const pdf = await PDFDocument.create({ updateMetadata: false })
  pdf.setTitle(paper.title)
  pdf.setSubject(paper.facts.join('\n'))
  pdf.catalog.set(PDFName.of('PaperKind'), PDFName.of(paper.kind))
  const page = pdf.addPage([WIDTH, HEIGHT])
  const plain = pdf.embedStandardFont(StandardFonts.Helvetica)
  const strong = pdf.embedStandardFont(StandardFonts.HelveticaBold)
  const { texts, rules } = layOut(paper)

  for (const { text, x, y, size, bold, right } of texts) {
    const font = bold ? strong : plain
    page.drawText(text, { x: right ? x - font.widthOfTextAtSize(text, size) : x, y: HEIGHT - y, size, font })
  }
  for (const y of rules) {
    page.drawRectangle({ x: LEFT, y: HEIGHT - y, width: RIGHT - LEFT, height: 1, color: grayscale(0.7) })
  }
  return (await pdf.save({ useObjectStreams: false })) as Bytes
}

/** The `kind` of a PDF that `toPdf` made. */
export const kindOfPdf = (bytes: Bytes) =>
  /\/PaperKind \/(\w+)/.exec(String.fromCharCode(...bytes.subarray(0, 2000)))?.[1]

/** The `facts` of a PDF that `toPdf` made. Its texts are written in UTF-16, as hexadecimal numbers. */
export function factsOfPdf(bytes: Bytes) {
  const [, text = ''] = /\/Subject <FEFF(\w*)>/i.exec(String.fromCharCode(...bytes.subarray(0, 4000))) ?? []
  return text.replace(/\w{4}/g, (code) => String.fromCharCode(parseInt(code, 16))).split('\n')
}

export function toSvg(paper: Paper) {
  const { texts, rules } = layOut(paper)
  const escape = (text: string) => text.replace(/[&<]/g, (sign) => `&#${sign.charCodeAt(0)};`)
  return [
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}" font-family="Helvetica, Arial, sans-serif">`,
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="#fff"/>`,
    ...rules.map((y) => `<rect x="${LEFT}" y="${y}" width="${RIGHT - LEFT}" height="1" fill="#b3b3b3"/>`),
    ...texts.map(
      ({ text, x, y, size, bold, right }) =>
        `<text x="${x}" y="${y}" font-size="${size}" font-weight="${bold ? 700 : 400}" text-anchor="${right ? 'end' : 'start'}">${escape(text)}</text>`,
    ),
    '</svg>',
  ].join('')
}
