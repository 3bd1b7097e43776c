import { Children, isValidElement } from 'react'
import { Box, type BoxProps } from './Box'
import { useResponsive, type MediaProps } from './media'
import { HStack, VStack, type StackProps } from './stacks'

export interface GridProps extends StackProps {
  columns?: number | MediaProps<number>
}

/** Rows of equally wide cells. The cells of a row are equally high, and a short last row keeps their width. */
export function Grid({ columns, gap, children, ...rest }: GridProps) {
  const perRow = Math.max(1, useResponsive(columns) ?? 2)
  const cells = Children.toArray(children)
  return (
    <VStack gap={gap} {...rest}>
      {Array.from({ length: Math.ceil(cells.length / perRow) }, (_, row) => (
        <HStack key={row} gap={gap}>
          {Array.from({ length: perRow }, (_, column) => {
            const cell = cells[row * perRow + column]
            return (
              <Box key={isValidElement(cell) ? cell.key : column} sx={{ flex: 1 }}>
                {cell}
              </Box>
            )
          })}
        </HStack>
      ))}
    </VStack>
  )
}

Grid.Item = function GridItem({ sx, ...rest }: BoxProps) {
  return <Box {...rest} sx={{ flexGrow: 1, ...sx }} />
}
