import type { Context } from 'hono'
import type { CareEventPublic } from '../../../src/api-sdk/fr/records/careEvent'
import { found } from '../../http'
import { forbidden, type World } from '../../world'
import { frRights } from '../family/privacy'
import type { Member } from '../member'
import { frMembers } from '../members'
import { sampleCareEvents } from './sampleCareEvents'

/** The French claims, and who may see which: `const claims = world.state(frClaims)`. Change a record in place. */
export function frClaims(world: World) {
  const members = world.state(frMembers)
  const rights = world.state(frRights)
  const all = sampleCareEvents()

  const profilesSeenBy = (member: Member) =>
    members
      .household(member)
      .filter((other) => rights.seesCaresOf(member, other))
      .map(({ profile }) => profile.id)

  /** Refuses the sender unless they may see that profile's cares. */
  const mustSee = (c: Context, insuranceProfileId: number) =>
    profilesSeenBy(members.me(c)).includes(insuranceProfileId) || forbidden()

  function visible(c: Context, matches: (event: CareEventPublic) => boolean) {
    world.member(c)
    const event = found(all.find(matches))
    mustSee(c, event.insuranceProfileId)
    return event
  }

  return {
    all,
    profilesSeenBy,
    mustSee,
    /** Newest first. */
    of: (profileIds: number[]) =>
      all
        .filter((event) => profileIds.includes(event.insuranceProfileId))
        .sort((a, b) => b.careDate.localeCompare(a.careDate)),
    mine: (c: Context, id: string | number | undefined = c.req.param('careEventId')) =>
      visible(c, (event) => event.id === Number(id)),
    mineWithAct: (c: Context, actId: number) =>
      visible(c, (event) => event.careActs.some(({ id }) => id === actId)),
  }
}
