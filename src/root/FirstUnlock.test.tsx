import { act, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { appState, type AppStateStatus } from '@/platform/appState'
import { keyValueStore } from '@/platform/keyValueStore'
import { FirstUnlock } from './FirstUnlock'

test('an app that a push has started before the first unlock begins once the member opens it', () => {
  let tell = (_state: AppStateStatus) => {}
  jest.spyOn(appState, 'current').mockReturnValue('background')
  jest.spyOn(appState, 'onChange').mockImplementation((listener) => ((tell = listener), () => {}))
  const locked = jest.spyOn(keyValueStore, 'get').mockImplementation(() => {
    throw new Error('User interaction is not allowed')
  })
  const app = (
    <FirstUnlock>
      <Text>Kivo</Text>
    </FirstUnlock>
  )
  render(app)
  expect(screen.queryByText('Kivo')).toBeNull()
  act(() => tell('active'))
  screen.getByText('Kivo')

  // At any other time a push wakes the whole app.
  screen.unmount()
  locked.mockReturnValue(null)
  render(app)
  screen.getByText('Kivo')
})
