import { fireEvent, screen, waitFor } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { getConfig } from '../../../../config'
import { shop } from '../../feature'
import { optics } from '../../optics/feature'
import { shopProducts } from '../../products/feature'
import { contactLenses } from '../feature'
import { lensProduct } from './feature'

const server = withLocalServer()
const Gate = ({ children }: PropsWithChildren) => (useCurrentUserQuery().data ? children : null)

test('a solution for soft lenses is bought by the bottle, not by the eye', async () => {
  const sold = { id: 8210, type: 'solution_for_soft', title: 'Solution Douce', sku: 'SOL-360' }
  const body = { ...sold, price: 1290, max_quantity_to_order: 4 }
  server.fault({ path: '/eyewear/contact_lens/products/8210', body })
  server.signIn(143)
  openLater('ContactLensProduct', { productId: 8210 })
  const features = [shop, shopProducts, contactLenses, lensProduct, optics]
  await renderApp(testApp(features, { getConfig, Provider: Gate }))
  fireEvent.press(await screen.findByText('Add to cart'))
  await waitFor(() => expect(server.requests).toContain('POST /eyewear/contact_lens/cart/items'))
})
