import { render, screen } from '@testing-library/react-native'
import { Testimonies } from './Testimonies'

test('only testimonies that have words are drawn', () => {
  render(<Testimonies t={(key) => (key.endsWith('second') ? 'I dared to ask.' : '')} />)
  expect(screen.getAllByText(/./)).toEqual([screen.getByText('I dared to ask.')])
  screen.rerender(<Testimonies t={() => ''} />)
  expect(screen.toJSON()).toBeNull()
})
