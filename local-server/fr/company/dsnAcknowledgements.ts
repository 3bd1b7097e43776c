import { answer, day, found } from '../../http'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { frAdministration } from './administration'

/** The steps at which a company's payroll program has to be set up. */
const STEPS: Record<string, string> = {
  initial_configuration: 'dsnInitialConfigurationAcknowledge',
  renewal: 'dsnRenewalAcknowledge',
  errored: 'dsnErroredAcknowledge',
}

/** An administrator confirms that the payroll program declares a contract, or takes that back. */
export const frDsnAcknowledgements: Area = (world) => {
  const { administered } = world.state(frAdministration)
  const members = world.state(frMembers)

  world.api.on(
    ['POST', 'DELETE'],
    '/companies/:companyId/dsn_acknowledgements/:kind{health|prevoyance}/:step',
    (c) => {
      const company = administered(c)
      const name = found(STEPS[c.req.param('step') ?? ''])
      const { normalizedFullName } = members.me(c).user
      const isGiven = c.req.method === 'POST'
      const fields = {
        [`${name}Date`]: isGiven ? day() : null,
        [`${name}UserFullname`]: isGiven ? normalizedFullName : null,
      }
      if (c.req.param('kind') === 'health') company.contract = { ...company.contract, ...fields }
      return answer(fields)
    },
  )
}
