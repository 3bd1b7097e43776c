/*
 * Answers what a member has paid under each benefit, how a payment was split, and how much of each
 * budget this month has used. Every route but the tax savings starts from `own`, so a member
 * reaches only their own payments; `splitOf` does the sums for a single payment and for the
 * balances alike.
 */
import type { Context } from 'hono'
import { z } from 'zod'
import { answer, checked, found } from '../../http'
import type { Area } from '../../world'
import { esFamilies } from '../families'
import { firstOfMonth, noBenefits, sampleBenefits, type Payment } from './sampleBenefits'

const TAX_RATE = 0.3

const period = z.strictObject({ from_date: z.iso.date(), to_date: z.iso.date() })

/**
 * An accepted payment of 100 with 60 from the allowance gives 60, 40 and tax savings of -30. Any
 * other status counts as nothing spent, so its `fromAllowance` must be 0 or the salary sacrifice
 * turns negative.
 */
function splitOf({ status, amount, fromAllowance }: Payment) {
  const spent = status === 'accepted' ? amount : 0
  return {
    consumedAllowance: fromAllowance,
    consumedSalarySacrifice: spent - fromAllowance,
    taxSavings: -Math.round(spent * TAX_RATE),
  }
}

/**
 * Takes out `fromAllowance`, which the app learns through the allowance route instead.
 */
const toTransaction = ({ fromAllowance: _share, ...transaction }: Payment) => transaction

/** What members have paid under their benefits, and what that leaves of their budgets. */
export const esBenefits: Area = (world) => {
  const { self } = world.state(esFamilies)
  const all = sampleBenefits()
  // A member without sample data gets `noBenefits()`, not an error.
  const own = (c: Context) => all[self(c).user.id] ?? noBenefits()

  // Without a type the reference alone decides. The allowance route insists on one.
  const paymentOf = (c: Context, type: string | undefined) =>
    found(
      own(c).payments.find(
        ({ ref, benefitType }) => ref === c.req.param('ref') && (!type || type === benefitType),
      ),
    )

  world.api
    .get('/users/:userId/transactions', (c) => {
      const { payments } = own(c)
      const { from_date: from, to_date: to } = checked(c.req.query(), period)
      // Dates are compared as text. Cutting `effectiveAt` to its day keeps the last day in: with
      // its time it would sort after `to`.
      const within = payments.filter(
        ({ effectiveAt }) => effectiveAt >= from && effectiveAt.slice(0, 10) <= to,
      )
      return answer(within.map(toTransaction))
    })
    .get('/users/:userId/transaction/:ref', (c) =>
      answer(toTransaction(paymentOf(c, c.req.query('benefit_type')))),
    )
    .get('/users/:userId/transaction/:ref/allowance', (c) =>
      answer(splitOf(paymentOf(c, checked(c.req.query('benefit_type'), z.string().min(1))))),
    )
    .get('/users/:userId/benefits_balances', (c) => {
      const { budgets, payments } = own(c)
      checked(c.req.query('at_date'), z.iso.date())
      const thisMonth = payments.filter(({ effectiveAt }) => effectiveAt >= firstOfMonth(0))
      return answer(
        budgets.map((budget) => {
          // Only this month's payments of the same benefit count; a budget without any gets sums
          // of 0.
          const splits = thisMonth
            .filter(({ benefitType }) => benefitType === budget.benefitType)
            .map(splitOf)
          return {
            ...budget,
            consumedAllowance: splits.reduce((sum, split) => sum + split.consumedAllowance, 0),
            consumedSalarySacrifice: splits.reduce((sum, split) => sum + split.consumedSalarySacrifice, 0),
            resetDate: firstOfMonth(1),
          }
        }),
      )
    })
    .get('/users/:userId/nursery_overview', (c) => answer(own(c).nursery))
    .get('/users/:userId/tax_savings', (c) => {
      self(c)
      return answer([])
    })
}
