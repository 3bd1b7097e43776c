import type { Context } from 'hono'
import { z } from 'zod'
import { body, found, randomToken, refuse } from '../http'
import { bankPage } from '../pages/bankPage'
import type { Area, World } from '../world'

/** The insurer's accounts, by the publishable keys of a build that sets none. */
export const CardAccount = {
  booking: 'pk_test_local_booking',
  claims: 'pk_test_local_claims',
  health: 'pk_test_local_health',
  optics: 'pk_test_local_optics',
} as const
export type CardAccount = (typeof CardAccount)[keyof typeof CardAccount]

interface Order {
  account: CardAccount
  /** The member's id. */
  owner: number
  /** In cents. Without it the intent only saves a card. */
  amount?: number
  /** What it pays. While the bank thinks about one payment, the insurer takes no second for the same. */
  debt?: string
  /** Asked at the moment of paying: false refuses the payment, as for a debt that is gone meanwhile. */
  canBePaid?(): boolean
  /** How an area learns of the payment. It is called once. */
  onPaid?(): void
}

export interface Intent extends Order {
  id: string
  secret: string
  /** "processing": the bank takes its time, until `POST /local/payments/:id/decide` makes it decide. */
  status: 'open' | 'at_bank' | 'processing' | 'refused' | 'paid' | 'refunded'
  /** The payment has bought what it was for. */
  isUsed: boolean
  returnURL?: string
}

const allIntents = (): Intent[] => []
/** `POST /local/payments/slow` makes the bank take its time over each payment that is confirmed from then on. */
const bankDesk = () => ({ isSlow: false })

/** What an area answers to the app. Without an amount, the secret is that of a setup intent. */
export function createIntent(world: World, order: Order) {
  const { debt } = order
  if (debt && world.state(allIntents).some((one) => one.debt === debt && one.status === 'processing'))
    refuse(409, 409, 'PAYMENT_UNDER_WAY')
  const id = `${order.amount ? 'pi' : 'seti'}_${randomToken()}`
  const secret = `${id}_secret_${randomToken()}`
  world.state(allIntents).push({ ...order, id, secret, status: 'open', isUsed: false })
  return {
    id,
    customerId: `cus_${order.owner}`,
    customerEphemeralKeySecret: `ek_test_${randomToken()}`,
    [order.amount ? 'paymentIntentClientSecret' : 'setupIntentClientSecret']: secret,
  }
}

/** Marks a payment as used. Answers 402 unless it is this member's, of this amount, paid and unused. */
export function spendPayment(
  world: World,
  id: string | null | undefined,
  { account, owner, amount }: Pick<Order, 'account' | 'owner' | 'amount'>,
) {
  const intent = world.state(allIntents).find((candidate) => candidate.id === id)
  const fits = intent?.account === account && intent.owner === owner && intent.amount === amount
  if (!fits || intent.status !== 'paid' || intent.isUsed) return refuse(402, 402, 'PAYMENT_REQUIRED')
  intent.isUsed = true
}

export function refundPayment(world: World, id: string) {
  found(world.state(allIntents).find((intent) => intent.id === id)).status = 'refunded'
}

const isClosed = ({ status }: Intent) => ['processing', 'paid', 'refunded'].includes(status)

function settle(intent: Intent, isAccepted: boolean) {
  intent.status = isAccepted && (intent.canBePaid?.() ?? true) ? 'paid' : 'refused'
  if (intent.status === 'paid') intent.onPaid?.()
}

function returnLink({ id, secret, amount, status, returnURL }: Intent) {
  const kind = amount ? 'payment_intent' : 'setup_intent'
  const redirect_status = status === 'paid' ? 'succeeded' : 'failed'
  return `${returnURL}?${new URLSearchParams({ [kind]: id, [`${kind}_client_secret`]: secret, redirect_status })}`
}

const access = z.strictObject({ key: z.string(), secret: z.string() })
const confirmation = access.extend({
  method: z.enum(['card', 'declinedCard', 'secureCard', 'bancontact']),
  returnURL: z.string().optional(),
})

/** The card service and the member's bank. `GET /local/payments` lists the intents. */
export const cardService: Area = (world) => {
  const intents = world.state(allIntents)
  const desk = world.state(bankDesk)
  const decide = (intent: Intent, isAccepted: boolean) => {
    if (desk.isSlow && isAccepted) intent.status = 'processing'
    else settle(intent, isAccepted)
  }
  // An account knows nothing of another's intents.
  const opened = ({ key, secret }: z.infer<typeof access>) =>
    found(intents.find((intent) => intent.account === key && intent.secret === secret))
  const atBank = (c: Context) =>
    found(intents.find(({ id, returnURL }) => id === c.req.param('id') && returnURL))
  const shown = ({ id, amount, status }: Intent) => ({
    id,
    amount,
    currency: 'eur',
    status,
    bankPage: status === 'at_bank' ? `/outside/bank/${id}` : undefined,
  })

  world.outside
    .post('/cards/read', async (c) => c.json(shown(opened(await body(c, access)))))
    .post('/cards/confirm', async (c) => {
      const { method, returnURL, ...asked } = await body(c, confirmation)
      const intent = opened(asked)
      if (isClosed(intent)) refuse(400, 400, 'ALREADY_CONFIRMED')
      if (method === 'card' || method === 'declinedCard') decide(intent, method === 'card')
      else
        Object.assign(intent, {
          status: 'at_bank',
          returnURL: returnURL ?? refuse(400, 400, 'NO_RETURN_URL'),
        })
      return c.json(shown(intent))
    })
    .get('/bank/:id', (c) => c.html(bankPage(atBank(c), c.req.query('inApp') !== undefined)))
    .post('/bank/:id/:decision{pay|refuse}', (c) => {
      const intent = atBank(c)
      // A second press, or a page that was left open, changes nothing.
      if (intent.status === 'at_bank') decide(intent, c.req.param('decision') === 'pay')
      return c.json({ link: returnLink(intent) })
    })

  world.local
    .get('/payments', (c) => c.json(intents))
    .post('/payments/slow', async (c) => {
      Object.assign(desk, await body(c, z.strictObject({ isSlow: z.boolean() })))
      return c.json(desk)
    })
    .post('/payments/:id/decide', async (c) => {
      const intent = found(
        intents.find(({ id, status }) => id === c.req.param('id') && status === 'processing'),
      )
      settle(intent, (await body(c, z.strictObject({ isAccepted: z.boolean() }))).isAccepted)
      return c.json(intent)
    })
}
