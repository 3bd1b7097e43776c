import { renderHook } from '@testing-library/react-native'
import { getDistanceFromCoordinatesInM, rulerAt } from '@/shared/common-mobile/places/distances'
import { useMemoCheapRuler } from './useMemoCheapRuler'

test('a ruler serves until the map has moved too far from its latitude', () => {
  const { result, rerender } = renderHook(useMemoCheapRuler, { initialProps: {} })
  expect(result.current).toBeUndefined()
  const [from, to] = [4.5, 5.5].map((lng) => ({ lat: 45.5, lng }))
  const measured = [40, 43, 45, 46].map((currentLatitude) => {
    rerender({ currentLatitude })
    return getDistanceFromCoordinatesInM(from, to, result.current)
  })
  const by = (latitude: number) => getDistanceFromCoordinatesInM(from, to, rulerAt(latitude))
  expect(measured).toEqual([by(40), by(40), by(40), by(46)])
  expect(by(40)).not.toBe(by(46))
})
