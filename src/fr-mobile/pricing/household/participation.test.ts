/*
 * Checks which rate of the company holds for a partner, and from which month an unpaid leave is
 * debited.
 */
import { getCompanyParticipation, getUnpaidLeaveFirstDebitMonth } from './participation'

const rates = { currentParticipation: 60, baseParticipation: 50, currentParticipationPerBeneficiary: null }

// The partner's own rate goes first, then the current one, then the base. "0" is a rate, an empty
// text isn't one and falls back to 60.
test.each([
  [rates, 60],
  [{ ...rates, currentParticipation: null }, 50],
  [{ ...rates, currentParticipationPerBeneficiary: { partner: '0' } }, 0],
  [{ ...rates, currentParticipationPerBeneficiary: { partner: '33.50', primary: '80' } }, 33.5],
  [{ ...rates, currentParticipationPerBeneficiary: { partner: '', primary: '80' } }, 60],
])('for a partner, the company with %j pays %d %%', (contract, rate) => {
  expect(getCompanyParticipation(false, contract, 'partner')).toBe(rate)
  expect(getCompanyParticipation(true, contract, 'partner')).toBe(0)
})

test.each([
  ['2026-04-01', 4, false],
  ['2026-04-15', 5, true],
  ['2026-03-01', 4, true],
  ['2026-03-10', 4, true],
  ['2026-01-15', 4, false],
])(
  'on 10 March, an unpaid leave from %s is first debited in month %i',
  (startDate, month, isBilledForTwoMonths) => {
    // The clock is fixed because the result depends on today: a leave that began in January is
    // first debited in April, the month after now.
    jest.useFakeTimers({ now: new Date(2026, 2, 10, 12) })
    expect(getUnpaidLeaveFirstDebitMonth(startDate)).toEqual({
      unpaidLeaveFirstDebitMonth: new Date(2026, month - 1, 1),
      isBilledForTwoMonths,
    })
  },
)
