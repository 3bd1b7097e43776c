/*
 * Searches the TypeScript sources for emoji and reports each glyph that the list of pictures
 * lacks, with its file.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { emoji } from './emoji'

/**
 * Glyphs joined by U+200D match as one, so a joined emoji needs an entry of its own.
 */
const EMOJI = /\p{Extended_Pictographic}\uFE0F?(?:\u200D\p{Extended_Pictographic}\uFE0F?)*/gu
/**
 * U+FE0F only asks for the coloured form, so both spellings count as the same emoji.
 */
const bare = (glyph: string) => glyph.replaceAll('\uFE0F', '')

// A device whose font lacks an emoji draws an empty box.
test('every emoji that the app or the sample data name has a picture', () => {
  const drawn = new Set(emoji.map(bare))
  const missing = ['src', 'local-server']
    .flatMap((root) =>
      readdirSync(root, { recursive: true, encoding: 'utf8' }).map((file) => join(root, file)),
    )
    .filter((file) => /\.tsx?$/.test(file) && !/\.(test|generated)\./.test(file))
    .flatMap((file) =>
      (readFileSync(file, 'utf8').match(EMOJI) ?? [])
        .filter((glyph) => !drawn.has(bare(glyph)))
        .map((glyph) => `${glyph} in ${file}`),
    )
  expect(missing).toEqual([])
})
