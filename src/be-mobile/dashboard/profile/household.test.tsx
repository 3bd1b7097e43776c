import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { beFamilies } from '@local-server/be/families'
import { day } from '@local-server/http'
import { fakeDate } from '@test/fakeDate'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { BeneficiaryPrivacySettingType } from '@/api-sdk/core/enums/members'
import BeApp from '@/be-mobile/BeApp'
import { appState } from '@/platform/appState'
import { payments } from '@/platform/payments'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { repaymentOf } from '../../member/useFamilyBalance'

jest.setTimeout(90_000)
const server = withLocalServer()
const [LOTTE, KARIM, NOOR, JONAS, WOUT] = [2101, 2102, 2103, 2105, 2110]
const families = () => server.world.state(beFamilies)
const person = (id: number) => families().byId(id)!
const addAccount = (id: number) =>
  server.world.accounts.push({
    ...server.world.accounts[0]!,
    country: 'be',
    id,
    email: `${id}@example.test`,
  })
const hideCare = (of: number, from: number) =>
  families().privacySettings.push({
    userId: of,
    insuranceProfileId: person(of).profile.id,
    subjectInsuranceProfileId: person(from).profile.id,
    type: BeneficiaryPrivacySettingType.ForbidsAccessToInsuranceData,
    value: true,
  })
const turnOn = (id: number, name: string) => server.control(`/be/members/${id}/switches/${name}`)
const texts = () =>
  screen.queryAllByText(/./).map(({ props }) =>
    [props.children]
      .flat(9)
      .filter((one) => typeof one === 'string')
      .join(''),
  )
const slowly = { timeout: 10_000 }
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 600)))
const see = (words: string) => waitFor(() => expect(texts()).toContain(words), slowly)
const isAt = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)

const returns = jest.spyOn(appState, 'onReturn')
/** After a look at another app, what is shown is asked for again. */
const comeBack = () => act(() => returns.mock.calls.forEach(([tell]) => tell(5000)))

async function press(words: string | RegExp) {
  await waitFor(() => expect(screen.queryAllByText(words).length).toBeGreaterThan(0), slowly)
  fireEvent.press(screen.getAllByText(words).at(-1)!)
  await pause()
}
async function open(route: string, params?: object) {
  act(() => rootNavigation.navigate(route, params))
  await pause()
}
async function start(who: number) {
  server.signIn(who)
  await renderApp(BeApp)
  await see('Profile')
  await pause()
}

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

test('whoever comes back from the bank after the end of the app sees the debt that they were paying', async () => {
  jest.spyOn(payments, 'readState').mockResolvedValue('processing')
  await start(LOTTE)
  await unfinishedPayments.keep(repaymentOf(KARIM), {
    amount: 1860,
    account: { publishableKey: 'sample', urlScheme: 'kivo' },
    intent: { paymentIntentClientSecret: 'sample', customerId: '', customerEphemeralKeySecret: '' },
    madeAt: Date.now(),
    since: Date.now(),
  })
  await open('RepaymentReturn')
  await waitFor(() => expect(texts().join()).toMatch(/We don’t know yet whether your payment went through/))
  expect(rootNavigation.getCurrentRoute()).toMatchObject({
    name: 'OverpaymentDetails',
    params: { userId: KARIM },
  })
})

test.each([
  ['', 'This amount is hidden'],
  [', nor while that isn’t known', 'Try again'],
])('whoever can’t see Karim’s care isn’t told that he owes nothing%s', async (unknown, shown) => {
  hideCare(KARIM, LOTTE)
  if (unknown) server.fault({ path: `/users/${LOTTE}/dependents`, status: 400 })
  await start(LOTTE)
  await open('OverpaymentDetails', { userId: KARIM })
  await see(shown)
  expect(texts()).not.toContain('Nothing to pay')
})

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

test.each([
  [
    'nobody is added who would be covered only after that',
    true,
    /Your cover ends on .* Mila’s would only start after/,
  ],
  ['whoever adds somebody reads of it', false, /Your cover ends on .*, and Mila’s ends with it/],
])('before the last day of the family’s cover, %s', async (_, isDelayed, words) => {
  if (isDelayed) await turnOn(LOTTE, 'affiliation-delay')
  person(LOTTE).policy.coverage.coverageEndDate = day(30)
  await start(LOTTE)
  await open('AddDependentHome')
  fireEvent.press(await screen.findByTestId('add_child_button', {}, slowly))
  await press('Continue')
  await press('Girl')
  fireEvent.changeText(await screen.findByPlaceholderText('Her first name', {}, slowly), 'Mila')
  fireEvent.changeText(await screen.findByPlaceholderText('Her last name', {}, slowly), 'Peeters')
  await press('Continue')
  fireEvent.changeText(await screen.findByLabelText('Date of birth', {}, slowly), '01/02/2020')
  await press(/^(Continue|Add Mila)$/)
  await waitFor(() => expect(texts().join()).toMatch(words), slowly)
  expect(texts().includes('Add Mila')).toBe(!isDelayed)
  await open('UpgradeFamilyCoverage')
  await waitFor(
    () => expect(texts().join()).toMatch(/Your cover ends on .*, and Karim, Noor and Elias’s ends/),
    slowly,
  )
})

test('whoever is held until benefits are linked still reaches their card', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  server.signIn(KARIM)
  await renderApp(BeApp)
  await isAt('PendingCoverageLinkingNotice')
  await press('Show the card')
  await see('9041 7720 159')
  act(() => rootNavigation.goBack())
  await isAt('PendingCoverageLinkingNotice')
  await open('Home')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('PendingCoverageLinkingNotice')
  // A stay that was declared from the card ends there.
  await press('Show the card')
  await open('Home')
  await isAt('Home')
})

test('after the end of the cover, nothing invites to use or to widen it', async () => {
  await turnOn(WOUT, 'ended-cover')
  await turnOn(WOUT, 'cover-on-hold')
  await start(WOUT)
  expect(texts()).not.toContain('Insure your family too')
  expect(texts()).not.toContain('Declare a stay')
  await open('AddDependentHome')
  await see('You have no cover at the moment. Contact us.')
  expect(screen.queryByTestId('add_child_button')).toBeNull()
  await open('Profile')
  expect(texts().join()).toMatch(/Wout Claes,Cover ended on/)
  expect(texts()).not.toContain('Show the card')
  await open('CoverageItemDetails', { coverageItemId: 'glasses' })
  await waitFor(() => expect(texts().join()).toMatch(/^Glasses,Cover ended on/))
  await pause()
  expect(texts().join()).not.toMatch(/isn’t confirmed yet/)
  await open('RequestApproval', { coverageItemTitle: 'Severe illness', beneficiaryId: WOUT })
  await waitFor(() => expect(texts().join()).toMatch(/Ask for approval,Cover ended on/))
})

test.each([
  [null, 'PremiumIncreaseNotice'],
  [day(150), 'PremiumIncreaseNotice'],
  [day(20), 'Home'],
  [day(-10), 'Home'],
])('a child of almost 25 can stay insured, unless the cover soon ends, as on %s', async (lastDay, page) => {
  await turnOn(LOTTE, 'child-of-almost-25')
  person(LOTTE).policy.coverage.coverageEndDate = lastDay
  await start(LOTTE)
  await act(() => new Promise((resolve) => setTimeout(resolve, 2000)))
  expect(rootNavigation.getCurrentRoute()?.name).toBe(page)
})

test('without any cover, neither a card nor a stay is offered', async () => {
  await turnOn(WOUT, 'missing-cover')
  await start(WOUT)
  expect(texts()).not.toContain('Declare a stay')
  await open('Profile')
  await see('No cover at the moment')
  expect(texts()).not.toContain('Show the card')
})

test('a waiting period tells why there is no hospital card', async () => {
  await turnOn(LOTTE, 'waiting-period')
  await start(LOTTE)
  await open('Profile')
  await see('AssurPharma')
  expect(texts()).not.toContain('AssurCard')
  await open('CardDetails', { userId: LOTTE })
  await waitFor(() => expect(texts().join()).toMatch(/The hospital card shows here from/))
})

/** Neither the journal nor their own pages promise these stays, and the pages tell why. */
async function expectNoPromise(why: RegExp, who = LOTTE, stays = [3301]) {
  await start(who)
  await see('Declared')
  expect(texts()).not.toContain('Covered')
  for (const id of stays) {
    await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: id })
    await waitFor(() => expect(texts()).toContainEqual(expect.stringMatching(why)), slowly)
    expect(texts().join()).not.toMatch(/This stay is covered|Care before and after too|We tell the hospital/)
  }
}

test('a covered stay after the last day of the cover isn’t promised any more', async () => {
  person(LOTTE).policy.coverage.coverageEndDate = day(5)
  await expectNoPromise(/The last day of your cover is .* before this stay/)
})

test.each([
  ['the holder of the policy', LOTTE, undefined],
  ['a grown-up child', JONAS, undefined],
  ['whoever can’t load the family', LOTTE, { status: 500 }],
  ['whoever asks for somebody who has left the policy', LOTTE, { body: [] }],
])(
  'between two covers, %s is promised neither a covered stay nor the care of an illness',
  async (_, who, failing) => {
    if (who === JONAS) await turnOn(LOTTE, 'child-of-almost-25')
    await turnOn(LOTTE, 'later-cover')
    addAccount(JONAS)
    const [covered, inReview] = [3301, 3302].map((id) =>
      families().declarations.find((one) => one.id === id)!,
    )
    covered!.plannedAt = day(10)
    Object.assign(inReview!, { plannedAt: day(10), status: 'in_review' })
    if (failing) server.fault({ path: '*/users/*/dependents*', ...failing })
    await expectNoPromise(/Cover begins on .*, after this stay/, who, [3301, 3302])
    await open('SevereIllnessDetails', { severeIllnessId: 3401 })
    await waitFor(() => expect(texts().join()).toMatch(/Severe illness,Covered from .*,Period/))
    expect(texts().join()).not.toMatch(/we reimburse the care for this illness/)
    if (failing) return
    // The bills from the first cover can still be claimed, if not here.
    await open('GetReimbursedFlow')
    await see('Nobody in your family is covered at the moment. Contact us.')
  },
)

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

test('whoever has left the policy is promised neither their covered stay nor the care of their illness', async () => {
  const user = { id: LOTTE, firstName: 'Lotte', lastName: 'Peeters' }
  const own = { id: 2301, type: 'primary', user, insuranceProfile: { id: person(LOTTE).profile.id } }
  server.fault({ path: '*/users/*/dependents*', body: [own] })
  await expectNoPromise(/^This person isn’t on your policy\.$/)
  await open('SevereIllnessDetails', { severeIllnessId: 3401 })
  await see('Diabetes')
  expect(texts().join()).not.toMatch(/we reimburse the care for this illness/)
  // Noor's report would be filed under Lotte.
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3302 })
  await see('Send the additions')
  expect(texts().join()).not.toMatch(/Medical report/)
})

test.each(['missing-cover', 'not-onboarded'])(
  'with a %s, neither a stay nor an illness that an earlier cover accepted is promised, nor a card',
  async (name) => {
    await turnOn(LOTTE, name)
    await expectNoPromise(/^No cover at the moment$/)
    await open('SevereIllnessDetails', { severeIllnessId: 3401 })
    await see('Diabetes')
    expect(texts().join()).not.toMatch(/we reimburse the care for this illness/)
    await open('Profile')
    await waitFor(() => expect(texts().join()).toMatch(/Lotte Peeters,No cover at the moment/))
    await open('GetReimbursedFlow', { beneficiaryId: LOTTE, requestType: 'quote' })
    await see('Lotte isn’t covered for this care')
    expect(texts().join()).not.toMatch(/only covered for/)
  },
)

test.each([
  [
    'the present cover leaves out',
    () => void (person(KARIM).healthCoverage.hospitalization = false),
    /^Karim isn’t covered for this care$/,
  ],
  [
    'this year’s choice of benefits may leave out',
    () => turnOn(LOTTE, 'cover-on-hold'),
    /^Your choice of flexible benefits isn’t confirmed yet/,
  ],
])('a covered stay that %s isn’t promised any more', async (_, prepare, why) => {
  await prepare()
  await expectNoPromise(why)
})

test('before a cover that is still to come, the certificate doesn’t blame its end', async () => {
  await turnOn(LOTTE, 'later-cover')
  person(LOTTE).policy.coverage.coverageEndDate = day(60)
  await start(LOTTE)
  await open('UserProfileAttestationSelector', { userId: LOTTE })
  await press('Open the certificate')
  await see('You have no cover on that day. Choose another date.')
  expect(texts().join()).not.toMatch(/The last day of your cover/)
})

test('the care after a covered stay isn’t promised beyond the last day of the cover', async () => {
  person(LOTTE).policy.coverage.coverageEndDate = day(60)
  await start(LOTTE)
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3301 })
  await see('This stay is covered.')
  expect(texts().join()).toMatch(/The last day of your cover is .* Ask us what we still pay after that/)
})

test.each([
  ['before a covered stay', 'begins during it', () => void (person(KARIM).startDate = day(-3))],
  [
    'after a covered stay',
    'holds no hospital stays this year',
    () => {
      person(KARIM).healthCoverage.hospitalization = false
      families().declarations.find(({ id }) => id === 3301)!.plannedAt = day(-3)
    },
  ],
])('the care %s isn’t promised when the patient’s own cover %s', async (_care, _cover, prepare) => {
  prepare()
  await start(LOTTE)
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3301 })
  await see('This stay is covered.')
  expect(texts().join()).not.toMatch(/Care before and after too/)
})

test('while the choice of benefits is on hold, nobody is turned away as not covered', async () => {
  await turnOn(LOTTE, 'cover-on-hold')
  Object.assign(person(NOOR).healthCoverage, { hospitalization: false, assistanceAbroad: false })
  await start(LOTTE)
  server.fault({ path: `/users/${NOOR}/flexben_info`, status: 502, times: 3 })
  await open('Hospitalization')
  await press('Illness')
  await see('We couldn’t load Noor’s cover.')
  await press('Try again')
  await press('Noor')
  await see('How long is the stay?')
  await open('TravelAssistanceScreen')
  await waitFor(() => expect(texts().join()).toMatch(/Noor: 412 087 367/))
  await open('SevereIllnessDetails', { severeIllnessId: 3401 })
  await waitFor(() => expect(texts().join()).toMatch(/isn’t confirmed yet.*,Period,/))
  expect(texts().join()).not.toMatch(/we reimburse the care for this illness/)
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

test('a refused paper of a blocked claim leads to that claim, and not to a second one', async () => {
  const { documents, requests } = families()
  const { createdAt } = documents.find(({ id }) => id === 3202)!
  Object.assign(requests[0]!, { beneficiaryId: KARIM, createdAt })
  await start(LOTTE)
  await open('UserDocumentDetails', { documentId: 3202 })
  await press('Open the request')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('UnblockReimbursementRequest')
})

test.each([3, -1])('%s days before a stay, the member reads that the hospital wasn’t told', async (days) => {
  const stay = families().declarations.find(({ id }) => id === 3301)!
  stay.plannedAt = day(days)
  await start(LOTTE)
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: stay.id })
  await press('Write to us today')
  expect(JSON.stringify(rootNavigation.getCurrentRoute())).toContain(stay.hospitalName)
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

test('last year’s choice for whom a benefit is doesn’t answer for this year’s', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  const plan = person(LOTTE).policy.flexben!
  await start(LOTTE)
  await press('Nobody linked yet')
  await press(/^Noor/)
  expect(texts()).toContain('Noor Benali')
  for (const isNeeded of [false, true]) {
    cleanup()
    plan.flexbenChoiceLinkingNeeded = isNeeded
    await renderApp(BeApp)
    await see(isNeeded ? 'Who is each cover for?' : 'Your care')
    await pause()
  }
  expect(texts()).not.toContain('Noor Benali')
})

test('before the chosen covers are confirmed, the page names who gets none', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  const { chosenCoverages } = person(LOTTE).policy.flexben!
  chosenCoverages.adults = []
  chosenCoverages.children = chosenCoverages.children.slice(0, 1)
  await start(LOTTE)
  const leftOut = 'None of these covers is for Karim, Elias: that may end their insurance.'
  expect(texts()).not.toContain(leftOut)
  await press('Nobody linked yet')
  await press(/^Noor/)
  await see(leftOut)
})

test('without a line, a choice of benefits that waits keeps nobody from their cards', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  await start(LOTTE)
  await isAt('DependentCoverageLinkingOverview')
  server.offline = true
  comeBack()
  fireEvent.press(await screen.findByLabelText(/^(Close|Back)/, {}, slowly))
  await isAt('Home')
  cleanup()
  await renderApp(BeApp)
  await see('Your care')
  await act(() => new Promise((resolve) => setTimeout(resolve, 2500)))
  server.offline = false
  await isAt('Home')
})

test('whoever puts off their choice of benefits is asked again the next day, and no sooner', async () => {
  await turnOn(LOTTE, 'flexible-benefits')
  await start(LOTTE)
  await isAt('DependentCoverageLinkingOverview')
  fireEvent.press(await screen.findByLabelText(/^(Close|Back)/, {}, slowly))
  await isAt('Home')
  comeBack()
  await pause()
  await isAt('Home')
  fakeDate(Date.now() + 24 * 60 * 60_000)
  comeBack()
  await isAt('DependentCoverageLinkingOverview')
  jest.useRealTimers()
})

test('whoever once closed the invitation reads it again when their child didn’t come along to a new cover', async () => {
  const invitation = 'Insure your family too'
  await start(WOUT)
  await see(invitation)
  fireEvent.press(screen.getByLabelText(/^Close/))
  await turnOn(WOUT, 'baby-covered-later')
  comeBack()
  await pause()
  expect(texts()).not.toContain(invitation)
  families().people.pop()
  comeBack()
  await waitFor(() => expect(texts()).toContain(invitation), slowly)
})

test.each([
  ['a covered stay', /^Is this for a hospital stay\? Say so in the comment/],
  ['no stay', /^Lotte isn’t covered for this care/],
])('with hospital cover alone and %s, a claim for a GP says what is paid', async (stay, words) => {
  const { healthCoverage, profile } = person(LOTTE)
  healthCoverage.dailyCare = false
  const covered = families().declarations.find(({ status }) => status === 'covered')!
  if (stay === 'a covered stay') covered.insuranceProfileId = profile.id
  await start(LOTTE)
  await open('GetReimbursedFlow', { beneficiaryId: LOTTE })
  await press('Consultations and therapy')
  await press('Visit to a GP')
  const said = () => texts().filter((text) => /for a hospital stay|isn’t covered/.test(text))
  await waitFor(() => expect(said()).toEqual([expect.stringMatching(words)]), slowly)
  // A former employer's cover may have held it.
  expect(/already have a Kivo cover/.test(texts().join())).toBe(stay === 'no stay')
})

test('an illness that the present cover leaves out isn’t promised, and its reports can still be sent', async () => {
  person(KARIM).healthCoverage.severeIllness = false
  await start(LOTTE)
  await open('SevereIllnessDetails', { severeIllnessId: 3401 })
  await see('Diabetes')
  await waitFor(() => expect(texts().join()).not.toMatch(/we reimburse the care for this illness/))
  await press('Send a document')
  await see('Send the document')
})

test('a recognition asks to be renewed up to its last day, and then says that it has ended', async () => {
  const { illnesses, declarations, cares, requests } = families()
  const illness = illnesses.find(({ id }) => id === 3401)!
  illness.endDate = day(0)
  // So it stands high enough in the journal to be drawn.
  for (const others of [declarations, cares, requests]) others.length = 0
  await start(LOTTE)
  await see('Renew soon')
  expect(texts().join()).toMatch(/Severe illness,Until /)
  illness.endDate = day(-1)
  comeBack()
  await see('Ended')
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

test('a grown-up child acts for themselves alone, and is asked nothing about the policy', async () => {
  await turnOn(LOTTE, 'child-of-almost-25')
  await turnOn(LOTTE, 'partner-without-email')
  addAccount(JONAS)
  // His father's.
  families().illnesses.find(({ id }) => id === 3401)!.endDate = day(20)
  await start(JONAS)
  expect(rootNavigation.getCurrentRoute()?.name).toBe('Home')
  await see('In progress')
  expect(texts()).not.toContain('Renew soon')
  await open('Profile')
  await see('Jonas Peeters')
  expect(texts().join()).not.toMatch(/Invite/)
  await open('GetReimbursedFlow')
  await see('What was the care for?')
  await open('SevereIllnessDetails', { severeIllnessId: 3401 })
  await see('Diabetes')
  expect(texts()).not.toContain('Send a document')
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3302 })
  await see('Declaration received')
  expect(texts()).not.toContain('Send the additions')
  // It would declare a stay of their own.
  await open('CoverageSearchCategoryDetail', { coverageCategory: 'hospitalization', beneficiaryId: LOTTE })
  await see('Room costs')
  expect(texts()).not.toContain('Declare a hospital stay')
})

test('a member of whom no bank account is known can give one', async () => {
  for (const one of families().people) one.iban = null
  await start(LOTTE)
  await press('Add an account')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('UpdateIban')
  cleanup()
  await start(WOUT)
  await open('UserPersonalInfo', { userId: WOUT })
  await press('Bank account')
  expect(rootNavigation.getCurrentRoute()?.name).toBe('UpdateIban')
})

test('whoever changes a partner’s email address reads that it is the partner’s login', async () => {
  const login = /^Karim logs in with this address/
  await start(LOTTE)
  await open('UpdateEmail', { userId: KARIM })
  await screen.findByText(login, {}, slowly)
  cleanup()
  await start(KARIM)
  await open('UpdateEmail', { userId: KARIM })
  await screen.findByDisplayValue(person(KARIM).user.email!, {}, slowly)
  expect(screen.queryByText(login)).toBeNull()
})

test('an account that is corrected on a child’s page stays that of the family', async () => {
  await start(LOTTE)
  await open('UpdateIban', { userId: NOOR })
  expect(texts().join()).toMatch(/into this account for: Lotte, Noor, Elias/)
  fireEvent.changeText(await screen.findByDisplayValue(/BE68/, {}, slowly), 'BE62510007547061')
  await press(/^Save/)
  expect([person(LOTTE).iban, person(NOOR).iban]).toEqual(['BE62510007547061', null])
})

test('a member in Lille keeps a postal code of five digits', async () => {
  person(LOTTE).policy.address = { street: 'Rue Nationale 1', postalCode: '59000', city: 'Lille' }
  await start(LOTTE)
  await open('UpdateAddress', { userId: LOTTE })
  fireEvent.changeText(await screen.findByDisplayValue('Rue Nationale 1', {}, slowly), 'Rue Nationale 2')
  await press(/^Save/)
  expect(person(LOTTE).policy.address).toMatchObject({ street: 'Rue Nationale 2', postalCode: '59000' })
})
