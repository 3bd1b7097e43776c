import type { Node } from 'datocms-structured-text-utils'
import type { ReactNode } from 'react'
import type { ContentBlockRef, StructuredTextValue } from '@/api-sdk/content/structuredText'
import { RichBlocks, type RichLook } from '@/shared/common-mobile/rich-text/RichBlocks'
import type { RichNode } from '@/shared/common-mobile/rich-text/tree'

type Whole<Block> = StructuredTextValue<Block>

interface Props<Block> extends RichLook {
  /** The whole field, or only its `value`. */
  data: Whole<Block> | Whole<Block>['value']
  /** Draws a record that stands between the paragraphs, or nothing. */
  renderBlock?(block: { record: Block }): ReactNode
}

const MARKS = {
  strong: 'strong',
  emphasis: 'emphasis',
  highlight: 'highlight',
  strikethrough: 'strike',
  code: 'code',
} as const

const mark = (name: string, children: RichNode[]): RichNode[] => {
  const type = MARKS[name as keyof typeof MARKS]
  return type ? [{ type, children }] : children
}

/** Rich text of the content service. Its links open pages, mails, calls and the app's own links. */
export function StructuredText<Block extends { id: string } = ContentBlockRef>({
  data,
  renderBlock,
  ...look
}: Props<Block>) {
  const text = 'document' in data ? { value: data } : data
  const blocks = 'blocks' in text ? (text.blocks ?? []) : []
  const inside = (children: Node[]) => children.flatMap(toRich)

  function toRich(node: Node): RichNode[] {
    switch (node.type) {
      case 'span':
        return (node.marks ?? []).reduce<RichNode[]>((run, name) => mark(name, run), [node.value])
      case 'link':
        return [{ type: 'link', url: node.url, children: inside(node.children) }]
      case 'paragraph':
        return [{ type: 'paragraph', children: inside(node.children) }]
      case 'heading':
        return [{ type: 'heading', level: node.level, children: inside(node.children) }]
      case 'blockquote':
        return [{ type: 'quote', children: inside(node.children) }]
      case 'list':
        return [
          {
            type: 'list',
            ordered: node.style === 'numbered',
            items: node.children.map((item) => inside(item.children)),
          },
        ]
      case 'code':
        return [{ type: 'code', children: [node.code] }]
      case 'thematicBreak':
        return [{ type: 'rule' }]
      case 'block': {
        const record = blocks.find(({ id }) => id === node.item)
        const element = record && renderBlock?.({ record })
        return element ? [{ type: 'embed', element }] : []
      }
      default:
        // A link to another record has no page of its own here: its words stay.
        return 'children' in node ? inside(node.children) : []
    }
  }

  return <RichBlocks {...look} nodes={inside(text.value.document.children)} />
}
