import { fireEvent, render, screen } from '@testing-library/react-native'
import { startTexts } from '@/foundation/texts'
import { CollapsibleText } from './CollapsibleText'
import { programTask } from './feature'

beforeAll(() => startTexts('en', [programTask.texts!]))

test('a long text opens and closes, in the app’s language and without empty paragraphs', () => {
  const [first, last] = ['Sit upright, and let your shoulders fall.', `Breathe ${'slowly '.repeat(12)}now.`]
  render(<CollapsibleText shouldCollapse>{`${first}\n\n${last}`}</CollapsibleText>)
  expect(screen.queryByText(/now\./)).toBeNull()

  fireEvent.press(screen.getByText('Read more'))
  screen.getByText(first)
  screen.getByText(/now\./)
  fireEvent.press(screen.getByText('Read less'))
  screen.getByText('Read more')

  screen.rerender(<CollapsibleText shouldCollapse={false}>{last}</CollapsibleText>)
  screen.getByText(last)
})
