import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useMainNetworkClinicQuery } from './mainClinic'
import { useUserEmployeeOnboardingQuery } from './ownOnboarding'

const server = withLocalServer()

test.each([
  ['a doctor’s main clinic', () => useMainNetworkClinicQuery('zd-1'), { networkName: 'Centro Médico Olivo' }],
  ['one’s own enrolment', () => useUserEmployeeOnboardingQuery(), { status: 'enrolled' }],
])('%s is found', async (_, useService, expected) => {
  const { result } = renderApiHook<{ data: unknown }>(server, useService, { as: 6101 })
  await waitFor(() => expect(result.current.data).toMatchObject(expected))
})
