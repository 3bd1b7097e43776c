/*
 * Follows links through the real parser, the real matcher and the links of all listed features,
 * with a fake navigation that records what would open. This shows for a link which handler is
 * tracked and which screen opens, both for a member and for somebody who is signed out.
 */
import { getMatchingDeeplinkHandler } from '@/shared/common-mobile/deep-links/getMatchingDeeplinkHandler'
import { parseDeeplink } from '@/shared/common-mobile/deep-links/parseDeeplink'
import { BE_URL_SCHEME } from '@/shared/common-mobile/deep-links/supportedDeeplinks'
import type { DeeplinkHandlerEntry } from '@/shared/common-mobile/deep-links/types'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { features } from '../features'
import { repaymentOf } from '../member/useFamilyBalance'

/**
 * A feature without links adds nothing. The rows keep the order of the feature list.
 */
const rows = features.flatMap<DeeplinkHandlerEntry>((feature) => feature.links ?? [])

/**
 * Takes a link as a path, drops its leading slash and puts the app's scheme before it. The result
 * holds the handler's name and the recorded screens; a link that no row matches gives an undefined
 * name and an empty list.
 */
async function follow(link: string, loggedIn: boolean) {
  const { path, hash, searchParams: query, uri } = parseDeeplink(BE_URL_SCHEME + link.slice(1), 'be')!
  const row = getMatchingDeeplinkHandler(path, hash, rows)
  const opened: { name: string; params?: object }[] = []
  // Records the call instead of navigating, so a test can compare both the screens and their
  // parameters.
  const navigate = (name: string, params?: object) => void opened.push({ name, params })
  const navigation = { dispatch: jest.fn(), getState: jest.fn(), reset: jest.fn() }
  // Awaited, since a handler may have to read something first, and `opened` would otherwise be
  // returned too early.
  await row?.open({ navigate, navigation, dispatch: jest.fn(), loggedIn, path, hash, query, uri })
  return { handler: row?.name, opened }
}

// A path is kept by the filter when it has been seen at an earlier index: of a, b, a the second a
// remains, and the test names it.
test('no path is given twice', () => {
  const paths = rows.map(({ path }) => path)
  expect(paths.filter((path, index) => paths.indexOf(path) !== index)).toEqual([])
})

// prettier-ignore
test.each<[link: string, handler: string, route: string, params: object | undefined]>([
  ['/document-details/3202', 'documentLink', 'UserDocumentDetails', { documentId: '3202' }],
  ['/unblock-reimbursement-request/3501', 'unblockReimbursementRequestLink', 'UnblockReimbursementRequest', { reimbursementRequestId: '3501' }],
  ['/add-dependent', 'newDependentLink', 'AddDependentHome', undefined],
  ['/doktors', 'doctorsLink', 'Health', undefined],
  ['/medical_chat', 'medicalChatLink', 'Health', undefined],
  ['/therapy-experience/2', 'healthTabLink', 'Health', undefined],
  ['/clinic-experience', 'healthTabLink', 'Health', undefined],
  ['/onboarding-experience/week-2', 'homeTabLink', 'Home', undefined],
  ['/coverage', '', 'CoverageSearch', undefined],
  ['/coverage/roomCosts', '', 'CoverageItemDetails', { coverageItemId: 'roomCosts' }],
])('%s is tracked as "%s" and opens %s, but only for a member', async (link, handler, name, params) => {
  // The handler is found in both cases, so its name is the same; being signed out only keeps the
  // screen from opening.
  expect(await follow(link, true)).toEqual({ handler, opened: [{ name, params }] })
  expect(await follow(link, false)).toEqual({ handler, opened: [] })
})

// The order matters: the link is first followed with no payment kept, and opens nothing. Once a
// repayment is kept, the same link opens its return screen for a member, and still nothing for
// somebody who is signed out.
test('the bank’s return link tells only whoever left for the bank of their repayment', async () => {
  const link = '/safepay?redirect_status=succeeded'
  expect((await follow(link, true)).opened).toEqual([])
  await unfinishedPayments.keep(repaymentOf(2101), {
    amount: 1200,
    account: { publishableKey: 'sample', urlScheme: 'kivo' },
    intent: { paymentIntentClientSecret: 'sample', customerId: '', customerEphemeralKeySecret: '' },
    madeAt: Date.now(),
    since: Date.now(),
  })
  expect((await follow(link, true)).opened).toEqual([{ name: 'RepaymentReturn' }])
  expect((await follow(link, false)).opened).toEqual([])
})

// The reverse of the member links above: here being signed in is what keeps the screen from
// opening.
test('the link to the sign-in does nothing to a member', async () => {
  expect((await follow('/login', false)).opened).toEqual([{ name: 'Login' }])
  expect((await follow('/login', true)).opened).toEqual([])
})
