import { LinkifyIt } from 'linkify-it'
import { APP_SCHEMES } from '@/platform/linkInbox'
import { MARKDOWN_LINK_PATTERN, PLAIN_LINK_PATTERN } from './linkPatterns'

/** A run of a message's text. With `url`, it can be pressed. */
export interface Piece {
  text: string
  url?: string
}

interface Found extends Piece {
  start: number
  end: number
}

const appSchemes: string[] = Object.values(APP_SCHEMES)
/** Anybody can write a link, so only these open. */
const SAFE_SCHEMES = ['https', 'http', 'mailto', 'tel', ...appSchemes]
const schemeOf = (url: string) => url.slice(0, Math.max(0, url.indexOf(':'))).toLowerCase()

// With a country code or a leading zero, and long enough to be no date, dose or measure.
const PHONE = /(?<![\w.,/+-])(?:\+[1-9]\d{0,2}[ .-]?|0)[1-9](?:[ .-]?\d){7,9}(?!\w|:\d)/g

const linkify = new LinkifyIt({ fuzzyLink: true, fuzzyEmail: true })

const matches = (text: string, pattern: RegExp, read: (match: RegExpExecArray) => Piece): Found[] =>
  [...text.matchAll(pattern)].map((match) => ({
    ...read(match),
    start: match.index,
    end: match.index + match[0].length,
  }))

const markdownLinks = (text: string) =>
  matches(text, MARKDOWN_LINK_PATTERN, ([, label = '', url]) => ({ text: label, url }))

const appLinks = (text: string) =>
  matches(text, new RegExp(PLAIN_LINK_PATTERN, 'gi'), ([url]) => ({ text: url, url })).filter((link) =>
    appSchemes.includes(schemeOf(link.text)),
  )

// Without a scheme only "www." makes a link: "j'ai mal.de plus" is none.
const webLinks = (text: string): Found[] =>
  (linkify.match(text) ?? [])
    .filter(({ schema, raw }) => schema || /^www\./i.test(raw))
    .map(({ schema, raw, url, index, lastIndex }) => ({
      text: raw,
      url: schema ? url : `https://${raw}`,
      start: index,
      end: lastIndex,
    }))

const phoneNumbers = (text: string) =>
  matches(text, PHONE, ([number]) => ({ text: number, url: `tel:${number.replace(/[^\d+]/g, '')}` }))

/** Cuts a text at its links, mail addresses and phone numbers. A link that isn't safe stays as it was written. */
export function splitByLinks(text: string): Piece[] {
  // Most messages hold none of these, and a long conversation is drawn while it scrolls.
  if (!/[:@]\S|www\.|\d\d/i.test(text)) return [{ text }]
  const found = [markdownLinks, appLinks, webLinks, phoneNumbers].flatMap((find) => find(text))
  const pieces: Piece[] = []
  let done = 0
  for (const { start, end, text: label, url = '' } of found.sort((a, b) => a.start - b.start)) {
    const scheme = schemeOf(url)
    if (start < done || !SAFE_SCHEMES.includes(scheme)) continue
    pieces.push({ text: text.slice(done, start) }, { text: label, url: scheme + url.slice(scheme.length) })
    done = end
  }
  return [...pieces, { text: text.slice(done) }].filter((piece) => piece.text)
}
