import { screen, waitFor } from '@testing-library/react-native'
import { day } from '@local-server/http'
import {
  addAccount,
  comeBack,
  families,
  JONAS,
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
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'

jest.setTimeout(90_000)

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
    await see('Care from before that day, under an earlier cover?')
    expect(texts().join()).not.toMatch(/Nobody in your family/)
  },
)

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

test('a covered stay that the present cover leaves out isn’t promised any more', async () => {
  person(KARIM).healthCoverage.hospitalization = false
  await expectNoPromise(/^Karim isn’t covered for this care$/)
})

test('while the choice of benefits is on hold, a covered stay stays covered, below a notice', async () => {
  await turnOn(LOTTE, 'cover-on-hold')
  await start(LOTTE)
  await see('Covered')
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3301 })
  await see('This stay is covered.')
  expect(texts().join()).toMatch(/isn’t confirmed yet/)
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
  ['from their first day of cover on', true, () => void (person(KARIM).startDate = '2026-01-02')],
  [
    'from the family’s first day of cover on',
    true,
    () => void (person(KARIM).policy.coverage.coverageStartDate = '2026-01-02'),
  ],
  [
    'by no cover that holds no hospital stays this year',
    false,
    () => void (person(KARIM).healthCoverage.hospitalization = false),
  ],
])('the care around a patient’s covered stay is promised %s', async (_, isPromised, prepare) => {
  prepare()
  const stay = families().declarations.find(({ id }) => id === 3301)!
  Object.assign(stay, { plannedAt: day(-3), preHospitalizationStart: '2026-01-01' })
  await start(LOTTE)
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: 3301 })
  await see('This stay is covered.')
  await pause()
  const isSaid = () => /covered from January\s2,\s2026/.test(texts().join())
  await waitFor(() => expect(isSaid()).toBe(isPromised), slowly)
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

test.each([3, -1])('%s days before a stay, the member reads that the hospital wasn’t told', async (days) => {
  const stay = families().declarations.find(({ id }) => id === 3301)!
  stay.plannedAt = day(days)
  await start(LOTTE)
  await open('HospitalizationDeclarationDetails', { hospitalizationDeclarationId: stay.id })
  await press('Write to us today')
  expect(JSON.stringify(rootNavigation.getCurrentRoute())).toContain(stay.hospitalName)
})

test.each([
  ['a covered stay', /^Is this for a hospital stay\? Say so in the comment/],
  ['no stay', /^Lotte isn’t covered for this care/],
])('with hospital cover alone and %s, a claim for a GP says what is paid', async (stay, words) => {
  const { healthCoverage, profile } = person(LOTTE)
  healthCoverage.dailyCare = false
  person(LOTTE).startDate = day(-400)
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
