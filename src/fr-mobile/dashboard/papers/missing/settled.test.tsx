import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frClaims } from '@local-server/fr/claims/claims'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import type { MissingInfo } from '@/api-sdk/fr/enums/careEvents'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }

test('a paper that has come from another phone isn’t asked for any more', async () => {
  const claim = server.world.state(frClaims).all.find(({ id }) => id === 9003)!
  const lack = (...papers: MissingInfo[]) => {
    for (const one of claim.careActs) one.missingInfoArray = papers
    return act(() => queryClient.invalidateQueries())
  }
  await lack('health_professional_invoice', 'prescription')
  server.signIn(101)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('CareEventDetail', { careEventId: 9003 }))
  fireEvent.press(await screen.findByText(/^Send the /, {}, slowly))
  const page = () => rootNavigation.getCurrentRoute()?.name
  await waitFor(() => expect(page()).toBe('MissingCareDocumentsUpload'), slowly)

  expect(await screen.findByText('The prescription', {}, slowly)).toBeVisible()
  await lack('health_professional_invoice')
  await waitFor(() => expect(screen.queryByText('The prescription')).toBeNull())
  expect(screen.getByText('The invoice')).toBeVisible()

  // What we ask for next, once we have read it.
  await lack('secu_decompte')
  expect(await screen.findByText(/Social Security statement$/, {}, slowly)).toBeVisible()

  // That is a question, which the claim’s own page asks.
  await lack('surco_suspicion')
  await waitFor(() => expect(page()).toBe('CareEventDetail'), slowly)
})
