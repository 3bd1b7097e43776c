import type { Context } from 'hono'
import { forbidden, type World } from '../../world'
import { clinicTeam } from './team'

/** The professionals who sign in, by account. The others answer without one. */
export const professionalAccounts = new Map([
  [195, 'ma-1'],
  [196, 'ma-2'],
])
const ADMINISTRATOR = 195

/** The professional who sent the request. */
export const professional = (world: World, c: Context) =>
  world.state(clinicTeam).byId(professionalAccounts.get(world.member(c).id) ?? forbidden())

/** Refuses whoever doesn't run the clinic. */
export function administrator(world: World, c: Context) {
  if (world.member(c).id !== ADMINISTRATOR) forbidden()
}
