import { fireEvent, render, screen, userEvent } from '@testing-library/react-native'
import { Pressable } from 'react-native'
import { OndrelProvider } from '../theme/OndrelProvider'
import { darkThemeConfig } from '../theme/themes'
import { colors } from '../tokens/colors'
import { Button } from './Button'
import { ButtonNext } from './ButtonNext'

const button = () => screen.getByRole('button', { name: 'Send' })
const drawn = (testID: string) => screen.queryByTestId(testID, { includeHiddenElements: true }) !== null

test.each([
  [{}, 1, false, false],
  [{ disabled: true }, 0, false, false],
  [{ progress: true }, 0, true, false],
  [{ progress: true, success: true }, 0, false, true],
])('a button with %j keeps its name and reports %i presses', async (state, presses, spins, checks) => {
  const onPress = jest.fn()
  render(
    <Button onPress={onPress} {...state}>
      Send
    </Button>,
  )
  await userEvent.press(button())

  expect(onPress).toHaveBeenCalledTimes(presses)
  expect([drawn('button-progress'), drawn('button-success')]).toEqual([spins, checks])
})

test('a button that has succeeded says that it is disabled, and keeps its colour', () => {
  render(<Button success>Send</Button>)
  expect(button()).toBeDisabled()
  expect(button()).toHaveStyle({ backgroundColor: colors.action500 })
})

test('a busy button isn’t disabled, which would drop the keyboard’s focus, and doesn’t look pressed', () => {
  render(<Button progress>Send</Button>)
  fireEvent(button(), 'pressIn')
  expect(button()).toBeEnabled()
  expect(button()).toBeBusy()
  expect(button()).toHaveStyle({ backgroundColor: colors.action500 })
})

test.each([
  [{ progress: true }, {}, { backgroundColor: colors.grey400 }],
  [{ disabled: true, isActive: true }, {}, { backgroundColor: colors.grey400 }],
  [{}, darkThemeConfig, { backgroundColor: colors.white }],
  [{}, { density: 'condensed' }, { minHeight: 40 }],
  [{ size: 'lg' }, { density: 'condensed' }, { minHeight: 56 }],
] as const)('ButtonNext follows its state and the theme: %j, case %#', (props, theme, style) => {
  render(
    <OndrelProvider themeOverride={theme}>
      <ButtonNext {...props}>Send</ButtonNext>
    </OndrelProvider>,
  )
  expect(button()).toHaveStyle(style)
})

test('drawn as a link, a button hands over its look and its press, and the link keeps its own', async () => {
  const [follow, onPress] = [jest.fn(), jest.fn()]
  render(
    <ButtonNext onPress={onPress} renderAs={(props) => <Pressable role="link" onPress={follow} {...props} />}>
      Send
    </ButtonNext>,
  )
  const link = screen.getByRole('link', { name: 'Send' })
  await userEvent.press(link)

  expect(link).toHaveStyle({ backgroundColor: colors.action500 })
  expect([follow.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 1])
})
