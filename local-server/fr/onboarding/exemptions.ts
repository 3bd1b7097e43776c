import { z } from 'zod'
import { answer, body, refuse } from '../../http'
import { requestSignature } from '../../outside/signatureService'
import type { Area } from '../../world'
import { frMembers } from '../members'
import { frHeldExemptions } from './heldExemptions'

const signing = z.strictObject({ exemption_id: z.int(), hellosign_client: z.string().min(1) })

/** Exemptions: read, signed, and proved by us for whom we cover. The proofs that members send arrive in documents/. */
export const frExemptions: Area = (world) => {
  const { api, local } = world
  const members = world.state(frMembers)
  const exemptions = world.state(frHeldExemptions)

  api.get('/exemptions/:id', (c) => answer(exemptions.mine(c)))

  api.post('/exemption_signed_documents', async (c) => {
    const member = members.me(c)
    const exemption = exemptions.mine(c, (await body(c, signing)).exemption_id)
    const signature = requestSignature(world, {
      owner: member.user.id,
      title: 'Demande de dispense',
      onSigned: () => exemptions.sign(member, exemption, signature.id),
    })
    return answer(signature)
  })

  api.post('/exemptions/:id/generate_justification', (c) => {
    const member = members.me(c)
    const exemption = exemptions.mine(c)
    if (!member.profile?.currentPolicy?.isActive) refuse(400, 400, 'NOT_COVERED_BY_US')
    exemptions.prove(member, exemption, 'validated')
    return answer({})
  })

  local.get('/fr/exemptions', (c) => c.json(exemptions.all))
}
