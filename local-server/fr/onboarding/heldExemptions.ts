import type { Context } from 'hono'
import type { Exemption, ExemptionDocument } from '../../../src/api-sdk/fr/records/company'
import { day, found, refuse } from '../../http'
import { forbidden, type World } from '../../world'
import { period, type Member } from '../member'
import { frMembers } from '../members'

const lasting = (startDate: string, endDate?: string) => ({ ...period(startDate, endDate), startDate })

const newExemption = (id: number, userId: number, fields: Partial<Exemption> = {}): Exemption => ({
  id,
  userId,
  type: 'already_covered_partner',
  ...lasting('2026-01-01'),
  isCancelled: false,
  requiresJustification: true,
  isMissingJustification: true,
  hasJustificationExpired: false,
  willNeedRenewal: false,
  exemptionSignedDocumentId: null,
  currentJustification: null,
  ...fields,
})

const proved = { isMissingJustification: false, exemptionSignedDocumentId: 1 }

const sampleExemptions = () => [
  newExemption(951, 145),
  newExemption(952, 146),
  newExemption(953, 146, { ...proved, ...lasting('2023-01-01'), type: 'already_covered_indiv' }),
  newExemption(954, 135, { type: 'already_covered_other_employer' }),
  newExemption(1147, 147, { ...proved, ...lasting('2023-01-01', day(-30)) }),
]

/** Signed first, then proved. A member's states name the exemptions that are theirs. */
export function frHeldExemptions(world: World) {
  const members = world.state(frMembers)
  const all = sampleExemptions()
  const byId = (id: unknown) => all.find((exemption) => String(exemption.id) === String(id))
  const hugo = members.byId(146)
  if (hugo) hugo.user.currentExemption = byId(953)

  function complete({ capabilities, user }: Member) {
    capabilities.exemptionOnboarding = false
    capabilities.activeExemption = true
    user.exemptionOnboardingStatus = 'completed'
  }

  return {
    all,
    byId,
    isUnsigned: (id: number | undefined) => byId(id)?.exemptionSignedDocumentId === null,

    /** The sender's own, by the id in the path unless given one. */
    mine(c: Context, id: unknown = c.req.param('id')) {
      const { states, user } = members.me(c)
      const ids = [...states.map(({ exemptionId }) => exemptionId), user.currentExemption?.id]
      return ids.some((own) => own !== undefined && String(own) === String(id))
        ? found(byId(id))
        : forbidden()
    },

    waitingFor: ({ capabilities, states }: Member) =>
      capabilities.exemptionOnboarding
        ? states.map(({ exemptionId }) => byId(exemptionId)).find((one) => one?.isMissingJustification)
        : undefined,

    sign(member: Member, exemption: Exemption, documentId: number) {
      exemption.exemptionSignedDocumentId = documentId
      member.user.currentExemption = exemption
      if (exemption.requiresJustification) return
      exemption.isMissingJustification = false
      complete(member)
    },

    prove(member: Member, exemption: Exemption, status: 'pending_validation' | 'validated') {
      if (exemption.exemptionSignedDocumentId === null) refuse(400, 400, 'EXEMPTION_IS_NOT_SIGNED')
      const proof: ExemptionDocument = {
        id: exemption.id + 10_000,
        createdAt: new Date().toISOString(),
        uri: `/exemptions/${exemption.id}/justification`,
        status,
        endDate: null,
        comment: null,
        rejectionReason: null,
        rejectionReasonOtherText: null,
      }
      Object.assign(exemption, { currentJustification: proof, isMissingJustification: false })
      complete(member)
    },
  }
}
