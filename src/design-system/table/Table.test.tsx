import { fireEvent, render, screen } from '@testing-library/react-native'
import { Table } from './Table'

test('the first row of a collapsible body shows and hides the others', () => {
  render(
    <Table>
      <Table.Body isCollapsible>
        {['Family', 'Camille'].map((name) => (
          <Table.Row key={name}>
            <Table.Cell>{name}</Table.Cell>
          </Table.Row>
        ))}
      </Table.Body>
    </Table>,
  )
  fireEvent.press(screen.getByText('Family'))
  fireEvent.press(screen.getByText('Camille'))
  expect(screen.getByText('Camille')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Family'))
  expect(screen.queryByText('Camille')).toBeNull()
})
