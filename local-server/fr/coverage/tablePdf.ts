import type { Bytes } from '../../common/uploads'
import { createPen, type Draft, type Edition } from './pen'
import { entriesOf } from './plan'

const [WIDTH, HEIGHT, LEFT, MIDDLE, RIGHT, TOP, BOTTOM] = [595, 842, 48, 270, 547, 780, 64]
const LINE = 14

/** What is paid, one line for each amount. */
function linesOf({ subs, summary = '' }: Draft) {
  const lines = subs.flatMap(({ title, who, amounts = [] }) =>
    amounts.map((amount) => ({ sub: subs.length > 1 ? title : undefined, who, ...amount })),
  )
  return lines.length
    ? lines
    : [{ templatedClaim: summary, sub: undefined, who: undefined, title: undefined }]
}

export async function tablePdf(planName: string, edition: Edition) {
  const { PDFDocument, StandardFonts, grayscale, rgb } = await import('pdf-lib')
  const pen = createPen(edition)
  const { say } = pen
  const { option } = edition
  const pdf = await PDFDocument.create({ updateMetadata: false })
  const plain = pdf.embedStandardFont(StandardFonts.Helvetica)
  const strong = pdf.embedStandardFont(StandardFonts.HelveticaBold)
  const heading = say('Tableau de garanties', 'Table of cover')
  pdf.setTitle(heading)
  pdf.setLanguage(edition.language)

  let page = pdf.addPage([WIDTH, HEIGHT])
  let y = TOP
  function makeRoom(height: number) {
    if (y - height >= BOTTOM) return
    page = pdf.addPage([WIDTH, HEIGHT])
    y = TOP
  }
  const write = (text: string, x: number, size: number, font = plain, color = rgb(0.15, 0.15, 0.2)) =>
    page.drawText(text, { x, y, size, font, color })

  write(heading, LEFT, 24, strong)
  y -= 24
  write(
    `${planName}, ${option ? say(`avec l’option ${option}`, `with option ${option}`) : say('sans option', 'without an option')}`,
    LEFT,
    12,
  )
  y -= 18
  write(
    say(
      'La BRSS est le tarif de référence de la Sécurité sociale. Les pourcentages comprennent sa part.',
      'The BRSS is Social Security’s reference price. Percentages include its share.',
    ),
    LEFT,
    9,
  )
  y -= 20

  const ages = { adult: say('adulte', 'adult'), child: say('enfant', 'child'), all: undefined }
  let category = ''
  for (const entry of entriesOf(pen).filter(({ searchOnly }) => !searchOnly)) {
    const lines = linesOf(entry)
    const isFirst = entry.category !== category
    makeRoom((lines.length + (isFirst ? 5 : 2)) * LINE)
    if (isFirst) {
      category = entry.category
      y -= LINE
      write(category, LEFT, 15, strong, rgb(0.33, 0.33, 0.9))
      y -= 24
    }
    write(entry.title, LEFT, 10, strong)
    for (const { sub, who = 'all', title, templatedClaim } of lines) {
      const condition = [sub, ages[who], title].filter(Boolean).join(', ')
      if (condition) y -= LINE
      write(condition, LEFT, 9)
      const claim = templatedClaim ?? ''
      write(claim, Math.max(MIDDLE, RIGHT - plain.widthOfTextAtSize(claim, 10)), 10)
    }
    page.drawRectangle({ x: LEFT, y: y - 8, width: RIGHT - LEFT, height: 0.5, color: grayscale(0.8) })
    y -= 22
  }

  const footer = say('Document fictif, sans valeur', 'Sample document, not a contract')
  for (const [index, sheet] of pdf.getPages().entries()) {
    sheet.drawText(`${footer} · ${index + 1}/${pdf.getPageCount()}`, { x: LEFT, y: 36, size: 8, font: plain })
  }
  return (await pdf.save({ useObjectStreams: false })) as Bytes
}
