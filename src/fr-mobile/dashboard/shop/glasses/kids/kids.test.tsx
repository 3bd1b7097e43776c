import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { getConfig } from '../../../../config'
import { glassesCatalogue } from '../catalogue/feature'
import { glasses } from '../feature'
import { glassesPrompts } from '../prompts/feature'
import EyewearKidsNav from './EyewearKidsNav'
import { kidsGlasses } from './feature'

const server = withLocalServer()
const [MONDAY, SATURDAY] = ['2026-06-15T12:00', '2026-06-20T12:00'].map((text) => new Date(text).getTime())

afterEach(() => jest.restoreAllMocks())

const Product = ({ route }: { route: { params: object } }) => <Text>{JSON.stringify(route.params)}</Text>
async function open(storeFeature: string) {
  server.signIn(101)
  openLater('Store')
  const Store = () => <EyewearKidsNav storeFeature={storeFeature} />
  const routes = { Store: screenOf(Store), EyewearProductModal: screenOf(Product) }
  const features = [glasses, glassesCatalogue, glassesPrompts, kidsGlasses, { routes }]
  await renderApp(testApp(features, { getConfig, useFlagsQuery: useFeatureFlagsQuery }))
}

test('a link opens an age, and what is chosen there is for a child', async () => {
  await open('age_teen')
  fireEvent.press(await screen.findByText('Comète'))
  await screen.findByText('{"frameId":854,"forKid":true}')
})

test.each([
  ['a weekday', MONDAY, 'Try them at home'],
  ['a Saturday', SATURDAY, 'Can’t find it?'],
])('young adults see adults’ frames, and what ends the list on %s', async (_, now, offer) => {
  jest.spyOn(Date, 'now').mockReturnValue(now!)
  await open('summer')
  await screen.findByText('Doudou')
  expect(screen.getByText('Can’t find it?')).toBeTruthy()
  fireEvent.press(screen.getByRole('tab', { name: '16 and over' }))
  await screen.findByText('Océan')
  expect(screen.queryByText('Doudou')).toBeNull()
  expect(screen.getByText(offer)).toBeTruthy()
})
