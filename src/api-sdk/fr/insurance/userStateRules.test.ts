import { day } from '@local-server/http'
import type { UserState } from '../records/user'
import { chooseCurrentUserState, indexUserStates, isUserStateWithCompany, withFlags } from './userStateRules'

/** "employee former 2021": type, status, start year. A fourth word names a company. */
function toState(text: string, id: number) {
  const [type, status, year, companyDisplayName] = text.split(' ')
  const flags = { isEnded: status === 'former', isStarted: status !== 'future' }
  return { id, type, ...flags, startDate: year ? `${year}-01-01` : null, companyDisplayName } as UserState
}

test.each([
  [[], undefined, undefined],
  [['individual active 2024', 'employee active 2020'], 1, 1],
  [['employee active 2024', 'beneficiary active 2020 Lumen'], 1, 1],
  [['exempted active 2024', 'individual active 2020'], 1, 0],
  [['beneficiary active 2020'], 0, undefined],
  [['employee former 2021', 'individual former 2024'], 1, 0],
  [['individual former 2024', 'employee former 2024'], 1, 1],
  [['invited active 2024', 'exempted active 2024', 'employee former 2025'], 1, 1],
  [['invited active 2024', 'invited active 2024'], 0, 0],
  [['invited future 2099', 'individual former 2020'], 1, 0],
  [['employee former', 'astronaut active 2024'], undefined, undefined],
])('of %j, the current state is %s and the company state %s', (texts, current, company) => {
  const chosen = chooseCurrentUserState(texts.map(toState))
  expect([chosen.currentUserState?.id, chosen.currentCompanyUserState?.id]).toEqual([current, company])
})

test('former states run backwards after the undated ones, future states forwards', () => {
  const texts = ['former 2019', 'future 2099', 'former', 'former 2021', 'future 2098', 'future']
  const { byTypeAndStatus } = indexUserStates(texts.map((text, id) => toState(`employee ${text}`, id)))
  const ids = Object.values(byTypeAndStatus.employee).map((states) => states.map(({ id }) => id))
  expect(ids).toEqual([[2, 3, 0], [5], [4, 1]])
})

test('without its flags, a state begins and ends with its days', () => {
  const periods = [
    [day(-9), day(-1)],
    [day(-9), day()],
    [day(), null],
    [day(1), null],
    [null, null],
  ] as const
  const states = periods.map(([startDate, endDate], id) =>
    withFlags({ id, type: 'employee', startDate, endDate }),
  )
  const { former, active, future } = indexUserStates(states).byStatus
  expect([former, active, future].map((some) => some.map(({ id }) => id))).toEqual([[0], [1, 2, 4], [3]])
  expect(states.filter(({ isActive }) => isActive)).toEqual(active)
})

test('a company stands behind its employees, also those who stay out of its cover', () => {
  const types = ['employee', 'exempted', 'invited', 'not_insured_unpaid_leave', 'individual', 'beneficiary']
  expect(types.filter((type) => isUserStateWithCompany(toState(type, 1)))).toEqual(types.slice(0, 4))
})
