/*
 * Renders the whole app against a local server and checks which notice about the cover a member
 * reads, and often which page a press on it opens. The cases share one pattern: prepare the
 * server, sign in, render, then wait for texts. Records are changed before the rendering, so that
 * the app's first answers already hold them. The id that signs in chooses the situation, such as
 * 142 for a cover to come, 154 for one that has ended and 158 for portability.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { frDocuments } from '@local-server/fr/documents/documents'
import { frProofs } from '@local-server/fr/leaving/proofs'
import { period } from '@local-server/fr/member'
import { frMembers } from '@local-server/fr/members'
import { day, dayOfMonth } from '@local-server/http'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../FrApp'

// One wait may last 20 seconds and a test may have three in a row, far beyond Jest's usual limit
// of five seconds.
jest.setTimeout(60_000)
const server = withLocalServer()
const exemption = { type: 'exempted', ...period(day(-10)), exemptionId: 1148 } as const

test.each([
  ['an invitation to the next job', 154, { type: 'invited', ...period(day(10)) }, /^Your cover ended on/],
  ['an exemption from the next cover', 154, exemption, /^Your cover ended on/],
  ['an exemption from the present job', 142, exemption, /^Your cover starts on/],
] as const)('%s doesn’t hide how the cover stands (%i)', async (_, id, other, banner) => {
  // The other state joins those the member already has, and the banner must still speak of the
  // cover, not of the one added last.
  server.world
    .state(frMembers)
    .byId(id)!
    .states.push({ id: 790, companyDisplayName: 'Caravelle', ...other })
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText(banner, {}, { timeout: 20_000 })
})

test('whoever has yet to prove the end of the job reads that the cover can go on, and where to send the proof', async () => {
  server.signIn(154)
  await renderApp(FrApp)
  fireEvent.press(
    await screen.findByText(/^Your cover ended on .* See if it can go on/, {}, { timeout: 20_000 }),
  )
  await screen.findByText('Your cover can go on', {}, { timeout: 20_000 })
  expect(screen.getByText('your proof')).toBeVisible()
})

test('whoever is on unpaid leave without a mandate reads it on the first page, and is led to the mandate', async () => {
  server.signIn(157)
  await renderApp(FrApp)
  fireEvent.press(await screen.findByText(/^Parental or unpaid leave: check/, {}, { timeout: 20_000 }))
  await screen.findByText('Keep your cover during your leave', {}, { timeout: 20_000 })
})

test('whoever owes proofs of portability reads that nothing is reimbursed, and is led to them', async () => {
  server.signIn(158)
  await renderApp(FrApp)
  fireEvent.press(await screen.findByText(/^Reimbursements on hold/, {}, { timeout: 20_000 }))
  await screen.findByText('Your reimbursements are on hold', {}, { timeout: 20_000 })
})

const WAYS_TO_SEND = 'Or send your certificate yourself'
const PROOFS = 'Your proof of unemployment'

// Each row gives last month's status, the changes to the policy, the banner and a text of the page
// behind it. Without a status, no proof is added for that month.
test.each([
  ['last month’s proof is missing', undefined, {}, /^Send your proof of unemployment for/, WAYS_TO_SEND],
  ['last month’s proof was refused', 'invalid', {}, /^Proof of unemployment for .* refused/, WAYS_TO_SEND],
  [
    'portability ends within a month',
    'valid',
    { maxAniEndOn: day(20) },
    /^Your cover ends on .* at the latest/,
    PROOFS,
  ],
  [
    'it has ended with a month unproven',
    undefined,
    { isEnded: true, endDate: day(-1) },
    /still missing$/,
    PROOFS,
  ],
] as const)(
  'while nothing is on hold, a former employee reads that %s',
  async (_, status, ending, banner, page) => {
    const policy = server.world.state(frMembers).byId(158)!.profile!.currentPolicy!
    // A row's own fields come last, so a maxAniEndOn in 20 days replaces the one in 200, which
    // keeps the end far off in the first two rows.
    Object.assign(policy, { maxAniEndOn: day(200), ...ending })
    const proofs = server.world.state(frProofs)
    const add = (monthsAgo: number, sent: 'valid' | 'invalid') =>
      proofs.add({
        policyId: policy.id,
        type: 'unemployment_proof',
        month: dayOfMonth(-monthsAgo).slice(0, 7),
        status: sent,
      })
    // Months 2 to 12 ago get a valid proof, which leaves only last month for the row to decide.
    for (let monthsAgo = 2; monthsAgo < 13; monthsAgo++) add(monthsAgo, 'valid')
    if (status) add(1, status)
    server.signIn(158)
    await renderApp(FrApp)
    fireEvent.press(await screen.findByText(banner, {}, { timeout: 20_000 }))
    await screen.findByText(page, {}, { timeout: 20_000 })
  },
)

test('long after the end, whoever owes a proof still reads so, as long as it holds money back', async () => {
  Object.assign(server.world.state(frMembers).byId(158)!.profile!.currentPolicy!, {
    isEnded: true,
    endDate: dayOfMonth(-2),
  })
  server.signIn(158)
  await renderApp(FrApp)
  await screen.findByText(/still missing$/, {}, { timeout: 20_000 })
})

// Both rows lead to the same banner; the start of portability alone changes the reason given on
// the page.
test.each([
  ['once a proof is missing', day(-70), /^At least one proof from Camille hasn’t been accepted/],
  ['in the first month, before any can be sent', dayOfMonth(0), /^This is the first month/],
])('their partner reads it too, and who sends the proofs: %s', async (_, aniStartOn, reason) => {
  const policy = server.world.state(frMembers).byId(102)!.profile!.currentPolicy!
  Object.assign(policy, { aniStartOn })
  server.signIn(102)
  await renderApp(FrApp)
  fireEvent.press(await screen.findByText(/^Reimbursements on hold/, {}, { timeout: 20_000 }))
  await screen.findByText(/^Camille sends the proof/, {}, { timeout: 20_000 })
  expect(screen.getByText(reason)).toBeVisible()
})

test('while nobody knows whether anything is paid after a job, each page says so once, and asks again', async () => {
  const path = '/policies/458/ani-status'
  server.fault({ path, status: 503 })
  server.signIn(158)
  await renderApp(FrApp)
  await screen.findByText('This list may not be up to date.', {}, { timeout: 20_000 })
  // The first page already tells of the failure in its line about the list, so the banner must not
  // tell it again. queryByText gives null where getByText would throw.
  expect(screen.queryByText(/^We couldn’t check how/)).toBeNull()
  // The app is moved from outside, without a press, so act lets React finish its updates first.
  act(() => rootNavigation.navigate('Coverage'))
  const line = await screen.findByText(
    /^We couldn’t check how your reimbursements stand/,
    {},
    { timeout: 20_000 },
  )
  // The fault is set anew without a status before the press, since the request that follows the
  // press has to succeed for the real banner to come.
  server.fault({ path })
  fireEvent.press(line)
  await screen.findByText(/^Reimbursements on hold/, {}, { timeout: 20_000 })
  expect(screen.queryByText(/^We couldn’t check how/)).toBeNull()
})

test('one failed request for the policy hides nothing', async () => {
  server.fault({ path: '/policies/443', status: 503 })
  server.signIn(142)
  await renderApp(FrApp)
  await screen.findByText(/^Your cover starts on/, {}, { timeout: 20_000 })
})

// A row names a screen, its params and a text that shows it has loaded. The session lies in 2040,
// so that it is still to come when the test runs.
test.each([
  [
    'a visit’s price',
    'Estimation',
    { healthProfessionalId: 6001, parcours: 'hors_parcours_de_soins' },
    'Left to pay',
  ],
  ['a quote', 'QuotePage', { quoteInsuranceDocumentId: 1202 }, 'Treatment by treatment'],
  ['the payment card', 'KivoPaymentCardOnboarding', undefined, 'Get started'],
  ['a doctor by video', 'Telemedicine', undefined, 'Open the app'],
  [
    'a psychologist’s session',
    'BookingSummary',
    {
      medicalAdminId: 'ma-3',
      sessionType: 'therapy',
      availability: { startDate: '2040-01-09T09:00:00Z', endDate: '2040-01-09T09:45:00Z' },
    },
    '€60, by card',
  ],
])('what Kivo pays for %s comes with the first day of a cover to come', async (_, name, params, text) => {
  server.signIn(142)
  const { all, quotes } = server.world.state(frDocuments)
  for (const record of [all.get(1202)!, quotes.get(1401)!]) record.owner = 243
  await renderApp(FrApp)
  await screen.findByText(/^Your cover starts on/, {}, { timeout: 20_000 })
  act(() => rootNavigation.navigate(name, params))
  await screen.findByText(text, {}, { timeout: 20_000 })
  // The notice has to stand on the opened page too. getByText throws on two matches as well as on
  // none, so it may appear just once.
  expect(screen.getByText(/^Your cover starts on/)).toBeVisible()
})
