/*
 * Renders the profile hook and the consent mutation together against the local server, for a
 * member who starts without the consent. It follows `traits` from the empty list to the stored
 * answers while the server is slow to store the consent.
 */
import { act, waitFor } from '@testing-library/react-native'
import { frMembers } from '@local-server/fr/members'
import { renderApiHook } from '@test/api'
import { withLocalServer } from '@test/server'
import { useUpdateUserPreventionConsentMutation } from '@/api-sdk/fr/profile/consents'
import { useMedicalProfile } from './useMedicalProfile'

const server = withLocalServer()

test('whoever gives the consent again finds their profile, however long the server takes to store it', async () => {
  const camille = server.world.state(frMembers).byId(101)
  if (camille) camille.user.hasGivenConsentForPrevention = false
  const useHooks = () => ({
    traits: useMedicalProfile().traits,
    update: useUpdateUserPreventionConsentMutation().mutateAsync,
  })
  const { result } = renderApiHook(server, useHooks, { as: 101 })
  // The empty list appears once the member is known to lack the consent; until then `traits` is
  // undefined.
  await waitFor(() => expect(result.current.traits).toEqual([]))

  server.fault({ path: '/users/101/prevention_consent', delay: 200 })
  await act(() => result.current.update({ accepted: true }))
  await waitFor(() =>
    expect(result.current.traits).toContainEqual(expect.objectContaining({ trait: 'pain_area' })),
  )
})
