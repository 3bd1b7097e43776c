import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { AccessibilityInfo, AppState, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { forgetMember } from '@/foundation/signOut'
import { appState } from '@/platform/appState'
import { MotionView } from '../motion/MotionView'
import { FixedActionArea } from '../screen/areas'
import { Strong } from '../typography/Text'
import { ToastContainer } from './ToastContainer'
import { clearToast, hideToast, showToast, type ToastRequest } from './toasts'

const appStateListeners = jest.mocked(AppState.addEventListener).mock.calls.map(([, listener]) => listener)

const show = (request?: Partial<ToastRequest>) => act(() => showToast({ message: 'Saved', ...request }))
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

beforeEach(() => {
  jest.useFakeTimers()
  render(<ToastContainer />)
})
afterEach(() => {
  act(() => void forgetMember())
  jest.useRealTimers()
})

test('a new toast replaces the old one and gets its own four seconds; each tells of its end once', () => {
  const [onHide, onClose] = [jest.fn(), jest.fn()]
  show({ message: 'First', onHide, onClose })
  wait(3000)
  show({ onClose })
  wait(3999)
  expect(screen.queryByText('First')).toBeNull()
  expect(screen.getByText('Saved')).toBeOnTheScreen()
  expect(onClose).not.toHaveBeenCalled()
  wait(1)
  expect(screen.queryByText('Saved')).toBeNull()
  act(hideToast)
  expect([onHide.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1])
})

test.each([
  ['a tap', () => fireEvent.press(screen.getByText('Saved'))],
  ['sign-out', () => act(() => void forgetMember())],
])('a toast without a duration stays until %s', (_, end) => {
  show({ duration: null })
  wait(60_000)
  expect(screen.getByText('Saved')).toBeOnTheScreen()
  end()
  expect(screen.queryByText('Saved')).toBeNull()
})

test('one that comes while the member is in another app waits until they are back', () => {
  const state = jest.spyOn(appState, 'current').mockReturnValue('background')
  show({ message: 'Not sent' })
  wait(60_000)
  state.mockRestore()
  act(() => appStateListeners.forEach((listener) => listener('active')))
  wait(3999)
  expect(screen.getByText('Not sent')).toBeOnTheScreen()
  wait(1)
  expect(screen.queryByText('Not sent')).toBeNull()
})

test('the only way to send something again outlasts what comes after it, and works once', () => {
  const onPress = jest.fn(() => showToast({ message: 'Sent' }))
  show({ message: 'Not sent', action: { label: 'Send again', onPress }, duration: null })
  show()
  act(hideToast)
  act(clearToast)
  const { onClick } = screen.getByRole('button', { name: 'Send again' }).props
  act(() => [1, 2].forEach(onClick))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.queryByText('Not sent')).toBeNull()
  expect(screen.getByText('Sent')).toBeOnTheScreen()
})

test('one that offers an action and has no end can be closed without a tap on its words', () => {
  const action = { label: 'Go on', onPress: jest.fn() }
  show({ message: 'Not sent', action })
  expect(screen.queryByLabelText('Close')).toBeNull()
  show({ message: 'Not sent', action, duration: null })
  fireEvent.press(screen.getByLabelText('Close'))
  expect(screen.queryByText('Not sent')).toBeNull()
  expect(action.onPress).not.toHaveBeenCalled()
})

test('a rich message is announced, its action works, and it can be kept from taps', () => {
  const onClick = jest.fn()
  show({
    message: ['Not ', <Strong key="sent">sent</Strong>],
    action: { label: 'Retry', onClick },
    hideOnInteract: false,
  })
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith('Not sent')
  fireEvent.press(screen.getByText('sent'))
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }))
  expect(onClick).toHaveBeenCalledTimes(1)
})

test('a toast stays above the bars at the foot of the screen, for as long as they are there', () => {
  const app = (bars: string[]) => (
    <View>
      {bars.map((bar) => (
        <FixedActionArea key={bar} testID={bar} />
      ))}
      <ToastContainer />
    </View>
  )
  screen.unmount()
  render(app(['button', 'tabs']))
  show()
  const bottom = () => screen.UNSAFE_getByType(MotionView).props.style.bottom
  for (const [bar, height] of Object.entries({ button: 96, tabs: 64 }))
    fireEvent(screen.getByTestId(bar), 'layout', { nativeEvent: { layout: { height } } })
  expect(bottom()).toBe(168)
  screen.rerender(app([]))
  expect(bottom()).toBe(24)
})

test('on iOS a toast lies above the sheets, and leaves the screen to VoiceOver', () => {
  show()
  const overlay = screen.UNSAFE_getByType(FullWindowOverlay)
  expect(within(overlay).getByText('Saved')).toBeOnTheScreen()
  expect(overlay.props.unstable_accessibilityContainerViewIsModal).toBe(false)
})

test('the container of a modal takes over, and hands the toast back when it closes', () => {
  const app = (isOpen: boolean) => (
    <View>
      <View testID="modal">{isOpen && <ToastContainer />}</View>
      <ToastContainer />
    </View>
  )
  screen.unmount()
  render(app(false))
  screen.rerender(app(true))
  show()
  expect(within(screen.getByTestId('modal')).getAllByText('Saved')).toEqual(screen.getAllByText('Saved'))
  screen.rerender(app(false))
  expect(screen.getByText('Saved')).toBeOnTheScreen()
})
