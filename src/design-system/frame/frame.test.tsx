import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import { Text } from '../typography/Text'
import { Accordion } from './Accordion'
import { Collapsible } from './Collapsible'
import { Frame, type FrameProps } from './Frame'

const frameStyle = () => StyleSheet.flatten(screen.getByTestId('frame').props.style)

test.each<[FrameProps, object]>([
  [{ alignment: 'bottom-left' }, { justifyContent: 'flex-end', alignItems: 'flex-start' }],
  [
    { direction: 'row', alignment: 'bottom-left' },
    { justifyContent: 'flex-start', alignItems: 'flex-end' },
  ],
  [
    { alignment: 'top-center', distribution: 'space-between' },
    { justifyContent: 'space-between', alignItems: 'center' },
  ],
  [{ alignment: 'stretch-left' }, {}],
  [{ gap: 0, gapInBaseNumber: 3 }, { gap: 0 }],
  [
    { padding: { vertical: 2, top: 0 }, paddingInBaseNumber: 4 },
    { paddingVertical: 8, paddingTop: 0 },
  ],
  [{ borderType: 'solid' }, { borderStyle: 'solid', borderWidth: 1, borderColor: '#9da3ba' }],
  [{ shadow: 'lg', shadowInverted: true }, { boxShadow: '0px -4px 8px rgba(40, 40, 48, 0.12)' }],
  [
    { width: 'fill', height: 'fill' },
    { alignSelf: 'stretch', flexGrow: 1 },
  ],
])('Frame %j', (props, style) => {
  render(<Frame testID="frame" {...props} />)
  expect(frameStyle()).toEqual({ flexDirection: props.direction ?? 'column', gap: 0, ...style })
})

test('a filling width grows and gives way in a row', () => {
  render(
    <Frame direction="row">
      <Frame testID="frame" width="fill" />
    </Frame>,
  )
  expect(frameStyle()).toEqual({ flexDirection: 'column', gap: 0, flexGrow: 1, flexShrink: 1 })
})

test('an accordion follows changes of its prop and presses, and hides its content once it has slid shut', () => {
  jest.useFakeTimers()
  const onToggle = jest.fn()
  const accordion = (isOpen?: boolean) => (
    <Accordion title="Question" isOpen={isOpen} onToggle={onToggle}>
      <Text>Answer</Text>
    </Accordion>
  )
  render(accordion(false))
  expect(screen.queryByText('Answer')).toBeNull()
  screen.rerender(accordion(true))
  fireEvent.press(screen.getByRole('button', { expanded: true }))
  screen.rerender(accordion(true))
  expect(screen.getByText('Answer')).toBeOnTheScreen()

  act(() => jest.advanceTimersByTime(250))
  expect(screen.queryByText('Answer')).toBeNull()
  expect(onToggle.mock.calls).toEqual([[false]])
  jest.useRealTimers()
})

test('a collapsible tells its trigger whether it is open', () => {
  render(
    <Collapsible>
      <Collapsible.Trigger>{({ open }) => <Text>{open ? 'Less' : 'More'}</Text>}</Collapsible.Trigger>
      <Collapsible.Content>
        <Text>Details</Text>
      </Collapsible.Content>
    </Collapsible>,
  )
  expect(screen.queryByText('Details')).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'More', expanded: false }))
  expect(screen.getByRole('button', { name: 'Less', expanded: true })).toBeOnTheScreen()
  expect(screen.getByText('Details')).toBeOnTheScreen()
})
