import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { Fault } from '@local-server/faults'
import { frGame } from '@local-server/fr/walk/game'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { showToast } from '@/design-system'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { walkFeatures } from '../features'
import { useExchange, type ExchangeOutcome } from './useExchange'

const HERON = { id: 'st-1', code: 'heron', points: 150 }
const GIFT = { id: 'st-3', code: 'plages', points: 100 }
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

test('a gift that arrived while the line stayed cut isn’t made again, and then another can be', async () => {
  server.fault({ path: PURCHASES, method: 'POST', cut: 'after', hold: 'answer', times: 1 })
  const exchange = render()
  let first: Promise<ExchangeOutcome> | undefined
  act(() => void (first = exchange.current(GIFT, false)))
  await waitFor(() => expect(berries()).toBe(540))
  server.offline = true
  await server.control('/release/answer')
  expect(await act(() => first)).toBe('unknown')
  expect(await act(() => exchange.current(GIFT, false))).toBe('unknown')

  server.offline = false
  // As after a restart.
  const next = render()
  expect(await act(() => next.current(GIFT, false))).toBe('given')
  expect([berries(), sent()]).toEqual([540, 1])
  expect(await act(() => next.current(GIFT, false))).toBe('bought')
  expect([berries(), sent()]).toEqual([440, 2])
})

test('the thanks for a gift make room for the sheet of the next one', async () => {
  server.signIn(101)
  await renderApp(testApp([...walkFeatures], { locales: ['en-FR'] }))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('WalkingChallengeCharityScreen', { charityCode: 'plages' }))
  const give = await screen.findByRole('button', { name: /^Give/ })
  act(() => showToast({ message: 'Thank you!', duration: null }))
  fireEvent.press(give)
  await screen.findByText('Give your berries?')
  expect(screen.queryByText('Thank you!')).toBeNull()
})
