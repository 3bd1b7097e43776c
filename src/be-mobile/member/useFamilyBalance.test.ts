import { renderHook } from '@testing-library/react-native'
import { unconfirmed } from '@/foundation/unconfirmed'
import { PAID } from '@/shared/common-mobile/payments/takePayment'
import { repaymentOf, useFamilyBalance } from './useFamilyBalance'

let mockBalance = { userId: 2102, balanceInCents: -1860, dependents: [] }
jest.mock('@/api-sdk/be/overpayments', () => ({ useBalanceQuery: () => ({ data: mockBalance }) }))

test('a paid debt is gone until the insurer has heard of the payment; an equal one after that is new', () => {
  unconfirmed.note(PAID, repaymentOf(2102), 1860)
  const { result, rerender } = renderHook(() => useFamilyBalance())
  const shownFor = (balanceInCents: number) => {
    mockBalance = { ...mockBalance, balanceInCents }
    rerender({})
    return result.current.balance?.balanceInCents
  }
  expect([-1860, 0, -1860].map(shownFor)).toEqual([0, 0, -1860])
})
