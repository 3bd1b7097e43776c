/*
 * Drives the app against a local server and checks both what the screens say and what ends up in
 * the server's records. A test usually bends the records of some members or sets a fault, signs
 * one of them in, jumps to a screen by its route name, then presses and types as a user would. The
 * records are live: what a test changes is served at the next fetch, and what the app saves shows
 * up on them. Cached queries don't notice such changes, so a test that makes them while a screen
 * is open invalidates the queries afterwards.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { clinicPatients } from '@local-server/common/clinic/patients'
import { frTeletransmission } from '@local-server/fr/claims/otherPayers'
import { frDocuments } from '@local-server/fr/documents/documents'
import { frUnpaidLeaves } from '@local-server/fr/leaving/unpaidLeaves'
import { period } from '@local-server/fr/member'
import { frMembers, type Insured } from '@local-server/fr/members'
import { day } from '@local-server/http'
import { changeJob } from '@test/changeJob'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { addMonths, addYears, formatDate } from '@/foundation/dates'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../FrApp'
import { formatString, SSN_FORMAT } from '../../identity/masks'

// One wait may take up to 20 seconds and a test chains several, so Jest's default of five seconds
// per test would end it too early.
jest.setTimeout(60_000)
const server = withLocalServer()
const slowly = { timeout: 20_000 }
/**
 * Counts running queries, not mutations, and resolves at once if nothing is being fetched. A test
 * that depends on a save therefore also waits for the stored value or for a message.
 */
const settled = () => waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
/**
 * Gives the server's own record, so changing it sets up a case and reading it later shows what was
 * saved. Member ids aren't insurance profile ids: 101, 102 and 103 (Camille, Julien and Zoé) have
 * the profiles 201, 202 and 203, but 160 has 261. The ! checks nothing, it only satisfies the
 * compiler.
 */
const memberOf = (id: number) => server.world.state(frMembers).byId(id)!

/**
 * Signs in before rendering, so that the first requests already belong to this member. The wait
 * for "Profile" makes sure that navigation is ready before it is used. The target screen may still
 * be loading on return, so callers begin with a findBy query.
 */
async function open(id: number, name: string, params?: object) {
  server.signIn(id)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate(name, params))
}
/**
 * Needs the screen with the number's field to be open or about to open. It doesn't tell whether
 * the number was accepted: callers look for the message or the stored value.
 */
async function saveNumber(ssn: string) {
  fireEvent.changeText(await screen.findByLabelText(/^Social Security number/, {}, slowly), ssn)
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await settled()
}

// After its first digit, the number gives year and month of birth: 69 and 05, against a birth date
// in February 1991.
test('a number that contradicts the birth date isn’t stored', async () => {
  memberOf(141).user.birthDate = '1991-02-11'
  await open(141, 'UpdateSsn', { insuranceProfileId: 242 })
  await saveNumber('269054958815780')
  await screen.findByText(/doesn’t match the date of birth/)
  // The message alone wouldn't prove that nothing was sent, so the record is read too.
  expect(memberOf(141).profile!.ssn).toBeNull()
})

// Nobody in the family has a number or a noted referent at first, so the one that Camille enters
// is also noted for Zoé.
test('children who were added before any parent had a number get the first one', async () => {
  const [camille, julien, zoe] = [101, 102, 103].map((id) => memberOf(id).profile!)
  for (const profile of [camille, julien, zoe]) Object.assign(profile!, { ssn: null, referentSsns: [] })
  await open(101, 'UpdateSsn', { insuranceProfileId: 201 })
  await screen.findByText(/^This number will also count for Zoé\./, {}, slowly)
  await saveNumber('286116912304561')
  await waitFor(() => expect(zoe!.referentSsns).toEqual(['286116912304561']))
  // Julien is an adult: the number must not be noted for him as if he were a child.
  expect(julien!.referentSsns).toEqual([])
})

// Zoé is covered under two numbers here, and just the temporary one may be swapped.
test('a lasting number replaces a temporary one, also for the child who is covered under it', async () => {
  const [camille, zoe] = [101, 103].map((id) => memberOf(id).profile!)
  const [lasting, temporary] = [camille!.ssn!, '786116912304505']
  // Keeps whatever else is noted for Zoé, so that the test can tell whether the replacement leaves
  // it alone.
  const partners = zoe!.referentSsns!.filter((number) => number !== lasting)
  camille!.ssn = temporary
  zoe!.referentSsns = [...partners, temporary]
  // This state is keyed by the insurance profile's id, whereas the server.control paths below take
  // the member's id.
  server.world.state(frTeletransmission).set(201, 'no_teletransmission')
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 201 })
  await screen.findByText(/^We only have a temporary number/, {}, slowly)
  screen.getByText('Enter the Social Security number')
  fireEvent.press(screen.getByRole('button', { name: 'Edit' }))
  // The profile page can stay mounted beneath the editing page and show the same number, so the
  // last match is pressed, which is on the page that was opened last.
  fireEvent.press((await screen.findAllByText('7 86 11 69 123 045 05', {}, slowly)).at(-1)!)
  await saveNumber(lasting)
  // toEqual minds the order too: the lasting number takes the place that the temporary one had,
  // after the others.
  await waitFor(() => expect(zoe!.referentSsns).toEqual([...partners, lasting]), slowly)
  expect(camille!.ssn).toBe(lasting)
})

// Camille keeps her number here while Zoé has no referent, unlike in the case above where no
// parent had one. An empty list then isn't a gap for Julien's number to fill.
test('a child on the card of somebody else stays there when a partner gives a number', async () => {
  const [julien, zoe] = [102, 103].map((id) => memberOf(id).profile!)
  const ssn = julien!.ssn!
  julien!.ssn = null
  zoe!.referentSsns = []
  await open(102, 'UpdateSsn', { insuranceProfileId: 202 })
  await saveNumber(ssn)
  // The list is empty from the start, so checking it before the save is confirmed would prove
  // nothing.
  await screen.findByText('The number is saved.', {}, slowly)
  expect(zoe!.referentSsns).toEqual([])
})

test('a child is put under one parent’s number, later under the other’s too, and taken off again', async () => {
  const zoe = memberOf(103).profile!
  const [hers, his] = [101, 102].map((id) => memberOf(id).profile!.ssn!)
  zoe.referentSsns = []
  await open(101, 'UpdateBeneficiaryProfile', { insuranceProfileId: 203 })
  // Opens the row by the text it shows now, presses each named checkbox, saves, and waits until
  // the record holds exactly the expected numbers in that order.
  async function tick(row: string, names: string[], expected: string[]) {
    fireEvent.press(await screen.findByText(row, {}, slowly))
    for (const name of names) fireEvent.press(await screen.findByRole('checkbox', { name }, slowly))
    // Pressing checkboxes must not store anything yet; that is left to the button.
    expect(zoe.referentSsns).not.toEqual(expected)
    fireEvent.press(screen.getAllByRole('button', { name: 'Save' }).at(-1)!)
    await waitFor(() => expect(zoe.referentSsns).toEqual(expected), slowly)
  }
  // Each call relies on the one before, since the row is found by the names that were saved last.
  // The third presses two boxes that are already ticked, which unticks both and leaves an empty
  // list.
  await tick('Not given yet', ['Camille'], [hers!])
  await tick('Camille', ['Julien'], [hers!, his!])
  await tick('Camille and Julien', ['Camille', 'Julien'], [])
})

test('whoever is covered until the policy ends isn’t being removed', async () => {
  // day(n) is the date n days from today. Policy and child end on the same one, so the child's end
  // date doesn't mean that somebody removed her.
  const lastDay = day(30)
  memberOf(101).profile!.currentPolicy!.endDate = lastDay
  memberOf(103).enrollment.endDate = lastDay
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 203 })
  // Finding this button first shows that the page has loaded. On an empty screen the check below
  // would pass for the wrong reason.
  await screen.findByRole('button', { name: /^Remove Zoé/ }, slowly)
  expect(screen.queryByRole('button', { name: 'See or cancel the removal' })).toBeNull()
})

test('a cover that the contract itself ends, as for a child who gets too old, is no removal to cancel', async () => {
  // An end date with isRemovable false stands for an end that nobody in the family asked for, so
  // there is nothing they could cancel. The page offers contact instead.
  Object.assign(memberOf(103).enrollment, { endDate: day(30), isRemovable: false })
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 203 })
  await screen.findByText(/^Zoé stays covered until the end of /, {}, slowly)
  expect(screen.queryByRole('button', { name: 'See or cancel the removal' })).toBeNull()
  expect(screen.getByRole('button', { name: 'Contact us' })).toBeVisible()
})

test('who removes a child before the first day reads from when to when the child is covered', async () => {
  // The cover starts in 25 days, so a text with just an end date would suggest that the child is
  // covered already.
  memberOf(103).enrollment.startDate = day(25)
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 203 })
  await screen.findByText(/^Cover starts on/, {}, slowly)
  fireEvent.press(await screen.findByRole('button', { name: /^Remove Zoé/ }, slowly))
  fireEvent.press(await screen.findByRole('radio', { name: /^Another reason/ }, slowly))
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  // Before the confirmation the text says "from … to", afterwards "from … until the end of". The
  // two patterns differ so that the second can't match the page that is being left.
  await screen.findByText(/^Zoé is covered from .* to /, {}, slowly)
  fireEvent.press(screen.getByRole('button', { name: 'Confirm the removal' }))
  await screen.findByText(/^Zoé is covered from .* until the end of /, {}, slowly)
})

test('who removes a partner reads which children’s reimbursements still go to them', async () => {
  const [camille, julien, zoe] = [101, 102, 103].map((id) => memberOf(id).user)
  camille!.currentSettlementIban = { id: 1, iban: 'FR7630006000011234567890189' }
  // Julien and Zoé share one account and Camille has another. Removing Julien doesn't move Zoé's
  // reimbursements, which is what the page has to point out.
  julien!.currentSettlementIban = zoe!.currentSettlementIban = { id: 2, iban: 'FR1420041010050500013M02606' }
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 202 })
  fireEvent.press(await screen.findByRole('button', { name: /^Remove Julien/ }, slowly))
  fireEvent.press(await screen.findByRole('radio', { name: /Madelin/ }, slowly))
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  await screen.findByText(/^Reimbursements for Zoé still go to Julien’s account/, {}, slowly)
  // Only we can end the cover on the eve of the next.
  screen.getByText(/^Does that cover start on another day\?/)
})

test('who removes a committed partner isn’t told that their cover outlasts a portability', async () => {
  // Two limits compete: the commitment runs for 90 more days, maxAniEndOn falls in 30. The date on
  // the page has to be the earlier one.
  memberOf(102).enrollment.commitmentEndDate = day(90)
  memberOf(101).profile!.currentPolicy!.maxAniEndOn = day(30)
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 202 })
  fireEvent.press(await screen.findByRole('button', { name: /^Remove Julien/ }, slowly))
  fireEvent.press(await screen.findByRole('radio', { name: /^Another reason/ }, slowly))
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }))
  // Written the way the page shows it, since the test looks for this date within a longer
  // sentence.
  const lastDay = formatDate(day(30), 'mmmm d, yyyy')
  expect(await screen.findByText(/^Julien stays covered/, {}, slowly)).toHaveTextContent(new RegExp(lastDay))
})

// Walks one open page through three states: two months before the birthday with a parent's number
// noted, the same without one, and the birthday itself.
test('shortly before the 18th birthday, the parents read that the child needs an own number, and that day that it’s missing', async () => {
  const { user, profile } = memberOf(103)
  expect(profile!.ssn).toBeNull()
  // Eighteen years before a day two months from now: the child is still 17 and turns 18 in two
  // months.
  user.birthDate = formatDate(addYears(addMonths(new Date(), 2), -18), 'yyyy-mm-dd')
  const missing = /^Missing: without it/
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 203 })
  await screen.findByText('Parent’s Social Security number', {}, slowly)
  screen.getByText(/^To add before .*: a parent’s will no longer count$/)
  expect(screen.queryByText(missing)).toBeNull()
  // Nor will that of a parent whom we don't know.
  profile!.referentSsns = []
  await act(() => queryClient.invalidateQueries())
  // Waits for the old label to go, which shows that the refetched profile is on screen. The line
  // after it can then check at once.
  await waitFor(() => expect(screen.queryByText('Parent’s Social Security number')).toBeNull(), slowly)
  screen.getByText(/^To add before /)
  // Born exactly 18 years ago: the birthday itself already counts, and the announcement gives way
  // to the warning.
  user.birthDate = formatDate(addYears(new Date(), -18), 'yyyy-mm-dd')
  await act(() => queryClient.invalidateQueries())
  await screen.findByText(missing, {}, slowly)
  act(() => rootNavigation.navigate('UserProfileTab'))
  await screen.findByText('Social Security number missing', {}, slowly)
})

test('until the own first day, nobody sets up a child’s link, and nobody says so', async () => {
  // A pending link would normally bring up the text about a few days. With 25 days to go before
  // the cover starts, that would promise something too early.
  memberOf(103).enrollment.startDate = day(25)
  await server.control('/fr/members/103/teletransmission', { status: 'pending' })
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 203 })
  await screen.findByText('Zoé Moreau', {}, slowly)
  // The name appears before every query has to be done, so the absence is checked once nothing is
  // being fetched any more.
  await settled()
  expect(screen.queryByText(/It usually takes a few days/)).toBeNull()
})

// The first column merely completes the test's title; the status is what the document gets, and
// the pattern is how the page should begin to tell of it.
test.each([
  ['acknowledged', 'document_received', /^We received a certificate on/],
  ['refused', 'rejected_unreadable', /^We couldn’t accept the certificate of/],
] as const)('where a certificate is asked for, the last one is said to be %s', async (_, status, told) => {
  await server.control('/fr/members/103/teletransmission', { status: 'unknown_beneficiary' })
  // The document is Camille's but names profile 203 among its beneficiaries. The page about Zoé
  // has to find it through that list, not through its owner.
  server.world.state(frDocuments).add(
    memberOf(101) as Insured,
    { bytes: new Uint8Array([1]), contentType: 'application/pdf' },
    {
      type: 'attestation',
      status,
      beneficiariesInsuranceProfileIds: [203],
    },
  )
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 203 })
  expect(await screen.findByText(told, {}, slowly)).toBeVisible()
})

test('once the cover is over, nobody is led to take the statements from the next insurer', async () => {
  // The id is read from the record, as it can't be derived from the member's id.
  const { id, ssn } = memberOf(154).profile!
  await server.control('/fr/members/154/teletransmission', { status: 'overlapping' })
  await open(154, 'BeneficiaryProfile', { insuranceProfileId: id })
  // The person's own number in its display format shows that the profile has arrived; after that,
  // the missing advice means something.
  await screen.findByText(formatString(ssn!, SSN_FORMAT), {}, slowly)
  await settled()
  expect(screen.queryByText(/^Another insurer gets/)).toBeNull()
})

// The changes are functions because the table is built while the tests are being registered. Each
// end date may move only after the first advice has been seen.
test.each([
  ['a child who leaves', () => (memberOf(103).enrollment.endDate = day(20))],
  ['a policy that ends', () => (memberOf(101).profile!.currentPolicy!.endDate = day(20))],
])('for %s soon, nobody is led to take the statements from the next insurer', async (_, setEnd) => {
  await server.control('/fr/members/103/teletransmission', { status: 'overlapping' })
  // Of a fixed-term job, the end is known from the start. Until it is near, the other insurer is the one before.
  memberOf(101).profile!.currentPolicy!.endDate = day(200)
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 203 })
  await screen.findByText(/^Another insurer gets/, {}, slowly)
  // Brings the end from 200 days to 20, or gives the child an end in 20 days while the policy
  // keeps its 200. Either way the advice on the open page has to change.
  setEnd()
  await act(() => queryClient.invalidateQueries())
  await screen.findByText(/^For a reimbursement, send us the/, {}, slowly)
  expect(screen.queryByText(/^Another insurer gets/)).toBeNull()
})

test('whoever misses a reimbursement reads among the claims that the statements go to another insurer', async () => {
  await server.control('/fr/members/103/teletransmission', { status: 'overlapping' })
  await open(101, 'InsuranceTab')
  // The row among the claims has to lead to the same explanation as the one on the profile.
  fireEvent.press(await screen.findByText('Social Security doesn’t send us Zoé’s statements', {}, slowly))
  await screen.findByText(/^Another insurer gets/, {}, slowly)
})

test('from an 18th birthday on, a parent reads among the claims that the child’s own number is missing', async () => {
  // Zoé has no number of her own and turns 18 today. The row reads the same as for an overlap, but
  // what opens must give the other reason.
  memberOf(103).user.birthDate = formatDate(addYears(new Date(), -18), 'yyyy-mm-dd')
  await open(101, 'InsuranceTab')
  fireEvent.press(await screen.findByText('Social Security doesn’t send us Zoé’s statements', {}, slowly))
  expect(
    await screen.findByText('Missing: without it, reimbursements aren’t automatic', {}, slowly),
  ).toBeVisible()
})

// The columns are the title's wording, the button to press and the route on which the member
// should land.
test.each([
  ['another insurer pays first', 'Yes, they pay first', 'SurcoDeclarationPeriod'],
  ['Kivo pays first', 'No, Kivo pays first', 'SolveOverlappingOnAmeli'],
])('of two insurers that get Julien’s statements, %s: %s leads to %s', async (_, answer, route) => {
  await server.control('/fr/members/102/teletransmission', { status: 'overlapping' })
  // Nobody suspects anything, so the server has nothing to clear.
  server.fault({ path: '/insurance_profiles/*/surco/clear_suspicion', status: 400, body: {} })
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 202 })
  await screen.findByText(/the insurer that pays first needs to keep getting the statements/, {}, slowly)
  fireEvent.press(screen.getByText('Answer'))
  fireEvent.press(await screen.findByRole('button', { name: answer }, slowly))
  // A request to clear a suspicion would fail with the 400 set above, so arriving here shows that
  // the answer doesn't depend on one.
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(route), slowly)
})

// With a suspicion on record, the answer "No, Kivo pays first" ends in a confirmation. Without
// one, as in the test above, the same button leads on to SolveOverlappingOnAmeli.
test('whoever has no other insurer says so, and isn’t asked again', async () => {
  await server.control('/fr/members/102/switches/second-insurer-suspected')
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 202 })
  fireEvent.press(await screen.findByRole('button', { name: 'Answer' }, slowly))
  fireEvent.press(await screen.findByRole('button', { name: 'No, Kivo pays first' }, slowly))
  await screen.findByText(/^Kivo remains Julien’s first insurer/, {}, slowly)
  // Returns to the profile, where the question would show up again if the answer hadn't cleared
  // it.
  act(() => rootNavigation.navigate('BeneficiaryProfile', { insuranceProfileId: 202 }))
  await waitFor(() => expect(screen.queryByText('Does Julien have another insurer?')).toBeNull(), slowly)
})

test('whoever closes the question about another insurer has the notice removed', async () => {
  await server.control('/fr/members/102/switches/second-insurer-suspected')
  await open(101, 'BeneficiaryProfile', { insuranceProfileId: 202 })
  await screen.findByText('Does Julien have another insurer?', {}, slowly)
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  await waitFor(() => expect(screen.queryByText('Does Julien have another insurer?')).toBeNull(), slowly)
  // A notice could vanish from the screen alone and come back later. The request log proves that
  // the server was told; its id isn't known beforehand, so any number will do.
  expect(server.requests).toContainEqual(expect.stringMatching(/^DELETE \/notifications\/\d+$/))
})

test('after a job, nobody is led to take the statements from a new employer’s insurer', async () => {
  await server.control('/fr/members/158/teletransmission', { status: 'overlapping' })
  await open(158, 'BeneficiaryProfile', { insuranceProfileId: memberOf(158).profile!.id })
  fireEvent.press(await screen.findByText('Answer', {}, slowly))
  // Once this text is there, the page is complete enough to check right away that the usual rule
  // is missing.
  expect(await screen.findByText(/^A new employer’s insurer takes over from Kivo/, {}, slowly)).toBeVisible()
  // The usual rule would have them answer that the new one comes first.
  expect(screen.queryByText(/^Cover through a person’s own employer/)).toBeNull()
})

test('a child who has turned 17 can be given a number, and decides with the parents who sees what', async () => {
  const zoe = memberOf(103)
  // A first of January is never still to come in the current year, so the child is 17 on whatever
  // day the test runs. In 2030, for example, the date would be 2013-01-01.
  zoe.user.birthDate = `${Number(day().slice(0, 4)) - 17}-01-01`
  await open(101, 'UpdateBeneficiaryProfile', { insuranceProfileId: 203 })
  await screen.findByText('Social Security number', {}, slowly)

  act(() => rootNavigation.navigate('WhoCanSeeMyCaresScreen'))
  await screen.findByRole('switch', { name: /Julien/ }, slowly)
  // Julien's switch is on screen by now, so Zoé's isn't just late: without an account she has no
  // say yet.
  expect(screen.queryByRole('switch', { name: /Zoé/ })).toBeNull()
  // The account is the one thing that changes between the two checks, so it must be what brings up
  // her switch.
  zoe.hasAccount = true
  await act(() => queryClient.invalidateQueries())
  await screen.findByRole('switch', { name: /Zoé/ }, slowly)
})

test('an account that was changed elsewhere meanwhile isn’t written back with a new phone number', async () => {
  const { user } = memberOf(160)
  await open(160, 'UpdateBeneficiaryProfile', { insuranceProfileId: 261 })
  const phone = await screen.findByLabelText(/^Phone/, {}, slowly)
  await settled()
  // Stands for a change made on another device while the form is open. The form sends an IBAN that
  // differs from the person's current one, so a field that kept the earlier value would pass for
  // an edit and overwrite this account.
  const account = (user.currentSettlementIban = { id: 1, iban: 'FR1420041010050500013M02606' })
  await act(() => queryClient.invalidateQueries())
  await settled()
  // Réunion's numbers need its code anywhere else.
  fireEvent.changeText(phone, '0692 12 34 56')
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  // The leading zero is dropped and 262 is put before the rest: 0692 12 34 56 becomes
  // +262692123456.
  await waitFor(() => expect(user.phone).toBe('+262692123456'), slowly)
  await settled()
  expect(user.currentSettlementIban).toEqual(account)
})

// After the title come the profile's number, what is typed, what the profile should then hold and
// what doctors should have. They start with +33612345678. In the first row 06 12 34 56 78 is that
// same number, so theirs is updated along; in the second 06 11 22 33 44 isn't, so theirs stays.
test.each([
  ['follows the profile’s', '06 12 34 56 78', '+33 (0)6 98 76 54 32', '+33698765432', '+33698765432'],
  ['stays when it was another', '06 11 22 33 44', '06 98 76 54 32', '0698765432', '+33612345678'],
])('the number that doctors call %s', async (_, phone, typed, stored, expected) => {
  const { user } = memberOf(160)
  // Set before the page opens, because the form compares the doctors' number with the one the
  // profile had before the edit.
  user.phone = phone
  await open(160, 'UpdateBeneficiaryProfile', { insuranceProfileId: 261 })
  const field = await screen.findByLabelText(/^Phone/, {}, slowly)
  await settled()
  fireEvent.changeText(field, typed)
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await waitFor(() => expect(user.phone).toBe(stored), slowly)
  // Doctors' numbers are kept in a separate record, which is linked to the member by accountId.
  const patient = server.world.state(clinicPatients).all.find(({ accountId }) => accountId === 160)
  // No wait is needed: the form updates the doctors' number first and the profile second, so once
  // the profile has changed, this is settled.
  expect(patient!.user.phone).toBe(expected)
})

test('a phone number from another country needs its code, or nobody could call it', async () => {
  const { user } = memberOf(160)
  await open(160, 'UpdateBeneficiaryProfile', { insuranceProfileId: 261 })
  const field = await screen.findByLabelText(/^Phone/, {}, slowly)
  await settled()
  fireEvent.changeText(field, '416 555 0123')
  // Leaving the field is enough to bring up the complaint, without a press on Save.
  fireEvent(field, 'blur')
  await screen.findByText(/add its code/)
  fireEvent.changeText(field, '+1 416 555 0123')
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  // Just the spaces are removed; the code that was typed is kept.
  await waitFor(() => expect(user.phone).toBe('+14165550123'), slowly)
})

test('a number that only doctors have can be replaced', async () => {
  const patient = server.world.state(clinicPatients).all.find(({ accountId }) => accountId === 160)
  // Differs from the profile's number, so the page shows it separately and lets the member replace
  // it.
  patient!.user.phone = '+32470123456'
  await open(160, 'UpdateBeneficiaryProfile', { insuranceProfileId: 261 })
  fireEvent.press(await screen.findByText('+32470123456', {}, slowly))
  fireEvent.changeText(await screen.findByLabelText(/^Number/, {}, slowly), '0696 12 34 56')
  fireEvent.press(screen.getByRole('button', { name: 'Save my number' }))
  // 0696 is an overseas prefix, so doctors get the number with 596 rather than 33.
  await waitFor(() => expect(patient!.user.phone).toBe('+596696123456'), slowly)
})

test('after a saving that failed in part, the member can go back to the account from before', async () => {
  const { user } = memberOf(160)
  const [before, after] = ['FR7630006000011234567890189', 'FR1420041010050500013M02606']
  user.currentSettlementIban = { id: 1, iban: before }
  const email = user.email!
  await open(160, 'UpdateBeneficiaryProfile', { insuranceProfileId: 261 })
  const [accountField, emailField] = [
    await screen.findByLabelText(/^IBAN/, {}, slowly),
    screen.getByLabelText(/^Email/),
  ]
  // Fills in both fields each time, though the form sends just those that differ from what the
  // server holds.
  async function save(iban: string, address: string) {
    fireEvent.changeText(accountField, iban)
    fireEvent.changeText(emailField, address)
    fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  }
  // Also waits for the refetch, since the next save is compared with the values that it brings.
  async function stored(iban: string) {
    await waitFor(() => expect(user.currentSettlementIban?.iban).toBe(iban), slowly)
    await settled()
  }

  // Nothing goes before the member has looked at the address with which they will log in.
  await save(after, memberOf(101).user.email!)
  // The new email is the member's own login, so the form holds everything back until it is
  // confirmed, the IBAN included.
  const confirm = await screen.findByRole('button', { name: 'Yes, save it' })
  expect(user.currentSettlementIban.iban).toBe(before)
  fireEvent.press(confirm)
  await stored(after)
  // The address belongs to another account and is refused, but the IBAN was sent on its own and
  // went through.
  expect(user.email).toBe(email)
  // The IBAN is the one the form opened with, yet it must count as a change, because the server
  // now holds the other. The email equals the stored one, so neither a confirmation nor a request
  // is due for it.
  await save(before, email)
  await stored(before)
})

test('a child who lives with the other parent gets an address of their own', async () => {
  const [aicha, nael] = [152, 153].map((id) => memberOf(id).user)
  // This route takes a user id, here the child's, while the parent is the one signed in.
  await open(152, 'UpdateAddress', { userId: 153 })
  fireEvent.changeText(await screen.findByLabelText(/^Street/, {}, slowly), '4 quai Perrache')
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await waitFor(() => expect(nael!.address!.street).toBe('4 quai Perrache'), slowly)
  // The child's address must not spill over to the parent who entered it.
  expect(aicha!.address!.street).toBe('27 rue Jaboulay')
})

test('a holder moves the household even after the policy’s end', async () => {
  // Camille's own cover ended yesterday, but Julien's address still has to follow hers.
  memberOf(101).enrollment.endDate = day(-1)
  await open(101, 'UpdateAddress', { userId: 101 })
  await screen.findByText(/^The new address will also apply to Julien\./, {}, slowly)
  fireEvent.changeText(await screen.findByLabelText(/^Street/, {}, slowly), '4 quai Perrache')
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await waitFor(() => expect(memberOf(102).user.address!.street).toBe('4 quai Perrache'), slowly)
})

test('after a change of job, a holder who moves leaves the address of the former family as it is', async () => {
  changeJob(memberOf(101))
  await open(101, 'UpdateAddress', { userId: 101 })
  fireEvent.changeText(await screen.findByLabelText(/^Street/, {}, slowly), '4 quai Perrache')
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  await waitFor(() => expect(memberOf(101).user.address!.street).toBe('4 quai Perrache'), slowly)
  // The former family isn't part of this move, so Julien keeps the street he had.
  expect(memberOf(102).user.address!.street).toBe('12 rue des Teinturiers')
})

test('a holder who moves with a child reads that a partner on the former cover may learn the address', async () => {
  const [camille, zoe] = [101, 103].map(memberOf)
  changeJob(camille!)
  // Has to come after changeJob, so that Zoé joins Camille on the new policy. Julien isn't moved
  // over, and the page must still name him.
  zoe!.profile!.currentPolicy = camille!.profile!.currentPolicy
  zoe!.user.address = camille!.user.address
  await open(101, 'UpdateAddress', { userId: 101 })
  await screen.findByText(/^The new address will also apply to Zoé and Julien\./, {}, slowly)
})

test('nobody changes an address before they know who moves along', async () => {
  // times limits the fault to three requests, so the attempt that the button starts can succeed.
  server.fault({ path: '/users/102', status: 500, times: 3 })
  await open(101, 'UpdateAddress', { userId: 101 })
  const retry = await screen.findByRole('button', { name: 'Try again' }, slowly)
  // With a relative still unknown, the page couldn't say whose address changes, so it mustn't
  // offer the field yet.
  expect(screen.queryByLabelText(/^Street/)).toBeNull()
  fireEvent.press(retry)
  await screen.findByText(/^The new address will also apply to Julien\./, {}, slowly)
})

test('whoever may not read a relative’s address can still change their own', async () => {
  // A refusal won't go away by trying again, unlike the failure above. The form has to open
  // without this relative's address.
  server.fault({ path: '/users/102', status: 403 })
  await open(101, 'UpdateAddress', { userId: 101 })
  await screen.findByLabelText(/^Street/, {}, slowly)
})

test('a former partner neither reads the others’ details nor changes a child’s account', async () => {
  memberOf(102).enrollment.endDate = day(-1)
  await open(102, 'UserProfileTab')
  // His own entry shows that the list is there; the check that the others are missing depends on
  // it.
  await screen.findByRole('button', { name: /^Julien Moreau/ }, slowly)
  expect(screen.queryByRole('button', { name: /^(Camille|Zoé)/ })).toBeNull()
  // Opening the route directly skips the profile list, so the screen itself has to refuse.
  act(() => rootNavigation.navigate('UpdateChildIban', { insuranceProfileId: 203 }))
  await screen.findByText('Camille can do it from theirs.', {}, slowly)
})

test('a family’s reimbursements stay on the account that one of them replaces, and the pages say so', async () => {
  const { user } = memberOf(101)
  // All three now share one account. Each page should name those who stay on it when one person's
  // account is replaced.
  for (const id of [102, 103]) memberOf(id).user.currentSettlementIban = user.currentSettlementIban
  await open(101, 'UpdateSettlementIban')
  await screen.findByText(/^Reimbursements for Julien and Zoé go to the current account too/, {}, slowly)
  // For Zoé's account the text names Julien alone, although Camille, who is reading it, shares the
  // account as well.
  act(() => rootNavigation.navigate('UpdateChildIban', { insuranceProfileId: 203 }))
  await screen.findByText(/^Reimbursements for Julien go to the current account too/, {}, slowly)

  const ofParents = { id: 1, iban: 'FR1420041010050500013M02606' }
  // The parents move to another account while Zoé stays on the old one, whose masked number must
  // still show on her page.
  for (const id of [101, 102]) memberOf(id).user.currentSettlementIban = ofParents
  await act(() => queryClient.invalidateQueries())
  act(() => rootNavigation.navigate('BeneficiaryProfile', { insuranceProfileId: 203 }))
  await screen.findByText(/^FR76 [* ]+ 189$/, {}, slowly)
  await settled()
})

test('a couple’s shared address can’t open a second account', async () => {
  await open(143, 'InviteBeneficiaryFromProfile', { insuranceProfileId: 245 })
  // The same address with a leading space and in capitals: it has to be recognised as taken all
  // the same.
  const address = ` ${memberOf(143).user.email!.toUpperCase()}`
  fireEvent.changeText(await screen.findByLabelText('Their email address', {}, slowly), address)
  fireEvent.press(screen.getByRole('button', { name: 'Send the invitation' }))
  await screen.findByText('Another account already uses this email address.', {}, slowly)
  // An error on screen could still follow a stored invitation, so the record is checked too.
  expect(memberOf(144).user.beneficiaryInviteEmail).toBeFalsy()
})

test('the account that pays for an unpaid leave doesn’t take the family’s reimbursements along', async () => {
  const { user, states } = memberOf(101)
  for (const id of [102, 103]) memberOf(id).user.currentSettlementIban = user.currentSettlementIban
  const employmentId = states[0]!.employmentId!
  // A leave that starts today, tied to the member's current job, gives the billing page something
  // to ask an account for.
  server.world.state(frUnpaidLeaves).all.push({ id: 1, employmentId, startDate: day(), contract: null })
  await open(101, 'UnpaidLeaveBillingIban')
  await screen.findByText(/^Reimbursements for Julien and Zoé go to the current account too/, {}, slowly)
})

test('after a change of job, the profile tells how each relative can join the new cover, unless the former one goes on', async () => {
  const { states } = memberOf(101)
  changeJob(memberOf(101))
  memberOf(101).profile!.currentPolicy!.startDate = day()
  // With this number Zoé can't be added through the form, so the page has to offer two ways: the
  // form for Julien, a message for her.
  memberOf(103).profile!.ssn = '291027505678997'
  await open(101, 'UserProfileTab')
  // The pattern is closed at the end, so it would fail if Zoé were listed along with Julien.
  await screen.findByText(/^On your former cover, but not on this one: Julien$/, {}, slowly)
  expect(screen.getByText(/^To cover them from .*, add them by /)).toBeVisible()
  // The form would refuse her.
  screen.getByText(/^Write to us by .* for cover from /)
  fireEvent.press(screen.getByRole('button', { name: /^Cover Zoé again/ }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('ContactCare'), slowly)
  const { firstName, lastName } = memberOf(103).user
  // The message is compared in part, so its wording may change as long as it gives the child's
  // full name.
  expect(rootNavigation.getCurrentRoute()?.params).toMatchObject({
    initialMessage: expect.stringContaining(`${firstName} ${lastName}`),
  })
  // The chat is on top after the press, so the test returns to the profile for the certificate.
  act(() => rootNavigation.navigate('UserProfileTab'))
  fireEvent.press(screen.getByRole('button', { name: /^Zoé’s certificate of cancellation/ }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('DocumentPreview'), slowly)
  // Gives the former cover an open end. As it then goes on, nobody needs to be added again and the
  // whole notice has to go.
  Object.assign(states[1]!, period(states[1]!.startDate, null))
  await act(() => queryClient.invalidateQueries())
  await waitFor(() => expect(screen.queryByText(/^On your former cover/)).toBeNull(), slowly)
})
