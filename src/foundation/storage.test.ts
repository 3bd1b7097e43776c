import { act, renderHook } from '@testing-library/react-native'
import { keyValueStore } from '@/platform/keyValueStore'
import { Logger } from './logger'
import { storage } from './storage'
import { useStoredBoolean, useStoredNumber, useStoredObject } from './stored'

const fail = () => {
  throw new Error('Disk failure')
}

afterEach(() => jest.restoreAllMocks())

test('broken JSON costs that value only, and its text stays out of the log', () => {
  const warn = jest.spyOn(Logger, 'warn')
  storage.setString('broken', '{"diagnosis')
  storage.setObject('sound', { id: 1 })
  expect([storage.getObject('broken'), storage.getObject('sound')]).toEqual([null, { id: 1 }])
  expect(warn).toHaveBeenCalledTimes(1)
  expect(JSON.stringify(warn.mock.calls)).not.toContain('diagnosis')
})

test("a value that JSON can't write leaves the earlier one", () => {
  const circle: Record<string, unknown> = {}
  circle.self = circle
  storage.setObject('key', 1)
  storage.setObject('key', circle)
  expect(storage.getObject('key')).toBe(1)
})

test('what a failing disk refuses still holds for this run, until a write succeeds', () => {
  storage.setString('a:token', 'secret')
  jest.spyOn(keyValueStore, 'set').mockImplementation(fail)
  jest.spyOn(keyValueStore, 'remove').mockImplementation(fail)
  storage.setString('a:draft', 'hello')
  storage.remove('a:token')
  expect([storage.getString('a:draft'), storage.getString('a:token')]).toEqual(['hello', null])
  expect(storage.keys('a:')).toEqual(['a:draft'])

  jest.restoreAllMocks()
  storage.remove('a:draft')
  storage.setString('a:token', 'new')
  expect([storage.getString('a:draft'), storage.getString('a:token')]).toEqual([null, 'new'])
})

test('a deletion is tried again, and a failing read gives nothing', () => {
  storage.setString('token', 'secret')
  jest.spyOn(keyValueStore, 'remove').mockImplementationOnce(fail)
  storage.remove('token')
  expect(keyValueStore.get('token')).toBeNull()

  jest.spyOn(keyValueStore, 'get').mockImplementation(fail)
  jest.spyOn(keyValueStore, 'keys').mockImplementation(fail)
  expect([storage.getString('other'), storage.keys()]).toEqual([null, []])
})

test('all users of a key follow it, and an object keeps its identity between renders', () => {
  const writer = renderHook(() => useStoredObject<{ step: number }>('progress'))
  const reader = renderHook((key: string) => useStoredObject(key)[0], { initialProps: 'progress' })
  act(() => writer.result.current[1]({ step: 2 }))
  const seen = reader.result.current
  expect(seen).toEqual({ step: 2 })
  reader.rerender('progress')
  expect(reader.result.current).toBe(seen)
  reader.rerender('other')
  expect(reader.result.current).toBeUndefined()

  act(() => writer.result.current[1](undefined))
  expect(storage.keys()).toEqual([])
})

test('a stored value of another type counts as absent; false and 0 do not', () => {
  storage.setObject('no', false)
  storage.setObject('zero', 0)
  const { result } = renderHook(() => [
    useStoredBoolean('no'),
    useStoredNumber('zero'),
    useStoredNumber('no'),
  ])
  expect(result.current.map(([value]) => value)).toEqual([false, 0, undefined])
})
