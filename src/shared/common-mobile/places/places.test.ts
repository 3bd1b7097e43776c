import { act, renderHook } from '@testing-library/react-native'
import { Linking, Platform } from 'react-native'
import { deviceLocation } from '@/platform/location'
import { getFullRegionFromVisibleRegion, getVisibleAlgoliaBoundingBoxFromFullRegion } from './mapOverlay'
import { openLocationOnMap } from './openLocationOnMap'
import { getCurrentCoordinates } from './position'
import { useAroundMe } from './useAroundMe'

// An Android phone whose location is off.
const mockPhone = { isOn: false, questions: 0 }
jest.mock('expo-location', () => {
  const granted = async () => ({ granted: true })
  const switchOn = async () => {
    mockPhone.questions++
    mockPhone.isOn = true
  }
  return {
    Accuracy: {},
    getForegroundPermissionsAsync: granted,
    enableNetworkProviderAsync: switchOn,
    async getCurrentPositionAsync({ mayShowUserSettingsDialog = true }) {
      if (mayShowUserSettingsDialog && !mockPhone.isOn) await switchOn()
      if (!mockPhone.isOn) throw new Error('Unavailable')
      return { coords: { latitude: 45.5, longitude: 4.5 } }
    },
  }
})

afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

test('the wanted point lies in the middle of what the cards leave visible, and the box ends above them', () => {
  const map = { width: 400, height: 800, offsetPx: { top: 10, left: 10, right: 10, bottom: 150 } }
  const full = getFullRegionFromVisibleRegion(
    { latitude: 45, longitude: 4, latitudeDelta: 0.04, longitudeDelta: 0.001 },
    map,
  )
  const [south = 0, west = 0, north = 0, east = 0] = getVisibleAlgoliaBoundingBoxFromFullRegion(full, map)[0]!
  expect((south + north) / 2).toBeCloseTo(45, 2)
  expect((west + east) / 2).toBeCloseTo(4, 4)
  expect(north - south).toBeCloseTo(full.latitudeDelta * 0.8, 4)
  expect(east - west).toBeGreaterThan(0.03)
})

const at = { lat: 45.5, lng: 4.5 }

test.each([
  ['android', false, at, 'A (B) & C', 'geo:45.5,4.5?q=45.5,4.5(A%20%28B%29%20%26%20C)'],
  ['android', false, undefined, 'Lyon', 'geo:0,0?q=Lyon'],
  ['ios', true, at, undefined, 'comgooglemaps://?center=45.5,4.5&q=45.5,4.5'],
  ['ios', false, at, 'Lyon', 'https://maps.apple.com/?ll=45.5,4.5&q=Lyon'],
] as const)(
  'on %s (other maps installed: %s), %j and %s open %s',
  async (os, isInstalled, point, label, url) => {
    jest.replaceProperty(Platform, 'OS', os)
    jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(isInstalled)
    const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
    await openLocationOnMap(point, label)
    expect(open).toHaveBeenLastCalledWith(url)
  },
)

test('a position that never comes is given up', async () => {
  jest.useFakeTimers()
  jest.spyOn(deviceLocation, 'read').mockReturnValue(new Promise(() => {}))
  const coordinates = getCurrentCoordinates()
  await jest.advanceTimersByTimeAsync(5000)
  expect(await coordinates).toBeUndefined()
})

test('only whoever asks for what is around them is asked to switch their location on', async () => {
  expect([await getCurrentCoordinates(), mockPhone.questions]).toEqual([undefined, 0])
  const { result } = renderHook(useAroundMe)
  expect(await act(() => result.current.locate())).toEqual(at)
  expect(mockPhone.questions).toBe(1)
})
