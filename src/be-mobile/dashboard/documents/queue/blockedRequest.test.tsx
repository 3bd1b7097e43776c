import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { arrivals } from '@local-server/common/uploads'
import { beFamilies } from '@local-server/be/families'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import BeApp from '@/be-mobile/BeApp'
import { alerts } from '@/platform/alerts'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

jest.mock('@/platform/PdfView', () => ({ PdfView: () => null }))
jest.setTimeout(90_000)
const server = withLocalServer()

const press = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text)).at(-1)!)
const pressLabel = async (label: string) => fireEvent.press((await screen.findAllByLabelText(label)).at(-1)!)
const isAt = (name: string) => waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name))

async function start() {
  server.signIn(2101)
  await renderApp(BeApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  await screen.findAllByText('Profile')
}

async function addInvoice(words: string) {
  const uri = await files.write('downloads', words, new TextEncoder().encode(`%PDF-1.7 ${words}`))
  jest.spyOn(pickers, 'file').mockResolvedValueOnce({ uri, name: 'invoice.pdf', size: 20 })
  await press('Invoice')
  await pressLabel('Files')
  await press('Choose a file')
  await press('Use this document')
}

async function fillClaim(beneficiaryId: number) {
  act(() => rootNavigation.navigate('GetReimbursedFlow', { beneficiaryId }))
  await press('Consultations and therapy')
  await press('Visit to a GP')
  await addInvoice('doctor')
  await isAt('GetReimbursed')
}

/** For a blocked claim. Its row shows among the documents then. */
async function leaveUnsentInvoice() {
  await start()
  act(() => rootNavigation.navigate('UnblockReimbursementRequest', { reimbursementRequestId: 3501 }))
  await addInvoice('invoice')
  await isAt('UnblockReimbursementRequest')
  server.fault({ path: '*/upload_document', status: 400, times: 1 })
  await press('Send the additions')
  await screen.findByText('Not sent')
  act(() => rootNavigation.goBack())
  await pressLabel('Documents')
}

test('an invoice for a blocked claim that wasn’t sent leads from its row to the claim, and completes it', async () => {
  await leaveUnsentInvoice()
  await press('Not sent')
  await press('Open the request')
  await isAt('UnblockReimbursementRequest')
  await press('Send the additions')
  await isAt('UnblockedReimbursementRequestSuccess')
  expect(server.world.state(beFamilies).requests.find(({ id }) => id === 3501)?.status).not.toBe('blocked')
})

test('an invoice that wasn’t sent asks for nothing once its claim was settled elsewhere', async () => {
  await leaveUnsentInvoice()
  server.world.state(beFamilies).requests.find(({ id }) => id === 3501)!.status = 'in_progress'
  await press('Not sent')
  await screen.findByText(/We don’t need anything more for this request/)
  expect(screen.queryByText('Open the request')).toBeNull()
  const question = jest.spyOn(alerts, 'show')
  await press('Don’t send')
  // The invoice may be nowhere else.
  expect(screen.getAllByText('Not sent').length).toBeGreaterThan(0)
  act(() => question.mock.calls[0]![0].buttons?.at(-1)?.onPress?.())
  await waitFor(() => expect(screen.queryByText('Not sent')).toBeNull())
})

test('a paper that has arrived for a claim which is still blocked leads to it too, and to the words in it', async () => {
  await start()
  act(() => rootNavigation.navigate('UnblockReimbursementRequest', { reimbursementRequestId: 3501 }))
  await addInvoice('invoice')
  await isAt('UnblockReimbursementRequest')
  server.fault({ path: '/reimbursement_request/3501/unblock', status: 400, times: 1 })
  await press('Send the additions')
  await screen.findByText('Received')
  fireEvent.changeText(screen.getByLabelText('Your explanation'), 'I have paid twice')

  const documentId = server.world.state(beFamilies).documents[0]!.id
  act(() => rootNavigation.navigate('UserDocumentDetails', { documentId }))
  await press('Open the request')
  await isAt('UnblockReimbursementRequest')
  expect(screen.getByLabelText('Your explanation').props.value).toBe('I have paid twice')
})

test('whoever has left a blocked claim hears that the insurer had settled it before the additions came', async () => {
  await start()
  act(() => rootNavigation.navigate('UnblockReimbursementRequest', { reimbursementRequestId: 3501 }))
  await addInvoice('late')
  const path = '/reimbursement_request/3501/unblock'
  server.fault({ path, hold: 'additions', times: 1 })
  await press('Send the additions')
  await waitFor(() => expect(server.requests).toContain(`POST ${path}`))
  act(() => rootNavigation.navigate('Profile'))
  server.world.state(beFamilies).requests.find(({ id }) => id === 3501)!.status = 'in_progress'
  await server.control('/release/additions')
  await screen.findByText(/We don’t need anything more for this request/)
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Profile')
})

test('whoever completes a claim that was settled meanwhile keeps their words, and can write to us', async () => {
  await start()
  act(() => rootNavigation.navigate('UnblockReimbursementRequest', { reimbursementRequestId: 3501 }))
  await addInvoice('late')
  await isAt('UnblockReimbursementRequest')
  fireEvent.changeText(await screen.findByLabelText('Your explanation'), 'I have paid twice')
  server.world.state(beFamilies).requests.find(({ id }) => id === 3501)!.status = 'in_progress'
  await press('Send the additions')
  await screen.findByText('We’ve received your documents.')
  expect(screen.getByText('I have paid twice')).toBeOnTheScreen()
  expect(screen.getByText('Send us a message')).toBeOnTheScreen()
})

test('what is typed for a stay outlasts the insurer’s own decision, and can go in a message', async () => {
  await start()
  act(() =>
    rootNavigation.navigate('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3302 }),
  )
  fireEvent.changeText(await screen.findByLabelText('Your explanation'), 'The surgeon has written')
  server.world.state(beFamilies).declarations.find(({ id }) => id === 3302)!.status = 'in_review'
  await press('Send the additions')
  await screen.findByText(/We don’t need anything more for this request/)
  await press('Send us a message')
  await waitFor(() => expect(screen.queryByLabelText('Your explanation')).toBeNull())
  await waitFor(() =>
    expect(JSON.stringify(rootNavigation.getCurrentRoute())).toContain('The surgeon has written'),
  )
})

test('a claim can be left while it is sent, and the next one goes with its own paper', async () => {
  await start()
  await fillClaim(2101)
  server.fault({ path: '/users/2101/reimbursement_request_with_documents', delay: 4000, times: 1 })
  await press('Send my request')
  // Not before the queue has its copy.
  await waitFor(() => {
    act(() => rootNavigation.goBack())
    expect(rootNavigation.getCurrentRoute()?.name).toBe('ReimbursementReasonCategoryDetail')
  })

  await press('Psychologist')
  await addInvoice('psychologist')
  const arrived = () =>
    server.world.state(arrivals).map(({ bytes }) => new TextDecoder().decode(bytes).slice('%PDF-1.7 '.length))
  await waitFor(() => expect(arrived()).toEqual(['doctor']))
  await press('Send my request')
  await screen.findByText('Your request has been sent')
  expect(arrived()).toEqual(['doctor', 'psychologist'])
})

test('whoever has left a claim for another page comes back to it on the way home', async () => {
  await start()
  await fillClaim(2101)
  act(() => rootNavigation.navigate('OverpaymentDetails', { userId: 2101 }))
  await press('Back to home')
  await isAt('GetReimbursed')
  await screen.findByText(/Replace the document/)
})

test('a claim that wasn’t sent asks for a press on the first page, until it has arrived', async () => {
  await start()
  await fillClaim(2101)
  server.fault({ path: '/users/2101/reimbursement_request_with_documents', status: 400, times: 1 })
  await press('Send my request')
  await screen.findAllByText(/Something went wrong|error/i)
  act(() => rootNavigation.navigate('Home', { tab: 'careJournal' }))

  await press('Not sent')
  await press('Send again')
  act(() => rootNavigation.navigate('Home', { tab: 'careJournal' }))
  await waitFor(() => expect(screen.queryByText('Not sent')).toBeNull())
})

test('a claim whose paper is no longer on the phone doesn’t blame the connection', async () => {
  await start()
  await fillClaim(2101)
  server.fault({ path: '/users/2101/reimbursement_request_with_documents', status: 502 })
  await press('Send my request')
  await screen.findAllByText(/Kivo didn’t answer/)
  await files.empty('uploads')
  act(() => rootNavigation.navigate('Home', { tab: 'careJournal' }))
  await press(/^Not (sent|confirmed)$/)
  await press('Send again')
  await screen.findByText(/no longer on this phone/)
})

test('whoever claims for somebody who hides their care is told why the papers aren’t in the list', async () => {
  const { byId, privacySettings } = server.world.state(beFamilies)
  privacySettings.push({
    userId: 2102,
    insuranceProfileId: byId(2102)!.profile.id,
    subjectInsuranceProfileId: byId(2101)!.profile.id,
    type: BeneficiaryPrivacySettingType.ForbidsAccessToInsuranceData,
    value: true,
  })
  await start()
  await fillClaim(2102)
  await press('Send my request')
  await screen.findByText(/Karim’s care is hidden from you/)
})
