import type { Nodes } from 'mdast'
import { fromMarkdown } from 'mdast-util-from-markdown'
import type { ReactNode } from 'react'
import { toBlocks, type RichNode } from './tree'

interface Picture {
  url: string
  alt?: string | null
}

/** HTML in the text stays text. `drawPicture` draws what `![alt](url)` names. */
export function markdownToRichNodes(markdown: string, drawPicture: (picture: Picture) => ReactNode) {
  function convert(node: Nodes): RichNode[] {
    switch (node.type) {
      case 'text':
        // In Markdown a single line feed is a space.
        return [node.value.replaceAll('\n', ' ')]
      case 'html':
        return [node.value]
      case 'inlineCode':
      case 'code':
        return [{ type: 'code', children: [node.value] }]
      case 'break':
        return ['\n']
      case 'thematicBreak':
        return [{ type: 'rule' }]
      case 'image':
        return [{ type: 'embed', element: drawPicture(node) }]
      case 'heading':
        return [{ type: 'heading', level: node.depth, children: inside(node) }]
      case 'link':
        return [{ type: 'link', url: node.url, children: inside(node) }]
      case 'list':
        return [
          {
            type: 'list',
            ordered: Boolean(node.ordered),
            start: node.start,
            items: node.children.map(inside),
          },
        ]
      case 'paragraph':
        // A picture stands in a paragraph here, but between paragraphs in our tree.
        return toBlocks(inside(node))
      case 'strong':
      case 'emphasis':
        return [{ type: node.type, children: inside(node) }]
      case 'blockquote':
        return [{ type: 'quote', children: inside(node) }]
      default:
        return 'children' in node ? inside(node) : []
    }
  }
  const inside = (node: Extract<Nodes, { children: unknown }>) => node.children.flatMap(convert)
  return convert(fromMarkdown(markdown))
}
