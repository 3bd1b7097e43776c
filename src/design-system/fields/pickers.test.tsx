import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import { Platform } from 'react-native'
import Wheels from 'react-native-date-picker'
import { DatePicker } from './DatePicker'
import { SegmentedSlider } from './SegmentedSlider'
import { SelectInput } from './SelectInput'
import { useSelection } from './useSelection'

const onChange = jest.fn()
beforeEach(() => onChange.mockClear())

describe('SelectInput', () => {
  const select = { label: 'Quantity', items: [{ value: 0 }, { value: 3 }, { value: 6 }], onChange }
  const open = () => fireEvent.press(screen.getByRole('combobox'))
  const turnTo = (index: number) => fireEvent(screen.getByTestId('select-wheel'), 'valueChange', index, index)

  test.each([
    [{ defaultValue: 6 }, [[6, 2]]],
    [{ defaultValue: 7 }, [[0, 0]]],
    [{ value: 0, defaultValue: 6 }, []],
    [{ changeOnBlur: true }, []],
    [{ readOnly: true }, []],
    [{ items: [] }, []],
  ])('opening with %j reports %j', (props, calls) => {
    render(<SelectInput {...select} {...props} />)
    open()
    expect(onChange.mock.calls).toEqual(calls)
  })

  test.each(['android', 'web'] as const)(
    'a list that is closed without a press chooses nothing: %s',
    (os) => {
      const platform = jest.replaceProperty(Platform, 'OS', os)
      for (const when of [{}, { changeOnBlur: true }, { iOSOnlySaveButtonLabel: 'Apply' }]) {
        const { result } = renderHook(() => useSelection({ ...select, ...when }))
        act(() => result.current.open())
        // Android saves when its dialog closes.
        act(() => result.current[os === 'android' ? 'save' : 'close']())
      }
      platform.restore()
      expect(onChange).not.toHaveBeenCalled()
    },
  )

  test('a save button holds the choice back', () => {
    render(<SelectInput {...select} value={3} iOSOnlySaveButtonLabel="Apply" />)
    open()
    turnTo(2)
    turnTo(0)
    expect(onChange).not.toHaveBeenCalled()
    fireEvent.press(screen.getByRole('button', { name: 'Apply' }))
    expect(onChange.mock.calls).toEqual([[0, 0]])
  })

  test('a dialog that tells of its choice and its closing at once reports that choice alone', () => {
    const { result } = renderHook(() => useSelection({ ...select, changeOnBlur: true, autoFocus: true }))
    const { choose, save } = result.current
    act(() => {
      choose(2)
      save()
    })
    expect(onChange.mock.calls).toEqual([[6, 2]])
    expect(result.current.isOpen).toBe(false)
  })
})

test('a picked date is reported on confirming, as the day that the wheels showed', () => {
  render(<DatePicker label="Birth date" defaultValue={new Date(NaN)} onChange={onChange} />)
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))
  press('Birth date, DD/MM/YYYY')
  const wheels = () => screen.UNSAFE_getByType(Wheels).props
  act(() => wheels().onDateChange(new Date(1990, 1, 12)))
  // Until they tell another day, the last one isn't the one that they show.
  for (const state of ['spinning', 'idle']) {
    act(() => wheels().onStateChange(state))
    press('Confirm')
  }
  act(() => wheels().onDateChange(new Date(1990, 2, 12, 23, 30)))
  expect(onChange).not.toHaveBeenCalled()
  press('Confirm')
  expect(onChange.mock.calls).toEqual([[new Date(1990, 2, 12)]])
  expect(screen.getByLabelText('Birth date, March 12, 1990', { includeHiddenElements: true })).toBeTruthy()
})

test('a date can’t be confirmed before the wheels have had time to stop', () => {
  jest.useFakeTimers()
  render(<DatePicker label="Birth date" defaultValue={new Date(1965, 6, 14)} onChange={onChange} />)
  fireEvent.press(screen.getByRole('button'))
  const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }))
  const wheels = screen.UNSAFE_getByType(Wheels)
  fireEvent(wheels, 'touchEnd')
  confirm()
  act(() => jest.advanceTimersByTime(500))
  act(() => wheels.props.onDateChange(new Date(1965, 6, 20)))
  confirm()
  expect(onChange).not.toHaveBeenCalled()
  act(() => jest.advanceTimersByTime(500))
  confirm()
  expect(onChange.mock.calls).toEqual([[new Date(1965, 6, 20)]])
  jest.useRealTimers()
})

test('a date that is being sent can’t be picked anew', () => {
  render(<DatePicker label="Birth date" readOnly onChange={onChange} />)
  fireEvent.press(screen.getByRole('button'))
  expect(screen.queryByText('Confirm')).toBeNull()
})

test('a slider follows drags and steps within its bounds, but not a finger that only lands', () => {
  render(<SegmentedSlider minimumValue={1} maximumValue={5} initialViewWidth={200} onChange={onChange} />)
  const { props } = screen.getByRole('adjustable')
  const at = (x: number) => ({ nativeEvent: { pageX: x + 16, locationX: x } })
  props.onResponderGrant(at(50))
  props.onResponderMove(at(52))
  expect(onChange).not.toHaveBeenCalled()
  props.onResponderMove(at(140))
  props.onResponderRelease(at(900))
  props.onAccessibilityAction({ nativeEvent: { actionName: 'increment' } })
  expect(onChange.mock.calls).toEqual([[4], [5], [3]])
})

test('a slider that is quickly drawn away and back ends where it began', () => {
  render(
    <SegmentedSlider
      minimumValue={1}
      maximumValue={5}
      value={2}
      initialViewWidth={200}
      onChange={onChange}
    />,
  )
  const { props } = screen.getByRole('adjustable')
  const at = (x: number) => ({ nativeEvent: { pageX: x, locationX: x } })
  props.onResponderGrant(at(50))
  props.onResponderMove(at(140))
  props.onResponderRelease(at(50))
  expect(onChange.mock.calls).toEqual([[4], [2]])
})
