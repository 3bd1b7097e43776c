import { render, screen } from '@testing-library/react-native'
import { ListNext } from './ListNext'

test.each([
  [{ type: 'ordered' }, '1.a2.b'],
  [{ type: 'inline' }, '•a•b'],
  [{ listStyleType: 'none' }, 'ab'],
] as const)('a list with %j marks only the items that are there', (props, text) => {
  render(
    <ListNext {...props}>
      <ListNext.Item>a</ListNext.Item>
      {null}
      <>
        <ListNext.Item>b</ListNext.Item>
      </>
    </ListNext>,
  )
  expect(screen.root).toHaveTextContent(text)
})

test('an item needs a list, and can’t hold one', () => {
  expect(() => render(<ListNext.Item />)).toThrow('must be used within a ListNext')
  const nested = (
    <ListNext>
      <ListNext.Item>
        <ListNext />
      </ListNext.Item>
    </ListNext>
  )
  expect(() => render(nested)).toThrow("Can't nest")
})
