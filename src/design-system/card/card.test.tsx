import { render, screen } from '@testing-library/react-native'
import { colors } from '../tokens/colors'
import { Card } from './Card'
import { canThumbnail } from './DocumentUpload'

test.each([
  [{}, { borderWidth: 1, paddingHorizontal: 15 }],
  [{ selected: true }, { borderWidth: 2, paddingHorizontal: 14, borderColor: colors.action500 }],
  [{ selected: true, edgeToEdge: true }, { paddingHorizontal: 0 }],
  [
    { selected: true, disabled: true },
    { borderWidth: 1, borderColor: colors.grey50 },
  ],
  [{ paddingHorizontal: 0 }, { paddingHorizontal: 0 }],
])('the border of a card with %j comes off its padding', (props, style) => {
  render(<Card {...props} />)
  expect(screen.toJSON()).toMatchObject({
    children: [{ props: { style: expect.arrayContaining([expect.objectContaining(style)]) } }],
  })
})

test('only a card that can be pressed is a button, and it says that it is chosen', () => {
  render(<Card selected useHaptics />)
  expect(screen.queryByRole('button')).toBeNull()
  screen.rerender(<Card selected onPress={jest.fn()} />)
  expect(screen.getByRole('button')).toBeSelected()
})

test('only pictures get a thumbnail', () => {
  const files = ['a.JPG', 'file:///b.png', 'c.pdf', 'd.png?size=2', 'jpg', '', undefined]
  expect(files.filter(canThumbnail)).toEqual(['a.JPG', 'file:///b.png'])
})
