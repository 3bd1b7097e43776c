import type { Context } from 'hono'
import { z } from 'zod'
import type { TeletransmissionStatus } from '../../../src/api-sdk/fr/enums/members'
import type { SurcoPeriod } from '../../../src/api-sdk/fr/insurance/surco'
import type { InsuranceProfile } from '../../../src/api-sdk/fr/records/insuranceProfile'
import { answer, body, day, refuse } from '../../http'
import type { Area } from '../../world'
import { frMembers, type Insured } from '../members'

/** By insurance profile. Anybody else's link is active as soon as they have a number. */
export const frTeletransmission = () =>
  new Map<number, TeletransmissionStatus>([
    [203, 'pending'],
    [243, 'pending'], // his cover hasn't begun
  ])

export const linkOf = (
  links: ReturnType<typeof frTeletransmission>,
  { id, ssn }: Pick<InsuranceProfile, 'id' | 'ssn'>,
): TeletransmissionStatus => links.get(id) ?? (ssn ? 'active' : 'no_teletransmission')

/** By insurance profile: when another insurer pays first. */
const frSurcoPeriods = () => new Map<number, SurcoPeriod[]>()

const period = z.strictObject({ start_date: z.iso.date(), end_date: z.iso.date().nullish() })

function toPeriod({ start_date: startDate, end_date: endDate = null }: z.infer<typeof period>) {
  return endDate && endDate < startDate
    ? refuse(400, 400, 'The period ends before it begins')
    : { startDate, endDate }
}

/** What comes before Kivo's payment: the public scheme's statements, a first insurer. */
export const frOtherPayers: Area = (world) => {
  const members = world.state(frMembers)
  const links = world.state(frTeletransmission)
  const periods = world.state(frSurcoPeriods)

  const linksOfFamily = (c: Context) =>
    members
      .household(members.self(c))
      .map(({ profile }) => [profile.id, { status: linkOf(links, profile) }] as const)

  function declare({ profile }: Insured, declared: SurcoPeriod) {
    periods.set(profile.id, [...(periods.get(profile.id) ?? []), declared])
    const isRunning = declared.startDate <= day(0) && (declared.endDate ?? day(0)) >= day(0)
    if (isRunning) profile.surcomplementaireStatusToDisplay = 'surcomplementaire'
  }

  world.api
    .get('/users/:userId/teletransmision_status_to_display_per_insurance_profile', (c) =>
      answer(Object.fromEntries(linksOfFamily(c))),
    )
    .get('/users/:userId/all_teletransmission_status_to_display_per_insurance_profile', (c) =>
      answer(Object.fromEntries(linksOfFamily(c).map(([id, link]) => [id, [link]]))),
    )
    .get('/insurance_profiles/:insuranceProfileId/surco', (c) =>
      answer({ periods: periods.get(members.familyProfile(c).profile.id) ?? [] }),
    )
    .post('/insurance_profiles/:insuranceProfileId/surco/add', async (c) => {
      const member = members.familyProfile(c)
      const sent = await body(c, period.extend({ commit: z.boolean() }))
      const declared = toPeriod(sent)
      if (sent.commit) declare(member, declared)
      return answer({})
    })
    .post('/insurance_profiles/:insuranceProfileId/surco/clear_suspicion', async (c) => {
      const member = members.familyProfile(c)
      const sent = await body(c, period.extend({ kivo_always_primary: z.boolean() }))
      const declared = toPeriod(sent)
      if (!sent.kivo_always_primary) declare(member, declared)
      else if (member.profile.surcomplementaireStatusToDisplay === 'suspicion') {
        member.profile.surcomplementaireStatusToDisplay = null
      }
      return answer({})
    })
}
