import { act, renderHook } from '@testing-library/react-native'
import { device } from '@/platform/device'
import { storage } from '@/foundation/storage'
import { rootNavigation } from '../navigation/rootNavigation'
import { CountryProvider, currentCountry, useCountry } from './CountryProvider'

jest.mock('@/platform/settings', () => ({
  setting: (_: string, { country }: { country: string }) => `app.kivo.${country}`,
}))

test.each([
  { stored: null, bundleId: 'app.kivo', region: 'CA', expected: 'ca' },
  { stored: null, bundleId: 'app.kivo', region: 'DE', expected: 'fr' },
  { stored: null, bundleId: 'app.kivo.es', region: 'CA', expected: 'es' },
  { stored: 'ca', bundleId: 'app.kivo.es', region: 'ES', expected: 'ca' },
  { stored: 'xx', bundleId: 'app.kivo', region: 'CA', expected: 'ca' },
  { stored: 'be', bundleId: 'app.kivo', region: 'BE', expected: 'fr' }, // not built
])(
  'stored $stored, package $bundleId and region $region open $expected',
  ({ stored, bundleId, region, expected }) => {
    if (stored) storage.setString('COUNTRY', stored)
    Object.assign(device, { bundleId, region: () => region })
    expect(currentCountry(['fr', 'es', 'ca'])).toBe(expected)
  },
)

test('a choice holds at once and until it is reset; the messenger keeps its country', () => {
  Object.assign(device, { bundleId: 'app.kivo', region: () => 'FR' })
  const enabled = ['fr', 'ca'] as const
  const { result } = renderHook(useCountry, {
    wrapper: ({ children }) => <CountryProvider enabled={enabled}>{children}</CountryProvider>,
  })

  act(() => result.current.updateCountry('ca'))
  act(() => result.current.updateCountry('be'))
  expect(result.current).toMatchObject({ country: 'ca', intercomCountry: 'fr' })
  act(() => result.current.resetCountry())
  expect(result.current.country).toBe('fr')
})

test('the sign-in of another country opens once its app has loaded, however slowly', () => {
  jest.useFakeTimers()
  const isReady = jest.spyOn(rootNavigation, 'isReady').mockReturnValue(false)
  const navigate = jest.spyOn(rootNavigation, 'navigate').mockImplementation(() => {})
  const { result } = renderHook(useCountry, {
    wrapper: ({ children }) => <CountryProvider enabled={['fr', 'ca']}>{children}</CountryProvider>,
  })

  act(() =>
    result.current.updateCountry('ca', { navigateTo: { name: 'Login', params: { email: 'a@b.ca' } } }),
  )
  jest.advanceTimersByTime(10_000)
  expect(navigate).not.toHaveBeenCalled()
  isReady.mockReturnValue(true)
  jest.advanceTimersByTime(10_000)
  expect(navigate.mock.calls).toEqual([['Login', { email: 'a@b.ca' }]])
})
