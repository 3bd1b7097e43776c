/*
 * Answers how much of each capped guarantee a profile has left, and remembers what the member says
 * about their last glasses. capsOf describes the caps in the reader's language, and
 * remainingUsages sets the profile's claims against them. For glasses and psychology the route
 * passes in a count kept by the opticians and the clinic's diary, which takes precedence over the
 * claims.
 */
import { z } from 'zod'
import { LIMIT_WINDOWS } from '../../../src/api-sdk/fr/enums/guarantees'
import type { RemainingUsage } from '../../../src/api-sdk/fr/insurance/remainingUsage'
import type { CareEventPublic } from '../../../src/api-sdk/fr/records/careEvent'
import { diaryOf, SESSIONS_IN_A_PLAN } from '../../common/clinic/booking/diary'
import { answer, body, day } from '../../http'
import type { Area } from '../../world'
import { createPen, type Pen } from '../coverage/pen'
import { frOpticians } from '../glasses/eligibility'
import { frMembers } from '../members'
import { frClaims } from './claims'

function capsOf({ say, euros }: Pen) {
  // French takes the plural above 1 and English for anything but 1, so zero reads "0 séance" but
  // "0 sessions".
  const counted = (fr: string, en: string) => (count: number) =>
    say(`${count} ${fr}${count > 1 ? 's' : ''}`, `${count} ${en}${count === 1 ? '' : 's'}`)
  // Reads `yearly`, which is declared further down. That works because `sessions` is first called
  // in the returned list, after `yearly` has its value; a call before that would throw.
  const sessions = (limit: number, acts: string[]) => ({
    ...yearly,
    acts,
    limit,
    word: counted('séance', 'session'),
    left: 'restante',
    subtitle: say(`${limit} séances par an`, `${limit} sessions a year`),
    forfait: `${limit} × ${euros(40)}`,
  })
  // The glasses entry spreads this too and so keeps 1 January as `since` despite its two-year
  // window. Its remainder comes from `known`, so that date doesn't decide it.
  const yearly = {
    since: `${day().slice(0, 4)}-01-01`,
    cost: () => 1,
    limitWindow: LIMIT_WINDOWS.calendarYear,
    resetWording: say('Remis à zéro le 1er janvier', 'Starts again on January 1'),
  }
  // The titles stay French: the app finds its own words by them.
  return [
    {
      ...yearly,
      shortCode: 'GLASSES',
      title: 'Lunettes',
      emoji: '👓',
      acts: ['OPT'],
      limit: 1,
      word: counted('équipement', 'pair'),
      left: 'restant',
      subtitle: say('1 équipement tous les 2 ans', '1 pair every 2 years'),
      forfait: euros(200),
      limitWindow: LIMIT_WINDOWS.trailingTwoYears,
      resetWording: say(
        'Renouvelé 2 ans après l’achat (1 an pour les moins de 16 ans)',
        'Renews 2 years after a purchase (1 year under 16)',
      ),
    },
    {
      ...sessions(4, ['OST', 'ACU']),
      shortCode: 'ALTERNATIVE_MEDICINE',
      title: 'Médecines douces',
      emoji: '🪷',
    },
    {
      ...sessions(SESSIONS_IN_A_PLAN, ['PSY']),
      shortCode: 'PSYCHOLOGY',
      title: 'Psychologue',
      emoji: '🧠',
      forfait: null,
    },
    {
      ...yearly,
      shortCode: 'PHARMACY_NON_REIMBURSABLE',
      title: 'Pharmacie non remboursée',
      emoji: '💊',
      acts: ['PHN'],
      limit: 30,
      // This cap is in euros while claims are in cents: a refund of 1250 uses 12.5 of the 30.
      cost: ({ totalReimbursedByKivo }: CareEventPublic) => totalReimbursedByKivo / 100,
      word: euros,
      left: 'restant',
      subtitle: say(`${euros(30)} par an`, `${euros(30)} a year`),
      forfait: euros(30),
    },
  ]
}

/**
 * Counted from the claims that Kivo has paid. One refused for the limit means that nothing is left.
 * `known`, by short code, is what is left where somebody else keeps the count.
 */
const remainingUsages = (events: CareEventPublic[], known: Partial<Record<string, number>>, pen: Pen) =>
  capsOf(pen).map(({ acts, limit, since, cost, word, left, ...usage }): RemainingUsage => {
    // Dates are compared as text, which follows the calendar as long as both are written year
    // first. A claim with several matching acts is counted once, and an act without a code matches
    // no cap.
    const counted = events.filter(
      ({ careActs, careDate }) =>
        careDate >= since && careActs.some((act) => acts.includes(act.codeActe ?? '')),
    )
    const used = counted
      .filter((event) => event.totalReimbursedByKivo > 0)
      .reduce((sum, event) => sum + cost(event), 0)
    // Looks at `counted` and not at the paid claims, since a claim refused for the limit may have
    // had nothing refunded.
    const isRefused = counted.some(({ publicStatus }) => publicStatus === 'no_kivo_refund_limit_reached')
    // `??` lets a known 0 stand, where `||` would fall through to the claims. Otherwise, three
    // sessions used out of 4 leave 1, and five leave 0 and not -1.
    const rest = known[usage.shortCode] ?? (isRefused ? 0 : Math.max(limit - used, 0))
    const value = word(rest)
    return {
      ...usage,
      side: null,
      value,
      subvalue: pen.say(`Sur ${word(limit)}`, `Out of ${word(limit)}`),
      coverageValue: rest
        ? pen.say(`${value} ${left}${rest > 1 ? 's' : ''}`, `${value} left`)
        : pen.say('Tout est utilisé', 'All used'),
      isLimitReached: !rest,
    }
  })

const renewalAnswer = z.strictObject({
  userChoice: z.enum(['less_than_2_years', 'more_than_2_years', 'first_time', 'unknown']),
})

export const frUsage: Area = (world) => {
  const members = world.state(frMembers)
  const claims = world.state(frClaims)
  const opticians = world.state(frOpticians)
  // Kept by profile id for as long as this area lives. A profile that hasn't answered reads as
  // null.
  const lastGlasses = new Map<number, string>()

  world.api
    .get('/insurance_profiles/:insuranceProfileId/remaining_usages', (c) => {
      const language = c.req.header('X-APP-LANGUAGE') === 'en' ? 'en' : 'fr'
      const person = members.familyProfile(c)
      const { profile } = person
      claims.mustSee(c, profile.id)
      // The result isn't used, so a refusal can only come as a throw. Keep it ahead of the reads
      // below.
      const known = {
        // The opticians refuse an order by it.
        GLASSES: opticians.allowanceOf(person).isUsed ? 0 : 1,
        // The credits with which the clinic books.
        PSYCHOLOGY: diaryOf(world).creditsOf(profile.userId).remaining,
      }
      return answer(remainingUsages(claims.of([profile.id]), known, createPen({ language, option: 0 })))
    })
    .get('/insurance_profiles/:insuranceProfileId/glasses_renewal_eligibility_choice', (c) =>
      answer({ userChoice: lastGlasses.get(members.familyProfile(c).profile.id) ?? null }),
    )
    .post('/insurance_profiles/:insuranceProfileId/glasses_renewal_eligibility_choice', async (c) => {
      // The profile is resolved before the body is read, and the map is written last, so a refused
      // request leaves the former choice in place.
      lastGlasses.set(members.familyProfile(c).profile.id, (await body(c, renewalAnswer)).userChoice)
      return answer({})
    })
}
