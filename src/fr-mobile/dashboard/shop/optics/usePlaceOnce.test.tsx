import { act, renderHook } from '@testing-library/react-native'
import { ApiError, NetworkError } from '@/api-sdk/core'
import { forgetMember } from '@/foundation/signOut'
import { usePlaceOnce } from './usePlaceOnce'

const [LOST, CANCELED, REFUSED, NO_ORDER] = ['lost', 'lost, then cancelled', 'refused', 'no order'] as const
type Answer = typeof LOST | typeof CANCELED | typeof REFUSED | typeof NO_ORDER | 'order'

/** A shop that answers one press after the other, while its list of orders can't be read after a lost answer. */
async function press(...tries: [street: string, answer: Answer][]) {
  await forgetMember()
  const orders = [{ id: 1, street: 'before', status: 'shipped' }]
  const placed: [street: string, isOutdated: boolean][] = []
  const explained = jest.fn(() => 'own words')
  for (const [street, answer] of tries) {
    let isDown = false
    const { result } = renderHook(() =>
      usePlaceOnce<(typeof orders)[number], string>({
        purchase: 'lenses',
        orders: {
          refetch: async () => (isDown ? { error: new NetworkError() } : { data: [...orders], error: null }),
        },
        async create(wanted) {
          if (answer === REFUSED) throw new ApiError(400)
          if (answer === NO_ORDER) return '<html>' as never
          const status = answer === CANCELED ? 'canceled_by_user' : 'submitted'
          const order = { id: orders.length + 1, street: wanted, status }
          orders.push(order)
          isDown = answer === LOST || answer === CANCELED
          if (isDown) throw new NetworkError()
          return order
        },
        onPlaced: (order, isOutdated) => placed.push([order.street, isOutdated]),
        explain: explained,
      }),
    )
    await act(() => result.current.placeOrder(street))
  }
  return { placed, made: orders.slice(1).map(({ street }) => street), failures: explained.mock.calls.length }
}

test.each<[string, Parameters<typeof press>, Awaited<ReturnType<typeof press>>]>([
  [
    'a lost answer makes no second order',
    [
      ['old', LOST],
      ['old', 'order'],
    ],
    { placed: [['old', false]], made: ['old'], failures: 1 },
  ],
  [
    'who has changed their mind since learns that the first order stands',
    [
      ['old', LOST],
      ['new', 'order'],
    ],
    { placed: [['old', true]], made: ['old'], failures: 1 },
  ],
  [
    'what was cancelled meanwhile stands in nobody’s way',
    [
      ['old', CANCELED],
      ['new', 'order'],
    ],
    { placed: [['new', false]], made: ['old', 'new'], failures: 1 },
  ],
  [
    'what was refused is ordered once it is corrected',
    [
      ['old', REFUSED],
      ['new', 'order'],
    ],
    { placed: [['new', false]], made: ['new'], failures: 1 },
  ],
  ['a gateway’s page is no order', [['old', NO_ORDER]], { placed: [], made: [], failures: 1 }],
])('%s', async (_, tries, outcome) => {
  expect(await press(...tries)).toEqual(outcome)
})
