import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Text } from 'react-native'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf, screenSaying, testApp } from '@test/testApp'
import { getCollections } from '@/api-sdk/storefront/mappers'
import { shopifySdk } from '@/api-sdk/storefront/shopifySdk'
import { storage } from '@/foundation/storage'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { VISITED_KEY } from '../../../shopping/wellbeing'
import { ShopOrVouchers } from '../../health/walk/ShopOrVouchers'
import WellbeingNav from '../wellbeing/WellbeingNav'
import { shopProducts } from './feature'
import { searchTextsOf } from './searchTexts'
import { ShopProductsForSpace } from './ShopProductsForSpace'

const server = withLocalServer()

async function show(Content: () => ReactElement, as = 101) {
  server.signIn(as)
  openLater('Content')
  const routes = { Content: screenOf(Content), ShopProductScreen: screenSaying('Product page') }
  await renderApp(testApp([shopProducts, { routes }]))
}

test('a search narrows the rows in which it finds something, and a product opens', async () => {
  await show(WellbeingNav)
  await screen.findByText('Evening herbal tea')
  expect(storage.getObject(VISITED_KEY)).toBe(true)

  const field = screen.getByPlaceholderText('Search for a product')
  fireEvent.changeText(field, 'fatigue')
  await waitFor(() => expect(screen.queryByText('Evening herbal tea')).toBeNull())
  expect(screen.getByText('Massage gun')).toBeTruthy()
  expect(screen.queryByText(/^No product matches/)).toBeNull()

  fireEvent.changeText(field, 'zebra')
  await screen.findByText(/^No product matches/)
  expect(screen.getByText('Evening herbal tea')).toBeTruthy()
  fireEvent.press(screen.getByText('Marine magnesium'))
  await screen.findByText('Product page')
  expect(rootNavigation.getCurrentRoute()?.params).toEqual({ productId: 'gid://shopify/Product/11' })
})

const Ways = () => (
  <>
    <ShopOrVouchers vouchers={<Text>Vouchers of the walk</Text>} />
    <ShopProductsForSpace spaceSlug="back-pain" />
  </>
)

test('the shop takes the place of the walk’s vouchers, and shows what helps with a space', async () => {
  await show(Ways)
  await screen.findByText('To relieve your back')
  await screen.findByText('Your berries lower the bill')
  expect(screen.queryByText('Vouchers of the walk')).toBeNull()
})

test('without access to the shop the vouchers stay, and nothing asks what it sells', async () => {
  await show(Ways, 171)
  await screen.findByText('Vouchers of the walk')
  expect(server.requests.filter((request) => request.includes('storefront'))).toEqual([])
})

test('while nobody can tell of the access, neither the shop nor the vouchers show', async () => {
  server.fault({ path: '/shop/eligibility', status: 500 })
  await show(Ways)
  await screen.findByText(/^Part of this page/)
  expect(screen.queryByText('Vouchers of the walk')).toBeNull()
})

test('ingredients and tags find a care product; marks and plain descriptions find nothing', async () => {
  const { collections } = await shopifySdk.getCollections({ languageCode: 'EN' })
  const [magnesium] = getCollections(collections?.nodes)[0]?.products ?? []
  if (!magnesium) throw new Error('The storefront has no products')
  const texts = searchTextsOf(magnesium)
  expect(texts.slice(0, 2)).toEqual(['Marine magnesium', 'Algue & Lin'])
  expect(texts.slice(2, -4).join()).toMatch(/^Magnesium drawn from sea water/)
  expect(texts.slice(-4)).toEqual(['Magnesium', 'Vitamin B6', 'Minéraux', 'fatigue'])

  const plain = { ...magnesium, infos: { ...magnesium.infos, description: 'Plain' } }
  expect(searchTextsOf(plain)).not.toContain('Plain')
})
