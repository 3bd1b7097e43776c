import { waitFor } from '@testing-library/react-native'
import { frUnpaidLeaves } from '@local-server/fr/leaving/unpaidLeaves'
import { withLocalServer } from '@test/server'
import { renderApp } from '@test/testApp'
import { unconfirmed } from '@/foundation/unconfirmed'
import { LEAVE_TO_ATTACH } from '../dashboard/leaving/unpaid-leave/toAttach'
import FrApp from '../FrApp'

jest.setTimeout(60_000)
const server = withLocalServer()

test('a leave that was signed for before the app was closed is attached at the next start', async () => {
  const leave = server.world.state(frUnpaidLeaves).all.find(({ id }) => id === 962)!
  leave.contract = { id: 1901, isSigned: true, policyId: null }
  unconfirmed.note(LEAVE_TO_ATTACH, leave.employmentId)
  server.signIn(157)
  await renderApp(FrApp)
  await waitFor(() => expect(leave.contract?.policyId).toBeTruthy(), { timeout: 30_000 })
  await waitFor(() => expect(unconfirmed.read(LEAVE_TO_ATTACH, leave.employmentId)).toBeUndefined())
})
