/*
 * Turns a tree of rich text into components. `toBlocks` makes blocks of the nodes, `Block` draws
 * each by its type, and `RichRun` draws the text inside paragraphs and headings. Quotes, list
 * items and table cells hold nodes of their own, so they go through `RichBlocks` again with the
 * same look.
 */
import { Box, Divider, Heading, HStack, Paragraph, VStack, type ParagraphProps } from '@/design-system'
import { RichRun, type PressOf } from './RichRun'
import { markOf, toBlocks, type BlockNode, type RichNode } from './tree'

export interface RichLook extends Pick<ParagraphProps, 'size' | 'color' | 'weight' | 'textAlign'> {
  /**
   * Handed down through each nested level to `RichRun`.
   */
  pressOf?: PressOf
}

/** Rich text as blocks, one under the other. It has no outer margins. */
export function RichBlocks({ nodes, ...look }: RichLook & { nodes: RichNode[] }) {
  return (
    <VStack gap="$px12" sx={{ flexShrink: 1, minWidth: 0, alignSelf: 'stretch' }}>
      {toBlocks(nodes).map((block, index) => (
        <Block key={index} block={block} look={look} />
      ))}
    </VStack>
  )
}

function Block({ block, look }: { block: BlockNode; look: RichLook }) {
  // The defaults are filled in here and not in `look`, which is passed on as it came; nested
  // blocks fill them in for themselves.
  const { pressOf, size = 'size16', color, weight = 'regular', textAlign } = look
  const text = { size, color, weight, textAlign }
  switch (block.type) {
    case 'paragraph':
      return (
        <Paragraph {...text} sx={{ marginBottom: 0 }}>
          <RichRun nodes={block.children} pressOf={pressOf} />
        </Paragraph>
      )
    // Headings keep their own size, colour and weight and take only `pressOf` from the look.
    case 'heading':
      return (
        // The screen's title is the first level, and writers skip levels.
        <Heading
          variant={block.level === 1 ? 'md' : block.level <= 3 ? 'sm' : 'xs'}
          marginBottom={0}
          sx={{ marginTop: '$px8' }}
        >
          <RichRun nodes={block.children} pressOf={pressOf} />
        </Heading>
      )
    case 'quote':
      return (
        <Box sx={{ borderLeftWidth: 2, borderColor: 'grey200', paddingLeft: '$px12' }}>
          <RichBlocks nodes={block.children} {...look} />
        </Box>
      )
    // Bullets are hidden from screen readers, while the marks of an ordered list are read out. The
    // mark doesn't shrink, so a long item wraps beside it.
    case 'list':
      return (
        <VStack role="list" gap="$px4">
          {block.items.map((item, index) => (
            <HStack key={index} role="listitem" gap="$px8">
              <Paragraph
                {...text}
                aria-hidden={!block.ordered}
                sx={{ width: 'auto', flexShrink: 0, marginBottom: 0, fontVariant: ['tabular-nums'] }}
              >
                {markOf(block, index)}
              </Paragraph>
              <RichBlocks nodes={item} {...look} />
            </HStack>
          ))}
        </VStack>
      )
    case 'table':
      return <Rows table={block} look={look} />
    case 'rule':
      return <Divider />
    case 'embed':
      return block.element
  }
}

/**
 * Cells share a row's width equally, so columns line up only if the rows have the same number of
 * cells. `size` and `weight` come after the spread look and so override it; colour, alignment and
 * `pressOf` carry over.
 */
function Rows({ table, look }: { table: Extract<BlockNode, { type: 'table' }>; look: RichLook }) {
  return (
    <Box role="table">
      {table.rows.map((cells, row) => {
        // Only the first row can be a header: with `hasHeader` off, row 0 is drawn like the rest.
        const isHeader = table.hasHeader && row === 0
        return (
          <HStack
            key={row}
            role="row"
            gap="$px8"
            sx={{ paddingVertical: '$px8', borderBottomWidth: 1, borderColor: 'grey100' }}
          >
            {cells.map((cell, column) => (
              <Box key={column} role={isHeader ? 'columnheader' : 'cell'} sx={{ flex: 1, minWidth: 0 }}>
                <RichBlocks nodes={cell} {...look} size="size14" weight={isHeader ? 'medium' : 'regular'} />
              </Box>
            ))}
          </HStack>
        )
      })}
    </Box>
  )
}
