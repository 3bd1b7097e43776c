import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import type { ContactLensCorrection } from '@/api-sdk/fr/contactLenses'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { getConfig } from '../../../../config'
import { shop } from '../../feature'
import { optics } from '../../optics/feature'
import { shopProducts } from '../../products/feature'
import { contactLenses } from '../feature'
import { lensOrders } from '../orders/feature'
import { lensProduct } from './feature'

const server = withLocalServer()
const Gate = ({ children }: PropsWithChildren) => (useCurrentUserQuery().data ? children : null)

async function openProduct(productId: number, variation?: ContactLensCorrection) {
  server.signIn(140)
  openLater('ContactLensProduct', { productId, variation })
  const features = [shop, shopProducts, contactLenses, lensProduct, lensOrders, optics]
  await renderApp(testApp(features, { getConfig, Provider: Gate }))
  return screen.findByText('Add to cart')
}

test('a solution for soft lenses is bought by the bottle, not by the eye', async () => {
  const sold = { id: 8210, type: 'solution_for_soft', title: 'Solution Douce', sku: 'SOL-360' }
  const body = { ...sold, price: 1290, max_quantity_to_order: 4 }
  server.fault({ path: '/eyewear/contact_lens/products/8210', body })
  fireEvent.press(await openProduct(8210))
  await waitFor(() => expect(server.requests).toContain('POST /eyewear/contact_lens/cart/items'))
})

test('more than may be ordered changes nothing, and the member reads why', async () => {
  const add = await openProduct(8210)
  server.fault({ path: '/eyewear/contact_lens/cart/items', method: 'POST', status: 400, times: 1 })
  fireEvent.press(add)
  await screen.findByText(/Your cart already holds some/)
  expect(screen.queryByText(/^Your cart \(/)).toBeNull()
})

test('whoever comes back from the cart for the other eye orders the first one’s lenses only once', async () => {
  await openProduct(8201, { power: -1.75 })
  for (const [eye, products] of [
    ['Right eye', 1],
    ['Left eye', 2],
  ] as const) {
    fireEvent.press(screen.getByLabelText(`Quantity, ${eye}`))
    fireEvent(screen.getByTestId('select-wheel'), 'valueChange', 1, 1)
    fireEvent.press(screen.getByRole('button', { name: 'Apply' }))
    await waitFor(() => expect(screen.getByRole('button', { name: 'Add to cart' })).not.toBeBusy())
    fireEvent.press(screen.getByText('Add to cart'))
    await screen.findAllByText(`Your cart (${products})`)
    fireEvent.press(screen.getAllByLabelText('Go back').at(-1)!)
    await waitFor(() => expect(screen.queryByText(`Your cart (${products})`)).toBeNull())
  }
})
