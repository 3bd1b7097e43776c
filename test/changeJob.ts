import { newPolicy, period, type Member } from '@local-server/fr/member'
import { day } from '@local-server/http'

/** Since nineteen days ago the member has had a new employer's cover, which nobody else has joined. */
export function changeJob({ states, formerPolicies, profile, employer }: Member) {
  const before = profile!.currentPolicy!
  formerPolicies.push({ ...before, ...period(before.startDate, day(-20)) })
  profile!.currentPolicy = newPolicy(480, employer!, period(day(-19)))
  states.unshift({ ...states[0]!, ...period(day(-19)), id: 791, policyId: 480 })
  Object.assign(states[1]!, period(before.startDate, day(-20)))
}
