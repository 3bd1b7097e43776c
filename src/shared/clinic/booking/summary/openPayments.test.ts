import { retrievePaymentIntent } from '@stripe/stripe-react-native'
import { act, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { storage } from '@/foundation/storage'
import { appState } from '@/platform/appState'
import { unfinishedPayments } from '@/shared/common-mobile/payments/unfinishedPayments'
import { openPaymentsOf, purposeOf, usePaidUnbooked } from './openPayments'

const server = withLocalServer()
const HOUR = 3_600_000

/** When each was last tried, and what the card service says of it since. */
const payments = [
  { id: 'inTheSheet', hoursAgo: 1, status: 'RequiresPaymentMethod' },
  { id: 'beingDecided', hoursAgo: 25, status: 'Processing' },
  { id: 'unanswered', hoursAgo: 25, status: undefined },
  { id: 'beforeSignOut', hoursAgo: 25, status: 'RequiresPaymentMethod', isSecretGone: true },
  { id: 'paid', hoursAgo: 25, status: 'Succeeded' },
  { id: 'leftAtBank', hoursAgo: 25, status: 'RequiresAction' },
  { id: 'closed', hoursAgo: 25, status: 'RequiresPaymentMethod' },
]

test('a payment is forgotten once it was surely never made, and told once it was', async () => {
  jest.mocked(retrievePaymentIntent).mockImplementation(async (secret) => {
    const status = payments.find(({ id }) => id === secret)?.status
    return (status ? { paymentIntent: { status } } : { error: {} }) as never
  })
  const noted = payments.map(({ id, hoursAgo }, index) => {
    const since = Date.now() - hoursAgo * HOUR
    return [purposeOf(index, 9000), { id, since }] as const
  })
  storage.setObject(openPaymentsOf(101), Object.fromEntries(noted))
  for (const [index, [purpose, { id, since }]] of noted.entries()) {
    if (payments[index]?.isSecretGone) continue
    const intent = { id, customerId: 'cus', customerEphemeralKeySecret: 'ek', paymentIntentClientSecret: id }
    const account = { publishableKey: 'pk', urlScheme: 'kivomobile://' }
    await unfinishedPayments.keep(purpose, { amount: 9000, account, intent, madeAt: since, since })
  }

  const onReturn = jest.spyOn(appState, 'onReturn')
  const { result } = renderApiHook(server, usePaidUnbooked, { as: 101 })
  const left = () =>
    Object.values(storage.getObject<Record<string, { id: string }>>(openPaymentsOf(101)) ?? {})
  // They are asked after in their order.
  await waitFor(() => expect(left().some(({ id }) => id === 'closed')).toBe(false))
  expect(left().map(({ id }) => id)).toEqual([
    'inTheSheet',
    'beingDecided',
    'unanswered',
    'beforeSignOut',
    'paid',
  ])
  await waitFor(() => expect(result.current).toMatchObject([{ id: 'paid', cents: 9000 }]))

  // The member comes back from their bank's app, which has approved the others.
  jest.mocked(retrievePaymentIntent).mockResolvedValue({ paymentIntent: { status: 'Succeeded' } } as never)
  act(() => onReturn.mock.calls.forEach(([listener]) => listener(30_000)))
  await waitFor(() =>
    expect(result.current.map(({ id }) => id)).toEqual(['inTheSheet', 'beingDecided', 'unanswered', 'paid']),
  )
})
