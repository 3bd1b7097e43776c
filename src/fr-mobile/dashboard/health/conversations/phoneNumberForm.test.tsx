import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { clinicPatients } from '@local-server/common/clinic/patients'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'

jest.setTimeout(120_000)
const server = withLocalServer()
const slowly = { timeout: 60_000 }
const save = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Save my number' })))
const heldNumber = () =>
  server.world.state(clinicPatients).all.find(({ accountId }) => accountId === 151)?.user.phone

test('a wrong number stays here, a failure keeps what was typed, and a saved one closes the form', async () => {
  server.signIn(151)
  await renderApp(FrApp)
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('MedicalChatPhoneNumberFormModal'))
  const field = await screen.findByLabelText(/^Number/, {}, slowly)
  expect(screen.queryByText(/incomplete or incorrect/)).toBeNull()

  fireEvent.changeText(field, '06 12 34')
  await save()
  expect(screen.getByText(/incomplete or incorrect/)).toBeTruthy()

  server.fault({ method: 'PATCH', path: '/clinic/clinic_user', status: 400, times: 1 })
  fireEvent.changeText(field, '06 12 34 56 79')
  await save()
  await screen.findByText(/hasn’t been saved/, {}, slowly)
  expect(heldNumber()).toBeNull()

  await save()
  await waitFor(() => expect(rootNavigation.getCurrentRoute()?.name).toBe('InsuranceTab'), slowly)
  expect(heldNumber()).toBe('+33612345679')
})
