import { act } from '@testing-library/react-native'
import { storefrontCarts } from '@local-server/outside/storefront/carts'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { storage } from '@/foundation/storage'
import { keyOfMember } from '@/shared/common-mobile/session/keptAtSignOut'
import { useAddCartLine } from '@/fr-mobile/shopping/cart'
import type { FrT } from '@/fr-mobile/typed'
import { localizeAge, useUpdateCartBuyerIdentity } from './shop'

const server = withLocalServer()

test('a cart learns who buys, once there is one', async () => {
  const useHooks = () => ({
    add: useAddCartLine().mutateAsync,
    name: useUpdateCartBuyerIdentity().mutateAsync,
  })
  const { result } = renderApiHook(server, useHooks, { as: 101 })
  const buyerIdentity = { email: 'camille@example.test', countryCode: 'FR' }
  await act(async () => expect(await result.current.name({ buyerIdentity })).toBeNull())
  await act(() => result.current.add({ merchandiseId: 'gid://shopify/ProductVariant/111', quantity: 1 }))
  await act(() => result.current.name({ buyerIdentity }))
  const cartId = storage.getString(keyOfMember(101, 'cart')) ?? ''
  expect(server.world.state(storefrontCarts).find(cartId)?.email).toBe(buyerIdentity.email)
})

test.each([
  [['round', 'age_teen', 'age_child'], 'eyewear:kids.age_teen'],
  [['age_of_reason'], undefined],
  [undefined, undefined],
])('a frame with the traits %j is for the age "%s"', (traits, age) => {
  expect(localizeAge(traits, ((key: string) => key) as FrT)).toBe(age)
})
