import type { Context } from 'hono'
import { z } from 'zod'
import { KIVO_CARD_AMC_CODE, KIVO_CARD_CSR_CODE } from '../../../src/api-sdk/fr/enums/almerys'
import { fileAnswer } from '../../common/uploads'
import { answer, body, found } from '../../http'
import { forbidden, type Area } from '../../world'
import { frMembers } from '../members'
import { datamatrix } from './datamatrix'
import { squarePng } from './png'

/** The card on the phone. `GET /local/fr/sent-cards` lists where cards were mailed. */
export const frInsuranceCard: Area = (world) => {
  const members = world.state(frMembers)
  const sent: { userId: number; email: string }[] = []

  function coveredUser(c: Context) {
    const { user, profile } = members.self(c)
    const policy = profile?.currentPolicy
    return policy && !policy.isEnded && !policy.isCancelled ? user : forbidden()
  }

  world.api
    .get('/users/:userId/datamatrix', (c) => {
      const clientNumber = found(members.self(c).user.tpCardIdentifier)
      const codes = `AMC#1#${KIVO_CARD_AMC_CODE}#${clientNumber}#${KIVO_CARD_CSR_CODE}`
      return fileAnswer(squarePng(datamatrix(codes)), 'image/png')
    })
    // A wallet takes only a pass that is packed and signed with the insurer's certificate, which isn't here.
    .get('/users/:userId/tp-card/wallet_pass', (c) => {
      const pass = {
        formatVersion: 1,
        organizationName: 'Kivo',
        serialNumber: coveredUser(c).tpCardIdentifier,
      }
      return fileAnswer(JSON.stringify(pass), 'application/vnd.apple.pkpass')
    })
    .post('/users/:userId/tp-card/send_email', async (c) => {
      const userId = coveredUser(c).id
      sent.push({ userId, ...(await body(c, z.strictObject({ email: z.email() }))) })
      return answer({})
    })

  world.local.get('/fr/sent-cards', (c) => c.json(sent))
}
