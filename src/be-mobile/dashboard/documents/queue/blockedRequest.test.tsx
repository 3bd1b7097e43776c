import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { beFamilies } from '@local-server/be/families'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import BeApp from '@/be-mobile/BeApp'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

jest.mock('@/platform/PdfView', () => ({ PdfView: () => null }))
jest.setTimeout(90_000)
const server = withLocalServer()

const press = async (text: string | RegExp) =>
  fireEvent.press((await screen.findAllByText(text, {}, { timeout: 10_000 })).at(-1)!)
const pressLabel = async (label: string) => fireEvent.press((await screen.findAllByLabelText(label)).at(-1)!)
const isAt = (name: string) => waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name))

test('an invoice for a blocked claim that wasn’t sent leads from its row to the claim, and completes it', async () => {
  server.signIn(2101)
  await renderApp(BeApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  await screen.findAllByText('Profile', {}, { timeout: 10_000 })
  act(() => rootNavigation.navigate('UnblockReimbursementRequest', { reimbursementRequestId: 3501 }))
  const uri = await files.write('downloads', 'invoice', new TextEncoder().encode('%PDF-1.7 invoice'))
  jest.spyOn(pickers, 'file').mockResolvedValueOnce({ uri, name: 'invoice.pdf', size: 20 })
  await press('Invoice')
  await pressLabel('Files')
  await press('Choose a file')
  await press(/^(Confirm|Use|Add).*/)
  await isAt('UnblockReimbursementRequest')
  server.fault({ path: '*/upload_document', status: 400, times: 1 })
  await press('Send the additions')
  await screen.findByText('Not sent')
  act(() => rootNavigation.goBack())

  await pressLabel('Documents')
  await press('Not sent')
  await press('Open the request')
  await isAt('UnblockReimbursementRequest')
  await press('Send the additions')
  await isAt('UnblockedReimbursementRequestSuccess')
  expect(server.world.state(beFamilies).requests.find(({ id }) => id === 3501)?.status).not.toBe('blocked')
})
