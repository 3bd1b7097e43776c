import { withLocalServer } from '@test/server'
import { getBrand, getCollections, getProduct } from './mappers'
import type { BrandNode, CollectionNode, ProductNode } from './nodes'
import { shopifySdk } from './shopifySdk'

withLocalServer()
const languageCode = 'FR'

/** What the storefront itself gives, so that a slip can be made in it. */
async function sample() {
  const { collections } = await shopifySdk.getDraftCollections({ languageCode })
  const nodes = structuredClone(collections?.nodes ?? [])
  const [care, tech] = [nodes[0]?.products.nodes[0], nodes[1]?.products.nodes[0]]
  if (!care || !tech) throw new Error('The storefront has no products')
  return { nodes, care, tech }
}

test('every document is one that the storefront understands', async () => {
  const { nodes } = await sample()
  expect(getCollections(nodes).map(({ title }) => title)).toEqual(['Nutrition', 'Dos', 'Sommeil'])
  expect((await shopifySdk.getCollections({ languageCode })).collections?.nodes).toHaveLength(2)
  const { product } = await shopifySdk.getProduct({
    productId: 'gid://shopify/Product/11',
    languageCode: 'EN',
  })
  expect(product && getProduct(product)?.title).toBe('Marine magnesium')
  const { search } = await shopifySdk.getSpaceProducts({ spaceSlug: 'back-pain', languageCode })
  expect(search?.nodes.map(({ __typename }) => __typename)).toEqual(['Article', 'Product', 'Product'])
  const { shop } = await shopifySdk.getShopMetadata({ languageCode })
  expect(shop.deliveryFees?.value).toContain('"freeFrom":40')

  const line = { merchandiseId: 'gid://shopify/ProductVariant/111', quantity: 2 }
  const cart = await shopifySdk.createCart({ languageCode, lines: [line] })
  const ofCart = { cartId: cart?.id ?? '', languageCode } as const
  const lineId = cart?.lines.nodes[0]?.id ?? ''
  expect(getBrand(cart?.lines.nodes[0]?.merchandise.product.infos?.reference?.brand?.reference)?.name).toBe(
    'Algue & Lin',
  )
  await shopifySdk.addCartLine({ ...ofCart, line })
  await shopifySdk.setDiscount({ ...ofCart, discountCode: 'BAIES-30' })
  await shopifySdk.updateCartBuyerIdentity({ ...ofCart, buyerIdentity: { countryCode: 'FR' } })
  const changed = await shopifySdk.updateCartLineQuantity({
    ...ofCart,
    line: { ...line, id: lineId, quantity: 3 },
  })
  expect(changed?.cost.totalAmount).toEqual({ amount: '29.1', currencyCode: 'EUR' })
  expect((await shopifySdk.removeCartLine({ ...ofCart, lineId }))?.lines.nodes).toEqual([])

  expect((await shopifySdk.setDiscount({ ...ofCart, discountCode: 'NOËL' }))?.discountCodes).toEqual([
    { code: 'NOËL', applicable: false },
  ])
  expect(await shopifySdk.setDiscount({ ...ofCart, cartId: 'gone' })).toBeNull()
  expect(await shopifySdk.getCart({ ...ofCart, cartId: 'gone' })).toBeNull()
})

type Slip = (product: ProductNode, brand: BrandNode) => unknown
const estimate = (value: string) => (_: ProductNode, brand: BrandNode) => {
  if (brand.supplier?.reference) brand.supplier.reference.deliveryEstimation = { value }
}
const noText = { value: '' }

test.each<[string, Slip]>([
  ['is sold out', (product) => (product.availableForSale = false)],
  [
    'has only a picture without width',
    (product) => (product.images = { nodes: [{ url: 'x', originalWidth: 0 }] }),
  ],
  ['has no description', ({ infos }) => Object.assign(infos?.reference ?? {}, { description: noText })],
  ['has a brand without name', (_, brand) => (brand.name = noText)],
  ['has a delivery time of one number', estimate('[2]')],
  ['has a delivery time of words', estimate('["2", "5"]')],
  ['has a delivery time that is no JSON', estimate('2 to 5')],
  ['is neither for care nor a device', (product) => (product.composition = null)],
])('a product that %s costs only itself', async (_, slip) => {
  const { nodes, care } = await sample()
  const brand = care.infos?.reference?.brand?.reference
  if (!brand) throw new Error('No brand')
  slip(care, brand)
  expect(getCollections(nodes)[0]?.products.map(({ title }) => title)).toEqual(['Tisane du soir'])
})

test('what an editor writes oddly is still read', async () => {
  const { care, tech } = await sample()
  Object.assign(care, { availableForSale: undefined, searchTags: ['live', 'Vitamines', 'Live'] })
  Object.assign(care.infos?.reference ?? {}, { yukaScore: { value: '85.7' } })
  estimate('[5, 2, 9]')(care, care.infos?.reference?.brand?.reference ?? { __typename: '' })
  care.variants.nodes[0]!.image = null
  const product = getProduct({ ...care, about: tech.about, specifications: tech.specifications })
  expect(product).toMatchObject({
    searchTags: ['Vitamines', 'Live'],
    variants: [],
    infos: { yukaScore: 85, brand: { deliveryEstimation: [5, 2] } },
  })
  expect(product).not.toHaveProperty('about')
})

test('collections come in their order, and equal ones as the storefront gave them', async () => {
  const { nodes } = await sample()
  const collection = (title: string, order?: string, shopListed?: string): CollectionNode => ({
    ...nodes[0]!,
    title,
    order: order === undefined ? null : { value: order },
    shopListed: { value: shopListed },
  })
  const given = [
    collection('none'),
    collection('-1', '-1'),
    collection('9a', '9a', 'TRUE'),
    collection('9', '9', 'true'),
  ]
  const read = getCollections([...given, collection('10', ' 10'), { ...nodes[0]!, products: { nodes: [] } }])
  expect(read.map(({ title, shopListed }) => [title, shopListed])).toEqual([
    ['10', false],
    ['9a', false],
    ['9', true],
    ['none', false],
    ['-1', false],
  ])
})
