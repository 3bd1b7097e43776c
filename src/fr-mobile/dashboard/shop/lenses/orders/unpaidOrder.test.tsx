import { fireEvent, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { getConfig } from '../../../../config'
import { optics } from '../../optics/feature'
import { contactLenses } from '../feature'
import { lensProduct } from '../product/feature'
import { lensOrders } from './feature'

const server = withLocalServer()

/** As the gate does, it draws nothing before the member is known. */
const Gate = ({ children }: PropsWithChildren) => (useCurrentUserQuery().data ? children : null)

async function cancelWith(cut: 'before' | 'after') {
  await server.control('/fr/lenses/orders/8502', { status: 'unpaid' })
  server.signIn(143)
  openLater('ContactLensOrder', { orderId: 8502 })
  await renderApp(testApp([contactLenses, lensProduct, lensOrders, optics], { getConfig, Provider: Gate }))
  server.fault({ path: '/eyewear/contact_lens/orders/8502/cancel', cut, times: 1 })
  fireEvent.press(await screen.findByText('Cancel the order'))
}
const failure = () => screen.findByText(/We couldn’t cancel/)

test('an order that couldn’t be cancelled can still be paid', async () => {
  await cancelWith('before')
  await failure()
  expect(screen.getByText('Pay €12.90')).toBeTruthy()
})

test('a cancelled order is no failure, though the answer was lost', async () => {
  await cancelWith('after')
  await screen.findByText('Order cancelled')
  await expect(failure()).rejects.toThrow('Unable to find')
})
