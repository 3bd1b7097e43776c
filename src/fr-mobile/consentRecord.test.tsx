/*
 * Runs the French consent record against a local server: first inside the whole app, to see what a
 * withdrawal tracks and deletes, then as a lone hook, for the age at which a child stops counting.
 */
import { act, screen, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { passwordHashes } from '@/encryption/passwordHashes'
import { useMedicalProfile } from '@/features/programs/conditions/useMedicalProfile'
import { addYears, formatDate } from '@/foundation/dates'
import { storage } from '@/foundation/storage'
import { analytics } from '@/platform/analytics'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { progressStorageKey, storeProgress } from '@/shared/health-content/progress/storedProgress'
import { consentRecord } from './consentRecord'
import FrApp from './FrApp'

jest.setTimeout(120_000)
const server = withLocalServer()
jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })

/**
 * Carries the hook's function out of the component, so that the test can call it.
 */
const held: { update?: ReturnType<typeof consentRecord.useUpdatePrevention>['mutateAsync'] } = {}
function Consent() {
  const { traits } = useMedicalProfile()
  const { mutateAsync } = consentRecord.useUpdatePrevention()
  // Without a dependency list this runs after every render, so the test calls the latest function.
  // An older one could date from before the user was loaded, and would not take the change for a
  // withdrawal.
  useEffect(() => void (held.update = mutateAsync))
  return traits && <Text>Ready</Text>
}

test('a withdrawal ends the reminders planned on another phone; answers and watched films go only when asked', async () => {
  const sent = jest.spyOn(analytics, 'send')
  server.signIn(101)
  await renderApp({ ...FrApp, features: [...FrApp.features, { routes: { Consent: screenOf(Consent) } }] })
  await screen.findByText('Profile', {}, { timeout: 60_000 })
  act(() => rootNavigation.navigate('Consent'))
  await screen.findByText('Ready')

  const watched = () => storage.getObject(progressStorageKey(101))
  const saved = () => storage.keys('@KivoQuery:').join()
  // The saved copy must be there first, or its absence at the end would prove nothing.
  await waitFor(() => expect(saved()).toContain('medicalProfileQuery'), { timeout: 5000 })
  storeProgress(101, { contentId: 'v-1', contentType: 'StandaloneVideoRecord', progressPct: 0.4 })
  await act(() => held.update!({ accepted: false }))
  const ending = { type: 'track', event: 'health_program_reminders_cancelled' }
  expect(sent).toHaveBeenCalledWith(expect.objectContaining(ending))
  expect(watched()).not.toBeNull()
  // Only `deleteExistingData` gets past the early return. The watched progress is gone when the
  // call ends, but the reset of the query isn't awaited, hence the wait below.
  await act(() => held.update!({ accepted: false, deleteExistingData: true }))
  expect(watched()).toBeNull()
  await waitFor(() => expect(saved()).not.toContain('medicalProfileQuery'), { timeout: 5000 })
})

test.each([
  [17, true],
  [18, false],
])('a parent’s consent is for a child of %d: %s', async (age, isForChild) => {
  const { user } = server.world.state(frMembers).byId(103)!
  // The birthday falls on today, so the second case is 18 to the day and no longer under age.
  user.birthDate = formatDate(addYears(new Date(), -age), 'yyyy-mm-dd')
  const { result } = renderApiHook(server, consentRecord.useHasChildren, { as: 101 })
  // The hook gives undefined until the family is loaded, so `false` too is a real answer here.
  await waitFor(() => expect(result.current).toBe(isForChild))
})
