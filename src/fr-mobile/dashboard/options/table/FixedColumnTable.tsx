import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { Box, Table, Text } from '@/design-system'

interface Props {
  data: { id: string; title: string; columns: string[] }[]
  /** One for each column. */
  headers: ReactNode[]
}

const MOST_COLUMNS_ON_SCREEN = 3
const COLUMN_WIDTH = 150

/** Compares columns line by line. A line's title stands above it, so that the columns have the whole width. */
export function FixedColumnTable({ data, headers }: Props) {
  const table = (
    <Table colGap="$px0" cellVerticalPadding="$px8">
      <Table.Head>
        <Table.Row hideBottomBorder>
          {headers.map((header, index) => (
            <Table.Cell key={index} verticalAlign="top" sx={cell}>
              {header}
            </Table.Cell>
          ))}
        </Table.Row>
      </Table.Head>
      <Table.Body>
        {data.map(({ id, title, columns }) => [
          <Table.Row key={`${id}-title`} hideBottomBorder sx={titleRow}>
            <Table.Cell head sx={cell}>
              {title}
            </Table.Cell>
          </Table.Row>,
          <Table.Row key={id} hideBottomBorder>
            {columns.map((text, index) => (
              <Table.Cell key={index} verticalAlign="top" sx={index < columns.length - 1 ? separated : cell}>
                <Text weight="medium">{text}</Text>
              </Table.Cell>
            ))}
          </Table.Row>,
        ])}
      </Table.Body>
    </Table>
  )
  return (
    // What the cells leave free at their sides, so that their words line up with the page's.
    <Box sx={{ marginHorizontal: -8 }}>
      {headers.length <= MOST_COLUMNS_ON_SCREEN ? (
        table
      ) : (
        <ScrollView horizontal tabIndex={0}>
          <Box style={{ width: headers.length * COLUMN_WIDTH }}>{table}</Box>
        </ScrollView>
      )}
    </Box>
  )
}

const cell = { paddingHorizontal: '$px8' } as const
const separated = { ...cell, borderRightWidth: 1, borderColor: '$grey200' } as const
const titleRow = { backgroundColor: '$grey50', borderRadius: '$px12' } as const
