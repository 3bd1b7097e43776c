import { act, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { alerts } from '@/platform/alerts'
import { newAttempt, type UploadStatuses } from '../papers/sending/queue/attempts'
import { usePromptForLogout } from './usePromptForLogout'

const server = withLocalServer()

test.each<[UploadStatuses, object, string | undefined]>([
  ['failed', { onlyIfUnsent: true }, 'deleted from this phone'],
  ['uploading', {}, 'deleted from this phone'],
  ['succeed', {}, 'need your password'],
  ['succeed', { onlyIfUnsent: true }, undefined],
])('with a paper that is "%s", and %j, the question is %s', async (status, options, question) => {
  let press!: () => void
  function Profile() {
    press = usePromptForLogout(options)
    return <Text>Profile</Text>
  }
  const show = jest.spyOn(alerts, 'show').mockReset()
  const { features, store, ...app } = testApp([], { locales: ['en-FR'] })
  const reducers = { ...store.reducers, fileUploads: () => [{ ...newAttempt(), status }] }
  const landing = { load: screenSaying('Landing'), when: 'signedOut' } as const
  const screens = { routes: { Dashboard: screenOf(Profile), Landing: landing } }
  server.signIn(101)
  await renderApp({ ...app, features: [features[0]!, screens], store: { ...store, reducers } })
  await screen.findByText('Profile')

  act(() => press())
  expect(show).toHaveBeenCalledTimes(question ? 1 : 0)
  expect(show.mock.calls[0]?.[0].message ?? '').toContain(question ?? '')
  expect(screen.queryByText('Profile') === null).toBe(!question)
})
