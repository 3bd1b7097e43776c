import type { Context } from 'hono'
import { z } from 'zod'
import { WRONG_OTP_CODE_ERROR_CODE } from '../../../src/api-sdk/fr/enums/errorCodes'
import { toPdf } from '../../common/paper'
import { fileAnswer } from '../../common/uploads'
import { answer, body, randomToken, refuse } from '../../http'
import { requestSignature } from '../../outside/signatureService'
import { SMS_CODE } from '../../people'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { cardHolders } from './paymentCard'

const TERMS = '/kivo_pay/onboarding/terms_and_conditions'

interface Application {
  isSigned?: boolean
  /** Of the latest code. */
  requestId?: string
  /** Once the phone is verified: how often the status still says "pending". */
  pendingReads?: number
}

const outOfOrder = () => refuse(400, 400, 'AN_EARLIER_STEP_IS_MISSING')

/** The way to a payment card, strictly in order: terms, mandate, phone. */
export const frPaymentCardOnboarding: Area = (world) => {
  const members = world.state(frMembers)
  const holders = world.state(cardHolders)
  const applications = new Map<number, Application>()
  const myId = (c: Context) => members.me(c).user.id
  const mine = (c: Context) => applications.get(myId(c)) ?? outOfOrder()

  function statusOf(userId: number) {
    const application = applications.get(userId)
    if (holders.has(userId)) return 'active'
    if (application?.pendingReads === undefined) return 'none'
    if (application.pendingReads-- > 0) return 'pending'
    holders.set(userId, [])
    return 'active'
  }

  world.api
    .get('/kivo_pay/onboarding/status', (c) => answer({ kivoPayProfileStatus: statusOf(myId(c)) }))
    .get(TERMS, (c) => {
      members.me(c)
      return answer({ url: `${TERMS}/document` })
    })
    .get(`${TERMS}/document`, async (c) => {
      members.me(c)
      const pdf = await toPdf({
        kind: 'terms',
        title: 'Conditions de la carte de paiement',
        issuer: ['Kivo'],
        facts: [],
        rows: [
          ['La carte sert uniquement aux dépenses de santé.'],
          ['Kivo règle la part couverte par votre contrat.'],
          ['Le reste est prélevé une fois par mois sur votre compte.'],
        ],
      })
      return fileAnswer(pdf, 'application/pdf')
    })
    .post(`${TERMS}/accept`, (c) => {
      if (!applications.has(myId(c))) applications.set(myId(c), {})
      return answer({})
    })
    .post('/kivo_pay/onboarding/sepa_mandate_signature', async (c) => {
      const application = mine(c)
      await body(c, z.strictObject({ hellosign_client: z.string().min(1) }))
      const onSigned = () => (application.isSigned = true)
      return answer(
        requestSignature(world, { owner: myId(c), title: 'Mandat de prélèvement SEPA', onSigned }),
      )
    })
    .post('/kivo_pay/onboarding/phone_number_verification', async (c) => {
      const application = mine(c)
      if (!application.isSigned) outOfOrder()
      await body(c, z.strictObject({ phone_number: z.e164() }))
      application.requestId = randomToken()
      return answer({ requestId: application.requestId })
    })
    .post('/kivo_pay/onboarding/phone_number_validation', async (c) => {
      const application = mine(c)
      const given = await body(c, z.strictObject({ request_id: z.string(), code: z.string() }))
      if (given.request_id !== application.requestId || given.code !== SMS_CODE)
        refuse(400, WRONG_OTP_CODE_ERROR_CODE, 'WRONG_OTP_CODE')
      application.requestId = undefined
      application.pendingReads = 2
      return answer({})
    })
}
