import { render, screen, waitFor } from '@testing-library/react-native'
import { createTestApi } from '@test/api'
import { withLocalServer } from '@test/server'
import { authHelpers, CommonApiSdkProvider, createCamelCaseApi, createQueryClient } from '@/api-sdk/core'
import { Image } from '@/platform/Image'
import { SecuredFastImage } from './SecuredFastImage'

const server = withLocalServer()

/** After an hour away. */
function draw() {
  server.signIn(101)
  authHelpers.set('token', `${btoa('{"exp":1}')}.old`)
  const rawApi = createTestApi(undefined, 'fr-FR')
  const sdk = {
    rawApi,
    camelCaseApi: createCamelCaseApi(rawApi),
    queryClient: createQueryClient(),
    currentUserIdGetter: () => 101,
    dispatch: jest.fn(),
  }
  const onError = jest.fn()
  render(
    <CommonApiSdkProvider {...sdk}>
      <SecuredFastImage uri="http://local/api/a.png" onError={onError} />
    </CommonApiSdkProvider>,
  )
  return { onError, source: () => screen.UNSAFE_getByType(Image).props.source }
}

test('a picture waits for the renewal of an expired token', async () => {
  const { source } = draw()
  expect(source()).toBeNull()
  await waitFor(() => expect(source()).not.toBeNull())
  expect(source().headers).toEqual({ Authorization: `Bearer ${authHelpers.get('token')}` })
  expect(server.requests).toEqual(['POST /refresh'])
})

test('without a renewal it has failed', async () => {
  server.offline = true
  const { onError } = draw()
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1))
})
