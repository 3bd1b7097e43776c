import { z } from 'zod'
import type { RemainingUsage } from '../../../src/api-sdk/fr/insurance/remainingUsage'
import type { CareEventPublic } from '../../../src/api-sdk/fr/records/careEvent'
import { answer, body, day } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { frClaims } from './claims'

const CAPS = [
  {
    acts: ['OPT'],
    limit: 1,
    since: () => day(-730),
    unit: 'équipement',
    left: 'restant',
    usage: {
      shortCode: 'GLASSES',
      title: 'Lunettes',
      subtitle: '1 équipement tous les 2 ans',
      emoji: '👓',
      forfait: '200\u00a0€',
      limitWindow: 'trailing_two_years',
      resetWording: 'De nouveau disponible 2 ans après le dernier achat',
    },
  },
  {
    acts: ['OST', 'ACU'],
    limit: 4,
    since: () => `${day().slice(0, 4)}-01-01`,
    unit: 'séance',
    left: 'restante',
    usage: {
      shortCode: 'ALTERNATIVE_MEDICINE',
      title: 'Médecines douces',
      subtitle: '4 séances par an',
      emoji: '🪷',
      forfait: '4 × 40\u00a0€',
      limitWindow: 'calendar_year',
      resetWording: 'Remis à zéro le 1er janvier',
    },
  },
]

/** Counted from the claims that Kivo has paid. */
const remainingUsages = (events: CareEventPublic[]) =>
  CAPS.map(({ acts, limit, since, unit, left, usage }): RemainingUsage => {
    const used = events.filter(
      ({ careActs, careDate, totalReimbursedByKivo }) =>
        totalReimbursedByKivo > 0 &&
        careDate >= since() &&
        careActs.some((act) => acts.includes(act.codeActe ?? '')),
    )
    const count = Math.max(limit - used.length, 0)
    const plural = count > 1 ? 's' : ''
    const value = `${count} ${unit}${plural}`
    return {
      ...usage,
      side: null,
      value,
      subvalue: `Sur ${limit}`,
      coverageValue: `${value} ${left}${plural}`,
      isLimitReached: !count,
    }
  })

const renewalAnswer = z.strictObject({
  userChoice: z.enum(['less_than_2_years', 'more_than_2_years', 'first_time', 'unknown']),
})

export const frUsage: Area = (world) => {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)
  const lastGlasses = new Map<number, string>()

  world.api
    .get('/insurance_profiles/:insuranceProfileId/remaining_usages', (c) =>
      answer(remainingUsages(claims.of([members.familyProfile(c).profile.id]))),
    )
    .get('/insurance_profiles/:insuranceProfileId/glasses_renewal_eligibility_choice', (c) =>
      answer({ userChoice: lastGlasses.get(members.familyProfile(c).profile.id) ?? null }),
    )
    .post('/insurance_profiles/:insuranceProfileId/glasses_renewal_eligibility_choice', async (c) => {
      lastGlasses.set(members.familyProfile(c).profile.id, (await body(c, renewalAnswer)).userChoice)
      return answer({})
    })
}
