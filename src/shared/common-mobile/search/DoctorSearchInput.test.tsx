import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DoctorSearchInput } from './DoctorSearchInput'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('one search goes out for each pause, and only the answer to the field’s text counts', async () => {
  const answer: Record<string, (hits: string[]) => void> = {}
  const search = (query: string) => new Promise<string[]>((resolve) => (answer[query] = resolve))
  const onSearchResults = jest.fn()
  await render(
    <DoctorSearchInput placeholder="Name" searchClient={{ search }} onSearchResults={onSearchResults} />,
  )

  async function typeAndPause(...texts: string[]) {
    for (const text of texts) await fireEvent.changeText(screen.getByPlaceholderText('Name'), text)
    await act(async () => void jest.advanceTimersByTime(500))
  }
  await typeAndPause('g', 'gent')
  await typeAndPause('leuven')
  await act(async () => answer.leuven?.(['Dijledal']))
  await act(async () => answer.gent?.(['De Vlinder']))
  await typeAndPause('namur')
  await typeAndPause('luik', '')
  await act(async () => answer.namur?.(['Confluent']))

  expect(Object.keys(answer)).toEqual(['gent', 'leuven', 'namur'])
  expect(onSearchResults.mock.calls).toEqual([[['Dijledal']], [null]])
})
