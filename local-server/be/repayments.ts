import { z } from 'zod'
import { answer, body, refuse } from '../http'
import { CardAccount, createIntent } from '../outside/cardService'
import { forbidden, type Area } from '../world'
import { beFamilies } from './families'

/** The card service takes no payment of 50 cents or less. */
const repayment = z.strictObject({ amount: z.int().gt(50) })

/** Paying back what the insurer has paid too much. */
export const beRepayments: Area = (world) => {
  const families = world.state(beFamilies)

  world.api.post('/users/:userId/create_overpayment_payment_intent', async (c) => {
    const payer = families.me(c)
    const debtor = families.familyUser(c)
    const answersForThem = payer.type === 'primary' && families.seenBy(payer).includes(debtor)
    if (debtor !== payer && !answersForThem) forbidden()

    const { amount } = await body(c, repayment)
    const isOwed = () => amount <= -debtor.balance.balanceInCents
    if (!isOwed()) refuse(400, 400, 'AMOUNT_ABOVE_DEBT')
    return answer(
      createIntent(world, {
        account: CardAccount.claims,
        owner: payer.user.id,
        amount,
        // Another intent for the same debt may have been paid meanwhile.
        canBePaid: isOwed,
        onPaid: () => void (debtor.balance.balanceInCents += amount),
      }),
    )
  })
}
