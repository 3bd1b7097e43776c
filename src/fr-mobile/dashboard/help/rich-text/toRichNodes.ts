import type { ReactNode } from 'react'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'
import type { Asset } from '../content'
import { fileAddress } from '../helpSpace'

/** A node of the content service's rich text. It comes from outside, so nothing in it is sure. */
export interface DocumentNode {
  nodeType?: unknown
  value?: unknown
  marks?: unknown
  content?: unknown
  data?: { uri?: unknown; target?: unknown } | null
}

/** Draws an embedded asset or entry, or gives nothing. */
type Embed = (node: DocumentNode) => ReactNode

const MARKS = new Map<unknown, 'strong' | 'emphasis' | 'highlight' | 'strike' | 'code'>([
  ['bold', 'strong'],
  ['italic', 'emphasis'],
  ['underline', 'highlight'],
  ['strikethrough', 'strike'],
  ['code', 'code'],
])

/** No writer nests deeper, and a phone's stack would not bear much more. */
const MAX_DEPTH = 20

const listOf = <Item = DocumentNode>(value: unknown): Item[] =>
  Array.isArray(value) ? value.filter(Boolean) : []

function textOf({ value, marks }: DocumentNode) {
  return listOf<{ type?: unknown }>(marks).reduce<RichNode>(
    (inner, mark) => {
      const type = MARKS.get(mark.type)
      return type ? { type, children: [inner] } : inner
    },
    typeof value === 'string' ? value : '',
  )
}

/** A node of a type that we don't know leaves what it holds. */
export function toRichNodes(node: DocumentNode | null | undefined, embed: Embed, depth = 0): RichNode[] {
  if (!node || depth > MAX_DEPTH) return []
  const convert = (child: DocumentNode) => toRichNodes(child, embed, depth + 1)
  const inside = (parent: DocumentNode) => listOf(parent.content).flatMap(convert)
  const type = typeof node.nodeType === 'string' ? node.nodeType : ''
  const parts = listOf(node.content)

  if (/^heading-[1-6]$/.test(type))
    return [{ type: 'heading', level: Number(type.at(-1)), children: inside(node) }]
  switch (type) {
    case 'text':
      return [textOf(node)]
    case 'paragraph':
      return [{ type: 'paragraph', children: inside(node) }]
    case 'blockquote':
      return [{ type: 'quote', children: inside(node) }]
    case 'ordered-list':
    case 'unordered-list':
      return [{ type: 'list', ordered: type === 'ordered-list', items: parts.map(convert) }]
    case 'table': {
      const rows = parts.map((row) => listOf(row.content))
      const hasHeader = rows[0]?.every((cell) => cell.nodeType === 'table-header-cell')
      return [{ type: 'table', hasHeader, rows: rows.map((cells) => cells.map(convert)) }]
    }
    case 'hr':
      return [{ type: 'rule' }]
    case 'hyperlink':
      return typeof node.data?.uri === 'string'
        ? [{ type: 'link', url: node.data.uri, children: inside(node) }]
        : inside(node)
    case 'asset-hyperlink': {
      // A form to fill in, for example.
      const url = fileAddress((node.data?.target as Asset | undefined)?.fields?.file)
      return url ? [{ type: 'link', url, children: inside(node) }] : inside(node)
    }
    case 'embedded-asset-block':
    case 'embedded-entry-block': {
      const element = embed(node)
      return element ? [{ type: 'embed', element }] : []
    }
    default:
      return inside(node)
  }
}
