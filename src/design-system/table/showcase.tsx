import { Box } from '../box/Box'
import { Example } from '../showcase/Example'
import { Table } from './Table'

const head = (
  <Table.Head>
    <Table.Row>
      <Table.Cell>Person</Table.Cell>
      <Table.Cell textAlign="end">Base</Table.Cell>
      <Table.Cell textAlign="end">Option</Table.Cell>
    </Table.Row>
  </Table.Head>
)

const rows = [
  ['Family', '€120', '€30'],
  ['Camille', '€48', '€12'],
  ['Thomas', '€48', '€12'],
  ['Léo', '€24', '€6'],
].map(([person, base, option]) => (
  <Table.Row key={person}>
    <Table.Cell head>{person}</Table.Cell>
    <Table.Cell textAlign="end">{base}</Table.Cell>
    <Table.Cell textAlign="end">{option}</Table.Cell>
  </Table.Row>
))

export default function TableShowcase() {
  return (
    <>
      <Example title="Table, without its last line">
        <Table aria-label="Monthly prices" noOuterBorder highlightOnHover>
          {head}
          <Table.Body>{rows}</Table.Body>
        </Table>
      </Example>
      <Example title="Bleeding and collapsible">
        <Box sx={{ paddingHorizontal: '$px24' }}>
          <Table aria-label="Prices by person" bleeding>
            {head}
            <Table.Body isCollapsible>{rows}</Table.Body>
          </Table>
        </Box>
      </Example>
      <Example title="Sticky head">
        <Table aria-label="Scrolling prices" stickyHeader sx={{ maxHeight: 160 }}>
          {head}
          <Table.Body>{rows}</Table.Body>
        </Table>
      </Example>
    </>
  )
}
