import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { BackHandler, Modal } from 'react-native'
import { hideToast, showToast } from '../toast/toasts'
import { BottomSheet } from './BottomSheet'
import { SheetRouteExample } from './routeShowcase'

const settle = () => act(() => jest.advanceTimersByTime(300))
const backdrop = () => screen.getByLabelText(/Dismiss the panel|Quitter le panneau/)

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.restoreAllMocks()
})

test('the button, the backdrop and the back key ask a modal to close, a tap inside does not', () => {
  const onClose = jest.fn()
  render(<BottomSheet.Modal visible message="Inside" closeButton="close" onClose={onClose} />)
  fireEvent.press(screen.getByText('Inside'))
  expect(onClose).not.toHaveBeenCalled()
  fireEvent.press(screen.getByTestId('back_button'))
  fireEvent.press(backdrop())
  screen.UNSAFE_getByType(Modal).props.onRequestClose()
  expect(onClose).toHaveBeenCalledTimes(3)
})

test('a modal leaves with what it showed, and says once that it has gone', () => {
  const onHide = jest.fn()
  const sheet = (title?: string) => (
    <BottomSheet.Modal visible={Boolean(title)} title={title} onHide={onHide} />
  )
  render(sheet())
  settle()
  screen.rerender(sheet('Camille'))
  screen.rerender(sheet())
  screen.rerender(sheet('Zoé'))
  settle()
  screen.rerender(sheet())
  expect(screen.getByText('Zoé')).toBeOnTheScreen()
  expect(onHide).not.toHaveBeenCalled()
  settle()
  expect(screen.queryByText('Zoé')).toBeNull()
  expect(onHide).toHaveBeenCalledTimes(1)
})

test('the back key reaches the latest onClose of a route sheet, once, and goes no further', () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  const [first, latest] = [jest.fn(), jest.fn()]
  render(<BottomSheet.View onClose={first} />)
  screen.rerender(<BottomSheet.View onClose={latest} />)
  expect(listen).toHaveBeenCalledTimes(1)
  act(() => expect(listen.mock.calls[0]![1]({ type: 'hardwareBackPress', timeStamp: 0 })).toBe(true))
  fireEvent.press(backdrop())
  settle()
  expect([first.mock.calls.length, latest.mock.calls.length]).toEqual([0, 1])
})

test('a route sheet goes back, but never closes a route that opened above it meanwhile', () => {
  render(<SheetRouteExample />)
  fireEvent.press(screen.getByText('Spa treatment'))
  fireEvent.press(backdrop())
  settle()
  expect(screen.queryByText('See my cover')).toBeNull()

  fireEvent.press(screen.getByText('Spa treatment'))
  act(() => {
    fireEvent.press(backdrop())
    fireEvent.press(screen.getByText('See my cover'))
  })
  settle()
  expect(screen.getByText('Your cover')).toBeOnTheScreen()
})

test('a toast shows inside an open sheet, since a modal covers the app’s own', () => {
  render(<BottomSheet.Modal visible message="Inside" />)
  act(() => showToast({ message: 'Saved' }))
  expect(within(screen.UNSAFE_getByType(Modal)).getByText('Saved')).toBeOnTheScreen()
  act(hideToast)
})
