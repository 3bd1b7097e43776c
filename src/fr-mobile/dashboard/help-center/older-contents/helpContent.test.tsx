import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { device } from '@/platform/device'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { getConfig } from '../../../config'
import { frStore } from '../../../store/frStore'
import { help } from '../../help/feature'
import { feedback } from '../../help/feedback/feature'
import { helpCenter } from '../feature'

const server = withLocalServer()
// The kit's stand-in gives no number, and the tree is made for certain versions.
device.appVersion = '1.0.0'

const open = (helpContentId: string) => act(() => rootNavigation.navigate('HelpContent', { helpContentId }))

test('once the tree is loaded, a page shows its answers and gives way to the one beside it', async () => {
  server.signIn(101)
  await renderApp(testApp([help, feedback, helpCenter], { store: frStore, getConfig }))
  await screen.findByText('Dashboard')
  await waitFor(() => {
    open('lunettes')
    screen.getByText('Tous les deux ans')
  })

  fireEvent.press(screen.getByText('Yes'))
  await screen.findByText('Thank you for your answer')
  fireEvent.press(screen.getByText('Mes lentilles sont-elles remboursées ?'))
  await screen.findByText('Un forfait chaque année')
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('Dashboard'))
})
