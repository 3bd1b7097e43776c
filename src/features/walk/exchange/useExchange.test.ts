import { act, waitFor } from '@testing-library/react-native'
import type { Fault } from '@local-server/faults'
import { frGame } from '@local-server/fr/walk/game'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useExchange, type ExchangeOutcome } from './useExchange'

const HERON = { id: 'st-1', code: 'heron', points: 150 }
const PURCHASES = '/gamification/purchases'

const server = withLocalServer()
const berries = () => {
  const game = server.world.state(frGame)
  return game.berries(game.of(101), true)
}
const sent = () => server.requests.filter((line) => line === `POST ${PURCHASES}`).length
const render = () => renderApiHook(server, useExchange, { as: 101 }).result

test.each<[string, Partial<Fault>, ExchangeOutcome, number, number]>([
  ['whose answer is lost has bought, and isn’t sent again', { cut: 'after' }, 'bought', 490, 1],
  ['that is refused takes nothing, and can be tried again', { status: 500 }, 'failed', 490, 2],
])('a purchase %s', async (_, fault, outcome, left, purchases) => {
  server.fault({ path: PURCHASES, method: 'POST', times: 1, ...fault })
  const exchange = render()
  expect(await act(() => exchange.current(HERON, true))).toBe(outcome)
  expect(await act(() => exchange.current(HERON, true))).toBe('bought')
  expect([berries(), sent()]).toEqual([left, purchases])
})

test('a line that stays cut leaves it open whether the berries are gone, and nothing leaves without one', async () => {
  server.fault({ path: PURCHASES, method: 'POST', cut: 'after', hold: 'answer' })
  const exchange = render()
  let first: Promise<ExchangeOutcome> | undefined
  act(() => void (first = exchange.current(HERON, true)))
  await waitFor(() => expect(berries()).toBe(490))
  server.offline = true
  await server.control('/release/answer')
  expect(await act(() => first)).toBe('unknown')
  expect(await act(() => exchange.current(HERON, true))).toBe('failed')
  expect(sent()).toBe(1)
})
