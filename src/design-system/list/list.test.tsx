/*
 * Checks how rows and option cards turn their props into icons, roles and presses. The tests
 * render the real components and find them as a screen reader would, by role and name, apart from
 * the first, which looks for Icon elements. One mock collects the presses throughout.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { Icon } from '../icon/Icon'
import { A } from '../typography/A'
import type { DecorProps } from './Decor'
import { ListItem, type ListItemProps } from './ListItem'
import type { ListItemOptionProps } from './ListItemOption'
import { SelectOptionItem } from './SelectOptionItem'

const onPress = jest.fn()
// The mock is shared, so without this the calls of one test would count in the next.
beforeEach(() => onPress.mockClear())

// The last case casts types that the unions don't know, to show that such a row draws without
// icons and doesn't throw.
test.each<[ListItemProps, string[]]>([
  [{}, []],
  [{ onPress }, ['ArrowRightAlt']],
  [{ onPress, hideCaret: true }, []],
  [{ onPress, variant: 'disabled' }, []],
  [{ onPress, optionProps: { type: 'caret', direction: 'down' } }, ['ArrowDownAlt']],
  [
    {
      decorProps: { type: 'new' } as unknown as DecorProps,
      optionProps: { type: 'new' } as unknown as ListItemOptionProps,
    },
    [],
  ],
])('a row with %j draws the icons %j', (props, icons) => {
  render(<ListItem title="Care" {...props} />)
  expect(screen.UNSAFE_queryAllByType(Icon).map((icon) => icon.props.visual)).toEqual(icons)
})

test('a disabled row ignores presses while its link stays live', () => {
  const onLink = jest.fn()
  render(
    <ListItem
      variant="disabled"
      title="Video call"
      subtitle={<A onPress={onLink}>Why?</A>}
      onPress={onPress}
    />,
  )
  // The row has an onPress, yet being disabled it is a View, so no button is found.
  expect(screen.queryByRole('button')).toBeNull()
  fireEvent.press(screen.getByText('Why?'))
  expect(onLink).toHaveBeenCalledTimes(1)
})

test('a switch row is one target, which a disabled row or switch locks', () => {
  // The value is true, so a press has to report false.
  const toggle = { type: 'switch', value: true, onChange: onPress } as const
  render(
    <View>
      <ListItem title="Reminders" optionProps={toggle} />
      <ListItem title="Locked row" variant="disabled" optionProps={toggle} />
      <ListItem title="Locked switch" optionProps={{ ...toggle, disabled: true }} />
    </View>,
  )
  const switches = screen.getAllByRole('switch', { checked: true })
  expect(switches).toHaveLength(3)
  for (const each of switches) fireEvent.press(each)
  // Three presses but a single call: the first row reports false, and the two locked ones stay
  // silent.
  expect(onPress.mock.calls).toEqual([[false]])
})

test('a control stands beside the press of its row, and a switch takes the title as its name', () => {
  render(<ListItem title="Reminders" onPress={onPress} optionProps={{ type: 'switch', value: false }} />)
  // The row has its own press here, so the switch is a separate control outside the button and
  // takes its name from the title.
  expect(screen.getByRole('button')).not.toContainElement(screen.getByRole('switch', { name: 'Reminders' }))
})

test.each([
  [{}, 1],
  [{ progress: true }, 0],
  [{ disabled: true }, 0],
])('an option card with %j reports %i presses', (props, presses) => {
  render(<SelectOptionItem title="Invoice" onPress={onPress} {...props} />)
  // getByRole throws when nothing matches, so the busy and disabled cases also prove that the card
  // remains a button.
  fireEvent.press(screen.getByRole('button'))
  expect(onPress).toHaveBeenCalledTimes(presses)
})
