import { isRecord } from '@/foundation/isRecord'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'

/** A text with paragraphs, headings, lists and links, as the storefront stores it. */
export interface RichTextNode {
  type: string
  children?: RichTextNode[]
  value?: string
  bold?: boolean
  italic?: boolean
  /** Of a heading. */
  level?: number
  /** Of a list. */
  listType?: string
  /** Of a link. */
  url?: string
}

/** Whether a value parsed from JSON is such a document. */
export const isRichText = (value: unknown): value is RichTextNode =>
  isRecord(value) && value.type === 'root' && Array.isArray(value.children)

/** Nothing for a plain text. */
export function parseRichText(text: string) {
  try {
    const value: unknown = JSON.parse(text)
    return isRichText(value) ? value : undefined
  } catch {
    return undefined
  }
}

/** Its plain texts, in reading order. */
export const extractText = (node: RichTextNode): string[] => [
  ...(node.value ? [node.value] : []),
  ...(node.children ?? []).flatMap(extractText),
]

/** As the app draws it. A node of a type that we don't know leaves what it holds. */
export function toRichNodes(node: RichTextNode): RichNode[] {
  const inside = ({ children = [] }: RichTextNode) => children.flatMap(toRichNodes)
  switch (node.type) {
    case 'text': {
      const words: RichNode = node.value ?? ''
      const leaning: RichNode = node.italic ? { type: 'emphasis', children: [words] } : words
      return [node.bold ? { type: 'strong', children: [leaning] } : leaning]
    }
    case 'paragraph':
      return [{ type: 'paragraph', children: inside(node) }]
    case 'heading':
      return [{ type: 'heading', level: node.level ?? 2, children: inside(node) }]
    case 'list':
      return [
        { type: 'list', ordered: node.listType === 'ordered', items: (node.children ?? []).map(inside) },
      ]
    case 'link':
      return [{ type: 'link', url: node.url ?? '', children: inside(node) }]
    default:
      return inside(node)
  }
}
