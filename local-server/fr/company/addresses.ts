/*
 * Serves postal addresses, a company's to those who run it and a person's to that person or to an
 * administrator of their employer. The map of company addresses is shared through the world and is
 * only read here.
 */
import type { Address } from '../../../src/api-sdk/fr/records/user'
import { answer, found } from '../../http'
import { forbidden, type Area } from '../../world'
import { frMembers } from '../members'
import { frAdministration } from './administration'

/** By company. */
export const frCompanyAddresses = () => new Map<number, Address>()

/** What administrators read. The addresses are written in family/details.ts. */
export const frAddresses: Area = (world) => {
  const members = world.state(frMembers)
  const { administered } = world.state(frAdministration)
  const addresses = world.state(frCompanyAddresses)

  world.api
    .get('/companies/:companyId/address', (c) => answer(addresses.get(administered(c).company.id)))
    .get('/users/:userId/address', (c) => {
      const person = found(members.byId(c.req.param('userId')))
      // Members read their own address without further checks. For somebody else, the employer's
      // company must be one that the caller runs, and a person without an employer is refused.
      if (person !== members.me(c)) administered(c, person.employer?.company.id ?? forbidden())
      return answer(person.user.address)
    })
}
