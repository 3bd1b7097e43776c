/*
 * Runs useIsCoveredToday against the local test server as three members, whose covers run, are to
 * come and are over.
 */
import { waitFor } from '@testing-library/react-native'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { useIsCoveredToday } from './useMyCoverPeriod'

const server = withLocalServer()

test.each([
  ['while the cover runs', 140, true],
  ['before its first day', 142, false],
  ['once it is over', 154, false],
])('%s (%i), a care of today is paid for: %s', async (_, as, isCovered) => {
  // The policy is loaded alongside because the hook also says false before any answer, which would
  // let both false cases pass too early.
  const useBoth = () => ({ isCoveredToday: useIsCoveredToday(), policy: useUserPolicyQuery(as).data })
  const { result } = renderApiHook(server, useBoth, { as })
  await waitFor(() => expect(result.current.policy).toBeDefined())
  expect(result.current.isCoveredToday).toBe(isCovered)
})
