import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { passwordHashes } from '@/encryption/passwordHashes'
import { lockGate } from '@/platform/lockGate'
import { storeReview } from '@/platform/storeReview'
import { openWhenReady } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(120_000)
const slowly = { timeout: 60_000 }
const server = withLocalServer()

const isAt = (name: string) =>
  waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe(name), slowly)
const press = (name: string | RegExp) => act(async () => fireEvent.press(screen.getByLabelText(name)))
async function open(id: number) {
  const npsRequest = { id, segment: 'beneficiaries', token: '' }
  act(() => rootNavigation.navigate('NPSSurveyModal', { npsRequest }))
  await screen.findByText('Your opinion', {}, slowly)
}
const surveys = async () => (await fetch('http://local/local/fr/surveys')).json()

test('a survey waits for the lock, opens once and keeps its answers until the server has them', async () => {
  const review = jest.spyOn(storeReview, 'request').mockResolvedValue()
  await server.control('/fr/members/140/switches/survey')
  server.fault({ path: '/users/140/active_net_promoter_score_request', hold: 'survey', times: 1 })
  server.signIn(140)
  await renderApp(FrApp)
  await waitFor(() => expect(server.requests.join()).toContain('active_net_promoter_score_request'), slowly)
  act(() => lockGate.setClosed(true))
  await server.control('/release/survey')
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)))
  await isAt('InsuranceTab')
  act(() => lockGate.setClosed(false))
  await isAt('NPSSurveyModal')

  await screen.findByText('Your opinion', {}, slowly)
  expect(await surveys()).toMatchObject([{ state: 'viewed' }])
  await press('10 out of 10')
  server.fault({ path: '/users/140/satisfaction_score', status: 400, times: 1 })
  await act(async () => fireEvent.press(screen.getByText('Send my opinion')))
  await screen.findByText(/Your opinion hasn’t been sent/, {}, slowly)
  expect(review).not.toHaveBeenCalled()
  await act(async () => fireEvent.press(screen.getByText('Send my opinion')))
  await isAt('InsuranceTab')
  expect(await surveys()).toMatchObject([{ state: 'answered', answers: { nps_score: 10 } }])
  expect(review).toHaveBeenCalledTimes(1)

  // Left without an answer, it is dismissed. The next review is asked for in four weeks.
  await server.control('/fr/members/140/switches/survey')
  const now = Date.now()
  for (const [days, reviews] of [
    [27, 1],
    [28, 2],
  ] as const) {
    await open(2)
    await press('5 out of 5')
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now + days * 24 * 3_600_000)
    act(() => rootNavigation.goBack())
    clock.mockRestore()
    await isAt('InsuranceTab')
    expect(review).toHaveBeenCalledTimes(reviews)
  }
  expect((await surveys())[1].state).toBe('dismissed')

  // Left while its answers are on their way, it still counts as answered.
  await server.control('/fr/members/140/switches/survey')
  server.fault({ path: '/users/140/satisfaction_score', hold: 'answers', times: 1 })
  await open(3)
  await press('0 out of 10')
  await act(async () => fireEvent.press(screen.getByText('Send my opinion')))
  act(() => rootNavigation.goBack())
  await isAt('InsuranceTab')
  await server.control('/release/answers')
  await waitFor(async () => expect((await surveys()).slice(2)).toMatchObject([{ state: 'answered' }]))
})

test('what a notification leads to comes before a survey that waits for the same lock', async () => {
  // Without one, the health tab signs the member out.
  jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })
  await server.control('/fr/members/140/switches/survey')
  server.signIn(140)
  await renderApp(FrApp)
  act(() => lockGate.setClosed(true))
  await waitFor(() => expect(server.requests.join()).toContain('active_net_promoter_score_request'), slowly)
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), slowly)
  const space = { redirectTo: 'healthSpace', redirectToParams: { spaceSlug: 'sleep' } }
  act(() => openWhenReady('HealthTab', space))
  act(() => lockGate.setClosed(false))
  await isAt('SpaceScreen')
})
