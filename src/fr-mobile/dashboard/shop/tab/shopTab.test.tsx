import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { shopifySdk } from '@/api-sdk/storefront/shopifySdk'
import { storage } from '@/foundation/storage'
import { useStoredNumber } from '@/foundation/stored'
import { unconfirmed } from '@/foundation/unconfirmed'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { Stack } from '@/shared/common-mobile/navigation/Stack'
import { Tabs } from '@/shared/common-mobile/navigation/Tabs'
import { stores, type Store, type StoreType } from '../../../shopping/stores'
import { shop } from '../feature'
import { shopProducts } from '../products/feature'

jest.mock('../../../shopping/stores', () => ({ stores: [] }))
const mockContent = (type: string) => async () => ({
  default: function Content({ storeFeature = 'all' }) {
    const [filter, setFilter] = useState(storeFeature)
    return <Text onPress={() => setFilter('other')}>{`${type}: ${filter}`}</Text>
  },
})
jest.mock('./storeContents', () => ({
  storeContents: {
    allOffers: () => import('../all-offers/AllOffersNav'),
    glasses: mockContent('glasses'),
    contactLenses: mockContent('contactLenses'),
    wellbeing: mockContent('wellbeing'),
  },
}))

const server = withLocalServer()
/** How many products each store sells. */
const sold = { glasses: 1, contactLenses: 1, kids: 0, wellbeing: 1 }
type Cart = 'contactLenses' | 'wellbeing'
/** A cart without a count is still to come, and one of -1 can't be loaded. Nor can `access`, to the wellbeing store. */
const fill = (products: Partial<Record<Cart | 'access', number>>) =>
  act(() => Object.entries(products).forEach(([cart, count]) => storage.setObject(cart, count)))

const answered = { isFetched: true, hasFailed: false, refetch: async () => {} }
const finish = { emoji: '🍎', title: 'finish', subtitle: 'subtitle' }

function fake(type: keyof typeof sold, cart?: Cart) {
  return {
    type,
    title: type,
    trackedAs: type,
    useAccess() {
      const hasFailed = useStoredNumber('access')[0] === -1 && type === 'wellbeing'
      return { ...answered, hasFailed, isAllowed: !hasFailed }
    },
    useCatalogue: () => ({ ...answered, isEmpty: sold[type] === 0 }),
    useOffers: () => [{ id: 'row', title: `${type} row`, tags: [], products: [] }],
    useOrders: () => ({ ...answered, rows: [] }),
    cart: cart && {
      finish,
      section: `${cart} section`,
      useSummary: () => ({ total: '10 €', products: [{ imageUrl: 'https://a.example/1.png', quantity: 2 }] }),
      target: { name: `${cart}Cart` },
      useCanBeOrdered: () => useStoredNumber(`${cart} held up`)[0] === undefined,
      useCount() {
        const [count] = useStoredNumber(cart)
        const [isFetched, hasFailed] = [count !== undefined, count === -1]
        return { ...answered, isFetched, hasFailed, count: hasFailed ? 0 : (count ?? 0) }
      },
    },
  } as unknown as Store
}

/** A start of the app by somebody who may use every store. */
async function openShop(params?: { storeType: StoreType; storeFeature?: string }) {
  fill({ contactLenses: 0, wellbeing: 0 })
  const all = [
    fake('glasses'),
    fake('contactLenses', 'contactLenses'),
    fake('kids'),
    fake('wellbeing', 'wellbeing'),
  ]
  ;(stores as Store[]).splice(0, Infinity, ...all)
  const AllTabs = () => (
    <Tabs tabs={{ ShopTab: { label: 'Shop', icon: 'Heart' }, Claims: { label: 'Claims', icon: 'Heart' } }} />
  )
  const routes = {
    AllTabs: screenOf(AllTabs),
    ShopTab: { load: () => import('./ShopTabScreen'), in: 'AllTabs' },
    Claims: { load: screenSaying('My claims'), in: 'AllTabs' },
    Lenses: screenOf(Stack),
    contactLensesCart: { load: screenSaying('Cart of lenses'), in: 'Lenses' },
    wellbeingCart: screenSaying('Cart of wellbeing'),
    WellbeingCheckoutSuccess: screenSaying('Thanks'),
    KivoShopJourney: screenOf(Stack),
    KivoShopCart: { load: () => import('../cart/KivoShopCartScreen'), in: 'KivoShopJourney' },
  }
  server.signIn(101)
  await renderApp(testApp([{ routes, texts: shop.texts }, { texts: shopProducts.texts }]))
  await screen.findByText('Dashboard')
  go('ShopTab', params)
}
const go = (name: string, params?: object) => act(() => rootNavigation.navigate(name, params))
const chosen = () => screen.getByRole('tab', { selected: true, name: /glasses|contactLenses|kids|wellbeing/ })

test('a store that sells something has a tab; a link chooses one, also a second time', async () => {
  const lenses = { storeType: 'contactLenses', storeFeature: 'solution' } as const
  await openShop(lenses)
  await screen.findByText('contactLenses: solution')
  expect(screen.queryByRole('tab', { name: 'kids' })).toBeNull()

  fireEvent.press(screen.getByRole('tab', { name: 'wellbeing' }))
  await screen.findByText('wellbeing: all')
  go('Claims')
  go('ShopTab')
  expect(chosen()).toHaveAccessibleName('wellbeing')

  go('ShopTab', lenses)
  fireEvent.press(await screen.findByText('contactLenses: solution'))
  await screen.findByText('contactLenses: other')
  go('ShopTab', { ...lenses })
  await screen.findByText('contactLenses: solution')
  go('ShopTab', { storeType: 'contactLenses' })
  await screen.findByText('contactLenses: all')
  go('ShopTab', { storeType: 'kids' })
  await screen.findByText('wellbeing row')
  fireEvent.press(screen.getByRole('button', { name: 'See all: contactLenses row' }))
  await screen.findByText('contactLenses: all')
})

test.each([
  [{ contactLenses: 2 }, 'Your cart, 2 products', 'Cart of lenses'],
  [{ wellbeing: 1 }, 'Your cart, 1 product', 'Cart of wellbeing'],
  [{ contactLenses: 2, wellbeing: 1 }, 'Your cart, 3 products', 'Why several orders?'],
  [{}, 'Your cart', 'Your cart is empty'],
  [{ wellbeing: -1 }, 'Your cart', 'The shop isn’t answering'],
  [{ access: -1 }, 'Your cart', 'The shop isn’t answering'],
  [{ contactLenses: 1, wellbeing: -1 }, 'Your cart, 1 product', /^Part of this page/],
])('with %j the icon says "%s" and opens "%s"', async (products, name, cart) => {
  await openShop()
  fill(products)
  fireEvent.press(await screen.findByRole('button', { name }))
  await screen.findByText(cart)
})

test('the cart is found by who asks for it before it is known, and Back leads to the shop', async () => {
  await openShop()
  act(() => storage.remove('contactLenses'))
  fill({ wellbeing: 0 })
  fireEvent.press(await screen.findByRole('button', { name: 'Your cart' }))
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('KivoShopCart'))
  fill({ contactLenses: 1 })
  await screen.findByText('Cart of lenses')
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('ShopTab'))
})

test('the cart of several stores leads to each, and is gone once only one has products', async () => {
  await openShop()
  await screen.findByText('glasses row')
  fill({ contactLenses: 2, wellbeing: 1 })
  go('KivoShopCart')
  await screen.findByText('contactLenses section')
  fireEvent.press(screen.getAllByRole('button', { name: 'Check out' })[1]!)
  await screen.findByText('Cart of wellbeing')

  fill({ wellbeing: 0 })
  act(() => rootNavigation.goBack())
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('ShopTab'))
})

test('on coming back with one full cart, the member is asked once a start to finish the order', async () => {
  await openShop()
  await screen.findByText('glasses row')
  const comeBack = () => ['Claims', 'ShopTab'].forEach((tab) => go(tab))
  comeBack()
  fill({ contactLenses: 1, wellbeing: 1 })
  comeBack()
  expect(screen.queryByText('Finish the order')).toBeNull()

  fill({ wellbeing: 0 })
  act(() => storage.setObject('contactLenses held up', 1))
  comeBack()
  expect(screen.queryByText('Finish the order')).toBeNull()

  fill({ contactLenses: 0, wellbeing: 1 })
  comeBack()
  fireEvent.press(await screen.findByText('Finish the order'))
  await screen.findByText('Cart of wellbeing')
  comeBack()
  // The sheet may still be sliding away.
  await waitFor(() => expect(screen.queryByText('Finish the order')).toBeNull())
})

test.each([
  ['is told in the shop', []],
  ['is told though a product has made a new cart since', ['gid://shopify/ProductVariant/111']],
])('a payment that went through although the phone had ended the app %s', async (_, added) => {
  const lines = added.map((merchandiseId) => ({ merchandiseId, quantity: 1 }))
  const cart = lines.length ? await shopifySdk.createCart({ languageCode: 'FR', lines }) : null
  unconfirmed.note('shop-opened-cart', 101, '400 gid://shopify/Cart/paid')
  storage.setString('member[101]:cart', cart?.id ?? 'gid://shopify/Cart/paid')
  await openShop()
  await screen.findByText('Thanks')
  await waitFor(() => expect(server.requests).toContain('POST /gamification/purchases'))
})
