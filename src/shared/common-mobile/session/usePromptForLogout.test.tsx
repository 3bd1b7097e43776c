import { act, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { reportSessionRefused } from '@/api-sdk/core/auth/session'
import { alerts } from '@/platform/alerts'
import { newAttempt, type UploadStatuses } from '../papers/sending/queue/attempts'
import { usePromptForLogout } from './usePromptForLogout'

const server = withLocalServer()

async function start(Profile: () => ReactElement, status: UploadStatuses) {
  const { features, store, ...app } = testApp([], { locales: ['en-FR'] })
  const reducers = { ...store.reducers, fileUploads: () => [{ ...newAttempt(), status }] }
  const landing = { load: screenSaying('Landing'), when: 'signedOut' } as const
  const screens = { routes: { Dashboard: screenOf(Profile), Landing: landing } }
  server.signIn(101)
  await renderApp({ ...app, features: [features[0]!, screens], store: { ...store, reducers } })
  await screen.findByText('Profile')
}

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
  await start(Profile, status)

  act(() => press())
  expect(show).toHaveBeenCalledTimes(question ? 1 : 0)
  expect(show.mock.calls[0]?.[0].message ?? '').toContain(question ?? '')
  expect(screen.queryByText('Profile') === null).toBe(!question)
})

test.each<[UploadStatuses, RegExp]>([
  ['failed', /log in here within 7 days/],
  ['succeed', /^Your session has ended. Log in again to continue/],
])('when the server ends the sign-in, a paper that is "%s" is told of: %s', async (status, words) => {
  await start(() => <Text>Profile</Text>, status)
  act(reportSessionRefused)
  expect(await screen.findByText(words)).toBeOnTheScreen()
})
