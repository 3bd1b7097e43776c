import { act, screen, waitFor } from '@testing-library/react-native'
import { sampleMembers } from '@local-server/fr/sampleMembers'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { analytics } from '@/platform/analytics'
import { appState } from '@/platform/appState'
import { supportChat } from '@/platform/supportChat'
import { Logger } from '@/foundation/logger'
import FrApp from '../FrApp'
import { getUserTrackingData, withoutPrivateProperties } from './getUserTrackingData'

jest.setTimeout(60_000)
const server = withLocalServer()
const { all, covers } = sampleMembers()
const { user, profile } = all[0]!
const hosts = { apiHost: 'https://api', frontEndHost: 'https://web' }

test.each([
  [{ normalizedFullName: '', firstName: 'Zoé', lastName: 'Roy' }, { name: 'Zoé Roy' }],
  [{ normalizedFullName: null, firstName: null }, { name: null }],
  [{ exemptionOnboardingStatus: 'a', employeeOnboardingStatus: 'b' }, { enrollment_status: 'Exemption a' }],
  [{ employeeOnboardingStatus: '', freelancerOnboardingStatus: 'c' }, { enrollment_status: 'Enrollment c' }],
  [
    { isIndividual: false },
    { is_freelancer: null, is_company_admin: false, company_tumbit: null, health_table: null },
  ],
])('a user with %j is described as %j', (fields, expected) => {
  expect(getUserTrackingData({ ...hosts, user: { ...user, ...fields } })).toMatchObject(expected)
})

test('the coverage table follows the option', () => {
  const plan = { ...covers[0]!.plan, bundleVersion: '3' }
  const table = (hasOption: boolean) =>
    getUserTrackingData({ ...hosts, user, plan, policy: { ...profile!.currentPolicy!, hasOption } })
      .health_table
  expect([table(true), table(false)]).toEqual(['https://web/coverage/v3?option=1', 'https://web/coverage/v3'])
})

test('phone and social-security numbers are kept from analytics', () => {
  const error = jest.spyOn(Logger, 'error').mockImplementation(() => {})
  expect(withoutPrivateProperties({ Phone: '06', SSN: '1', name: 'Zoé' })).toEqual({ name: 'Zoé' })
  expect(error).toHaveBeenCalledWith(expect.stringContaining('"Phone"'))
})

test('the gate makes the member known to analytics and to the chat, whatever is missing of their plan', async () => {
  const send = jest.spyOn(analytics, 'send')
  const logIn = jest.spyOn(supportChat, 'logIn')
  const updateUser = jest.spyOn(supportChat, 'updateUser')
  server.fault({ path: '/users/101/company', body: { display_name: 'Atelier Lumen' } })
  server.fault({ path: '/plans/*', body: { id: 601 } })
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(() => expect(updateUser).toHaveBeenCalled(), { timeout: 30_000 })
  screen.unmount()

  expect(send).toHaveBeenCalledWith(expect.objectContaining({ type: 'identify', userId: '101' }))
  expect(logIn).toHaveBeenCalledWith('101', expect.stringMatching(/^\w{32}$/))
  expect(updateUser.mock.lastCall?.[0]).toMatchObject({
    user_id: '101',
    email: user.email,
    customAttributes: { policy_id: 401, platform: 'ios', last_mobile_app_name: 'Kivo' },
  })
})

test('a return to the app makes known to the chat whom a failed request has kept from it', async () => {
  const logIn = jest.spyOn(supportChat, 'logIn').mockClear()
  const onReturn = jest.spyOn(appState, 'onReturn')
  server.fault({ path: '/users/*/intercom_identity_hash/*', status: 400, times: 1 })
  server.signIn(101)
  await renderApp(FrApp)
  await waitFor(
    () => {
      act(() => onReturn.mock.calls.forEach(([comeBack]) => comeBack(1000)))
      expect(logIn).toHaveBeenCalledWith('101', expect.any(String))
    },
    { timeout: 30_000, interval: 500 },
  )
})
