// Writes the design system's icon paths and emoji pictures, and the covers of the health tab's cards. After a
// change in pictures/, run:
//   npx tsx scripts/draw-pictures.ts
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { berriesWithCoins, cards } from './pictures/cards'
import { emoji, illustrations } from './pictures/emoji'
import { firstIcons, icons, tabIcons, type IconName } from './pictures/icons'

const header = '// Written by scripts/draw-pictures.ts.\n'
const read = (file: string) => readFileSync(`node_modules/${file}`, 'utf8')
const write = (file: string, text: string) => writeFileSync(`src/design-system/${file}`, text)
/**
 * Each value goes in as code, without quotes of its own, so callers must pass finished code: JSON
 * text or a `require` call. Only the keys are quoted here.
 */
const record = (entries: [key: string, code: string][]) =>
  `{\n${entries.map(([key, code]) => `  ${JSON.stringify(key)}: ${code},\n`).join('')}}`

/**
 * The regular weight has no suffix in its file name, while the others repeat the weight:
 * `bold/heart-bold.svg`.
 */
function phosphor(glyph: string, weight = 'regular') {
  const svg = read(
    `@phosphor-icons/core/assets/${weight}/${glyph}${weight === 'regular' ? '' : `-${weight}`}.svg`,
  )
  // The last path in the file becomes the line and the one before it the tint. A file with a
  // single path leaves `tint` undefined, and `JSON.stringify` later drops the key.
  const [line, tint] = [...svg.matchAll(/ d="([^"]+)"/g)].map(([, path]) => path).reverse()
  if (!line) throw new Error(`"${glyph}" has no path`)
  return { line, tint }
}

/** Shrinks a path into the middle of the canvas. A glyph and its mark are then one path, with one gradient. */
function asMark(path: string, shiftDown: number) {
  const scale = 0.42
  // This margin keeps the centre of a 256-unit canvas in place: 128 × 0.58 = 74.24, and 128 × 0.42
  // + 74.24 = 128 again.
  const margin = 128 * (1 - scale)
  return path.replace(/([a-z])([^a-z]*)/gi, (_, command: string, values: string) => {
    // What each number of the command is: x, y, a radius, or a flag
    const kinds = { H: 'x', V: 'y', A: 'rr---xy' }[command.toUpperCase()] ?? 'xy'
    // Capital commands hold absolute positions, so they are scaled and moved; small ones hold
    // distances and are only scaled. With a `shiftDown` of 18, `M128,128` becomes `M128,146`.
    const shifts: Record<string, number> = /[A-Z]/.test(command) ? { x: margin, y: margin + shiftDown } : {}
    // Numbers in a path may touch each other, so they are matched and not split at spaces:
    // `1.5.5-2` gives 1.5, .5 and -2.
    const numbers = (values.match(/-?(\d+\.?\d*|\.\d+)/g) ?? []).map((value, index) => {
      // The pattern starts over when one command carries several sets of values. In an arc, values
      // 0 and 1 are radii, which scale but don't move, and 2 to 4 are the rotation and two flags,
      // which must stay as they are.
      const kind = kinds.charAt(index % kinds.length)
      return kind === '-' ? value : Number((Number(value) * scale + (shifts[kind] ?? 0)).toFixed(2))
    })
    return command + numbers.join(',')
  })
}

/**
 * A recipe reads `glyph:weight+mark`, with the weight and the mark optional. `file:bold+heart`
 * would give a bold file with a small filled heart, moved down by 18. A forced weight wins over
 * the recipe's, but the mark keeps its own.
 */
function drawIcon(recipe: string, forcedWeight?: string) {
  const [base = '', mark] = recipe.split('+')
  const [glyph = '', weight] = base.split(':')
  const drawing = phosphor(glyph, forcedWeight ?? weight)
  if (mark) {
    const shiftDown = { file: 18, book: -16, monitor: -16 }[glyph] ?? 0
    drawing.line += asMark(phosphor(mark, mark === 'heart' ? 'fill' : 'bold').line, shiftDown)
  }
  return JSON.stringify(drawing)
}

function drawIcons() {
  const names = Object.keys(icons) as IconName[]
  const draw = (some: IconName[], weight?: string) =>
    record(some.map((name) => [name, drawIcon(icons[name], weight)]))
  const tabGlyphs = draw(tabIcons, 'duotone')
  write(
    'icon/glyphs.generated.ts',
    `${header}export const glyphs = ${draw(firstIcons)}\n\nexport const tabGlyphs = ${tabGlyphs}\n`,
  )
  // A name in `icons` that `firstIcons` lacks lands here. The glyphs and the list of names are
  // made from the same array, so they can't drift apart.
  const laterNames = names.filter((name) => !firstIcons.includes(name))
  write('icon/laterGlyphs.generated.ts', `${header}export const laterGlyphs = ${draw(laterNames)}\n`)
  write('icon/laterNames.generated.ts', `${header}export const laterNames = ${JSON.stringify(laterNames)}\n`)
  write(
    'icon/LICENCE',
    `The icons' paths come from Phosphor Icons.\n\n${read('@phosphor-icons/core/LICENSE')}`,
  )
}

interface PictureSet {
  icons: Record<string, { body: string }>
  aliases: Record<string, { parent: string; hFlip?: boolean }>
}

/**
 * Follows an alias one step to its parent. A flipped alias is mirrored within the 32-unit canvas:
 * x = 4 moves to 32 - 4 = 28.
 */
function bodyOf(set: PictureSet, name: string) {
  const alias = set.aliases[name]
  const body = set.icons[alias?.parent ?? name]?.body
  return alias?.hFlip ? `<g transform="matrix(-1 0 0 1 32 0)">${body}</g>` : body
}

function drawEmoji() {
  const names: Record<string, { slug: string }> = JSON.parse(read('unicode-emoji-json/data-by-emoji.json'))
  const files: Record<string, string> = JSON.parse(read('@iconify-json/fluent-emoji-flat/chars.json'))
  const set: PictureSet = JSON.parse(read('@iconify-json/fluent-emoji-flat/icons.json'))
  const glyphs = new Map(Object.entries(names).map(([glyph, { slug }]) => [slug, glyph]))
  const bare = (glyph: string) => glyph.replaceAll('\uFE0F', '')

  function drawPicture(glyph: string) {
    // `Array.from` splits by code point, so a surrogate pair stays whole. A man with a laptop
    // gives `1f468-200d-1f4bb`, and a short code is padded: `a9` becomes `00a9`.
    const codes = Array.from(bare(glyph), (char) => char.codePointAt(0)?.toString(16).padStart(4, '0'))
    const candidates = [names[glyph]?.slug.replaceAll('_', '-'), files[codes.join('-')]]
    // The name made from the slug goes first, and the table of code points helps out where that
    // name has no picture.
    const file = candidates.find((name) => name && bodyOf(set, name)) ?? ''
    const body = bodyOf(set, file)
    if (!body) throw new Error(`No picture for "${glyph}"`)
    write(
      `pictures/emoji/${file}.svg`,
      `<svg xmlns="http://www.w3.org/2000/svg" width="32" height="32" viewBox="0 0 32 32">${body}</svg>\n`,
    )
    // The path is relative to `pictures/`, where the generated table lies.
    return `require('./emoji/${file}.svg')`
  }

  // The folder is emptied before `drawPicture` writes into it, so a picture that is no longer
  // listed doesn't stay behind. The licence lies in the same folder and has to be written after
  // this.
  rmSync('src/design-system/pictures/emoji', { recursive: true, force: true })
  mkdirSync('src/design-system/pictures/emoji')
  const pictures = record([
    ...emoji.map((glyph): [string, string] => [bare(glyph), drawPicture(glyph)]),
    ...Object.entries(illustrations).map(([name, slug]): [string, string] => [
      name,
      drawPicture(glyphs.get(slug) ?? slug),
    ]),
  ])
  // These glyphs keep their variation selectors, but the keys of `pictures` have lost theirs. A
  // glyph found by its short name must be stripped before it can serve as a key there.
  const shortNames = record([...glyphs].map(([slug, glyph]) => [slug, JSON.stringify(glyph)]))
  write(
    'pictures/emojiTable.generated.ts',
    `${header}/** By glyph, without variation selectors, or by the name of an illustration. */\n` +
      `export const pictures: Record<string, number> = ${pictures}\n\n` +
      `export const shortNames: Record<string, string> = ${shortNames}\n`,
  )

  // The pictures' package names its licence, MIT, but doesn't ship the text.
  const namesLicence = read('unicode-emoji-json/LICENSE')
  const picturesLicence = namesLicence.replace(/^Copyright.*$/m, 'Copyright (c) Microsoft Corporation.')
  write(
    'pictures/emoji/LICENCE',
    `The pictures come from Fluent Emoji Flat.\n\n${picturesLicence}\n` +
      `The short names come from unicode-emoji-json.\n\n${namesLicence}`,
  )
}

function drawCards() {
  for (const [name, picture] of Object.entries(cards))
    writeFileSync(`src/fr-mobile/dashboard/health/for-you/images/${name}.svg`, picture)
  writeFileSync('src/fr-mobile/dashboard/shop/products/berries-with-coins.svg', berriesWithCoins)
}

drawIcons()
drawEmoji()
drawCards()
