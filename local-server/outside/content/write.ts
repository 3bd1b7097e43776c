/*
 * Makes the pen, a set of functions bound to a list of languages and a page address, with which
 * sample records write their texts, media, colours and tags. Texts go through say, which takes the
 * first listed language that has the text and, in French, puts non-breaking spaces around
 * punctuation. Media addresses are built from the page's origin.
 */
import type { Document } from 'datocms-structured-text-utils'
import type {
  ContentColor,
  ContentFile,
  ContentFilterTag,
  ContentImage,
  ContentVideo,
} from '../../../src/api-sdk/content/values'
import type { StandaloneVideoRecord } from '../../../src/api-sdk/content/exercises'

export type ContentLanguage = 'fr' | 'en' | 'nl' | 'es'

/** A text in French and English. What Belgium and Spain read has their languages too. */
export type Texts = { fr: string; en: string } & Partial<Record<ContentLanguage, string>>

/**
 * The order of the keys counts: filterTags derives each tag's position from it.
 */
const tags = {
  stress: { id: '168326768', category: 'mind', fr: 'Stress', en: 'Stress', nl: 'Stress', es: 'Estrés' },
  sleep: { id: '168326751', category: 'mind', fr: 'Sommeil', en: 'Sleep', nl: 'Slaap', es: 'Sueño' },
  back: { id: 'tag-back', category: 'body', fr: 'Dos', en: 'Back', nl: 'Rug', es: 'Espalda' },
}
export type Tag = keyof typeof tags

/** What every sample record needs to write itself in the first of the languages that it knows. */
export function writeIn(languages: readonly ContentLanguage[], page: URL) {
  // Only subtitles use this single language; say tries the whole list. For ['nl', 'en'], a text
  // without Dutch falls back to English, but a film subtitled in French and English gets null as
  // its current subtitles.
  const [language = 'fr'] = languages
  // The leading slash drops the page's own path and keeps its origin.
  const media = new URL('/outside/media/', page).href
  const say = (texts: Texts) => {
    const known = languages.find((one) => texts[one] !== undefined)
    const text = (known && texts[known]) ?? ''
    return known === 'fr' ? text.replace(/ (?=[:;?!€%»])|(?<=«) /g, '\u00a0') : text
  }

  const picture = (name: string, width = 720, height = 480): ContentImage => ({
    url: `${media}${name}.svg`,
    filename: `${name}.svg`,
    md5: name,
    blurhash: 'LKO2?U%2Tw=w]~RBVZRi};RPxuwH',
    width,
    height,
    focalPoint: { x: 0.5, y: 0.5 },
  })

  /** The length is what lists show: every film lasts twenty seconds. */
  const video = (name: string, seconds: number, still = 'film'): ContentVideo => ({
    blurhash: 'L35;.;t7D%Rj00ay%Mof~qayIUj[',
    width: 640,
    height: 360,
    video: {
      duration: seconds,
      streamingUrl: `${media}${name}.mp4`,
      thumbnailUrl: `${media}${still}.svg`,
    },
  })

  const subtitles = (name: string, locales: readonly ContentLanguage[]) => ({
    subtitles: locales.includes(language) ? { url: `${media}${name}.${language}.vtt` } : null,
    _allSubtitlesLocales: locales.map((locale) => ({
      locale,
      value: { url: `${media}${name}.${locale}.vtt` },
    })),
  })

  const file = (name: string): ContentFile => ({ url: `${media}${name}`, filename: name, md5: name })
  // The url comes after the spread to replace the plain one, so the length is in the address but
  // not in filename or md5.
  const music = (name: string, seconds: number) => ({
    ...file(`${name}.wav`),
    url: `${media}${name}.wav?seconds=${seconds}`,
  })

  /** Sounds must come from a host with a dot in its name, as the app refuses others. */
  const sound = (name: string, seconds: number) => {
    const url = new URL(`/outside/media/${name}.wav?seconds=${seconds}`, page)
    // Changes the host alone; scheme, port and query stay as they were.
    url.hostname = 'media.localhost'
    return { url: url.href }
  }

  const color = (hex: string): ContentColor => {
    // Reads pairs of hex digits, so "#ff8000" gives 255, 128 and 0. Write six digits: a short
    // "#fff" holds one pair and would leave green and blue at 0.
    const [red = 0, green = 0, blue = 0] = hex.match(/[\da-f]{2}/gi)?.map((pair) => parseInt(pair, 16)) ?? []
    return { alpha: 255, red, green, blue, hex }
  }

  const filterTags = (...names: Tag[]): ContentFilterTag[] =>
    names.map((slug) => {
      // Taking out id and category leaves just the languages, which is what say expects.
      const { id, category, ...texts } = tags[slug]
      // Counts from 1 in the order of the table, whatever order was asked for: back is 3.
      return { id, slug, category, label: say(texts), position: Object.keys(tags).indexOf(slug) + 1 }
    })

  /** A video with subtitles in French and English. */
  const film = (
    id: string,
    title: Texts,
    seconds: number,
    still: string,
    ...tagNames: Tag[]
  ): StandaloneVideoRecord => ({
    __typename: 'StandaloneVideoRecord',
    id,
    title: say(title),
    duration: null,
    extraInfo: null,
    contentType: null,
    filterTags: filterTags(...tagNames),
    coverPicture: picture(still),
    source: video(id, seconds, still),
    ...subtitles(id, ['fr', 'en']),
  })

  /** Paragraphs. One that begins with "## " is a heading, with "> " a quotation, and with "- " a list. */
  const rich = (texts: Texts) => {
    const span = (value: string) => ({ type: 'span' as const, value })
    const paragraph = (text: string) => ({ type: 'paragraph' as const, children: [span(text)] })
    // Blocks are parted by a blank line, and the prefix of a block decides its kind.
    const children: Document['document']['children'] = say(texts)
      .split('\n\n')
      .map((block) => {
        if (block.startsWith('## ')) return { type: 'heading', level: 2, children: [span(block.slice(3))] }
        if (block.startsWith('> ')) return { type: 'blockquote', children: [paragraph(block.slice(2))] }
        if (!block.startsWith('- ')) return paragraph(block)
        // Cuts two characters off each line, so every line of a list needs its own "- ".
        const items = block.split('\n').map((line) => paragraph(line.slice(2)))
        return {
          type: 'list',
          style: 'bulleted',
          children: items.map((item) => ({ type: 'listItem', children: [item] })),
        }
      })
    return {
      value: { schema: 'dast' as const, document: { type: 'root' as const, children } },
    }
  }

  return { say, picture, video, subtitles, film, file, music, sound, color, filterTags, rich }
}
/**
 * Inferred from the returned object, so a function added there reaches the type by itself.
 */
export type Pen = ReturnType<typeof writeIn>
