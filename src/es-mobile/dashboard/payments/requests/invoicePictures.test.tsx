import { act, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, testApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { SecuredFastImage } from '@/shared/common-mobile/pictures/SecuredFastImage'
import { ReimbursementDetailsListOfDocuments } from './ReimbursementDetailsListOfDocuments'

const server = withLocalServer()

test('an invoice shows its picture, whether or not the server names it with "/api"', async () => {
  server.signIn(6101)
  const documents = ['/files/1.png', '/api/files/1.png'].map((publicUri, id) => ({ id, publicUri }))
  const Invoices = () => <ReimbursementDetailsListOfDocuments documents={documents} thumbnailSize="small" />
  await renderApp(testApp([{ routes: { Invoices: screenOf(Invoices) } }]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('Invoices'))
  const pictures = () =>
    screen.UNSAFE_queryAllByType(SecuredFastImage).map(({ props }) => props.uri as string)
  const address = expect.stringMatching(/^http.+[^i]\/api\/files\/1.png$/)
  await waitFor(() => expect(pictures()).toEqual([address, address]))
})
