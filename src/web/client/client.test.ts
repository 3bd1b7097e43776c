import { renderHook } from '@testing-library/react-native'
import { createElement } from 'react'
import { files } from '@/platform/files.web'
import { getPlatform, type KivoGlobals } from '@/platform/pageGlobals'
import { secureStorage } from '@/platform/secureStorage.web'
import { supportChat } from '@/platform/supportChat'
import { storage } from '@/foundation/storage'
import { ConfigProvider, getConfig } from './config'
import { getVersionedDocLinkFromContract, getVersionedDocLinkFromPrevoyanceContract } from './documentLinks'
import {
  disableImpersonation,
  enableImpersonation,
  forgetImpersonation,
  getImpersonationState,
  reloadWhenImpersonationEnds,
} from './impersonation'
import { signInAddress } from './reauthenticate'
import { updateIntercom, useBootIntercom } from './supportMember'

jest.mock('expo-constants', () => ({
  expoConfig: {
    extra: {
      settings: {
        KIVO_PROD_API_HOST: 'https://api.example/api',
        KIVO_STAGE_API_HOST: 'https://api.stage.example/api',
        KIVO_STAGE_PASSWORD_PREHASH_KEY: '01ff',
        KIVO_FR_PROD_INTERCOM_APP_ID: 'support',
      },
    },
  },
}))

const serve = (KivoGlobals?: KivoGlobals) => Object.assign(globalThis, { KivoGlobals })

test('a page takes its environment from its globals, and the password’s key from its API', () => {
  serve()
  expect([getPlatform(), getConfig('fr').env]).toEqual(['mobile', 'dev'])
  serve({ KIVO_ENV: 'prod', apiHost: 'https://api.stage.example/api' })
  const config = getConfig('fr')
  expect(config).toMatchObject({
    env: 'prod',
    API_HOST: 'https://api.example/api',
    apiHost: 'https://api.stage.example/api',
    INTERCOM_APP_ID: 'support',
  })
  expect([getPlatform(), ...config.PASSWORD_PREHASH_KEY]).toEqual(['web', 1, 255])
  expect(getVersionedDocLinkFromContract('notice', { id: 5 })).toBe(
    'https://api.stage.example/api/contracts/5/documents/notice',
  )
  expect(
    getVersionedDocLinkFromPrevoyanceContract('notice', { bundleVersion: 'P3', prevoyancePlanId: 2 }),
  ).toBe('https://api.stage.example/doc/notice_vP3-2.pdf')
})

test.each([
  [{ pathname: '/claims', search: '?id=5', hash: '#paid' }, '%2Fclaims%3Fid%3D5%23paid'],
  [
    { pathname: '/', search: '?email=a%2Bb@c.fr', hash: '' },
    '%2F%3Femail%3Da%252Bb%40c.fr&email=a%2Bb%40c.fr',
  ],
])('the sign-in page leads back to %j', (address, next) => {
  expect(signInAddress(address)).toBe(`/login?nextLocation=${next}`)
})

test.each([
  ['read-write', 60_000, { impersonatedUserId: '102', impersonationMode: 'read-write' }],
  ['anything', 60_000, { impersonatedUserId: '102', impersonationMode: 'read-only' }],
  ['read-write', -1, { impersonationMode: 'read-only' }],
  ['read-write', NaN, { impersonationMode: 'read-only' }],
])('an impersonation "%s" with %d ms left gives %j', (mode, left, state) => {
  Object.assign(globalThis, { location: { search: '' } })
  storage.setString('impersonatedUserId', '102')
  storage.setString('impersonationMode', mode)
  storage.setString('impersonationExpiresAt', String(Date.now() + left))
  expect(getImpersonationState()).toEqual(state)
})

test('whoever enters or leaves an account loads the page anew, at an address that no longer names it', () => {
  const reload = jest.fn()
  const replaceState = jest.fn()
  const href = 'https://web/claims?impersonatedUserId=102&tab=1'
  Object.assign(globalThis, { location: { search: '', href, reload }, history: { replaceState } })
  enableImpersonation(103, 'read-write')
  expect(getImpersonationState().impersonatedUserId).toBe('103')
  disableImpersonation()
  expect(getImpersonationState()).toEqual({ impersonationMode: 'read-only' })
  expect(reload).toHaveBeenCalledTimes(2)
  expect(String(replaceState.mock.lastCall?.[2])).toBe('https://web/claims?tab=1')

  jest.useFakeTimers()
  enableImpersonation(103, 'read-write')
  reloadWhenImpersonationEnds()
  reload.mockClear()
  jest.advanceTimersByTime(30 * 60_000)
  expect(reload).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(reload).toHaveBeenCalledTimes(1)
  jest.useRealTimers()
})

test('a page keeps its files and secrets apart from those of the app in the same browser', async () => {
  const localStorage = new Map<string, string>()
  const setItem = (name: string, value: string) => localStorage.set(name, value)
  Object.assign(globalThis, { localStorage: { setItem } })
  const places = []
  for (const globals of [undefined, {}]) {
    serve(globals)
    await secureStorage.set('unfinished-payments', '[]')
    places.push(files.uriOf('downloads', 'list.csv'))
  }
  serve()
  expect(localStorage.size).toBe(2)
  expect(new Set(places).size).toBe(2)
})

test('support learns what the page knows of a member, unless staff look at their account', async () => {
  Object.assign(globalThis, { location: { search: '' } })
  const update = jest.spyOn(supportChat, 'updateUser').mockResolvedValue(undefined)
  const logIn = jest.spyOn(supportChat, 'logIn').mockResolvedValue(undefined)
  const { result } = renderHook(useBootIntercom, {
    wrapper: ({ children }) => createElement(ConfigProvider, { value: getConfig('fr') }, children),
  })
  async function tellSupport() {
    await updateIntercom({ id: 102 }, async (userId) => ({ plan: `of ${userId}` }))
    await result.current({ id: 102, firstName: 'Ana', lastName: null }, async () => 'hash')
  }

  storage.setString('impersonatedUserId', '102')
  storage.setString('impersonationMode', 'read-write')
  storage.setString('impersonationExpiresAt', String(Date.now() + 60_000))
  await tellSupport()
  expect([...update.mock.calls, ...logIn.mock.calls]).toEqual([])

  forgetImpersonation()
  await tellSupport()
  expect(logIn).toHaveBeenCalledWith('102', 'hash')
  expect(update.mock.calls).toEqual([[{ plan: 'of 102' }], [expect.objectContaining({ name: 'Ana' })]])
})
