/*
 * Walks through the store as a member would, against a local server: in by a link to one kind,
 * then through the filter sheet and out of an empty result. The steps build on each other, since
 * each count comes from the choices made before it.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { contactLenses } from '../feature'
import ContactLensesNav from './ContactLensesNav'

const server = withLocalServer()

test('a link shows one kind alone, until the member takes it off or filters', async () => {
  server.signIn(143)
  openLater('Store')
  const Store = () => <ContactLensesNav storeFeature="solution" />
  await renderApp(testApp([{ routes: { Store: screenOf(Store) }, texts: contactLenses.texts }]))
  await screen.findByText('Solution Claire')
  expect(screen.getByText('360 ml bottle')).toBeTruthy()
  expect(screen.queryByText('Azur 1-Day')).toBeNull()
  // Two boxes in her cart have taken their part.
  expect(screen.getByText(/you’ll have €50.20 left/)).toBeTruthy()

  // The sheet opens with the count of the linked kind, 1. Choosing a lab drops that kind and looks
  // through the whole catalogue, which is why the count rises to 3.
  fireEvent.press(screen.getByRole('button', { name: 'Filter' }))
  await screen.findByText('Show 1 product')
  fireEvent.press(screen.getByRole('button', { name: 'Opale & Fils' }))
  await screen.findByText('Show 3 products')
  // The lab and the duration have no product in common, so the count falls to 0. The button still
  // works and closes the sheet over the empty message.
  fireEvent.press(screen.getByRole('button', { name: 'Monthly' }))
  fireEvent.press(await screen.findByText('Show 0 products'))
  await waitFor(() => expect(screen.queryByText('Show 0 products')).toBeNull())
  expect(screen.getByText('No product fits these filters')).toBeTruthy()
  // 'Horizon Toric' is from another maker, so seeing it again proves that the lab is no longer
  // chosen.
  fireEvent.press(screen.getByText('Clear filters'))
  await screen.findByText('Horizon Toric')
})
