import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { day } from '@local-server/http'
import {
  comeBack,
  families,
  hideCare,
  KARIM,
  LOTTE,
  NOOR,
  open,
  pause,
  person,
  press,
  see,
  server,
  slowly,
  start,
  texts,
  turnOn,
  WOUT,
} from '@test/beFamily'
import { queryClient } from '@/api-sdk/core'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

jest.setTimeout(90_000)

/** From the length of the stay to its summary. */
async function describeStay() {
  await press('One night or more')
  fireEvent.changeText(await screen.findByPlaceholderText(/gallbladder/, {}, slowly), 'Knee')
  await press('Next')
  await press('Next')
  await press('Shared room')
  fireEvent.changeText(await screen.findByPlaceholderText('Name, town or postcode', {}, slowly), 'Linde')
  await press(/De Linde/)
}

test('Lotte declares Karim’s operation, though each hides their care from the other', async () => {
  hideCare(LOTTE, KARIM)
  hideCare(KARIM, LOTTE)
  const endDate = `${new Date().getFullYear() + 2}-03-01`
  Object.assign(person(KARIM).healthCoverage, { waitingPeriod: { endDate, durationInMonths: 24 } })

  await start(LOTTE)
  await open('Hospitalization')
  await press('Illness')
  await waitFor(() => expect(texts().join()).toMatch(/Karim,Waiting period until/))
  await press('Karim')
  await describeStay()
  // Her journal can't tell whether it has arrived.
  server.fault({ path: `/users/${LOTTE}/hospitalization_declarations`, cut: 'after', times: 1 })
  await press('Send the declaration')
  await waitFor(() => expect(texts().join()).toMatch(/it may arrive twice/), slowly)
  await press('Try again')
  await see('Your declaration has been sent')
  expect(texts().join()).toContain('Karim’s care is hidden from your journal')
  expect(families().declarations.at(-1)).toMatchObject({
    description: 'One night or more. Knee',
    beneficiaryFirstName: 'Karim',
  })
})

test('a look at the calendar costs somebody who is alone nothing of what they have declared', async () => {
  await start(WOUT)
  await open('Hospitalization')
  await press('Illness')
  await press('One night or more')
  fireEvent.changeText(await screen.findByPlaceholderText(/gallbladder/, {}, slowly), 'Knee')
  server.fault({ path: '*/dependents*', delay: 300 })
  comeBack()
  await pause()
  await press('Next')
  expect(texts()).toContain('When do you go to hospital?')
})

test('whoever is told to ask about an earlier stay, or for a paper that isn’t named, can write to us there', async () => {
  await start(LOTTE)
  await open('UnblockReimbursementRequest', { reimbursementRequestId: 3501 })
  await see('Not sure what’s missing?')
  await open('Hospitalization')
  await press('Illness')
  await press('Noor')
  await press('One night or more')
  fireEvent.changeText(await screen.findByPlaceholderText(/gallbladder/, {}, slowly), 'Knee')
  await press('Next')
  expect(texts()).not.toContain('A question about this stay?')
  const [year, month, date] = day(-14).split('-')
  fireEvent.changeText(
    await screen.findByLabelText('Date of admission', {}, slowly),
    `${date}/${month}/${year}`,
  )
  await press('Next')
  await see('A question about this stay?')
})

test('a stay that waits to be sent is no reason to stay with it, unless it is corrected', async () => {
  const isOpen = () => rootNavigation.getRootState()!.routes.some(({ name }) => name === 'Hospitalization')
  await start(WOUT)
  await open('Hospitalization')
  await press('Illness')
  await describeStay()
  server.fault({ path: `/users/${WOUT}/hospitalization_declarations`, status: 422 })
  await press('Send the declaration')
  await see('Try again')
  act(() => rootNavigation.goBack())
  act(() => rootNavigation.goBack())
  await press(/De Linde/)
  await open('Home')
  expect(isOpen()).toBe(true)
  await press('Send the declaration')
  await see('Try again')
  await open('Home')
  expect(isOpen()).toBe(false)
})

test.each([
  ['goes on failing', { cut: 'after' }, ['multi', 'single'], true],
  ['answers again', { cut: 'after', times: 1 }, ['multi', 'single'], true],
  ['loads for the first time, and shows that the first never came', { cut: 'before' }, ['single'], false],
] as const)(
  'a corrected stay arrives after a lost answer, while the list of stays %s',
  async (_, { cut, ...failing }, rooms, isToldOfBoth) => {
    const list = '/journal/hospitalization_declarations'
    const older = { id: 3390, plannedAt: day(-90), insuranceProfileId: person(WOUT).profile.id }
    const before = families().declarations.push({ ...families().declarations[0]!, ...older })
    if (cut === 'before') server.fault({ path: list, status: 500 })
    await start(WOUT)
    await open('Hospitalization')
    await press('Illness')
    await describeStay()
    server.fault({ path: list, status: 500, ...failing })
    server.fault({ path: `/users/${WOUT}/hospitalization_declarations`, cut, times: 1 })
    await press('Send the declaration')
    await see('Try again')
    if (!('times' in failing)) {
      // Nobody can say whether it has arrived, so the same stay waits.
      await press('Try again')
      await see('Try again')
    }
    for (const _step of ['the summary', 'the hospital', 'the room']) {
      act(() => rootNavigation.goBack())
      await pause()
    }
    await press('Single room')
    await press(/De Linde/)
    if (cut === 'before') server.fault({ path: list, delay: 1500 })
    await press('Send the declaration')
    await see('Your declaration has been sent')
    const isTold = () => /Your earlier version may have arrived too/.test(texts().join())
    // While the new list is on its way, nobody is warned for nothing.
    expect(isTold() && !isToldOfBoth).toBe(false)
    expect(
      families()
        .declarations.slice(before)
        .map(({ roomType }) => roomType),
    ).toEqual(rooms)
    for (let pauses = 0; pauses < 4; pauses++) await pause()
    expect(isTold()).toBe(isToldOfBoth)
  },
)

test.each([
  [
    'after the end of the cover',
    () => void (person(LOTTE).policy.coverage.coverageEndDate = day(-1)),
    /You can still claim for care up to and including that day/,
  ],
  [
    'while the choice of benefits is on hold',
    () => turnOn(LOTTE, 'cover-on-hold'),
    /Your choice of flexible benefits isn’t confirmed yet/,
  ],
])('%s, care can be claimed and declared that may have been covered', async (_, prepare, words) => {
  await prepare()
  Object.assign(person(LOTTE).healthCoverage, { hospitalization: false, severeIllness: false })
  await start(LOTTE)
  await open('GetReimbursedFlow', { beneficiaryId: LOTTE })
  await see('What was the care for?')
  expect(texts().join()).toMatch(words)
  await open('PreCareDocuments', { documentType: 'severe_illness_declaration' })
  await see('Send the document')
  await see('Blank form')
  await open('Hospitalization')
  await press('Illness')
  await press('Lotte')
  await see('How long is the stay?')
})

test('a bill from before the end of the cover leads to us when nobody can be chosen any more', async () => {
  await turnOn(LOTTE, 'ended-cover')
  server.fault({ path: '/dependents/for_reimbursement*', body: [] })
  await start(LOTTE)
  await open('GetReimbursedFlow')
  await see('Care from before that day, under an earlier cover?')
  expect(texts().join()).toMatch(/Cover ended on/)
})

test('a child whose new cover begins later may still have bills for the one before', async () => {
  person(NOOR).startDate = day(60)
  await start(LOTTE)
  await open('GetReimbursedFlow')
  expect(
    await screen.findByText('Care from before that day, under an earlier cover?', {}, slowly),
  ).toBeVisible()
})

test('a bill whose paper was rejected stands in the journal', async () => {
  await start(LOTTE)
  await see('Rejected')
  expect(texts().join()).toMatch(/Health fund statement/)
})

test('an answered quote doesn’t pass for a yes, and asks for the answer', async () => {
  const file = { bytes: new Uint8Array(9), contentType: 'image/png' } as const
  const quote = { type: 'detailed_quote', status: 'processed', rejectionContent: 'No implants.' }
  const { id } = families().addDocument(person(LOTTE), file as never, quote)
  await start(LOTTE)
  await open('UserDocumentDetails', { documentId: id })
  await see('Examined')
  await see('No implants.')
  await press('Ask for the answer')
  expect(JSON.stringify(rootNavigation.getCurrentRoute())).toContain('Detailed quote')
})

test('a refused paper opens the claim of its patient again', async () => {
  await start(LOTTE)
  await open('UserDocumentDetails', { documentId: 3202 })
  await press('Send again')
  await see('What was the care for?')
  expect(JSON.stringify(rootNavigation.getRootState())).toContain(`"beneficiaryId":${KARIM}`)
})

test('a refused paper that may be a blocked claim’s leads to that claim, or to a new one', async () => {
  const { documents, requests } = families()
  const { createdAt } = documents.find(({ id }) => id === 3202)!
  Object.assign(requests[0]!, { beneficiaryId: KARIM, createdAt })
  await start(LOTTE)
  await open('UserDocumentDetails', { documentId: 3202 })
  await see('Send again')
  await press('Open the request')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('UnblockReimbursementRequest')
})

test('a paper of a claim that waits for the member doesn’t send them to ask us', async () => {
  const createdAt = `${day(-9)}T09:00:00Z`
  Object.assign(families().requests[0]!, { beneficiaryId: LOTTE, createdAt })
  const file = { bytes: new Uint8Array(9), contentType: 'image/png' } as const
  const papers = [
    { type: 'generic_invoice', status: 'in_progress', createdAt },
    { type: 'detailed_quote', status: 'processed', createdAt },
  ].map((paper) => families().addDocument(person(LOTTE), file as never, paper))
  await start(LOTTE)
  for (const { id } of papers) {
    await open('UserDocumentDetails', { documentId: id })
    await see('Open the request')
    expect(texts()).not.toContain('Ask for the answer')
    act(() => rootNavigation.goBack())
  }
})

test('nobody is said to check what came with an archived claim, and one that waits goes before it', async () => {
  const { requests } = families()
  const createdAt = `${day(-9)}T09:00:00Z`
  Object.assign(requests[0]!, { beneficiaryId: LOTTE, createdAt, isArchived: true })
  const file = { bytes: new Uint8Array(9), contentType: 'image/png' } as const
  const invoice = { type: 'generic_invoice', status: 'in_progress', createdAt }
  const { id } = families().addDocument(person(LOTTE), file as never, invoice)
  await start(LOTTE)
  await open('UserDocumentDetails', { documentId: id })
  await see('Open the request')
  expect(texts().join()).not.toContain('are checking it')
  requests.push({ ...requests[0]!, id: 3502, isArchived: false })
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(texts().join()).toContain('are checking it'), slowly)
  await press('Open the request')
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({ reimbursementRequestId: 3502 })
})

test('whoever has declared no stay isn’t asked which one the bill is for', async () => {
  await start(WOUT)
  await open('GetReimbursedFlow')
  await press('Hospital')
  await press('Hospital stay')
  await see('Is the bill still unpaid? Ask us who pays it.')
  act(() => rootNavigation.goBack())
  await pause()
  expect(rootNavigation.getCurrentRoute()?.name).toBe('ReimbursementReasonCategoryDetail')
})

test('a list of stays that comes late and empty doesn’t open the claim a second time', async () => {
  server.fault({ path: '*/selectable_hospitalization_declarations', hold: 'stays' })
  await start(WOUT)
  await open('GetReimbursedFlow')
  await press('Hospital')
  await press('Hospital stay')
  await press('A stay that isn’t listed here')
  await see('Send my request')
  await server.control('/release/stays')
  await pause()
  act(() => rootNavigation.goBack())
  await pause()
  expect(rootNavigation.getCurrentRoute()?.name).toBe('HospitalizationReason')
})

test('on a bad line, a claim waits neither for what is said about the cover nor for a fresh family', async () => {
  await start(WOUT)
  server.fault({ path: `/users/${WOUT}/flexben_info`, hold: 'benefits' })
  await open('GetReimbursedFlow')
  await see('What was the care for?')
  act(() => rootNavigation.goBack())
  server.fault({ path: '/dependents/for_reimbursement*', hold: 'family' })
  comeBack()
  await open('GetReimbursedFlow')
  // The saved list may lack somebody, so it doesn't answer for whom the care was.
  await see('Who got the care?')
  await press('Wout')
  await see('What was the care for?')
  expect(server.requests).toContain(`GET /users/${WOUT}/flexben_info`)
  for (const held of ['benefits', 'family']) await server.control(`/release/${held}`)
})

test('nor does a stay, which asks who goes', async () => {
  await start(WOUT)
  server.fault({ path: '*/dependents*', hold: 'family' })
  comeBack()
  await open('Hospitalization')
  await press('Illness')
  await press('Wout')
  await see('One night or more')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('HospitalStayDuration')
  await server.control('/release/family')
})

test.each([
  ['fails', { status: 500 }],
  ['is late', { hold: 'stays' }],
])('a hospital’s bill can be claimed while the list of declared stays %s', async (_, fault) => {
  server.fault({ path: '*/selectable_hospitalization_declarations', ...fault })
  await start(LOTTE)
  await open('GetReimbursedFlow', { beneficiaryId: LOTTE })
  await press('Hospital')
  await press('Hospital stay')
  await press('A stay that isn’t listed here')
  expect(await screen.findByText('Send my request', {}, slowly)).toBeVisible()
  await server.control('/release/stays')
})
