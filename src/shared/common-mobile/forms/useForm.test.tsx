import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { TextInput as NativeInput } from 'react-native'
import { Button, Checkbox, DateInput, Text, TextInput } from '@/design-system'
import { useForm } from './useForm'

interface Values {
  name: string
  iban: string
  start?: string | null
  end?: string | null
  agrees: boolean
}

const RIGHT: Values = { name: 'Léa', iban: 'FR76', start: '2026-03-10', end: undefined, agrees: true }
const onSubmit = jest.fn()
const onRender = jest.fn()
const focus = jest.mocked(NativeInput.prototype.focus)
const blur = jest.mocked(NativeInput.prototype.blur)
beforeEach(() => [onSubmit, onRender, focus, blur].forEach((mock) => mock.mockReset()))

function Sample({ areStored, ...initial }: Partial<Values> & { areStored?: boolean }) {
  onRender()
  const form = useForm<Values>({
    initialValues: { ...RIGHT, ...initial },
    areStored,
    rules: {
      name: (name) => !name.trim() && 'No name',
      iban: (iban) => iban.length < 4 && 'Too short',
      start: (start) => !start && 'No start',
      end: (end, { start }) => (end === null ? 'No date' : !!end && !!start && end < start && 'Too early'),
      agrees: (agrees) => !agrees && 'Not agreed',
    },
    refusals: { iban: (failure) => failure === 'taken' && 'Already used' },
    onSubmit,
  })
  return (
    <>
      <TextInput testID="name" {...form.text('name')} />
      <TextInput testID="iban" mask="AA99 9999" {...form.text('iban')} />
      <DateInput testID="start" {...form.date('start')} />
      <DateInput testID="end" {...form.date('end')} />
      <Checkbox label="I agree" {...form.checkbox('agrees')} />
      <Text role="alert">{form.errorOf('agrees')}</Text>
      <Text role="alert">{form.failure ? 'Failed' : ''}</Text>
      <Button onPress={form.submit}>Send</Button>
    </>
  )
}

const type = (name: string, text: string) => fireEvent.changeText(screen.getByTestId(name), text)
const leave = (name: string) => fireEvent(screen.getByTestId(name), 'blur')
const send = () => act(async () => void fireEvent.press(screen.getByText('Send')))
const focused = () => focus.mock.contexts.map((input) => (input as NativeInput).props.testID)
const errors = () =>
  screen
    .getAllByRole('alert')
    .flatMap(({ children }) => children)
    .filter(Boolean)

test('an error shows when its field is left and goes with the next key, which renders once', () => {
  render(<Sample />)
  onRender.mockClear()
  type('iban', 'FR')
  expect(errors()).toEqual([])
  expect(onRender).toHaveBeenCalledTimes(1)
  leave('iban')
  expect(errors()).toEqual(['Too short'])
  onRender.mockClear()
  type('iban', 'FR7')
  expect(errors()).toEqual([])
  expect(onRender).toHaveBeenCalledTimes(1)
})

test('sending shows every error and focuses the first; put right, the values leave once', async () => {
  render(<Sample iban="" agrees={false} />)
  type('start', '')
  type('end', '1')
  await send()
  expect(errors()).toEqual(['Too short', 'No start', 'No date', 'Not agreed'])
  expect(focused()).toEqual(['iban'])
  expect(onSubmit).not.toHaveBeenCalled()

  type('iban', 'FR76 3000')
  type('start', '11/03/2026')
  type('end', '')
  fireEvent.press(screen.getByText('I agree'))
  await act(async () => [1, 2].forEach(() => fireEvent.press(screen.getByText('Send'))))
  expect(onSubmit.mock.calls).toEqual([[{ ...RIGHT, iban: 'FR763000', start: '2026-03-11' }]])
})

test('an error that another field has mended goes', () => {
  render(<Sample end="2026-03-09" />)
  leave('end')
  expect(errors()).toEqual(['Too early'])
  type('start', '08/03/2026')
  expect(errors()).toEqual([])
})

test('a refusal stands at its field, any other failure at the form, and what was typed stays', async () => {
  onSubmit.mockRejectedValueOnce('taken').mockRejectedValueOnce('down')
  render(<Sample />)
  type('name', 'Noor')
  await send()
  leave('iban')
  expect(errors()).toEqual(['Already used'])
  await waitFor(() => expect(focused()).toEqual(['iban']))

  screen.rerender(<Sample name="From the server" />)
  await send()
  expect(errors()).toEqual(['Failed'])
  expect(onSubmit).toHaveBeenLastCalledWith({ ...RIGHT, name: 'Noor' })
})

test('what was changed on another phone takes the place of what nobody has touched here', async () => {
  render(<Sample areStored />)
  type('name', 'Noor')
  screen.rerender(<Sample areStored name="Lou" iban="FR14" />)
  await send()
  expect(onSubmit).toHaveBeenLastCalledWith({ ...RIGHT, name: 'Noor', iban: 'FR14' })
})

test('no field takes a correction while the form is on its way, which would go without it', async () => {
  let answer = () => {}
  onSubmit.mockReturnValueOnce(new Promise<void>((resolve) => (answer = resolve)))
  render(<Sample />)
  await send()
  type('name', 'Noor')
  type('start', '11/03/2026')
  expect(screen.getByTestId('name')).toHaveProp('value', 'Léa')
  expect(screen.getByTestId('start')).toHaveProp('value', '10/03/2026')

  await act(async () => answer())
  type('name', 'Noor')
  expect(screen.getByTestId('name')).toHaveProp('value', 'Noor')
})

test('the return key leaves a field only when it is right', () => {
  render(<Sample name="" />)
  fireEvent(screen.getByTestId('name'), 'submitEditing')
  expect([errors(), focused()]).toEqual([['No name'], []])
  type('name', 'Léa')
  fireEvent(screen.getByTestId('name'), 'submitEditing')
  expect(focused()).toEqual(['iban'])
})

test('the keyboard closes over a wrong field that takes no focus', async () => {
  render(<Sample agrees={false} />)
  await send()
  expect([errors(), focused()]).toEqual([['Not agreed'], []])
  expect(blur).toHaveBeenCalled()
})
