import { render } from '@testing-library/react-native'
import { Button, type ButtonVariant } from './Button'

test('an unknown variant fails by its name', () => {
  jest.spyOn(console, 'error').mockImplementation()
  const draw = () => render(<Button variant={'loud' as ButtonVariant}>Send</Button>)
  expect(draw).toThrow('Invalid Button variant: loud')
})
