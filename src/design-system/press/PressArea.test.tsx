import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { haptics } from '@/platform/haptics'
import type { Sx } from '../box/sx'
import { Modal } from '../overlay/Modal'
import { IsInFrontContext } from '../screen/surroundings'
import { PressArea } from './PressArea'

const button = () => screen.getByRole('button')

test('a press is felt and reported, unless the area is disabled', async () => {
  const play = jest.spyOn(haptics, 'play').mockImplementation()
  const onPress = jest.fn()
  render(<PressArea haptic="light" onPress={onPress} />)
  await userEvent.press(button())
  screen.rerender(<PressArea haptic="light" onPress={onPress} disabled />)
  await userEvent.press(button())

  expect(button()).toBeDisabled()
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(play.mock.calls).toEqual([['light']])
})

test('of a page that is covered or closing, only the modal above it can be pressed', async () => {
  const onPress = jest.fn()
  render(
    <IsInFrontContext value={() => false}>
      <PressArea aria-label="page" onPress={() => onPress('page')} />
      <Modal>
        <PressArea aria-label="modal" onPress={() => onPress('modal')} />
      </Modal>
    </IsInFrontContext>,
  )
  for (const name of ['page', 'modal']) await userEvent.press(screen.getByLabelText(name))
  expect(onPress.mock.calls).toEqual([['modal']])
})

test('the pressed look doesn’t outlast being disabled under the finger', () => {
  const sx: Sx = { opacity: 1, pressStyle: { opacity: 0.5 } }
  render(<PressArea sx={sx} />)
  fireEvent(button(), 'pressIn')
  expect(button()).toHaveStyle({ opacity: 0.5 })
  screen.rerender(<PressArea sx={sx} disabled />)
  screen.rerender(<PressArea sx={sx} />)
  expect(button()).toHaveStyle({ opacity: 1 })
})

test('a small drawing gets a touch area of 44 points', () => {
  render(<PressArea />)
  fireEvent(button(), 'layout', { nativeEvent: { layout: { width: 120, height: 28 } } })
  expect(button().props.hitSlop).toEqual({ left: 0, right: 0, top: 8, bottom: 8 })
})
