import { screen } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useRawApi } from '@/api-sdk/core'
import { common } from '../feature'
import { preferencesActions, usePreferences } from '../store/preferences'

withLocalServer()

function Host() {
  const dispatch = useDispatch()
  const { env, apiHost } = usePreferences()
  useEffect(() => {
    dispatch(preferencesActions.update({ env: 'custom', apiHost: 'https://stranger.test' }))
  }, [dispatch])
  return <Text>{`${apiHost} is stored, ${env} asks ${useRawApi().apiHost}`}</Text>
}

test('the stores’ app asks nothing of a host that somebody has typed into it', async () => {
  const routes = { Landing: { load: screenOf(Host), when: 'signedOut' as const } }
  await renderApp(testApp([], { features: [common, { routes }] }))
  await screen.findByText('https://stranger.test is stored, prod asks http://localhost:8081/api')
})
