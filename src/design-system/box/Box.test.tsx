import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Dimensions } from 'react-native'
import { OndrelProvider } from '../theme/OndrelProvider'
import { Text } from '../typography/Text'
import { Box } from './Box'
import { Grid } from './Grid'
import type { Sx } from './sx'

const box = () => screen.getByTestId('box')
const resize = (width: number) =>
  act(() => Dimensions.set({ window: { ...Dimensions.get('window'), width } }))

test('tokens become values, and plain values stay', () => {
  const sx: Sx = {
    padding: '$px16',
    top: -3,
    width: '50%',
    backgroundColor: 'white',
    borderColor: '$red500',
    rotate: '180deg',
  }
  render(<Box testID="box" sx={sx} style={{ top: 1 }} />)
  expect(box()).toHaveStyle({
    padding: 16,
    top: 1,
    width: '50%',
    backgroundColor: '#ffffff',
    borderColor: '#ed4e4e',
  })
  expect(box()).toHaveStyle({ transform: [{ rotate: '180deg' }] })
})

test('wrong tokens don’t compile, and draw nothing when they get through', () => {
  const wrong: Sx[] = [
    // @ts-expect-error no such step
    { padding: '$px13' },
    // @ts-expect-error no such colour
    { backgroundColor: '$grey901' },
    // @ts-expect-error a colour is no length
    { gap: '$grey100' },
    // @ts-expect-error a length is no text size
    { lineHeight: '$px16' },
  ]
  render(<Box testID="box" sx={Object.assign({}, ...wrong)} />)
  expect(box().props.style[0]).toEqual({})
})

test('media entries hold from their width up', () => {
  resize(390)
  const sx: Sx = { gap: 1, $lg: { gap: 3 }, $sm: { gap: 2 } }
  render(<Box testID="box" sx={sx} />, { wrapper: OndrelProvider })
  for (const [width, gap] of [
    [575, 1],
    [576, 2],
    [1500, 3],
  ] as const) {
    resize(width)
    expect(box()).toHaveStyle({ gap })
  }
})

test('only a box with a press handler is a button', () => {
  const sx: Sx = { opacity: 1, hoverStyle: { opacity: 0.8 } }
  render(<Box testID="box" sx={sx} />)
  fireEvent(box(), 'pointerEnter')
  expect(box()).toHaveStyle({ opacity: 0.8 })
  expect(box().props.focusable).toBeUndefined()

  const onPress = jest.fn()
  screen.rerender(<Box sx={sx} onPress={onPress} />)
  fireEvent.press(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a grid skips absent children and fills up its last row', () => {
  render(
    <Grid columns={2}>
      <Text>a</Text>
      {false}
      <Text>b</Text>
      <Text>c</Text>
    </Grid>,
  )
  const cells = [
    [{ children: [{ children: ['a'] }] }, { children: [{ children: ['b'] }] }],
    [{ children: [{ children: ['c'] }] }, { children: null }],
  ]
  expect(screen.toJSON()).toMatchObject({ children: cells.map((children) => ({ children })) })
})
