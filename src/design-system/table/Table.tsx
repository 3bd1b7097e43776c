import { Children, use, useState, type ReactNode } from 'react'
import { ScrollView, useWindowDimensions } from 'react-native'
import { Box, type BoxProps } from '../box/Box'
import { getTokenValue, type Space } from '../tokens/tokens'
import { TableCell } from './TableCell'
import { defaultSettings, HeadContext, TableContext, TriggerContext } from './tableContext'
import { TableRow } from './TableRow'

export interface TableProps extends Pick<BoxProps, 'sx' | 'children' | 'aria-label' | 'testID'> {
  /** Reaches into the page's margins by `bleedingOffset`, while its content keeps its place. */
  bleeding?: boolean
  bleedingOffset?: Space
  highlightOnHover?: boolean
  colGap?: Space
  cellVerticalPadding?: Space
  /** The body scrolls under the head. Give the table a `maxHeight`. */
  stickyHeader?: boolean
  /** No line under the last row. */
  noOuterBorder?: boolean
}

/** With the usual letters, a narrower table breaks its words and amounts. */
const LEAST_WIDTH = 240

/** Rows of cells that share the width equally. */
export function Table({
  bleeding,
  bleedingOffset = '$px40',
  highlightOnHover,
  colGap = defaultSettings.colGap,
  cellVerticalPadding = defaultSettings.cellVerticalPadding,
  stickyHeader,
  noOuterBorder,
  sx,
  ...rest
}: TableProps) {
  const bleed = bleeding ? getTokenValue(bleedingOffset) : 0
  // The last line falls outside the frame.
  const style = { marginBottom: noOuterBorder ? -1 : 0 }
  return (
    <TableContext value={{ bleed, highlightOnHover, stickyHeader, colGap, cellVerticalPadding }}>
      <Box sx={{ alignSelf: 'stretch', marginHorizontal: -bleed, overflow: 'hidden', ...sx }}>
        <Sideways>
          {stickyHeader ? (
            <ScrollView
              {...rest}
              role="table"
              tabIndex={0}
              nestedScrollEnabled
              stickyHeaderIndices={[0]}
              style={style}
            />
          ) : (
            <Box {...rest} role="table" style={style} />
          )}
        </Sideways>
      </Box>
    </TableContext>
  )
}

/** Scrolls when the letters are too large for the screen. */
function Sideways({ children }: { children: ReactNode }) {
  const { width, fontScale } = useWindowDimensions()
  if (LEAST_WIDTH * fontScale <= width) return children
  return (
    <ScrollView horizontal tabIndex={0}>
      <Box style={{ width: LEAST_WIDTH * fontScale }}>{children}</Box>
    </ScrollView>
  )
}

function TableHead({ children }: { children: ReactNode }) {
  const { stickyHeader } = use(TableContext)
  return (
    <HeadContext value>
      <Box role="rowgroup" sx={{ backgroundColor: stickyHeader ? '$grey0' : undefined }}>
        {children}
      </Box>
    </HeadContext>
  )
}

interface TableBodyProps {
  /** The first row shows and hides the others. */
  isCollapsible?: boolean
  children: ReactNode
}

function TableBody({ isCollapsible, children }: TableBodyProps) {
  const [isOpen, setIsOpen] = useState(false)
  if (!isCollapsible) return <Box role="rowgroup">{children}</Box>
  const [first, ...others] = Children.toArray(children)
  return (
    <Box role="rowgroup">
      <TriggerContext value={{ isOpen, toggle: () => setIsOpen(!isOpen) }}>{first}</TriggerContext>
      {isOpen && others}
    </Box>
  )
}

Table.Head = TableHead
Table.Body = TableBody
Table.Row = TableRow
Table.Cell = TableCell
