import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(90_000)
const server = withLocalServer()
const slowly = { timeout: 25_000 }

test.each([
  ['a holder who is alone on the contract', 140, 'Malik', 1],
  ['a partner, who can’t add anybody,', 102, 'Camille', 0],
])('%s reads what to do with the papers of a newborn: %i', async (_, member, listed, count) => {
  server.signIn(member)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('SelectBeneficiaryUploadFlow'))
  await screen.findByText(listed, {}, slowly)
  await waitFor(() => expect(screen.queryAllByText(/such as a newborn/)).toHaveLength(count))
})
