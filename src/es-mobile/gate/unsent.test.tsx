import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { arrivals } from '@local-server/common/uploads'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { alerts } from '@/platform/alerts'
import { files } from '@/platform/files'
import { pickers } from '@/platform/pickers'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { newAttempt } from '@/shared/common-mobile/papers/sending/queue/attempts'
import EsApp from '../EsApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }

const press = async (text: string | RegExp) =>
  fireEvent.press((await screen.findAllByText(text, {}, slowly)).at(-1)!)
const open = (name: string) => act(() => rootNavigation.navigate(name))
const isAt = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)
const isAsked = (request: string) => waitFor(() => expect(server.requests).toContain(request), slowly)

async function start() {
  server.signIn(6101)
  await renderApp(EsApp)
  await screen.findAllByText('Cards', {}, slowly)
}

async function attach(name: string) {
  const uri = await files.write('downloads', name, new TextEncoder().encode(`%PDF-1.7 ${name}`))
  jest.spyOn(pickers, 'file').mockResolvedValueOnce({ uri, name, size: 20 })
  fireEvent.press((await screen.findAllByLabelText('Files', {}, slowly)).at(-1)!)
  await press('Choose a file')
}

async function fillInClaim() {
  open('PostCare')
  await press('Dental care')
  await press(/^Leo/)
  await press('Invoice')
  await attach('invoice.pdf')
  await press('Use this document')
  await isAt('GetReimbursed')
}

/** The claim's page is left before the answer comes, so a notice tells the failure. */
async function leaveFailingClaim() {
  await start()
  await fillInClaim()
  server.fault({ path: '/reimbursement_requests', method: 'POST', status: 502, hold: 'claim', times: 1 })
  const notice = jest.spyOn(alerts, 'show')
  await press('Send')
  await isAsked('POST /reimbursement_requests')
  act(() => rootNavigation.goBack())
  await server.control('/release/claim')
  await waitFor(() => expect(notice).toHaveBeenCalled(), slowly)
  return notice
}

test('a claim that is sent from the notice isn’t offered by its form again', async () => {
  const notice = await leaveFailingClaim()
  act(() => notice.mock.calls[0]![0].buttons?.at(-1)?.onPress?.())
  await screen.findByText('It has been sent.', {}, slowly)
  await press(/^Leo/)
  await screen.findByText(/^Add it/, {}, slowly)
  expect(server.world.state(arrivals)).toHaveLength(1)
})

test('a claim that waits on the phone stays there when the next is sent for the same person', async () => {
  await leaveFailingClaim()
  await press(/^Leo/)
  await press('Invoice')
  await attach('second.pdf')
  await press('Use this document')
  await press('Send')
  await screen.findByText('Request sent', {}, slowly)
  open('Payments')
  await press('Send again')
  await screen.findByText('It has been sent.', {}, slowly)
  expect(server.world.state(arrivals)).toHaveLength(2)
})

test('a claim that fails below another page is offered again in one place only', async () => {
  await start()
  await fillInClaim()
  server.fault({ path: '/reimbursement_requests', method: 'POST', status: 502, hold: 'claim', times: 1 })
  await press('Send')
  await isAsked('POST /reimbursement_requests')
  open('Profile')
  await server.control('/release/claim')
  await screen.findByText(/Kivo didn’t answer/, {}, slowly)
  expect(screen.queryByText('Try again')).toBeNull()
  open('Payments')
  await press('Send again')
  await screen.findByText('It has been sent.', {}, slowly)
  expect(server.world.state(arrivals)).toHaveLength(1)
})

test('a claim doesn’t wait for the answer on the account, and a paper that replaces a refused one is kept', async () => {
  server.fault({ path: '/users/6101/iban', method: 'GET', hold: 'account' })
  server.fault({ path: '/reimbursement_requests', method: 'POST', status: 400 })
  await start()
  await fillInClaim()
  await press('Send')
  await screen.findByText(/^An error occurred/, {}, slowly)
  expect(server.requests).toContain('POST /reimbursement_requests')
  await press('Invoice')
  await attach('corrected.pdf')
  await press('Use this document')
  await isAt('GetReimbursed')
  open('Home')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('GetReimbursed')
  await server.control('/release/account')
})

test('a claim leaves once its member was asked for an account, though the server goes on naming none', async () => {
  server.fault({ path: '/users/6101/iban', method: 'GET', status: 404 })
  await start()
  await fillInClaim()
  await press('Send')
  fireEvent.changeText(await screen.findByLabelText('IBAN', {}, slowly), 'ES91 2100 0418 4502 0005 1332')
  await press('Save')
  await isAt('GetReimbursed')
  await press('Send')
  await screen.findByText('Request sent', {}, slowly)
})

const AUTHORISATIONS = '/users/6101/authorizations'

async function fillInAuthorisation() {
  open('Authorizations')
  await press(/^Extirpacion/)
  await press('Leo')
  await press('Prescription')
  await press('Add the prescription')
  await attach('prescription.pdf')
  await press('Continue')
}

test('an authorisation whose answer is lost waits on the tab, which says that it may have arrived', async () => {
  await start()
  await fillInAuthorisation()
  server.fault({ path: AUTHORISATIONS, method: 'POST', cut: 'after', times: 1 })
  await press('Send the request')
  await screen.findByText(/we don’t know if it arrived/, {}, slowly)
  open('Home')
  await screen.findByText(/^Extirpacion.* · Leo$/, {}, slowly)
  await screen.findByText(/we don’t know if it arrived/)
  await press('Send again')
  await screen.findByText('It has been sent.', {}, slowly)
  open('Authorizations')
  await press(/^Extirpacion/)
  await press('Leo')
  await screen.findByText('Prescription', {}, slowly)
  expect(screen.queryByText('Prescription added')).toBeNull()
  await waitFor(() => expect(queryClient.isFetching()).toBe(0))
})

test('an authorisation that waits on the phone stays there when the next is sent for the same person', async () => {
  await start()
  await fillInAuthorisation()
  server.fault({ path: AUTHORISATIONS, method: 'POST', status: 502, hold: 'authorisation', times: 1 })
  const notice = jest.spyOn(alerts, 'show')
  await press('Send the request')
  await isAsked(`POST ${AUTHORISATIONS}`)
  act(() => rootNavigation.goBack())
  await press('Leo')
  await server.control('/release/authorisation')
  await waitFor(() => expect(notice).toHaveBeenCalled(), slowly)
  // The form was open again by then, and is empty now.
  await press('Prescription')
  await press('Add the prescription')
  await attach('second.pdf')
  await press('Continue')
  await press('Send the request')
  await screen.findByText('Request sent', {}, slowly)
  expect(server.world.state(arrivals)).toMatchObject([
    { fileName: 'second.pdf', fields: { dependent_id: '6303' } },
  ])
  open('Home')
  await press('Send again')
  await screen.findByText('It has been sent.', {}, slowly)
  expect(server.world.state(arrivals)).toHaveLength(2)
})

test('the paper that replaces a refused one stays when the refused request is deleted', async () => {
  server.fault({ path: AUTHORISATIONS, method: 'POST', status: 400, times: 1 })
  await start()
  await fillInAuthorisation()
  await press('Send the request')
  await screen.findByText('Try again', {}, slowly)
  fireEvent.press(screen.getAllByLabelText('Go back').at(-1)!)
  await press('Prescription added')
  await press('Add a page')
  await attach('signed.pdf')
  await press('Continue')
  await isAt('AuthorizationInformationForm')
  for (const step of ['AuthorizationDependentSelection', 'AuthorizationCareAct']) {
    act(() => rootNavigation.goBack())
    await isAt(step)
  }
  const question = jest.spyOn(alerts, 'show')
  await press('Delete')
  act(() => question.mock.calls[0]![0].buttons?.at(-1)?.onPress?.())
  await press(/^Extirpacion/)
  await press('Leo')
  await screen.findByText('Prescription added', {}, slowly)
})

test('an authorisation that has waited beyond the day of admission leaves without it', async () => {
  const fileUri = await files.write('uploads', 'doc_1.pdf', new TextEncoder().encode('%PDF-1.7'))
  const paper = { fileUri, fileName: 'prescription.pdf', filePostDataName: 'attachment' }
  const fields = { dependent_id: 6303, service_id: '12000-101', hospitalization_date: '2025-03-10' }
  const waiting = { ...newAttempt(), kind: 'authorisation', path: AUTHORISATIONS, fields, papers: [paper] }
  storage.setObject('esRoot', { state: { fileUploads: [waiting] } })
  await start()
  await press('Send again')
  await screen.findByText('It has been sent.', {}, slowly)
})

test('a paper that is added later joins those of before', async () => {
  await start()
  await fillInAuthorisation()
  await press('Prescription added')
  await press('Add a page')
  await attach('blurred.pdf')
  await press('Continue')
  // Back from both takes off the second alone.
  await press('Prescription added')
  await isAt('AuthorizationPrescriptionPreview')
  act(() => rootNavigation.goBack())
  await attach('report.pdf')
  await press('Continue')
  await press('Send the request')
  await screen.findByText('Request sent', {}, slowly)
  const sent = server.world.state(arrivals).map(({ fileName }) => fileName)
  expect(sent).toEqual(['prescription.pdf', 'report.pdf'])
})

test('an authorisation that arrives while the member is elsewhere is told at once', async () => {
  await start()
  await fillInAuthorisation()
  server.fault({ path: AUTHORISATIONS, method: 'POST', hold: 'authorisation', times: 1 })
  await press('Send the request')
  await isAsked(`POST ${AUTHORISATIONS}`)
  open('Profile')
  await server.control('/release/authorisation')
  await screen.findByText('Request sent', {}, slowly)
  open('Home')
  await isAt('Health')
})
