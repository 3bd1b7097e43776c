import { use } from 'react'
import { Box, type BoxProps } from '../box/Box'
import { isTextCompatibleReactNode, TextNext } from '../typography/TextNext'
import { HeadContext, TableContext, TriggerContext } from './tableContext'

const across = { start: 'flex-start', center: 'center', end: 'flex-end' } as const
const textAligns = { start: 'left', center: 'center', end: 'right' } as const
const down = { top: 'flex-start', middle: 'center', bottom: 'flex-end' } as const

const texts = {
  columnheader: { size: '$text200', weight: 'medium', color: '$caption' },
  rowheader: { weight: 'medium', color: '$heading' },
  cell: {},
} as const

export interface TableCellProps extends BoxProps {
  /** The heading of its row. */
  head?: boolean
  textAlign?: keyof typeof across
  verticalAlign?: keyof typeof down
  noWrap?: boolean
}

export function TableCell(props: TableCellProps) {
  const { head, textAlign = 'start', verticalAlign = 'middle', noWrap, sx, children, ...rest } = props
  const { cellVerticalPadding } = use(TableContext)
  const isInHead = use(HeadContext)
  const trigger = use(TriggerContext)
  const inBody = head ? 'rowheader' : 'cell'
  const role = isInHead ? 'columnheader' : inBody
  return (
    <Box
      role={role}
      aria-expanded={head ? trigger?.isOpen : undefined}
      {...rest}
      sx={{
        flex: 1,
        alignItems: across[textAlign],
        justifyContent: down[verticalAlign],
        paddingVertical: isInHead ? '$px8' : cellVerticalPadding,
        ...sx,
      }}
    >
      {isTextCompatibleReactNode(children) ? (
        <TextNext {...texts[role]} align={textAligns[textAlign]} numberOfLines={noWrap ? 1 : undefined}>
          {children}
        </TextNext>
      ) : (
        children
      )}
    </Box>
  )
}
