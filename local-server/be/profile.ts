import { z } from 'zod'
import type { PresentModule } from '../../src/api-sdk/be/records/contract'
import { compactIban, isIbanValid } from '../../src/foundation/iban'
import { isEmailValid } from '../../src/foundation/validation'
import { answer, body, found, refuse } from '../http'
import { forbidden, type Area, type World } from '../world'
import { beFamilies } from './families'
import type { Insured } from './records'

const words = z.string().trim().min(1).max(100)
const profileChange = z.union([
  z.strictObject({ email: z.string().toLowerCase().refine(isEmailValid) }),
  z.strictObject({ first_name: words, last_name: words }),
  z.strictObject({ street: words, postal_code: words, city: words }),
  z.strictObject({ iban: z.string().refine(isIbanValid) }),
])
const upgrade = z.strictObject({ coverage_module_name: z.string() })

/** Whether anybody but `except` has this address. */
export function isEmailTaken(world: World, email: string, except?: Insured) {
  const holders = [...world.accounts, ...world.state(beFamilies).people.map(({ user }) => user)]
  return holders.some((one) => one.email === email.trim().toLowerCase() && one.id !== except?.user.id)
}

/** Puts everybody but the primary member on this module. */
export function upgradeFamily(household: Insured[], chosen: PresentModule) {
  const { contract } = found(household[0]).policy
  contract.dependentCoverageModule = chosen
  contract.additionalCoverageModules = contract.additionalCoverageModules.filter((one) => one !== chosen)
  Object.assign(contract, { partnerPrice: chosen.partnerPrice, childPrice: chosen.childPrice })
  if (!chosen.coverages.includes('dental')) return
  for (const { type, healthCoverage } of household)
    if (type !== 'primary') Object.assign(healthCoverage, { dental: true, dentalRate: 80 })
}

/** The details that a Belgian member can change, and the step up to a wider cover for the family. */
export const beProfile: Area = (world) => {
  const families = world.state(beFamilies)

  function changeEmail(person: Insured, email: string) {
    if (isEmailTaken(world, email, person)) refuse(400, 208, 'EMAIL_ALREADY_TAKEN')
    person.user.email = email
    const account = world.accounts.find(({ id }) => id === person.user.id)
    if (account) account.email = email
  }

  world.api
    .get('/users/:userId/address', (c) => answer(families.self(c).policy.address))
    .patch('/users/:userId/profile', async (c) => {
      const [member, person] = [families.me(c), families.familyUser(c)]
      if (member.type !== 'primary' && !(member === person && member.type === 'partner')) forbidden()
      const change = await body(c, profileChange)

      if ('email' in change) changeEmail(person, change.email)
      else if ('iban' in change) person.iban = compactIban(change.iban)
      else if ('street' in change) {
        if (person.type !== 'primary') forbidden()
        person.policy.address = { street: change.street, postalCode: change.postal_code, city: change.city }
      } else {
        if (person.type !== 'primary' && !member.capabilities.dependentManagement) forbidden()
        Object.assign(person.user, { firstName: change.first_name, lastName: change.last_name })
        const { requests, declarations } = families
        const naming = [
          ...requests.filter(({ beneficiaryId }) => beneficiaryId === person.user.id),
          ...declarations.filter(({ insuranceProfileId }) => insuranceProfileId === person.profile.id),
        ]
        for (const record of naming) record.beneficiaryFirstName = change.first_name
      }
      return answer(person.user)
    })
    .post('/dependents/upgrade', async (c) => {
      const member = families.me(c)
      if (member.type !== 'primary') forbidden()
      const { contract } = member.policy
      const { coverage_module_name: name } = await body(c, upgrade)
      const chosen = found(contract.additionalCoverageModules.find((one) => one.name === name))
      upgradeFamily(families.household(member), chosen)
      return answer({})
    })
}
