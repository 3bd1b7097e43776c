import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, checked, refuse } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { EYE_TEST_SOURCE, eyeTraits } from './eyeTraits'
import { LIFESTYLE_SOURCE, lifestyleTraits } from './lifestyleTraits'
import { sampleTraits } from './sampleTraits'

const submission = z.strictObject({
  source_type: z.string().min(1).optional(),
  traits_with_properties: z.array(
    z.strictObject({
      trait: z.string().min(1),
      properties: z.strictObject({ value: z.json(), extra_data: z.json().optional() }),
    }),
  ),
})

/** All that these surveys may store. */
const knownTraits: Record<string, z.ZodType> = {
  [LIFESTYLE_SOURCE]: lifestyleTraits,
  [EYE_TEST_SOURCE]: eyeTraits,
}

/** What surveys have learnt of each member's health, by their id: `world.state(frMedicalProfiles)`. */
export const frMedicalProfiles = () => new Map(Object.entries(sampleTraits()))

/**
 * What surveys have learnt of a member's health. It is kept only with the consent for prevention, but for what the eye
 * test asks.
 */
export const frMedicalProfile: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  const profiles = world.state(frMedicalProfiles)

  function myProfile(c: Context) {
    const { id, hasGivenConsentForPrevention: hasConsented } = members.me(c).user
    return { id: String(id), traits: profiles.get(String(id)) ?? [], hasConsented }
  }
  const refuseProfile = () => refuse(403, 901, 'NO_MEDICAL_PROFILE')

  api.get('/medical_profile/collected_traits', (c) => {
    const { traits, hasConsented } = myProfile(c)
    const readable = traits.filter(({ sourceType }) => hasConsented || sourceType === EYE_TEST_SOURCE)
    // Not `answer`, which would rename the keys of an answer that is a record.
    return c.json(
      readable.map(({ trait, properties, sourceType, createdAt }) => ({
        trait,
        properties: { value: properties.value, extra_data: properties.extraData ?? null },
        source_type: sourceType,
        created_at: createdAt,
      })),
    )
  })

  api.post('/medical_profile/medical_traits', async (c) => {
    const { id, traits, hasConsented } = myProfile(c)
    const { source_type: sourceType = 'unknown', traits_with_properties } = await body(c, submission)
    if (!hasConsented && sourceType !== EYE_TEST_SOURCE) refuseProfile()
    const known = knownTraits[sourceType]
    if (known) {
      const values = traits_with_properties.map(({ trait, properties }) => [trait, properties.value])
      checked(Object.fromEntries(values), known)
    }
    const createdAt = new Date().toISOString()
    const added = traits_with_properties.map(({ trait, properties }) => ({
      trait,
      properties: { value: properties.value, extraData: properties.extra_data },
      sourceType,
      createdAt,
    }))
    profiles.set(id, [...traits, ...added])
    return answer({})
  })

  api.delete('/medical_profile/collected_traits_from_source_type/:source', (c) => {
    const { id, traits, hasConsented } = myProfile(c)
    if (!hasConsented) refuseProfile()
    profiles.set(
      id,
      traits.filter(({ sourceType }) => sourceType !== c.req.param('source')),
    )
    return answer({})
  })
}
