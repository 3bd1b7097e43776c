/*
 * Checks `useEyeProfile` inside the whole app, against a local server whose stored traits are
 * compared with what the member answered last. A small screen puts the hook's latest result in
 * `held`, so that a test can answer and forget questions without any page of the eye test. `open`
 * has to run first: it signs in, waits for the app and then for the hook to finish loading.
 */
import { act, screen, waitFor } from '@testing-library/react-native'
import { useEffect } from 'react'
import { Text } from 'react-native'
import { frMedicalProfiles } from '@local-server/fr/medical-profile/medicalProfile'
import { withLocalServer } from '@test/server'
import { renderApp, screenOf } from '@test/testApp'
import { MedicalProfileTrait as Trait } from '@/api-sdk/core/enums/medicalProfileTrait'
import { passwordHashes } from '@/encryption/passwordHashes'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import FrApp from '../../../FrApp'
import { useEyeProfile } from './useEyeProfile'

jest.setTimeout(120_000)
const slowly = { timeout: 60_000 }
const server = withLocalServer()
jest.spyOn(passwordHashes, 'load').mockResolvedValue({ current: new Uint8Array(32) })

const held: { eyes?: ReturnType<typeof useEyeProfile> } = {}
function Eyes() {
  const eyes = useEyeProfile()
  // Runs after each render, so a test that reads `held.eyes` anew gets the current functions.
  useEffect(() => void (held.eyes = eyes))
  return eyes.isLoading ? null : <Text>Ready</Text>
}

async function open() {
  server.signIn(140)
  await renderApp({ ...FrApp, features: [...FrApp.features, { routes: { Eyes: screenOf(Eyes) } }] })
  await screen.findByText('Profile', {}, slowly)
  act(() => rootNavigation.navigate('Eyes'))
  await screen.findByText('Ready', {}, slowly)
}

test('a corrected answer is what the server keeps, though the first one was slow on its way', async () => {
  await open()
  const asked = [Trait.NeedForOphtalmologistFollowUp, Trait.FamilyNeedForOphtalmologistFollowUp]
  // Lists the values stored for this one trait in the server's order, so the last is the one that
  // stands.
  const kept = () =>
    (server.world.state(frMedicalProfiles).get('140') ?? [])
      .filter(({ trait }) => trait === Trait.NeedForOphtalmologistFollowUp)
      .map(({ properties }) => properties.value)
  // Holds back the first request alone, which gives the correction a chance to overtake it.
  server.fault({ path: '/medical_profile/medical_traits', hold: 'first', times: 1 })
  await act(async () => held.eyes!.answer([Trait.NeedForOphtalmologistFollowUp], asked))
  // "Back", and the other row.
  await act(async () => held.eyes!.forget(asked))
  // No trait is chosen out of those asked, which means "no" and is stored as `false`.
  await act(async () => held.eyes!.answer([], asked))
  // Time enough for the second answer to pass the first.
  await act(() => new Promise((resolve) => setTimeout(resolve, 500)))
  await act(async () => void (await server.control('/release/first')))
  // Both answers must have arrived before the last one says anything about their order.
  await waitFor(() => expect(kept()).toHaveLength(2))
  expect(kept().at(-1)).toBe(false)
})

test('a question that isn’t asked again after Back and another answer has none any more', async () => {
  await open()
  const [diabetes, followUp] = [[Trait.Diabetes], [Trait.NeedForOphtalmologistFollowUp]]
  await act(async () => held.eyes!.answer(diabetes, diabetes))
  // One that was only shown may have an answer from before.
  await act(async () => held.eyes!.forget([...diabetes, Trait.Glasses]))
  await act(async () => held.eyes!.answer(followUp, followUp))
  // A later entry for the same trait overwrites an earlier one here, so this shows only the latest
  // values.
  const kept = () =>
    Object.fromEntries(
      (server.world.state(frMedicalProfiles).get('140') ?? []).map(({ trait, properties }) => [
        trait,
        properties.value,
      ]),
    )
  // Diabetes was answered, forgotten and not asked again, so its value becomes null on the server.
  await waitFor(() => expect(kept()).toMatchObject({ diabetes: null, [followUp[0]!]: true }))
  // Glasses was forgotten without having been answered here, so nothing may be written for it.
  expect(kept()).not.toHaveProperty(Trait.Glasses)
  expect(held.eyes!.latest()[Trait.Diabetes]).toBeUndefined()
})
