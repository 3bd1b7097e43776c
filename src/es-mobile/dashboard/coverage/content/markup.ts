import type { PressOf } from '@/shared/common-mobile/rich-text/RichRun'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'

interface Element {
  tag: string
  attributes: string
  children: (Element | string)[]
}

const TAG = /<(\/?)([a-z][a-z\d-]*)((?:\s[^<>]*)?)\/?>/gi
const KNOWN_TAGS = ['p', 'strong', 'ul', 'li', 'a']
const ENTITIES = new Map(Object.entries({ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' }))

const decode = (text: string) =>
  text.replace(/&(?:#(\d{1,5})|([a-z]+));/g, (whole, code?: string, name = '') =>
    code ? String.fromCodePoint(Number(code)) : (ENTITIES.get(name) ?? whole),
  )

/** An element that is never closed ends with the one around it. A stray closing tag counts for nothing. */
function parse(markup: string) {
  const root: Element = { tag: '', attributes: '', children: [] }
  const open = [root]
  const add = (child: Element | string) => child && open.at(-1)?.children.push(child)
  const addText = (text: string) => add(decode(text.replace(/[ \t\r\n]+/g, ' ')))
  let end = 0
  for (const match of markup.matchAll(TAG)) {
    const [whole, isClosing, name = '', attributes = ''] = match
    const tag = name.toLowerCase()
    addText(markup.slice(end, match.index))
    end = match.index + whole.length
    if (tag === 'br') add('\n')
    if (!KNOWN_TAGS.includes(tag)) continue
    if (isClosing) {
      const depth = open.map((element) => element.tag).lastIndexOf(tag)
      if (depth > 0) open.length = depth
    } else {
      const element = { tag, attributes, children: [] }
      add(element)
      open.push(element)
    }
  }
  addText(markup.slice(end))
  return root.children
}

const isBlank = (child: Element | string) => typeof child === 'string' && !child.trim()

function toNode(child: Element | string): RichNode {
  if (typeof child === 'string') return child
  if (child.tag === 'ul')
    return {
      type: 'list',
      items: child.children.filter((item) => !isBlank(item)).map((item) => [toNode(item)]),
    }
  const children = child.children.map(toNode)
  if (child.tag === 'strong') return { type: 'strong', children }
  if (child.tag !== 'a') return { type: 'paragraph', children }
  const address = /\shref\s*=\s*(["'])(.*?)\1/i.exec(child.attributes)?.[2] ?? ''
  return { type: 'link', url: decode(address).trim(), children }
}

/** Reads the content's markup. Unknown tags vanish, and their text stays. */
export const renderRichText = (markup: string) => parse(markup).map(toNode)

export const pressOfLink: PressOf = (url) =>
  /^(https|tel|mailto):/i.test(url) ? () => void openLink(url) : undefined
