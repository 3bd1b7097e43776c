import type { RichNode } from '@/shared/common-mobile/rich-text/tree'

/** Begins the address that a "navigation" tag gets: "screen:Name?{…its parameters}". */
const SCREEN_LINK = 'screen:'
const LINKED_SCREENS = ['CoverageSearch', 'CoverageItemDetails', 'TravelAssistanceScreen']

const ELEMENT = /<(\w+)([^>]*)>([\s\S]*?)<\/\1>/g
const LINE_BREAK = /<br\s*\/?>/g

const attribute = (attributes: string, name: string) =>
  attributes.match(new RegExp(`\\b${name}=(["'])(.*?)\\1`))?.[2] ?? ''

function toNodes(tag: string, attributes: string, inside: string): RichNode[] {
  if (tag === 'ul')
    return [{ type: 'list', items: [...inside.matchAll(ELEMENT)].map(([item]) => read(item)) }]
  const children = read(inside)
  if (tag === 'p') return [{ type: 'paragraph', children }]
  if (tag === 'strong' || tag === 'highlight') return [{ type: tag, children }]
  if (/^h[1-6]$/.test(tag)) return [{ type: 'heading', level: Number(tag[1]), children }]
  if (tag === 'a') return [{ type: 'link', url: attribute(attributes, 'href'), children }]
  if (tag !== 'navigation') return children
  const url = `${SCREEN_LINK}${attribute(attributes, 'screen')}?${attribute(attributes, 'params')}`
  return [{ type: 'link', url, children }]
}

function read(markup: string) {
  const nodes: RichNode[] = []
  let end = 0
  for (const match of markup.matchAll(ELEMENT)) {
    const [whole, tag = '', attributes = '', inside = ''] = match
    nodes.push(markup.slice(end, match.index), ...toNodes(tag, attributes, inside))
    end = match.index + whole.length
  }
  return [...nodes, markup.slice(end)].filter(Boolean)
}

/** Reads a paragraph of the catalogue. An unknown tag goes and its words stay. No tag may stand inside its like. */
export const readCoverageMarkup = (markup: string) => read(markup.trim().replace(LINE_BREAK, '\n'))

/** Where the address of a "navigation" tag leads. Only the cover's own screens can be linked. */
export function linkedScreen(url: string): { name: string; params?: object } | undefined {
  const name = LINKED_SCREENS.find((screen) => url.startsWith(`${SCREEN_LINK}${screen}?`))
  const json = url.slice(url.indexOf('?') + 1)
  return name ? { name, params: json ? JSON.parse(json) : undefined } : undefined
}
