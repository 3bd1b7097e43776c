import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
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
