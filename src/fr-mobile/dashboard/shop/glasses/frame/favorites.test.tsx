import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { useFrames } from '../../../../shopping/glasses/useFrames'
import { favoriteGlasses } from '../favorites/feature'
import { EyewearFrameFavoriteToggle } from './EyewearFrameFavoriteToggle'

const server = withLocalServer()
const path = '/eyewear/frames/801/favorites'

function Heart() {
  const frame = useFrames().adultFrames.find(({ id }) => id === 801)
  return frame && <EyewearFrameFavoriteToggle frame={frame} />
}
async function showHeart() {
  server.signIn(102)
  openLater('Store')
  const feature = { routes: { Store: screenOf(Heart) }, texts: favoriteGlasses.texts }
  await renderApp(testApp([feature], { useFlagsQuery: useFeatureFlagsQuery }))
}
const findHeart = (does: 'Add' | 'Remove') =>
  screen.findByRole('button', { name: new RegExp(`^${does} Lune`) })

test('of quick presses the last one counts, and “added” waits for the server', async () => {
  await showHeart()
  server.fault({ path, hold: 'first', times: 1 })
  fireEvent.press(await findHeart('Add'))
  fireEvent.press(await findHeart('Remove'))
  await findHeart('Add')
  await server.control('/release/first')
  await waitFor(() => expect(server.requests).toContain(`DELETE ${path}`))
  await findHeart('Add')
  expect(screen.queryByText(/^Frame added/)).toBeNull()

  server.fault({ path, hold: 'second', times: 1 })
  fireEvent.press(await findHeart('Add'))
  await findHeart('Remove')
  expect(screen.queryByText(/^Frame added/)).toBeNull()
  await server.control('/release/second')
  await screen.findByText(/^Frame added/)
  await findHeart('Remove')
})

test('a heart that the server refuses goes back, and says so', async () => {
  await showHeart()
  server.fault({ path, status: 400, times: 1 })
  fireEvent.press(await findHeart('Add'))
  await screen.findByText(/^Your favourites couldn’t be changed/)
  await findHeart('Add')
})
