import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { esFamilies } from '@local-server/es/families'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { formatDate, readToday } from '@/foundation/dates'
import { storage } from '@/foundation/storage'
import { files } from '@/platform/files'
import { openPaymentsOf, purposeOf } from '@/shared/clinic/booking/summary/openPayments'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { newAttempt } from '@/shared/common-mobile/papers/sending/queue/attempts'
import { transactionWindow } from '../dashboard/payments/transactions/transactions'
import EsApp from '../EsApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
const rest = () => waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)

async function start(member: number, types: string[], contract: object | null = {}) {
  const options = { options: [], company_name: 'Librería Faro', price: 4890, children_participation: 50 }
  server.fault({ path: `/users/${member}/enrollments`, body: types.map((type, id) => ({ id, type })) })
  const answer = contract ? { body: { ...options, ...contract } } : { status: 404 }
  server.fault({ path: `/users/${member}/contract_info`, ...answer })
  server.signIn(member)
  await renderApp(EsApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), slowly)
  await screen.findAllByText('Cards', {}, slowly)
  await rest()
}

async function open(name: string, params?: object) {
  act(() => openWhenReady(name, params))
  await rest()
  return rootNavigation.getCurrentRoute()?.name
}

const toCome = { coverage_start_date: '2031-03-01' }
/** Nobody should pay for one that a cover to come would include. */
const session = {
  medicalAdminId: 'ma-4',
  sessionType: 'therapy',
  availability: { startDate: '2031-01-09T08:00:00.000Z', endDate: '2031-01-09T08:45:00.000Z' },
}

test.each([
  [['food'], false],
  [['food', 'kivo_tirvela'], true],
])('with %j, a cover that starts later and a place in it for a child are offered: %s', async (types, has) => {
  await start(6109, types, toCome)
  expect(screen.queryAllByText(/^Your cover starts/).length > 0).toBe(has)
  expect((await open('AddDependentHome')) === 'AddDependentHome').toBe(has)
})

test.each([
  ['BenefitDravo', undefined],
  ['CoverageDescription', { contentKey: 'optics' }],
  ['BenefitTirvela', undefined],
  ['CoverageDetailsScreen', { topicId: 'psychology' }],
  ['BookingSummary', session],
])('%s tells what is covered, and from when', async (name, params) => {
  await start(6101, ['kivo_dravo', 'kivo_tirvela'], toCome)
  expect(await open(name, params)).toBe(name)
  await screen.findByText(/^Your cover starts/, {}, slowly)
})

test('whoever has nothing left reads so, and still opens an old payment', async () => {
  server.fault({ path: '/users/6109/payment_card', body: null })
  await start(6109, [], null)
  await screen.findByText('You don’t have a card at the moment', {}, slowly)
  screen.getByText(/Write to us before you give up on it/)
  expect(await open('TransactionDetails', { ref: 'tx-6691', benefitType: 'food' })).toBe('TransactionDetails')
})

test('a payment’s page tells what became of it since the phone last saved it', async () => {
  const [from, to] = Object.values(transactionWindow(readToday())).map((day) => formatDate(day, 'yyyy-mm-dd'))
  const paid = {
    ref: 'tx-6692',
    name: 'la huerta',
    amount: 1390,
    status: 'accepted',
    effectiveAt: readToday(),
  }
  await start(6109, ['food', 'kivo_tirvela'])
  queryClient.setQueryData(['UserTransactions', 6109, from, to], [paid], { updatedAt: 1 })
  await open('TransactionDetails', { ref: 'tx-6692', benefitType: 'food' })
  await screen.findByText('Refund', {}, slowly)
})

test('appointments outlast the cover, but no doctor and no new day is offered', async () => {
  await start(6101, [])
  expect(await open('Health')).toBe('Health')
  fireEvent.press((await screen.findAllByText(/Elena Ortega Ruiz/, {}, slowly))[0]!)
  await screen.findByText('Cancel the appointment', {}, slowly)
  screen.getByText(/you’d pay for it yourself/)
  expect(screen.queryByText('Change the time')).toBeNull()
  expect(screen.queryByText('Ask for an authorisation')).toBeNull()
  await open('DoctorDetails', { doctorId: 'zd-1' })
  await screen.findByText('Call', {}, slowly)
  expect(screen.queryByText('Book an appointment')).toBeNull()
  await open('Booking', { doctorId: 'zd-1', activityId: 'act-1' })
  await screen.findByText(/^With your current cover, you can’t book/, {}, slowly)
  await open('Authorizations')
  await screen.findByText(/nothing to authorise/, {}, slowly)
  expect(screen.queryByText(/^Extirpacion/)).toBeNull()
  expect(await open('TravelAssistance')).toBe('AuthorizationCareAct')
})

test('so does a video session, without any visit', async () => {
  server.fault({ path: '/users/6101/bookings', body: [] })
  await start(6101, [])
  expect(await open('Health')).toBe('Health')
  await screen.findAllByText(/Marc Roussel/, {}, slowly)
})

test('and so does the news that the last one was cancelled', async () => {
  await start(6101, [])
  await open('Health')
  server.fault({ path: '/users/6101/bookings', method: 'GET', body: [] })
  server.fault({ path: '/clinic/member_booking/sessions', method: 'GET', body: [] })
  await act(() => queryClient.invalidateQueries())
  screen.unmount()
  await start(6101, [])
  expect(await open('Health')).toBe('Health')
  await screen.findByText(/^The session with .+ is no longer booked/, {}, slowly)
})

function payUnbookedSession() {
  const payment = { id: 'pi-1', since: Date.now(), paidAt: Date.now() }
  storage.setObject(openPaymentsOf(6109), { [purposeOf(45, 6000)]: payment })
}

test('and so does the payment of a session that was never booked', async () => {
  payUnbookedSession()
  await start(6109, [])
  expect(await open('Health')).toBe('Health')
  await screen.findByText(/^You’ve paid €60/, {}, slowly)
})

test('a visit before the first day of the cover is at the member’s expense, and a later one isn’t', async () => {
  const inThreeDays = formatDate(Date.now() + 3 * 24 * 3_600_000, 'yyyy-mm-dd')
  await start(6101, ['kivo_tirvela'], { coverage_start_date: inThreeDays })
  await open('Health')
  expect(await screen.findAllByText(/you’d pay for it yourself/, {}, slowly)).toHaveLength(1)
})

test('when the clinics couldn’t be asked what they have moved, the list says so until they are', async () => {
  server.fault({ path: '/users/6101/bookings/sync', method: 'POST', status: 500, times: 2 })
  await start(6101, ['kivo_tirvela'])
  await open('Health')
  await screen.findByText(/^We couldn’t load all your appointments/, {}, slowly)
  fireEvent.press(screen.getByText('Try again'))
  await waitFor(
    () => expect(screen.queryByText(/^We couldn’t load all your appointments/)).toBeNull(),
    slowly,
  )
})

test.each([
  ['the option that paid them', ['kivo_tirvela'], []],
  ['the cover, whose last contract the phone still has', [], [{ type: 'reimbursements' }]],
])('claims outlast %s, but no new one is offered', async (_, types, options) => {
  await start(6101, types, { options })
  expect(await open('Payments')).toBe('Payments')
  await screen.findByText(/^Your cover doesn’t pay anything back/, {}, slowly)
  expect(screen.queryByText('Request a reimbursement')).toBeNull()
})

test.each([
  ['without a contract', null],
  ['with the last one', { options: [{ type: 'reimbursements' }] }],
])('after the end of the cover, %s, an old reminder to claim offers nothing either', async (_, contract) => {
  await start(6101, [], contract)
  await open('PostCare')
  await screen.findByText(/^Your cover doesn’t pay anything back/, {}, slowly)
  expect(screen.queryByText('Dental care')).toBeNull()
})

test('a list that couldn’t be loaded has its tab, which stays once the list proves empty', async () => {
  for (const list of ['bookings', 'reimbursement_requests'])
    server.fault({ path: `/users/6109/${list}`, status: 500, times: 3 })
  await start(6109, [])
  expect(await open('Health')).toBe('Health')
  await screen.findByText('You have no appointments booked in the app', {}, slowly)
  expect(await open('Payments')).toBe('Payments')
  await screen.findByText(/^You haven’t requested/, {}, slowly)
})

test('claims keep their tab while the contract can’t be loaded', async () => {
  await start(6101, ['kivo_tirvela'], null)
  expect(await open('Payments')).toBe('Payments')
})

test('a contract that doesn’t come holds up neither the tabs nor a claim that doesn’t depend on it', async () => {
  server.fault({ path: '/users/6107/contract_info', hold: 'contract' })
  server.signIn(6107)
  await renderApp(EsApp)
  await screen.findAllByText('Wellbeing', {}, slowly)
  act(() => openWhenReady('PostCare'))
  await screen.findByText('Dental care', {}, slowly)
  await server.control('/release/contract')
})

test.each([[{ body: { iban: null } }], [{ body: null }], [{ status: 404 }]])(
  'a claim that left while nobody knew the account asks for it in the list, if the server says %j',
  async (answer) => {
    server.fault({ path: '/users/6101/iban', method: 'GET', ...answer })
    await start(6101, ['kivo_tirvela'])
    await open('Payments')
    fireEvent.press(await screen.findByText('Add my IBAN', {}, slowly))
    await screen.findByText('Where should we pay you?', {}, slowly)
  },
)

test('a claim tells into which account it is paid, and whoever has changed banks changes it there', async () => {
  await start(6101, ['kivo_tirvela'], { options: [{ type: 'reimbursements' }] })
  await open('PostCare')
  fireEvent.press(await screen.findByText('Dental care', {}, slowly))
  fireEvent.press(await screen.findByText(/^Leo/, {}, slowly))
  fireEvent.press(await screen.findByText('IBAN …1332', {}, slowly))
  await screen.findByDisplayValue(/1332$/, {}, slowly)
  expect(screen.queryByText(/^We need your IBAN/)).toBeNull()
  fireEvent.changeText(await screen.findByLabelText('IBAN', {}, slowly), 'ES79 2100 0813 6101 2345 6789')
  fireEvent.press(screen.getByText('Save'))
  await screen.findByText('IBAN …6789', {}, slowly)
})

test('nobody is asked for an account in a list that awaits no money', async () => {
  server.fault({ path: '/users/6109/iban', method: 'GET', body: { iban: null } })
  await start(6109, ['kivo_tirvela'], { options: [{ type: 'reimbursements' }] })
  await open('PostCare')
  fireEvent.press(await screen.findByText('Dental care', {}, slowly))
  await waitFor(() => expect(server.requests).toContain('GET /users/6109/iban'), slowly)
  await rest()
  await open('Payments')
  await screen.findByText(/^You haven’t requested/, {}, slowly)
  expect(screen.queryByText('Add my IBAN')).toBeNull()
})

const held = {
  ...newAttempt(),
  subject: 'Alba',
  path: '/reimbursement_requests',
  fields: { specialty_name: 'Dental' },
}

test.each([
  ['claim', 'Payments', 'Dental care · Alba'],
  ['authorisation', 'Health', 'Alba'],
])('an unsent %s waits on its tab, also once the cover has ended', async (kind, tab, words) => {
  storage.setObject('esRoot', { state: { fileUploads: [{ ...held, kind, papers: [] }] } })
  await start(6109, [])
  expect(await open(tab)).toBe(tab)
  await screen.findByText(words, {}, slowly)
})

test.each([[['kivo_tirvela']], [['food', 'kivo_dravo']]])(
  'with %j, the first tab tells of a claim that the app’s end cut short',
  async (types) => {
    storage.setObject('esRoot', { state: { fileUploads: [{ ...held, kind: 'claim', papers: [] }] } })
    await start(6109, types)
    await screen.findByText('Dental care · Alba', {}, slowly)
  },
)

test.each([
  ['the form that is left', { employee: false }, 'Send my message'],
  ['the word to a company’s administrator', { employee: false, company_admin: true }, 'Ask for help'],
  ['the next employer’s invitation', { employee: true, has_onboarded: false }, 'Send the invitation again'],
])('without any tab, an unsent claim and a paid session wait above %s', async (_, body, words) => {
  payUnbookedSession()
  storage.setObject('esRoot', { state: { fileUploads: [{ ...held, kind: 'claim', papers: [] }] } })
  server.fault({ path: '/users/6109/capabilities', body })
  server.signIn(6109)
  await renderApp(EsApp)
  await screen.findByText('Dental care · Alba', {}, slowly)
  await screen.findByText(/^You’ve paid €60/, {}, slowly)
  screen.getByText(words)
  // Also on a new phone, they hear of a payment with their card or of a visit that has moved.
  await waitFor(() => expect(server.requests).toContain('POST /push_notification_tokens'), slowly)
})

test('whoever has finished signing up on a computer is led on, where no further invitation can be sent', async () => {
  const pablo = server.world.state(esFamilies).byId(6108)!
  pablo.enrollments.push({ id: 1, type: 'kivo_dravo' })
  server.signIn(6108)
  await renderApp(EsApp)
  const sendAgain = await screen.findByText('Send the invitation again', {}, slowly)
  await rest()
  // Their cover is still to come, so there is nothing else to do.
  expect(screen.queryByText(/^Before an appointment|^Teleconsultations|^Claims/)).toBeNull()
  pablo.capabilities.hasOnboarded = true
  fireEvent.press(sendAgain)
  await screen.findAllByText('Wellbeing', {}, slowly)
  expect(screen.queryByText(/^We couldn’t send the invitation/)).toBeNull()
})

test('whoever changes jobs keeps the network while the last employer’s cover runs', async () => {
  server.fault({ path: '/users/6111/capabilities', body: { employee: true, has_onboarded: false } })
  server.fault({ path: '/users/6111/contract_info', body: toCome })
  server.signIn(6111)
  await renderApp(EsApp)
  await screen.findByText('Our network', {}, slowly)
})

test('without any tab, what is booked or claimed stands there too, and a link still opens it', async () => {
  // Whoever has left the company may still be enrolled for a while.
  server.fault({ path: '/users/6101/capabilities', body: { employee: false, company_admin: false } })
  server.signIn(6101)
  await renderApp(EsApp)
  await screen.findAllByText(/Elena Ortega Ruiz/, {}, slowly)
  await screen.findAllByText(/Marc Roussel/, {}, slowly)
  screen.getByText(/^Before an appointment, ask us/)
  // The clinic asks for this number, and there may be no line by then.
  expect(server.requests).toContain('GET /users/6101/dependents')
  fireEvent.press(await screen.findByText('Cards', {}, slowly))
  await screen.findByText('40 512 345 601', {}, slowly)
  await act(async () => rootNavigation.goBack())
  fireEvent.press(await screen.findByText('Claims', {}, slowly))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('ReimbursementsList'), slowly)
  await act(async () => rootNavigation.goBack())
  fireEvent.press(await screen.findByText('Ask for an authorisation', {}, slowly))
  await screen.findAllByText(/^Extirpacion/, {}, slowly)
  await act(async () => rootNavigation.goBack())
  fireEvent.press(await screen.findByText('Our network', {}, slowly))
  fireEvent.press(await screen.findByText('Emergency care', {}, slowly))
  fireEvent.press(await screen.findByText('Emergency rooms nearby', {}, slowly))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('LocationSelection'), slowly)
  await open('UserVirtualBooking', { id: 's61' })
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('UpcomingSession'), slowly)
})

test('whoever has left the company can still lock their payment card, and see what it has paid', async () => {
  server.fault({ path: '/users/6109/capabilities', body: { employee: false, company_admin: false } })
  server.signIn(6109)
  await renderApp(EsApp)
  fireEvent.press(await screen.findByText('Cards', {}, slowly))
  fireEvent.press(await screen.findByText('Got it', {}, slowly))
  await screen.findByRole('button', { name: 'Lock' }, slowly)
  fireEvent.press(screen.getByText('Payments'))
  await screen.findAllByText(/^Refund|• Refund/, {}, slowly)
})

test('and claim for the first time, see a doctor or call from abroad, while the cover still runs', async () => {
  server.fault({ path: '/users/6107/capabilities', body: { employee: false } })
  server.signIn(6107)
  await renderApp(EsApp)
  fireEvent.press(await screen.findByText('Travel assistance', {}, slowly))
  await screen.findByText(/^Call \+34/, {}, slowly)
  await act(async () => rootNavigation.goBack())
  fireEvent.press(await screen.findByText('Teleconsultations', {}, slowly))
  await screen.findByText('Download the app', {}, slowly)
  await act(async () => rootNavigation.goBack())
  fireEvent.press(await screen.findByText('Claims', {}, slowly))
  await screen.findByText('Request a reimbursement', {}, slowly)
})

test('whoever has left the company reads where our answer goes, and changes a mailbox that went with the job', async () => {
  server.fault({ path: '/users/6111/capabilities', body: { employee: false } })
  server.signIn(6111)
  await renderApp(EsApp)
  await screen.findByText(/^We’ll answer to elsa.prieto@example.test/, {}, slowly)
  fireEvent.press(await screen.findByText(/^Don’t read that mailbox/, {}, slowly))
  fireEvent.changeText(await screen.findByLabelText('Email address', {}, slowly), 'elsa@home.example')
  fireEvent.press(screen.getByText('Save'))
  fireEvent.press(await screen.findByText('Yes, save it'))
  await screen.findByText(/^We’ll answer to elsa@home.example/, {}, slowly)
})

test('without any tab, no claims are offered where the cover pays nothing back', async () => {
  server.fault({ path: '/users/6111/capabilities', body: { employee: false } })
  server.signIn(6111)
  await renderApp(EsApp)
  await screen.findByText('Our network', {}, slowly)
  await waitFor(() => expect(server.requests).toContain('GET /users/6111/reimbursement_requests'), slowly)
  await rest()
  expect(screen.queryByText('Claims')).toBeNull()
})

test('on a bad line, whoever seems alone is asked for whom, and not kept waiting', async () => {
  await start(6111, ['kivo_tirvela'], { options: [{ type: 'reimbursements' }] })
  server.fault({ path: '/users/6111/dependents', hold: 'family' })
  server.fault({ path: '/users/6111/has_made_authorization_request', hold: 'family' })
  const slot = { start: '2040-01-09T08:00:00.000Z', end: '2040-01-09T08:30:00.000Z' }
  for (const [flow, params, choice, question] of [
    ['PostCare', undefined, 'Dental care', 'ReimbursementDependent'],
    ['Authorizations', undefined, /^Extirpacion/, 'AuthorizationDependentSelection'],
    ['Booking', { doctorId: 'zd-1', activityId: 'act-1', slot }, undefined, 'BookingPatient'],
  ] as const) {
    act(() => openWhenReady(flow, params))
    if (choice) fireEvent.press((await screen.findAllByText(choice, {}, slowly))[0]!)
    await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(question), slowly)
  }
  await server.control('/release/family')
})

test('what the server refuses says so, and its papers can be saved', async () => {
  const uri = await files.write('uploads', 'invoice.pdf', new TextEncoder().encode('%PDF-1.7'))
  const paper = { fileUri: uri, fileName: 'invoice.pdf', mimeType: 'application/pdf' }
  const papers = [{ ...paper, filePostDataName: 'attachment' }]
  storage.setObject('esRoot', { state: { fileUploads: [{ ...held, kind: 'claim', papers }] } })
  server.fault({ path: '/reimbursement_requests', method: 'POST', status: 400 })
  await start(6109, [])
  await open('Payments')
  fireEvent.press(await screen.findByText('Send again', {}, slowly))
  await screen.findAllByText(/^Kivo didn’t accept it/, {}, slowly)
  fireEvent.press(screen.getByText('invoice.pdf'))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('DocumentPreview'), slowly)
})

test('a visitor who calls a clinic isn’t told to say that they are insured', async () => {
  await renderApp(EsApp)
  await waitFor(() => expect(rootNavigation.isReady()).toBe(true), slowly)
  act(() => rootNavigation.navigate('ClinicDetails', { doctorId: 'zc-1' }))
  fireEvent.press(await screen.findByText('910 000 001', {}, slowly))
  await screen.findByText(/^If you’re already covered by Kivo/, {}, slowly)
})

test('the travel assistance can be called although what is covered doesn’t load', async () => {
  server.fault({ path: '/users/6101/coverage_content', status: 500 })
  await start(6101, ['kivo_tirvela'])
  await open('Coverage')
  fireEvent.press(await screen.findByText('Travel assistance', {}, slowly))
  await screen.findByText(/^Call \+34/, {}, slowly)
})
