import { act, renderHook, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { delay } from '@/foundation/delay'
import { useMedicineSearch } from './useMedicineSearch'

const server = withLocalServer()

test('a burst of typing is one search, a slow answer to an earlier text is dropped, and blanks ask nothing', async () => {
  const { result } = renderHook(useMedicineSearch)
  const type = (text: string) => act(() => result.current.type(text))
  const asked = () => server.world.outsideCalls.length

  server.fault({ path: '/outside/algolia/*', delay: 1000, times: 1 })
  for (const text of ['a', 'am', 'amox']) type(text)
  await waitFor(() => expect(server.requests).toHaveLength(1), { timeout: 20_000 })
  type('salbu')
  await waitFor(() => expect(asked()).toBe(2), { timeout: 20_000 })
  await act(() => delay(50))
  expect(result.current.medicines).toMatchObject([{ name: 'Salbutamol 100 µg' }])

  type(' ')
  await act(() => delay(200))
  expect(result.current.medicines).toBeNull()
  expect(asked()).toBe(2)
})

test('a failed search is told, can be repeated, and says nothing of the next name', async () => {
  const { result } = renderHook(useMedicineSearch)
  const type = (text: string) => act(() => result.current.type(text))
  server.fault({ path: '/outside/algolia/*', status: 500, times: 1 })
  type('salbutamol')
  await waitFor(() => expect(result.current.hasFailed).toBe(true), { timeout: 20_000 })
  await act(() => result.current.retry())
  expect(result.current).toMatchObject({ hasFailed: false, medicines: [{ name: 'Salbutamol 100 µg' }] })

  type('xylophone')
  await waitFor(() => expect(result.current.medicines).toEqual([]), { timeout: 20_000 })
  type('xylophone ')
  expect(result.current.medicines).toEqual([])
  type('amox')
  expect(result.current.medicines).toBeNull()
})
