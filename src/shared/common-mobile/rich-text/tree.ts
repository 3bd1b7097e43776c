import type { ReactNode } from 'react'

/** A run of a sentence. A line feed in a string breaks the line. */
export type InlineNode =
  | string
  | { type: 'strong' | 'emphasis' | 'highlight' | 'strike' | 'code'; children: RichNode[] }
  | { type: 'link'; url: string; children: RichNode[] }
  | { type: 'emoji'; name: string }

export type BlockNode =
  | { type: 'paragraph' | 'quote'; children: RichNode[] }
  | { type: 'heading'; level: number; children: RichNode[] }
  /** A picture between two steps makes two lists of them, and the second goes on from its `start`. */
  | { type: 'list'; ordered?: boolean; start?: number | null; items: RichNode[][] }
  | { type: 'table'; hasHeader?: boolean; rows: RichNode[][][] }
  | { type: 'rule' }
  /** What only its source knows how to draw: a picture, a video, a card. */
  | { type: 'embed'; element: ReactNode }

/** Every format of text that comes from outside is turned into these. Any node may stand in any other. */
export type RichNode = InlineNode | BlockNode

const BLOCKS = ['paragraph', 'quote', 'heading', 'list', 'table', 'rule', 'embed']

const isBlock = (node: RichNode): node is BlockNode => typeof node !== 'string' && BLOCKS.includes(node.type)

const isBlank = (node: RichNode) => typeof node === 'string' && !node.trim()

/** Each run between blocks becomes a paragraph. Paragraphs that would show nothing go. */
export function toBlocks(nodes: RichNode[]) {
  const blocks: BlockNode[] = []
  let run: RichNode[] | undefined
  for (const node of nodes) {
    if (isBlock(node)) {
      blocks.push(node)
      run = undefined
    } else if (run) {
      run.push(node)
    } else {
      run = [node]
      blocks.push({ type: 'paragraph', children: run })
    }
  }
  return blocks.filter((block) => block.type !== 'paragraph' || !block.children.every(isBlank))
}

/** What stands before an item. */
export const markOf = ({ ordered, start }: Extract<BlockNode, { type: 'list' }>, index: number) =>
  ordered ? `${(start ?? 1) + index}.` : '•'

function linesOf(block: BlockNode): RichNode[][] {
  switch (block.type) {
    case 'list':
      return block.items.map((item, index) => [`${markOf(block, index)} `, ...toRun(item)])
    case 'table':
      return block.rows.map((cells) => cells.flatMap((cell) => [' · ', ...toRun(cell)]).slice(1))
    case 'rule':
    case 'embed':
      return []
    default:
      return [block.children]
  }
}

/** For a place that holds only text: each block gets lines of its own. */
export function toRun(nodes: RichNode[]): InlineNode[] {
  if (nodes.every((node): node is InlineNode => !isBlock(node))) return nodes
  return toBlocks(nodes)
    .flatMap(linesOf)
    .flatMap((line) => ['\n', ...toRun(line)])
    .slice(1)
}
