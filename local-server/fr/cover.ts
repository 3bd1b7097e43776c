import type { Context } from 'hono'
import type { PolicyOptionSettings } from '../../src/api-sdk/fr/insurance/policies'
import { answer, found } from '../http'
import type { Area } from '../world'
import { frMembers } from './members'
import { frAskedOptions } from './options'
import { OPTION_PRICES } from './pricing/prices'

/** A French member's policy, and the contract and plan that it runs on. */
export const frCover: Area = (world) => {
  const { api } = world
  const members = world.state(frMembers)
  const myCover = (c: Context) => found(members.coverOf(members.me(c)))

  api.get('/policies/:policyId', (c) => answer(members.myPolicy(c)))
  api.get('/policies/:policyId/contract', (c) =>
    answer(members.myContract(c, members.myPolicy(c).contractId)),
  )
  api.get('/contracts/:contractId{\\d+}', (c) => answer(members.myContract(c)))
  api.get('/contracts/:contractId/for_eligible_user', (c) => answer(members.myContract(c)))
  api.get('/plans/:planId{\\d+}', (c) => answer(members.myPlan(c)))

  api.get('/users/:userId/states/:stateId/health_contract', (c) => {
    members.self(c)
    members.myState(c)
    return answer(myCover(c).contract)
  })

  api.get('/policies/:policyId/option-settings', (c) => {
    const policy = members.myPolicy(c)
    const option = world.state(frAskedOptions).read(policy)
    const { numberOfOptions, bundleVersion, isIsoleFamillePricing, nthChildrenFree } = myCover(c).plan
    const options = OPTION_PRICES.slice(0, numberOfOptions).map(({ primary, partner, children }) => ({
      priceRules: {
        primaryPrice: primary,
        partnerPrice: partner,
        childPrice: children,
        familyPrice: null,
        nthChildrenFree,
      },
      isIsoleFamillePricing,
    }))
    return answer({
      availableFrom: policy.startDate,
      hasOption: option !== null,
      policyOptionContract: option,
      contract: { numberOfOptions, bundleVersion, billedEntity: 'employee', options },
    } satisfies PolicyOptionSettings)
  })

  // Only Atelier Lumen's employees have this cover.
  api.get('/users/:userId/prevoyance_contracts', (c) => {
    const company = members.self(c).employer?.company
    const isCovered = company?.id === 801 && (c.req.query('company_id') ?? '801') === '801'
    const contract = {
      id: 1501,
      companyName: company?.displayName,
      bundleVersion: '3',
      prevoyancePlanId: 1601,
    }
    return answer(isCovered ? [contract] : [])
  })
}
