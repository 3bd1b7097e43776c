import { act, screen } from '@testing-library/react-native'
import { Alert, Linking } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { lockGate } from '@/platform/lockGate'
import { localOrigin } from '@/platform/settings'

const local = withLocalServer()
const alert = jest.spyOn(Alert, 'alert').mockImplementation()
const onReturn = jest.spyOn(appState, 'onReturn')
device.appVersion = '1.2.0'

const answered = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)))
const titles = () => alert.mock.calls.map(([title]) => title)
const press = (label: string) => alert.mock.lastCall?.[2]?.find(({ text }) => text === label)?.onPress?.()

async function start(upgrade: string) {
  await local.control('/upgrade', { upgrade })
  const { getConfig } = testApp()
  // Some settings name the host with its API, beside which the verdicts lie.
  const withApi: typeof getConfig = (env) => ({ ...getConfig(env), API_KIVO_COM_HOST: `${localOrigin}/api` })
  await renderApp(testApp([], { getConfig: withApi }))
  await screen.findByText('Landing')
  await answered()
}

async function comeBack(upgrade: string) {
  await local.control('/upgrade', { upgrade })
  for (const [listener] of onReturn.mock.calls) listener(0)
  await answered()
}

beforeEach(() => jest.clearAllMocks())

test('a declined encouragement is not repeated, but force still comes through', async () => {
  await start('encouraged')
  await comeBack('encouraged')
  press('Later')
  await comeBack('encouraged')
  await comeBack('forced')
  expect(titles()).toEqual(['A new version is here', 'Time to update'])
})

test('a forced upgrade comes back after its only button, until the server lifts it', async () => {
  await start('forced')
  expect(alert.mock.lastCall?.slice(2)).toMatchObject([[{ text: 'Update' }], { cancelable: false }])

  local.fault({ path: '/services/*', status: 500, times: 1 })
  await comeBack('none')
  press('Update')
  expect(Linking.openURL).toHaveBeenCalledWith('https://store.example/ios/kivo')
  expect(alert).toHaveBeenCalledTimes(2)

  await comeBack('none')
  press('Update')
  expect(alert).toHaveBeenCalledTimes(2)
})

test('behind the lock it waits, also when the member signs out there', async () => {
  lockGate.setClosed(true)
  await start('forced')
  expect(alert).not.toHaveBeenCalled()
  lockGate.forgetWaiting()
  act(() => lockGate.setClosed(false))
  expect(titles()).toEqual(['Time to update'])
})

test('no network or a senseless answer shows nothing', async () => {
  local.offline = true
  await start('forced')
  local.offline = false
  local.fault({ path: '/services/*', body: null })
  await comeBack('forced')
  expect(alert).not.toHaveBeenCalled()
})
