import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { storage } from '@/foundation/storage'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { CountryList } from '../country/CountryList'
import { CountryProvider } from '../country/CountryProvider'
import { rootNavigation } from '../navigation/rootNavigation'
import CountryPreferencesScreen from './CountryPreferencesScreen'

test('only countries that are built and supported are listed, in the fixed order', () => {
  render(
    <CountryProvider enabled={['ca', 'be', 'fr']}>
      <CountryList supportedCountries={['ca', 'es', 'fr']} onCountrySelected={() => {}} />
    </CountryProvider>,
  )
  expect(screen.getAllByText(/^Kivo/).map(({ props }) => props.children)).toEqual([
    'Kivo France',
    'Kivo Canada',
  ])
})

test('a country is stored only once it is confirmed', async () => {
  const load = screenOf(() => (
    <CountryProvider enabled={['fr', 'ca']}>
      <CountryPreferencesScreen />
    </CountryProvider>
  ))
  storage.setString('COUNTRY', 'fr')
  await renderApp(testApp([{ when: 'signedOut', routes: { Countries: load } }]))
  await screen.findByText('Landing')
  await act(async () => rootNavigation.navigate('Countries'))
  expect(await screen.findByRole('button', { name: 'Change country' })).toBeDisabled()

  fireEvent.press(screen.getByRole('radio', { name: 'Kivo Canada' }))
  expect(storage.getString('COUNTRY')).toBe('fr')
  fireEvent.press(screen.getByRole('button', { name: 'Change country' }))
  expect(storage.getString('COUNTRY')).toBe('ca')
})
