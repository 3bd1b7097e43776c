import { createContext, use, type ReactNode } from 'react'
import { Box, type BoxProps } from '../box/Box'
import type { Sx } from '../box/sx'
import { HStack } from '../box/stacks'
import { itemsOf } from './children'
import { TextNext, type TextNextProps } from './TextNext'

type ItemText = Pick<TextNextProps, 'color' | 'size'>

export interface ListNextProps extends ItemText {
  type?: 'unordered' | 'ordered' | 'inline'
  listStyleType?: 'disc' | 'decimal' | 'none'
  /** In steps of 6 pixels. */
  indent?: number | true
  children?: ReactNode
}

const STEP = 6
const inline: Sx = { flexDirection: 'row', flexWrap: 'wrap', gap: '$px8' }
const ItemContext = createContext<{ marker?: string; text: ItemText } | null>(null)

export function ListNext({
  type = 'unordered',
  listStyleType = type === 'ordered' ? 'decimal' : 'disc',
  indent = 0,
  color,
  size,
  children,
}: ListNextProps) {
  if (use(ItemContext)) {
    throw new Error(
      "Can't nest <ListNext /> items on mobile. You might want to use different <ListNext /> elements and rely on indentLevel instead",
    )
  }
  const markerOf = (index: number) =>
    ({ disc: '•', decimal: `${index + 1}.`, none: undefined })[listStyleType]
  return (
    <Box role="list" sx={{ paddingLeft: Number(indent) * STEP, ...(type === 'inline' && inline) }}>
      {itemsOf(children).map((item, index) => (
        <ItemContext key={index} value={{ marker: markerOf(index), text: { color, size } }}>
          {item}
        </ItemContext>
      ))}
    </Box>
  )
}

export function ListNextItem({ children, ...rest }: Pick<BoxProps, 'aria-hidden' | 'children'>) {
  const item = use(ItemContext)
  if (!item) throw new Error('ListNext.Item must be used within a ListNext')
  const { marker, text } = item
  return (
    <HStack role="listitem" {...rest} gap={STEP} sx={{ maxWidth: '100%' }}>
      {marker && (
        <TextNext
          {...text}
          aria-hidden={marker === '•'}
          sx={{ flexShrink: 0, fontVariant: ['tabular-nums'] }}
        >
          {marker}
        </TextNext>
      )}
      <TextNext {...text} sx={{ flexShrink: 1, minWidth: 0 }}>
        {children}
      </TextNext>
    </HStack>
  )
}

ListNext.Item = ListNextItem
