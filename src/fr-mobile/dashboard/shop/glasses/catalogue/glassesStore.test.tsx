import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { storage } from '@/foundation/storage'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { glasses } from '../feature'
import EyewearStoreNav from './EyewearStoreNav'
import { glassesCatalogue } from './feature'

const server = withLocalServer()

test('only a size that can be one is stored, narrows the frames, and gives way to one on offer', async () => {
  server.signIn(102)
  openLater('Store')
  await renderApp(
    testApp([{ routes: { Store: screenOf(EyewearStoreNav) }, texts: glasses.texts }, glassesCatalogue], {
      useFlagsQuery: useFeatureFlagsQuery,
    }),
  )
  const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }))
  const type = async (label: string, text: string) =>
    fireEvent.changeText(await screen.findByLabelText(label), text)

  await press('Filter')
  await press('Search by my size')
  await type('Width of a lens (mm)', '500')
  await type('Width of the bridge (mm)', '18')
  await type('Length of an arm (mm)', '140')
  await press('Save')
  expect(screen.getByText('Check this number: it goes from 30 to 70.')).toBeTruthy()
  expect(storage.getObject('FRAME_SIZES.102')).toBeNull()
  await type('Width of a lens (mm)', '50')
  await press('Save')
  await screen.findByText('Show 19 frames')
  expect(storage.getObject('FRAME_SIZES.102')).toEqual({ lenseWidth: 50, bridgeWidth: 18, armLength: 140 })

  await press('Large')
  await screen.findByText('Show 1 frame')
  await press('Light')
  await press('Show 0 frames')
  await waitFor(() => expect(screen.queryByText('Show 0 frames')).toBeNull())
  expect(screen.getByText('No frame fits these filters')).toBeTruthy()
  await press('Clear filters')
  await screen.findByText('Plume')
})
