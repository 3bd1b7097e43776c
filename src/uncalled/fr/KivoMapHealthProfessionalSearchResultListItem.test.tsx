/*
 * Renders the row as a screen inside the whole French app, signed in against the local server,
 * then reads the distance and presses the name.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import FrApp from '@/fr-mobile/FrApp'
import { KivoMapHealthProfessionalSearchResultListItem } from './KivoMapHealthProfessionalSearchResultListItem'

const server = withLocalServer()

test('a row of the map says how far somebody is, and gives its result back', async () => {
  const onPress = jest.fn()
  const laura = { objectId: 'pp-1', displayName: 'Laura Petit', distance: 300 }
  const Row = () => (
    <KivoMapHealthProfessionalSearchResultListItem healthProfessionalSearchResult={laura} onPress={onPress} />
  )
  server.signIn(101)
  // The route name is asked for before rendering; the feature added below supplies its screen.
  openLater('Row')
  await renderApp({ ...FrApp, features: [...FrApp.features, { routes: { Row: screenOf(Row) } }] })
  await screen.findByText('300\u00a0m')
  fireEvent.press(screen.getByText('Laura Petit'))
  // The caller gets the search result it passed in, not the professional mapped from it.
  expect(onPress).toHaveBeenCalledWith(laura)
})
