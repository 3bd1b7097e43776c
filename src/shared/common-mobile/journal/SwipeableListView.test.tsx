/*
 * Opens rows of a three-row list and checks which callbacks follow, and in what order. A long
 * press takes the place of a swipe, since `renderItem` passes `uncover` to it. The jest functions
 * and the spied `alerts.choose` are shared by the tests and record what came of each press, so
 * `open` clears them before it renders.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Pressable, Text } from 'react-native'
import { alerts } from '@/platform/alerts'
import { SwipeableListView } from './SwipeableListView'

const onActionPress = jest.fn()
const onSwipeOpen = jest.fn()
const onSwipeClose = jest.fn()
/**
 * Clearing the mocks in `open` wipes the recorded calls but keeps this return value, so neither
 * test brings up a sheet.
 */
const choose = jest.spyOn(alerts, 'choose').mockReturnValue()
const rows = (calls: jest.Mock) => calls.mock.calls.map(([index]) => index)

function open(options: { confirmationLabel?: string } = {}) {
  jest.clearAllMocks()
  render(
    <SwipeableListView
      {...{ onActionPress, onSwipeOpen, onSwipeClose, ...options }}
      data={[{ id: '7' }, { id: '8' }, { id: 'latest' }]}
      renderItem={({ id }, uncover) => (
        <Pressable onLongPress={uncover}>
          <Text>Row {id}</Text>
        </Pressable>
      )}
      actionLabel="Delete"
      nameAction={({ id }) => `Delete ${id}`}
      actionColor="white"
      actionBackgroundColor="#ed4e4e"
      actionButtonWidth={125}
    />,
  )
}
const uncover = (id: string) => fireEvent(screen.getByText(`Row ${id}`), 'longPress')
const press = (id: string) => fireEvent.press(screen.getByRole('button', { name: `Delete ${id}` }))

test('one row is open at most, and closes before its action runs', () => {
  open()
  uncover('7')
  uncover('latest')
  // 'latest' doesn't parse as a number, so its index is NaN, which `toEqual` accepts as equal to
  // NaN.
  expect([rows(onSwipeOpen), rows(onSwipeClose)]).toEqual([[7, NaN], [7]])

  // Row 7 has closed once already, so a count of two inside the action means that 'latest' closed
  // before it ran.
  onActionPress.mockImplementationOnce(() => expect(onSwipeClose).toHaveBeenCalledTimes(2))
  press('latest')
  expect(onActionPress).toHaveBeenCalledWith({ id: 'latest' })
  expect(choose).not.toHaveBeenCalled()
})

test('with a confirmation nothing happens before it', () => {
  open({ confirmationLabel: 'Delete for good' })
  uncover('8')
  press('8')
  expect([rows(onSwipeClose), onActionPress.mock.calls]).toEqual([[8], []])
  const [{ options }] = choose.mock.lastCall!
  expect(options).toMatchObject([{ text: 'Delete for good', style: 'destructive' }])
  // The sheet is only recorded, so the test presses its option by hand.
  options[0]!.onPress!()
  expect(onActionPress).toHaveBeenCalledWith({ id: '8' })
})
