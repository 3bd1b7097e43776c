/*
 * Checks what ListItem puts at the end of a row when its children are empty.
 */
import { render, screen } from '@testing-library/react-native'
import { ListItem } from './ListItem'

test('a row whose children come to nothing shows its option', () => {
  const isNew = false
  // The child is false here, which must not displace the option.
  render(
    <ListItem title="Claims" optionProps={{ type: 'text', text: '3 open' }}>
      {isNew && 'New'}
    </ListItem>,
  )
  expect(screen.getByText('3 open')).toBeVisible()
})
