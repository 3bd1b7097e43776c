import { act, fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { deviceLocation } from '@/platform/location'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import EsApp from '../../../EsApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
const press = async (text: string) => fireEvent.press(await screen.findByText(text, {}, slowly))

test('whoever falls ill abroad reads wherever they look that they have to call before they pay', async () => {
  jest.spyOn(deviceLocation, 'permission').mockResolvedValue('granted')
  const paris = { latitude: 48.8566, longitude: 2.3522 }
  jest.spyOn(deviceLocation, 'read').mockResolvedValue({ coords: paris })
  server.signIn(6101)
  await renderApp(EsApp)
  await press('Emergency care')
  await screen.findByText(/call before you pay anything/, {}, slowly)
  await press('Emergency rooms nearby')
  await press('Near me')
  await screen.findByText(/nearest public hospital/, {}, slowly)
  screen.getByText(/call before you pay anything/)
  act(() => openWhenReady('CoverageDetailsScreen', { topicId: 'travel_assistance' }))
  await screen.findByText('Already paid?', {}, slowly)
  screen.getByText(/call before you pay anything/)
})
