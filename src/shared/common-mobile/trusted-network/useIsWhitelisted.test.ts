import { renderHook, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { isTrustedIp, useIsWhitelisted } from './useIsWhitelisted'

const local = withLocalServer()
const API = 'http://local/api'

test('a listed address is enough; any other, or no answer, is not', async () => {
  expect(await isTrustedIp(API, ['203.0.113.7'])).toBe(true)
  expect(local.requests).toEqual(['GET /services/get_my_ip'])
  expect(await isTrustedIp(API, ['192.0.2.1'])).toBe(false)
  local.offline = true
  expect(await isTrustedIp(API, ['203.0.113.7'])).toBe(false)
})

test('when the address is unknown, the server decides', async () => {
  await local.control('/office')
  local.fault({ path: '/services/get_my_ip', status: 500 })
  const { result } = renderHook(() => useIsWhitelisted([]))
  expect(result.current).toBe(false)
  await waitFor(() => expect(result.current).toBe(true))
})

test('another host is asked in place of production', async () => {
  const asked = jest.spyOn(globalThis, 'fetch')
  const { result } = renderHook(() => useIsWhitelisted(['203.0.113.7'], 'http://stage/api'))
  await waitFor(() => expect(result.current).toBe(true))
  expect(asked.mock.calls).toEqual([['http://stage/services/get_my_ip']])
})
