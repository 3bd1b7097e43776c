import { act, fireEvent, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { withLocalServer } from '@test/server'
import { renderApp, testApp } from '@test/testApp'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { openLater } from '@/shared/common-mobile/navigation/openLater'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { optics } from '../../../optics/feature'
import { glasses } from '../../feature'
import { glassesCheckout } from '../feature'

const server = withLocalServer()

/** As the gate does, it draws nothing before the member is known. */
const Gate = ({ children }: PropsWithChildren) => (useCurrentUserQuery().data ? children : null)
const press = async (name: string) => fireEvent.press(await screen.findByText(name))

test('a paper that the member goes on with isn’t doubted again, also on the way back from the address', async () => {
  server.fault({ path: '/eyewear/prescriptions/check', body: [{ type: 'type' }] })
  server.signIn(102)
  openLater('EyewearCheckout', { frameId: 802 })
  await renderApp(testApp([glasses, glassesCheckout, optics], { Provider: Gate }))
  for (const step of ['No thanks', 'No thanks', 'Use a prescription from your documents', 'Continue'])
    await press(step)
  await press('Go on with this document')
  await press('Check')
  await screen.findByLabelText('Phone number')
  await act(async () => rootNavigation.goBack())
  await press('Continue')
  await screen.findByLabelText('Phone number')
})
