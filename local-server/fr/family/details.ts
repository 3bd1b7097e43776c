import type { Context } from 'hono'
import { z } from 'zod'
import { isIbanValid } from '../../../src/foundation/iban'
import { answer, body, refuse } from '../../http'
import { forbidden, type Area } from '../../world'
import { frBank } from '../billing/bank'
import { frCompanyAddresses } from '../company/addresses'
import { frAdministration } from '../company/administration'
import { frMembers, toBeneficiary } from '../members'
import { frRights } from './privacy'

const words = z.string().trim().min(1).max(200)

const address = z.strictObject({
  name: z.string().nullish(),
  street: words,
  postal_code: z.string().regex(/^\d{5}$/),
  city: words,
  country: z.literal('FR').optional(),
  updated_at: z.iso.datetime().nullish(),
  user_id: z.coerce.number().nullish(),
  company_id: z.coerce.number().nullish(),
})

const account = z.strictObject({
  type: z.enum(['settlement', 'billing']),
  iban: z
    .string()
    .regex(/^[A-Z\d]+$/)
    .refine(isIbanValid),
  force_current: z.boolean().optional(),
})

/** The ids of the users whose account has sent a transfer back. */
export const frInvalidIbans = () => new Set<number>()

/** Where the people of a household live, and where they are reimbursed. */
export const frDetails: Area = (world) => {
  const members = world.state(frMembers)
  const rights = world.state(frRights)
  const companyAddresses = world.state(frCompanyAddresses)
  const invalidIbans = world.state(frInvalidIbans)
  let lastId = 9000

  async function sentAddress(c: Context) {
    if (!rights.mayEditAddress(members.me(c))) forbidden()
    const { name, street, postal_code: postalCode, city, ...owner } = await body(c, address)
    return { owner, fields: { street, postalCode, city, ...(name !== undefined && { name }) } }
  }

  world.api
    .get('/users/:userId/is_user_allowed_to_edit_address', (c) =>
      answer(rights.mayEditAddress(members.self(c))),
    )
    .post('/addresses', async (c) => {
      const { owner, fields } = await sentAddress(c)
      const made = { id: ++lastId, name: null, country: 'FR', ...fields }
      if (owner.company_id) {
        const { company } = world.state(frAdministration).administered(c, owner.company_id)
        companyAddresses.set(company.id, made)
        return answer(made)
      }
      const person = members.familyUser(c, owner.user_id ?? members.me(c).user.id)
      if (!rights.mayEdit(members.me(c), person)) forbidden()
      person.user.address = made
      return answer(made)
    })
    .patch('/addresses/:id', async (c) => {
      const me = members.me(c)
      const people = [me, ...members.household(me)].filter((person) => rights.mayEdit(me, person))
      const known = [
        ...people.map(({ user }) => user.address),
        ...(me.user.adminedCompanies ?? []).map(({ id }) => companyAddresses.get(id)),
      ].find((one) => String(one?.id) === c.req.param('id'))
      return answer(Object.assign(known ?? forbidden(), (await sentAddress(c)).fields))
    })
    .get('/users/:userId/is_user_allowed_to_edit_user_settlement_iban/:ownerId', (c) =>
      answer(rights.mayEditIban(members.self(c), members.familyUser(c, c.req.param('ownerId')))),
    )
    .get('/users/:userId/beneficiaries_current_settlement_iban', (c) => {
      const accounts = members
        .household(members.self(c))
        .filter(({ user }) => user.currentSettlementIban)
        .map((one) => [toBeneficiary(one).id, { isSuspectedInvalid: invalidIbans.has(one.user.id) }])
      return answer({ beneficiariesCurrentSettlementIban: Object.fromEntries(accounts) })
    })
    .post('/ibans/:userId/set_user_iban', async (c) => {
      const owner = members.familyUser(c)
      const { iban, type, force_current: forceCurrent } = await body(c, account)
      if (type === 'billing')
        return answer({ id: world.state(frBank).addAccount(world.self(c).id, iban, forceCurrent).id, iban })
      if (!rights.mayEditIban(members.me(c), owner)) forbidden()
      owner.user.currentSettlementIban = { id: ++lastId, iban }
      invalidIbans.delete(owner.user.id)
      return answer(owner.user.currentSettlementIban)
    })
    .delete('/users/:userId/settlement_iban', async (c) => {
      const owner = members.familyUser(c)
      if (!rights.mayEditIban(members.me(c), owner)) forbidden()
      const { iban } = await body(
        c,
        account.omit({ force_current: true }).extend({ type: z.literal('settlement') }),
      )
      if (owner.user.currentSettlementIban?.iban !== iban) refuse(404, 404, 'NOT_FOUND')
      owner.user.currentSettlementIban = null
      return answer({})
    })
}
