import type { Piece } from './textLinks'

export interface LinkPreview {
  title?: string
  host: string
  image?: string
}

const LONGEST = 70
const ENTITIES: Record<string, string> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: ' ' }

const cut = (text: string) => (text.length > LONGEST ? `${text.slice(0, LONGEST)}...` : text)

function character(entity: string, hex?: string, digits?: string, name?: string) {
  if (name) return Object.hasOwn(ENTITIES, name) ? ENTITIES[name]! : entity
  return String.fromCodePoint(parseInt(digits ?? '', hex ? 16 : 10) || 32)
}

const plain = (html?: string) =>
  html
    ?.replace(/&(?:#(x)?([\da-f]{1,5})|(\w+));/gi, character)
    .replace(/\s+/g, ' ')
    .trim()

function metaOf(html: string) {
  const meta = new Map<string | undefined, string | undefined>()
  for (const [tag] of html.matchAll(/<meta\s[^<>]{0,2000}>/gi)) {
    const name = /\s(?:property|name)=["']([^"']+)/i.exec(tag)?.[1]
    meta.set(name?.toLowerCase(), plain(/\scontent=(["'])(.*?)\1/is.exec(tag)?.[2]))
  }
  return meta
}

/** What a page says of itself; nothing when it has neither words nor a picture. */
export function readLinkPreview(link: string, html: string): LinkPreview | undefined {
  const meta = metaOf(html)
  const ownTitle = plain(/<title[^<>]{0,200}>([^<]*)/i.exec(html)?.[1])
  const title = meta.get('og:title') || ownTitle || meta.get('og:description') || meta.get('description')
  const image = meta.get('og:image')?.match(/^https:\/\/.+/)?.[0]
  if (!title && !image) return undefined
  return { title: title && cut(title), host: cut(link.replace(/^\w+:\/\/|[/?#].*/g, '')), image }
}

/** The card stands for a bare link that ends the text. */
export function withoutTrailingLink(pieces: Piece[], link: string): Piece[] {
  const last = pieces.at(-1)
  if (last?.url !== link || !link.toLowerCase().endsWith(last.text.toLowerCase())) return pieces
  return pieces
    .slice(0, -1)
    .map((piece, index) => (index === pieces.length - 2 ? { ...piece, text: piece.text.trimEnd() } : piece))
    .filter(({ text }) => text)
}
