import * as intercom from '@intercom/messenger-js-sdk'
import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { pageChat } from '@/platform/pageChat'
import { useIntercomWorkspaceDetails } from './supportWorkspace'

jest.mock('./config', () => ({
  useConfig: () => ({
    NEW_INTERCOM_WORKSPACE_FLAG: 'moved',
    INTERCOM_APP_ID: 'new',
    LEGACY_INTERCOM_APP_ID: 'old',
  }),
}))

const server = withLocalServer()

test('a list of flags that can’t be read keeps no page waiting', async () => {
  server.fault({ path: '/global_services/feature_flags', status: 503 })
  const { result } = renderApiHook(server, () => useIntercomWorkspaceDetails())
  await waitFor(() => expect(result.current).toMatchObject({ isLoading: false, intercomAppId: '' }))
})

test.each([
  [true, 'new', 'eu'],
  [false, 'old', 'us'],
])('with the move done: %s, support is in the workspace "%s"', async (enabled, appId, region) => {
  await server.control('/flags', { name: 'moved', enabled })
  const { result } = renderApiHook(server, () => useIntercomWorkspaceDetails())
  expect(result.current.isLoading).toBe(true)
  await waitFor(() =>
    expect(result.current).toMatchObject({
      isLoading: false,
      intercomAppId: appId,
      intercomWorkspaceRegion: region,
    }),
  )
})

test('the messenger is loaded for the member, from the workspace’s own server', async () => {
  const loaded = jest.spyOn(intercom, 'Intercom').mockImplementation(() => {
    window.intercomSettings = { app_id: 'new', api_base: 'https://elsewhere' }
  })
  pageChat.start({ appId: 'new', apiBase: 'https://messenger.test' })
  await pageChat.current.updateUser({ name: 'Nobody yet' })
  await pageChat.current.logIn('101', 'signed')
  expect(loaded.mock.calls).toMatchObject([[{ app_id: 'new', user_id: '101', user_hash: 'signed' }]])
  expect(window.intercomSettings?.api_base).toBe('https://messenger.test')
})
