/*
 * Serves the health professionals a member knows, details of one of them, the specialities and the
 * estimator's figures. The sample list is built once and shared, while favourites are kept per
 * user id in a map: the address book route writes it, and both routes that return professionals
 * read it through `seenBy`.
 */
import { z } from 'zod'
import type { CareEstimatorConfiguration } from '../../../src/api-sdk/fr/careEstimator'
import type { HealthProfessional } from '../../../src/api-sdk/fr/records/healthProfessional'
import { answer, body, found } from '../../http'
import { plainRoutes } from '../../plainRoutes'
import type { Area } from '../../world'
import { frClaims } from '../claims/claims'
import { anyFields } from '../company/administrators'
import { frMembers } from '../members'
import { sampleProfessionals } from './sampleProfessionals'
import { SPECIALITIES } from './specialities'

const entry = z.strictObject({ is_favorite: z.boolean() })

const consultation = { ssBase: 3000, coverageOptam: 150, coverageNonOptam: 130 }
const ESTIMATOR: Record<string, CareEstimatorConfiguration> = {
  [SPECIALITIES.generalist.id]: { ...consultation, fees: { sector1: 3000, sector2: 5500 } },
  [SPECIALITIES.eyeDoctor.id]: { ...consultation, fees: { sector1: 3000, sector2: 6000 } },
}

/** The professionals, each member's favourites among them, and what a visit costs. */
export const frAddressBook: Area = (world) => {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)
  const professionals = sampleProfessionals()
  // User id to professional ids. Member 101 starts with one favourite; a user without an entry has
  // none.
  const favorites = new Map<number, Set<number>>([[101, new Set([6001])]])

  // The path's id is text, hence `Number`. Text that isn't a number becomes NaN, which equals no
  // id.
  const byId = (id: string) => found(professionals.find((one) => one.id === Number(id)))
  // Returns a copy, because the same professional is a favourite for one member and not for
  // another.
  const seenBy = (userId: number, one: HealthProfessional) => ({
    ...one,
    isFavorite: !!favorites.get(userId)?.has(one.id),
  })

  world.api
    .get('/insurance_profiles/:insuranceProfileId/health_professionals', (c) => {
      const { profile } = members.familyProfile(c)
      claims.mustSee(c, profile.id)
      const onlyFavorites = c.req.query('only_favorites') === 'true'
      // Left empty when only favourites are wanted, so the filter below lets nothing else through.
      const visited = onlyFavorites ? [] : claims.of([profile.id]).map((care) => care.healthProfessionalId)
      // Favourites are those of whoever asks, while the visits above are those of the profile in
      // the path, which may be a relative's.
      const all = professionals.map((one) => seenBy(members.me(c).user.id, one))
      return answer(all.filter(({ id, isFavorite }) => isFavorite || visited.includes(id)))
    })
    .get('/health_professionals/:id', (c) => answer(seenBy(members.me(c).user.id, byId(c.req.param('id')))))
    .post('/health_professionals/:id/address_book_entries', async (c) => {
      const userId = members.me(c).user.id
      // Takes the id from the record, a number, since the set would not match the path's text.
      const { id } = byId(c.req.param('id'))
      const isFavorite = (await body(c, entry)).is_favorite
      const mine = favorites.get(userId) ?? new Set()
      if (isFavorite) mine.add(id)
      else mine.delete(id)
      // Needed for a first favourite, when `mine` is a new set that the map doesn't hold yet.
      favorites.set(userId, mine)
      return answer({})
    })
    .get('/executant_specialities', (c) => {
      members.me(c)
      return answer(Object.values(SPECIALITIES))
    })
    .get('/care_estimator/configuration_by_executant_speciality', (c) => {
      members.me(c)
      return answer(ESTIMATOR)
    })

  plainRoutes(world.api, (c) => members.me(c), {
    'POST /health_professional_place_of_practice_reviews': anyFields,
    'PATCH /health_professional_place_of_practice_reviews/:id': anyFields,
  })
}
