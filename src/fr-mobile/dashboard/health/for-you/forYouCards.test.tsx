import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { useForYouCardsQuery, withoutItem, type ForYouItem } from '@/api-sdk/fr/forYou'
import { walkHomeCards } from '@/features/walk/home-cards/feature'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { TrackingProvider, type TrackingEvent } from '@/shared/common-mobile/tracking/TrackingProvider'
import { RichCardBase } from './bases/RichCardBase'
import { CardComponents } from './CardComponents'
import { forYou } from './feature'
import { ForYouCardsContext } from './ForYouCardsContext'
import { stagger } from './kinds/StaggeredText'
import { useDismissWatchedCard } from './useDismissWatchedCard'

const server = withLocalServer()
const DISMISSAL = 'POST /for-you/items/mark-as-user-dismissed'
const dismissals = () => server.requests.filter((request) => request === DISMISSAL)

let events: TrackingEvent[] = []
/** What follows a press. A card that is still loading may tell meanwhile that it now shows. */
const names = () => events.map(({ name }) => name).filter((name) => name !== 'for_you_item_viewed')
beforeEach(() => void (events = []))

const draw = (items: ForYouItem[]) => (
  <TrackingProvider dispatch={(event) => events.push(event)}>
    <ForYouCardsContext>
      {items.map((item) => {
        const Card = CardComponents[item.cardStyle]
        return Card && <Card key={item.id} item={item} />
      })}
    </ForYouCardsContext>
  </TrackingProvider>
)
const Feed = () => draw(useForYouCardsQuery(true).data ?? [])

const targets = [
  'Referral',
  'SubscribeOptionIntroduction',
  'VideoPlayer',
  'BillingRecovery',
  'BookingEntrypoint',
  'PreventionArticle',
  'ProactiveCareNotificationInfo',
  'WalkingChallengeSplashScreen',
  'ShopTab',
  'ShopCollectionScreen',
]
async function open(Content = Feed) {
  server.signIn(101)
  const routes = Object.fromEntries(targets.map((name) => [name, screenSaying(name)]))
  await renderApp(testApp([forYou, walkHomeCards, { routes: { ...routes, Feed: screenOf(Content) } }]))
  await screen.findByText('Dashboard')
  act(() => rootNavigation.navigate('Feed'))
}
const button = (name: string | RegExp) => screen.findByRole('button', { name })
const press = async (name: string | RegExp) => fireEvent.press(await button(name))

const clicked = 'for_you_item_clicked'
const film = (videoId: string, forYouItemId: number) => [
  'VideoPlayer',
  { videoId, forYouItemId, hiddenControlsOnStart: true },
]
test.each([
  ['Refer', [clicked], ['Referral']],
  ['See the options', [clicked], ['SubscribeOptionIntroduction']],
  [/^Happy birthday/, [clicked, clicked], film('v-1', 602)],
  [/(?<!“)How to fall asleep faster/, [clicked], film('v-1', 502)],
  ['Find a slot', [clicked, 'banner_clicked'], ['BookingEntrypoint', { sessionType: 'orientation' }]],
  [
    /^Sleep better, at any age/,
    [clicked, clicked],
    ['PreventionArticle', { articleId: 'a-1', spaceId: 'sp-2', spaceSlug: 'sleep', overrideBack: true }],
  ],
  [
    'See the selection',
    ['banner_clicked'],
    ['ShopCollectionScreen', { collectionId: 'gid://shopify/Collection/1' }],
  ],
  ['Start', ['button_clicked', clicked], ['WalkingChallengeSplashScreen']],
  ['View', ['pcn_clicked'], ['ProactiveCareNotificationInfo', { proactiveCareNotificationId: 61 }]],
])('"%s" tells %j and opens %j', async (name, expected, [route, params]) => {
  await open()
  await button(name)
  events = []
  await press(name)
  await waitFor(() => expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: route, params }))
  expect(names()).toEqual(expected)
})

test('a cross takes the card away, and tells the server once', async () => {
  await open()
  const cross = await button('Remove “Refer a friend”')
  act(() => {
    fireEvent.press(cross)
    fireEvent.press(cross)
  })
  await waitFor(() => expect(screen.queryByText('Refer a friend')).toBeNull())
  expect(names().filter((name) => name === 'for_you_item_dismissed')).toHaveLength(1)
  expect(dismissals()).toHaveLength(1)
})

test('a card that can’t be removed is back, and says why', async () => {
  await open()
  server.fault({ method: 'POST', path: '/for-you/items/mark-as-user-dismissed', status: 400, times: 1 })
  await press('Remove “Refer a friend”')
  await screen.findByText(/^This message couldn’t be removed/)
  await press('Remove “Refer a friend”')
  await waitFor(() => expect(screen.queryByText('Refer a friend')).toBeNull())
})

test('the cross of a health reminder asks first, since nobody reminds again; a failure brings it back', async () => {
  await open(() => draw(useForYouCardsQuery(false).data ?? []))
  const cross = await button('Remove “Flu vaccine”')
  server.offline = true
  fireEvent.press(cross)
  await press('Keep it')
  expect(events.map(({ name }) => name)).not.toContain('pcn_dismissed')
  fireEvent.press(cross)
  await press('Stop the reminder')
  await screen.findByText(/nothing will be done twice/)
  await button('Remove “Flu vaccine”')
})

test('a card that is refused comes back to its place, and brings no other back', () => {
  const [first, second, third, newer] = [1, 2, 3, 4].map((id) => ({ id, cardStyle: 'info', title: '' }))
  const restore = withoutItem('cards', ({ id }) => id === 2)[0]?.restore as (...lists: object[][]) => object[]
  expect(restore([third!, newer!], [first!, second!, third!])).toEqual([second, third, newer])
})

test('an item without what it leads to draws nothing, and an unknown picture gives way', async () => {
  const item = (id: number, cardStyle: string, meta = {}) => ({ id, cardStyle, title: cardStyle, meta })
  const items = [
    item(1, 'birthday'),
    item(2, 'standalone_video', { videoDatoId: 'unknown' }),
    item(3, 'woman_health', { spaceId: 'sp-2' }),
    item(4, 'proactive_care_notification', { campaignEmoji: '💉' }),
    item(5, 'dato', { imageUrl: 'http://local/a.png', imageWidth: 3 }),
    { ...item(6, 'default'), visual: 'constructor', cta: 'broken' },
  ]
  await open(() => draw(items))
  await button('default')
  // A film's card keeps its place until it is known that there is none.
  await waitFor(() =>
    expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual(['dato', 'default']),
  )
})

test('an unpaid contract of a kind that has no words here can be paid too', async () => {
  const contract = { contractId: 7, contractType: 'policy_unpaid_leave' }
  const item = { id: 1, cardStyle: 'billing_recovery', title: 'A premium is unpaid', meta: contract }
  await open(() => draw([{ ...item, cta: { title: 'Pay now' } }]))
  await press('Pay now')
  await waitFor(() =>
    expect(rootNavigation.getCurrentRoute()).toMatchObject({ name: 'BillingRecovery', params: contract }),
  )
})

test('without a button, a compact card is pressed as a whole, tags included', async () => {
  const onPress = jest.fn()
  const tags = [{ title: '5 min', icon: 'Time' as const }]
  await open(() => <RichCardBase title="Referral" tags={tags} onPress={onPress} />)
  await press('5 min')
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('half of a film dismisses the card that led to it, once', async () => {
  const { result, sdk } = renderApiHook(server, () => useDismissWatchedCard('502'), { as: 101 })
  await act(() => useForYouCardsQuery.fetch(sdk as never, false))
  await act(async () => [0.3, 0.49].forEach(result.current))
  expect(dismissals()).toHaveLength(0)
  await act(async () => [0.5, 0.55, 1].forEach(result.current))
  expect(dismissals()).toHaveLength(1)
})

test('accents and emojis stay whole, and each character comes 25 ms after the one before', () => {
  const words = stagger('E\u0301té 👩‍⚕️')
  expect(words.map((word) => word.map(({ character }) => character))).toEqual([['E\u0301', 't', 'é'], ['👩‍⚕️']])
  expect(words.flat().map(({ delay }) => delay)).toEqual([500, 525, 550, 575])
})
