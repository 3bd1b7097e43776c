import type { Context } from 'hono'
import { z } from 'zod'
import { answer, body, found, sentId } from '../../http'
import { forbidden, type Area } from '../../world'
import { frAccounts } from '../billing/accounts'
import { frBank } from '../billing/bank'
import { frMembers } from '../members'
import { frAskedRelations } from './askedRelations'

const terms = z.strictObject({ email: z.email(), send_pay_info: z.boolean(), send_invoices: z.boolean() })
const newAccountant = terms.extend({ customer_user_id: sentId })

/** What members pay with and owe, and the accountant of who works alone. */
export const frMemberBilling: Area = (world) => {
  const members = world.state(frMembers)
  const bank = world.state(frBank)
  const accounts = world.state(frAccounts)
  const accountants = new Map<number, z.infer<typeof terms> & { id: number }>()
  let lastId = 1800

  world.state(frAskedRelations).add({
    accountant: (userId) => accountants.get(userId),
    authorized_billing_ibans: (userId) => bank.accounts.filter(({ owner }) => owner === userId),
    invoices: (userId) =>
      accounts.filter(({ owner }) => owner === userId).flatMap(({ invoices }) => invoices),
  })

  function myAccountant(c: Context) {
    const mine = found(accountants.get(members.me(c).user.id))
    return String(mine.id) === c.req.param('accountantId') ? mine : forbidden()
  }
  const contractsOf = (userId: number) =>
    accounts
      .filter(({ owner }) => owner === userId)
      .map(({ contractId: id, contractType }) => ({ id, contractType }))

  world.api
    .post('/accountants', async (c) => {
      const { customer_user_id: owner, ...fields } = await body(c, newAccountant)
      if (owner !== members.me(c).user.id) forbidden()
      // The answer to the first try may have been lost.
      const accountant = { id: accountants.get(owner)?.id ?? ++lastId, ...fields }
      accountants.set(owner, accountant)
      return answer(accountant)
    })
    .patch('/accountants/:accountantId', async (c) =>
      answer(Object.assign(myAccountant(c), await body(c, terms))),
    )
    .delete('/accountants/:accountantId', (c) => {
      const { id } = myAccountant(c)
      accountants.delete(members.me(c).user.id)
      return answer({ id })
    })
    .get('/ibans/:ibanId/active_employee_contracts', (c) => {
      const { id } = members.me(c).user
      const isMine = bank.accounts.some((one) => one.owner === id && String(one.id) === c.req.param('ibanId'))
      return answer(isMine ? contractsOf(id) : forbidden())
    })
    .get('/payment_cards/:cardId/active_employee_contracts', (c) => {
      const { id } = members.me(c).user
      return answer(bank.readCard(id)?.id === c.req.param('cardId') ? contractsOf(id) : forbidden())
    })
    .get('/madelin_attestations/for_user', (c) => answer(members.me(c) && []))
    .get('/users/:userId/debt_status', (c) => {
      const { id } = members.self(c).user
      return answer({ hasDebt: accounts.some(({ owner, balance }) => owner === id && balance > 0) })
    })
}
