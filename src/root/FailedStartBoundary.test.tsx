import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { authHelpers, queryClient } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { frStore } from '@/fr-mobile/store/frStore'
import { FailedStartBoundary } from './FailedStartBoundary'

const Flags = () => <Text>{queryClient.getQueryData<string[]>(['flags'])?.join() ?? 'Started'}</Text>
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}

test('a start that fails drops what was saved, but for the sign-in, the settings and unsent papers', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  const kept = { preferences: { env: 'stage' }, fileUploads: [{ id: 'paper' }] }
  storage.setObject(frStore.key, { state: { ...kept, helpCenter: {} } })
  storage.setString('@KivoQuery:["flags"]', '[]')
  queryClient.setQueryData(['flags'], { not: 'a list' })
  authHelpers.set('token', 'token')
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <FailedStartBoundary store={frStore}>
        <Flags />
      </FailedStartBoundary>
    </SafeAreaProvider>,
  )

  expect([storage.getObject(frStore.key), storage.keys('@KivoQuery:')]).toEqual([{ state: kept }, []])
  fireEvent.press(screen.getByText('Try again'))
  await screen.findByText('Started')
  expect(authHelpers.get('token')).toBe('token')
})
