/*
 * Lets somebody who runs a company be covered by its contract as one of its employees. One route
 * lists the companies they run with the staff groups to choose from; the other checks the choice
 * against the same table and turns it into an invitation on the shared member record.
 */
import { z } from 'zod'
import type { CompanyPopulation } from '../../../src/api-sdk/fr/company/administratorSelfInsurance'
import { answer, body, day, found, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { frMembers } from '../members'
import { invite } from './sampleEmployees'

const [OFFICES, SHOPS] = [
  { ccnCode: '1486', ccnName: 'Bureaux d’études' },
  { ccnCode: '2216', ccnName: 'Commerce de détail' },
]

/** By company. One without a list has the same contract for everybody. */
const populations: Partial<Record<number, CompanyPopulation[]>> = {
  801: [
    { professionalCategory: 'cadres', ...OFFICES },
    { professionalCategory: 'non_cadres', ...OFFICES },
    { professionalCategory: 'non_cadres', ...SHOPS },
  ],
}

const text = z.string().nullish()
/**
 * Both variants are strict, so a refusal (false) that still carries a company_id is rejected as
 * malformed.
 */
const choice = z.discriminatedUnion('company_contract', [
  z.strictObject({ company_contract: z.literal(false) }),
  z.strictObject({
    company_contract: z.literal(true),
    company_id: z.int(),
    professional_category: text,
    ccn_code: text,
  }),
])

/** Administrators who want to be covered themselves. */
export const frAdministrators: Area = (world) => {
  const members = world.state(frMembers)

  world.api
    .get('/users/:userId/admined_companies_populations', (c) => {
      const companies = members.self(c).user.adminedCompanies ?? []
      return answer(
        companies.map(({ id, displayName }) => ({ id, displayName, populations: populations[id] ?? [] })),
      )
    })
    .post('/users/:userId/admin_self_insure', async (c) => {
      const member = members.self(c)
      if (!member.capabilities.adminDashboard) forbidden()
      const sent = await body(c, choice)
      if (!sent.company_contract) return answer({})

      // Only companies that the sender runs are searched, so the id of somebody else's company
      // ends here.
      const company = member.user.adminedCompanies?.find(({ id }) => id === sent.company_id) ?? forbidden()
      const isKnown = ({ professionalCategory, ccnCode }: CompanyPopulation) =>
        professionalCategory === sent.professional_category && ccnCode === sent.ccn_code
      // A company without a list yields undefined, not false, and accepts whatever category was
      // sent. For 801, cadres with 1486 is found, while cadres with 2216 is refused.
      if (populations[company.id]?.some(isKnown) === false) refuse(400, 400, 'UNKNOWN_POPULATION')
      // The employer record is borrowed from the first member who works there, so a company that
      // employs no member can't be chosen.
      const employer = found(members.all.find((one) => one.employer?.company.id === company.id)?.employer)
      // The answer to the first try may have been lost.
      if (!member.capabilities.employeeOnboarding) invite(member, employer, day())
      else if (member.employer !== employer) refuse(400, 400, 'INVITED_BY_ANOTHER_COMPANY')
      return answer({})
    })
}
