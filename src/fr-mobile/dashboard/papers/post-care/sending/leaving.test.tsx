/*
 * Follows a member who leaves a post-care request at various moments, and checks that its papers
 * are neither lost, sent twice nor mixed with those of another request. The whole app runs against
 * a local server, whose faults refuse or delay the uploads. The helpers build on each other:
 * `addBill` signs in and files a bill, `fillIn` completes the request, `sendInVain` has it fail,
 * and `expectSent` sends it and checks what arrived.
 */
import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { arrivals } from '@local-server/common/uploads'
import { frDocuments } from '@local-server/fr/documents/documents'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { authHelpers, queryClient } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { delay } from '@/foundation/delay'
import { alerts } from '@/platform/alerts'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../../FrApp'
import { openForMember, type Target } from '../../../../links/memberLink'
import { medicalConversationResponseNotificationHandler as onAnswer } from '../../../../notifications/handlers'

jest.mock('@/platform/PdfView', () => ({ PdfView: () => null }))
jest.setTimeout(90_000)
const server = withLocalServer()

/**
 * Takes the last match: screens further down the stack stay mounted and may show the same text.
 */
const press = async (text: string | RegExp) => fireEvent.press((await screen.findAllByText(text)).at(-1)!)
const isAt = (name: string) => waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name))

async function choose(content: string) {
  await isAt('UploadDocument')
  // The content goes into the file and its name, so that each document differs from the others.
  // The PDF header gives it the look of a real one.
  const uri = await files.write('downloads', content, new TextEncoder().encode(`%PDF-1.7 ${content}`))
  // Answers one pick only, and has to be in place before the button is pressed.
  jest.spyOn(pickers, 'file').mockResolvedValueOnce({ uri, name: `${content}.pdf`, size: 20 })
  await press('Choose a file')
}

async function addBill() {
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true))
  // Lets the first queries settle, so that the request begins with the household already loaded.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
  act(() => rootNavigation.navigate('PostCareActionsV2'))
  await press('Add a document')
  await choose('bill')
  await press('Confirm this document')
  await press('Invoice')
}

async function addAnother(button: string, content: string) {
  await press(button)
  await choose(content)
  await isAt('SummaryUploadDoc')
}

/** A bill and its prescription, for Julien's glasses. */
async function fillIn() {
  await addBill()
  await press('Glasses')
  await press('Julien')
  await addAnother('Add the prescription', 'prescription')
}

/** The server refuses so many of her papers. */
async function sendInVain(times: number) {
  await fillIn()
  // `times` counts posts, one for each paper: with 2 both are refused, with 1 the other paper
  // arrives.
  server.fault({ path: '/insurance_documents', method: 'POST', times, status: 500 })
  await press('Send')
  await isAt('DocumentsUploadError')
}

/**
 * The list must match in length too: exactly two papers have arrived, both in the newest group and
 * for the same person. A paper sent twice, or a second group, would fail here.
 */
function expectOneRequest() {
  const [groupId] = [...server.world.state(frDocuments).groups.keys()].slice(-1)
  const fields = { document_group_id: String(groupId), selected_beneficiary_id: '202' }
  expect(server.world.state(arrivals)).toMatchObject([{ fields }, { fields }])
}

async function expectSent() {
  await press('Send')
  await isAt('SuccessfulDocUpload')
  expectOneRequest()
}

/** From the list of documents. */
async function sendPrescriptionAgain() {
  await press('Prescription')
  await isAt('FileUploadPreview')
  const again = await screen.findByRole('button', { name: 'Try again' })
  // The button may be disabled at first, and a press on it would then do nothing.
  await waitFor(() => expect(again).toBeEnabled())
  fireEvent.press(again)
}

async function expectSentFromRow() {
  act(() => rootNavigation.navigate('InsuranceTab', { subTab: 'documents' }))
  await sendPrescriptionAgain()
  // Only the prescription was sent again by hand, so the second arrival shows that the bill went
  // along with it.
  await waitFor(() => expect(server.world.state(arrivals)).toHaveLength(2))
  expectOneRequest()
}

test.each([
  ['refuses it', { status: 500 }, /not everything was sent/],
  ['has it from before', { status: 409, kivocode: 322 }, /we already have this document/],
])('the server %s once she has left: she is told, and goes on from there', async (_, fault, message) => {
  await fillIn()
  // The delay leaves 300 ms to get away before the refusal. The fault of the case comes last and
  // sets the status.
  server.fault({ path: '/insurance_documents', method: 'POST', times: 2, delay: 300, ...fault })
  await press('Send')
  await screen.findByText('Off they go')
  act(() => rootNavigation.navigate('ShopTab'))
  await screen.findByText(message)
  // The message alone must not pull her back; only “Carry on” does.
  expect(rootNavigation.getCurrentRoute()?.name).not.toBe('SummaryUploadDoc')

  await press('Carry on')
  await isAt('SummaryUploadDoc')
  await screen.findByText('For Julien')
  await expectSent()
})

/** She sends a request that is refused once she has left it, and begins the next one meanwhile. */
async function beginAnother() {
  await fillIn()
  // Both papers are refused, but only after 300 ms, when the next request is already open.
  server.fault({ path: '/insurance_documents', method: 'POST', times: 2, delay: 300, status: 500 })
  await press('Send')
  await screen.findByText('Off they go')
  act(() => rootNavigation.navigate('InsuranceTab'))
  act(() => rootNavigation.navigate('PostCareActionsV2'))
}

/** By the time that the first is refused, the next one has a bill and a care. */
async function leaveForAnother() {
  await beginAnother()
  await press('Add a document')
  await choose('another bill')
  await press('Confirm this document')
  await press('Invoice')
  await press('Alternative medicine')
  await isAt('SelectBeneficiaryUploadFlow')
}

test('a page that ends on the tabs leads back to the bill that she has left for it, which she may give up', async () => {
  await addBill()
  act(() => rootNavigation.navigate('CallbackSuccessView', { userId: 101 }))
  await press('Back to the start')
  await isAt('UploadDocumentSelectCareType')
  await press('Leave anyway')
  // Only the tabs are left: the request has gone from the stack.
  await waitFor(() => expect(rootNavigation.getRootState()?.routes).toHaveLength(1))
})

test.each(['finishes', 'leaves'])(
  'she %s a request that she takes up, and finds the next one as it was',
  async (how) => {
    await leaveForAnother()
    await press('Carry on')
    await isAt('SummaryUploadDoc')
    await screen.findByText('For Julien')
    if (how === 'finishes') {
      await expectSent()
      await press('Got it')
    } else fireEvent.press(screen.getAllByLabelText('Go back').at(-1)!)
    // Either way she lands where the next request had stopped, and its bill is still there to be
    // given to Camille.
    await isAt('SelectBeneficiaryUploadFlow')
    await press('Camille')
    await isAt('DocumentCheck')
  },
)

test.each([
  ['back to a request that isn’t finished', 'UploadDocumentSelectCareType'],
  ['on there from one that is', 'InsuranceTab'],
])('another errand that ends on the insurance tab leads %s', async (_, place) => {
  // The expected place also picks the setup: a request that has been sent for the insurance tab,
  // an unfinished one otherwise.
  if (place === 'InsuranceTab') {
    await fillIn()
    await expectSent()
  } else await addBill()
  act(() => rootNavigation.navigate('SurcoConfirmed', {}))
  await isAt('SurcoConfirmed')
  await press('Got it')
  await isAt(place)
  // The page of the errand must be gone, not merely covered by another.
  expect(screen.queryByText('Got it')).toBeNull()
})

const contract = { contractType: 'policy_direct_billing', contractId: 1 }
test.each([
  ['asks for a call', 'CallbackSuccessView', { userId: 101 }, 'Back to the start'],
  ['pays a premium', 'DirectBillingFirstPaymentSuccess', contract, 'Back to home'],
])('she %s in the middle of a request, and is led back to it', async (_, errand, params, button) => {
  await addBill()
  server.fault({ path: '/*/payments/last', status: 500 })
  act(() => rootNavigation.navigate(errand, params))
  await press(button)
  await isAt('UploadDocumentSelectCareType')
  // She must not find the finished errand again beneath her request.
  expect(screen.queryByText(button)).toBeNull()
})

test('a request that is taken up above a picker has a picker of its own', async () => {
  await beginAnother()
  await isAt('UploadDocument')
  await press('Carry on')
  await isAt('SummaryUploadDoc')
  await addAnother('Add another document for this care', 'a third')
  await screen.findByText('For Julien')
  // The bill, the prescription and the third document. Had the new file gone to the picker of the
  // request below, there would be two.
  expect(screen.getAllByLabelText(/^Remove: /)).toHaveLength(3)
  fireEvent.press(screen.getAllByLabelText('Go back').at(-1)!)
  await isAt('UploadDocument')
})

test('of two requests that fail, each can be taken up above the other', async () => {
  await leaveForAnother()
  await press('Camille')
  await press('My document is complete')
  // Holds back the second refusal for two seconds, which leaves time to take up the first request
  // before the notice of the other one appears.
  server.fault({ path: '/insurance_documents', method: 'POST', times: 1, delay: 2000, status: 500 })
  await press('Send the document')
  await press('Carry on')
  await screen.findByText('For Julien')
  // This notice is about Camille's request, which opens above Julien's. Going back from it must
  // uncover Julien's, still ready to be sent.
  await press('Carry on')
  await press('Back to my documents')
  await screen.findByText('For Camille')
  fireEvent.press(screen.getAllByLabelText('Go back').at(-1)!)
  await screen.findByText('For Julien')
  await press('Send')
  await isAt('SuccessfulDocUpload')
})

test('she leaves the request after it has failed: “Carry on” still has her papers', async () => {
  await fillIn()
  // Here the group itself is refused, so no paper has been posted and the request has no group
  // yet.
  server.fault({ path: '/insurance_document_groups', method: 'POST', status: 400, delay: 300, times: 1 })
  await press('Send')
  act(() => rootNavigation.navigate('QuoteRequiredFormat'))
  await screen.findByText('Carry on')
  // Throws away the screens of the request while the notice is up: the papers must come from
  // somewhere other than those screens.
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  await press('Carry on')
  await isAt('SummaryUploadDoc')
  await screen.findByText('For Julien')
  await expectSent()
})

test('the notice goes once she is back in her request, and “Send” ends it', async () => {
  await fillIn()
  server.fault({ path: '/insurance_documents', method: 'POST', times: 2, delay: 300, status: 500 })
  await press('Send')
  act(() => rootNavigation.navigate('QuoteRequiredFormat'))
  await screen.findByText('Carry on')
  act(() => rootNavigation.goBack())
  // Back on the failed request, a notice that leads to it would be of no use.
  await waitFor(() => expect(screen.queryByText('Carry on')).toBeNull())
  await press('Back to my documents')
  await expectSent()
})

test('whoever sends one paper of a failed request again, from the list of documents, sends them all', async () => {
  await sendInVain(2)
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  await expectSentFromRow()
})

test('a paper that waits, and that we know from elsewhere, keeps its row, and another photo takes its place', async () => {
  await sendInVain(2)
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  act(() => rootNavigation.navigate('InsuranceTab', { subTab: 'documents' }))
  // Only one post is refused as already known. It is the one of the prescription, as its row then
  // shows.
  server.fault({ path: '/insurance_documents', method: 'POST', times: 1, status: 409, kivocode: 322 })
  await sendPrescriptionAgain()

  await press('Already received')
  await isAt('FileUploadPreview')
  await press('What now?')
  await press('Send another document')
  await choose('another photo')
  await isAt('UploadPreview')
  await press('Send')
  // The bill and the new photo: the refused prescription never counts as an arrival.
  await waitFor(() => expect(server.world.state(arrivals)).toHaveLength(2))
  expectOneRequest()
  await waitFor(() => expect(screen.queryByText('Already received')).toBeNull())
})

test('a paper that waits is deleted only after a question, since its photo may be nowhere else', async () => {
  await sendInVain(2)
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  act(() => rootNavigation.navigate('InsuranceTab', { subTab: 'documents' }))
  await press('Prescription')
  await isAt('FileUploadPreview')
  const question = jest.spyOn(alerts, 'show')
  await press('Delete')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('FileUploadPreview')
  // Presses the last button of the question, which confirms. Until then the paper is still on its
  // screen, as checked above.
  act(() => question.mock.calls[0]![0].buttons.at(-1)?.onPress?.())
  await isAt('InsuranceTab')
  await waitFor(() => expect(screen.queryByText('Prescription')).toBeNull())
})

test('a cancellation that fails leaves what has arrived in the request, and she can complete it', async () => {
  // One refusal for two papers: the other has arrived, so there is something on the server to
  // cancel.
  await sendInVain(1)
  await press('Cancel my request')
  await isAt('CancelRequest')
  server.offline = true
  await press('Yes, cancel it')
  await screen.findByText(/isn’t cancelled yet/)
  server.offline = false
  await press('No, carry on')
  // Two arrivals in all, so the paper that had come through before isn't sent again.
  await expectSent()
})

test('without a line, her papers still wait among the documents, and leave later as one request', async () => {
  await fillIn()
  // Without a line not even the group can be made. The rows have to make it later, and share one.
  server.offline = true
  await press('Send')
  await screen.findByText(/didn’t go through/)
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  server.offline = false
  await expectSentFromRow()
})

test('the sheet that sends a single bill can be closed meanwhile, and she hears how it ended', async () => {
  await addBill()
  await press('Alternative medicine')
  await press('Julien')
  await press('My document is complete')
  await isAt('NoMoreDocsToUpload')
  // Three seconds are enough to close the sheet before the refusal comes.
  server.fault({ path: '/insurance_documents', method: 'POST', delay: 3000, status: 500 })
  await press('Send the document')
  fireEvent.press(screen.getAllByLabelText('Dismiss the panel').at(-1)!)
  await isAt('InsuranceTab')
  await press('Carry on')
  await isAt('SummaryUploadDoc')
  await screen.findByText('For Julien')
})

test('she reads a doctor’s answer from its notification, goes back, and sends the bill', async () => {
  await fillIn()
  // Goes through the opening of member links instead of a mock, so that the conversation lands on
  // the real stack above the request.
  const open = (target: Target) => openForMember({ loggedIn: true, navigate: openWhenReady }, target)
  const data = { medical_conversation_id: 'mc-1' }
  act(() => onAnswer({ data, clicked: true, open, queryClient }))
  await isAt('MedicalConversation')
  act(() => rootNavigation.goBack())
  await isAt('SummaryUploadDoc')
  await expectSent()
})

test('she signs out while her request is being made: the next person reads nothing of it', async () => {
  await fillIn()
  server.fault({ path: '/insurance_document_groups', method: 'POST', delay: 300 })
  await press('Send')
  act(() => rootNavigation.navigate('ShopTab'))
  act(() => authHelpers.logout())
  // Waits beyond the 300 ms of the delayed answer, so that a notice would have had time to appear.
  await act(() => delay(600))
  expect(screen.queryByText(/not everything was sent/)).toBeNull()
})

test('somebody joins the household after she was taken to be alone: she is asked whom the bill is for', async () => {
  await addBill()
  const key = useBeneficiariesQuery.getKey(101)
  // Cuts the cached household down to its first member, so that the app takes her to be alone and
  // doesn't ask whom the bill is for.
  act(() => void queryClient.setQueryData<Beneficiary[]>(key, (household) => household?.slice(0, 1)))
  await press('Glasses')
  await press('Send anyway')
  await addAnother('Add the prescription', 'prescription')
  await screen.findByText('For Camille')
  // Fetches the full household again. The person was assumed and not chosen, so the assumption
  // falls, and “Send” has to ask first.
  await act(() => queryClient.invalidateQueries({ queryKey: key }))
  await waitFor(() => expect(screen.queryByText('For Camille')).toBeNull())
  await press('Send')
  await isAt('SelectBeneficiaryUploadFlow')
  await press('Julien')
  await isAt('SummaryUploadDoc')
  await screen.findByText('For Julien')
  await expectSent()
})

test.each([
  [
    'that are being read: the request stands',
    { status: 'document_received' },
    'We already have your request',
  ],
  [
    'that we couldn’t read: they have to come anew',
    { status: 'rejected_unreadable' },
    'Your request hasn’t been made',
  ],
  [
    'that she had sent for herself',
    { beneficiariesInsuranceProfileIds: [201] },
    'Your request hasn’t been made',
  ],
] as const)('she sends the same papers again %s', async (_, change, answer) => {
  await fillIn()
  await expectSent()
  // Changes what the server holds of the first request, which decides how it answers the same
  // papers the second time.
  for (const { record } of server.world.state(frDocuments).all.values())
    if (record.documentGroupId) Object.assign(record, change)
  act(() => rootNavigation.reset({ routes: [{ name: 'Dashboard' }] }))
  // `fillIn` renders the app anew, so the first one has to be unmounted before.
  cleanup()
  await fillIn()
  await press('Send')
  await isAt('DocumentsUploadError')
  await screen.findByText(answer)
  // Still the two papers of the first sending: the second one has added nothing.
  expectOneRequest()
})
