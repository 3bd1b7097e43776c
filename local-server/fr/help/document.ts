import type { LinkType } from '../../outside/contentful'

export const link = (id: string, linkType: LinkType = 'Entry') => ({ sys: { type: 'Link', linkType, id } })

const node = (nodeType: string, content: object[], data = {}) => ({ nodeType, data, content })
const text = (value: string, ...marks: string[]) => ({
  nodeType: 'text',
  value,
  marks: marks.map((type) => ({ type })),
  data: {},
})

/**
 * The capturing group makes `split` keep the marked pieces: "a **b** c" gives "a ", "**b**" and "
 * c". A line that starts with a mark yields an empty text node first.
 */
const inlines = (line: string) =>
  line.split(/(\*\*.+?\*\*|\[.+?\]\(.+?\))/).map((piece) => {
    const [, label, uri] = /^\[(.+)\]\((.+)\)$/.exec(piece) ?? []
    if (label) return node('hyperlink', [text(label)], { uri })
    return piece.startsWith('**') ? text(piece.slice(2, -2), 'bold') : text(piece)
  })

/** A rich-text document from lines of text: "# " heading, "- " and "1. " lists, "> " quote, "! " asset. */
export function toDocument(source: string) {
  const blocks: ReturnType<typeof node>[] = []
  // Swallows blank lines and indentation too, so bodies can be indented like the code around them.
  for (const line of source.trim().split(/\n\s*/)) {
    const [, sign, words = ''] = /^(?:([#>!-]|\d\.) )?(.*)$/.exec(line) ?? []
    const paragraph = node('paragraph', inlines(words))
    if (!sign) blocks.push(paragraph)
    else if (sign === '#') blocks.push(node('heading-2', inlines(words)))
    else if (sign === '>') blocks.push(node('blockquote', [paragraph]))
    else if (sign === '!') blocks.push(node('embedded-asset-block', [], { target: link(words, 'Asset') }))
    else {
      const list = sign === '-' ? 'unordered-list' : 'ordered-list'
      // Neighbouring items of one kind share a list; any other block in between makes the next
      // item open a new one.
      if (blocks.at(-1)?.nodeType !== list) blocks.push(node(list, []))
      blocks.at(-1)?.content.push(node('list-item', [paragraph]))
    }
  }
  return node('document', blocks)
}
