import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { queryClient } from '@/api-sdk/core'
import { useFeatureFlagsQuery } from '@/api-sdk/fr/featureFlags'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { serviceButtons } from '../../../service-buttons/feature'
import { shopProducts } from '../../products/feature'
import { shopProductPage } from '../../products/page/feature'
import { glassesEligibility } from '../eligibility/feature'
import { favoriteGlasses } from '../favorites/feature'
import { glasses } from '../feature'
import { glassesPrompts } from '../prompts/feature'
import { tryOn } from '../try-on/feature'
import { glassesProduct } from './feature'

const server = withLocalServer()
const features = [
  glasses,
  glassesProduct,
  glassesEligibility,
  glassesPrompts,
  favoriteGlasses,
  tryOn,
  serviceButtons,
  shopProducts,
  shopProductPage,
]

async function open(member: number, params: { frameId: number; forKid?: boolean }) {
  server.signIn(member)
  openLater('EyewearProductModal', params)
  await renderApp(testApp(features, { useFlagsQuery: useFeatureFlagsQuery }))
}
const button = (name: string, disabled: boolean) => screen.findByRole('button', { name, disabled })

const RESTOCK = 'Tell me when it’s back'
const USED_UP = /allowance is used up/

test.each([
  [102, { frameId: 801 }, 'Order', true, undefined],
  [102, { frameId: 803 }, 'Out of stock', false, RESTOCK],
  // Her husband still has his.
  [101, { frameId: 801 }, 'Order', true, USED_UP],
  [101, { frameId: 803 }, 'Out of stock', false, RESTOCK],
  [101, { frameId: 851 }, 'Order', true, undefined],
  [101, { frameId: 803, forKid: true }, 'Out of stock', false, RESTOCK],
])('%i, with %j: "%s"', async (member, params, name, canOrder, line) => {
  await open(member, params)
  await button(name, !canOrder)
  const lines = () => [RESTOCK, USED_UP].filter((text) => screen.queryByText(text))
  await waitFor(() => expect(lines()).toEqual(line ? [line] : []))
})

test.each([
  ['while the cover runs', 140, true],
  ['before its first day', 142, false],
  ['once it is over', 154, false],
])('%s (%i), the page says that a frame costs nothing: %s', async (_, member, isFree) => {
  await open(member, { frameId: 801 })
  await button('Order', !isFree)
  const claims = () =>
    [/with Kivo/, 'What you pay', 'Nothing to pay'].filter((text) => screen.queryByText(text))
  await waitFor(() => {
    expect(queryClient.isFetching()).toBe(0)
    expect(claims()).toHaveLength(isFree ? 3 : 0)
  })
})

test.each([
  [400, 1],
  [800, 0],
])('covered here for %i days, a member reads %i times that an earlier pair counts', async (days, times) => {
  const policy = server.world.state(frMembers).byId(140)!.profile!.currentPolicy!
  policy.startDate = new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10)
  await open(140, { frameId: 801 })
  await screen.findByText('What you pay')
  expect(screen.queryAllByText(/^A pair that another insurer reimbursed/)).toHaveLength(times)
})

test('who has used her allowance reads for whom a frame is free, or from which day', async () => {
  await open(101, { frameId: 801 })
  await screen.findByLabelText('Free for Julien instead of €89')
  expect(screen.getByText('Free for Julien')).toBeTruthy()

  const hers = { canSubmitOrder: false, forfaitRenewalDate: '2028-11-12' }
  const family = [{ userId: 101, firstName: 'Camille', type: 'primary', ...hers }]
  server.fault({ path: '/eyewear/beneficiaries_eligibility', body: family })
  server.fault({ path: '/eyewear/user_eligibility', body: { canAccessStore: true, ...hers } })
  await act(() => queryClient.refetchQueries())
  expect(await screen.findAllByText('Next pair from November 12, 2028')).toHaveLength(2)
  expect(screen.queryByText('What you pay')).toBeNull()
})

test('a member hears whether the alert was stored', async () => {
  await open(102, { frameId: 803 })
  server.fault({ path: '/eyewear/frames/803/restock-alerts', status: 400, times: 1 })
  fireEvent.press(await screen.findByText(RESTOCK))
  await screen.findByText(/hasn’t been saved/)
  fireEvent.press(screen.getByText(RESTOCK))
  await screen.findByText(/we’ll tell you/)
})

test.each([
  ['the member', 102, ['user_eligibility', 'beneficiaries_eligibility']],
  ['her husband', 101, ['beneficiaries_eligibility']],
])('while nobody knows whether %s may order, they can ask again', async (_, member, unanswered) => {
  for (const path of unanswered) server.fault({ path: `/eyewear/${path}`, status: 400, times: 1 })
  await open(member, { frameId: 801 })
  await screen.findByText(/couldn’t check whether you can order/)
  await button('Order', true)
  fireEvent.press(screen.getByText('Try again'))
  await button('Order', false)
})

test('without the catalogue the frame still shows, with what members say of it', async () => {
  server.fault({ path: '/eyewear/frames', status: 500 })
  server.fault({
    path: '/eyewear/frames/801/testimonials',
    body: [4, 0, 5, 0, 0, 0].map((rating, id) => ({
      id,
      rating,
      feedback: `Word ${id}`,
      user_name: 'LAURE b.',
      frame: { id: 801, name: 'Lune' },
    })),
  })
  await open(102, { frameId: 801 })
  await screen.findByText('Word 4')
  expect(screen.getAllByText('2 reviews')).toHaveLength(2)
  expect(screen.getAllByLabelText('4.5 out of 5 stars')).toHaveLength(2)
  expect(screen.queryByText('Word 5')).toBeNull()
  fireEvent.press(screen.getByText('Show all'))
  expect(screen.getByText('Word 5')).toBeTruthy()
})

test('another colour takes the frame’s place', async () => {
  await open(102, { frameId: 801 })
  fireEvent.press(await screen.findByRole('button', { name: 'Tortoiseshell' }))
  expect(await screen.findAllByText('Tortoiseshell')).toHaveLength(2)
  expect(screen.queryByText('Black')).toBeNull()
})
