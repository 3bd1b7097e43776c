/*
 * Holds the exemptions and their proofs, and keeps each step in line with the member it belongs
 * to. An exemption is opened unsigned, then signed, then proved; proving before signing is
 * refused. Finishing a step also updates the owner's capabilities and onboarding status, so
 * callers should go through these methods instead of setting the fields. Ownership isn't read from
 * the userId of the record but from what the member's own states and current exemption name.
 */
import type { Context } from 'hono'
import type { Exemption, ExemptionDocument } from '../../../src/api-sdk/fr/records/company'
import { StoredFile, type Content } from '../../common/storedFile'
import { day, found, refuse } from '../../http'
import { forbidden, type World } from '../../world'
import { frAdministration } from '../company/administration'
import { period, type Member } from '../member'
import { frMembers } from '../members'

const lasting = (startDate: string, endDate?: string) => ({ ...period(startDate, endDate), startDate })

/**
 * The defaults describe an exemption at its very start, unsigned and without proof. The given
 * fields are spread last and win.
 */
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

/**
 * Both fields go together: a proof is accepted only after a signature, so a proved sample needs a
 * signed document id as well.
 */
const proved = { isMissingJustification: false, exemptionSignedDocumentId: 1 }

const sampleExemptions = () => [
  newExemption(951, 145),
  newExemption(952, 146),
  newExemption(953, 146, { ...proved, ...lasting('2023-01-01'), type: 'already_covered_indiv' }),
  newExemption(954, 135, { type: 'already_covered_other_employer' }),
  newExemption(1147, 147, { ...proved, ...lasting('2023-01-01', day(-30)) }),
]

interface Proof {
  exemption: Exemption
  document: ExemptionDocument
  /** None when only the address of a file elsewhere is known. */
  file: StoredFile | undefined
}

/**
 * Ids are compared as text because those from a path are strings: '951' matches 951. Undefined
 * ones are skipped first, otherwise a state without an exemption would match a missing id.
 */
const holds = ({ states, user }: Member, id: unknown) =>
  [...states.map(({ exemptionId }) => exemptionId), user.currentExemption?.id].some(
    (own) => own !== undefined && String(own) === String(id),
  )

/** Signed first, then proved. A member's states name the exemptions that are theirs. */
export function frHeldExemptions(world: World) {
  const members = world.state(frMembers)
  const { administered } = world.state(frAdministration)
  const all = sampleExemptions()
  const proofs: Proof[] = []
  const byId = (id: unknown) => all.find((exemption) => String(exemption.id) === String(id))
  // This member has two samples, 952 still to be signed and 953 already proved. The proved one is
  // made the current exemption.
  const hugo = members.byId(146)
  if (hugo) hugo.user.currentExemption = byId(953)

  const ownerOf = ({ id }: Exemption) => found(members.all.find((member) => holds(member, id)))

  // The end of the onboarding, reached from sign when no justification is required and from prove
  // otherwise.
  function complete({ capabilities, user }: Member) {
    capabilities.exemptionOnboarding = false
    capabilities.activeExemption = true
    user.exemptionOnboardingStatus = 'completed'
  }

  return {
    all,
    proofs,
    ownerOf,
    // An unknown id gives undefined, which isn't null, and so doesn't count as unsigned.
    isUnsigned: (id: number | undefined) => byId(id)?.exemptionSignedDocumentId === null,

    /** The sender's own, by the id in the path unless given one. */
    mine: (c: Context, id: unknown = c.req.param('id')) =>
      holds(members.me(c), id) ? found(byId(id)) : forbidden(),

    /** The sender's own, or that of somebody whose company the sender runs. */
    seen(c: Context, id: unknown = c.req.param('id')) {
      const exemption = byId(id) ?? forbidden()
      // Somebody else's exemption is shown only if administered accepts the sender for the owner's
      // company; its result isn't used, so it has to throw to refuse.
      if (!holds(members.me(c), exemption.id)) administered(c, ownerOf(exemption).employer?.company.id)
      return exemption
    },

    open(member: Member) {
      // Ids follow the length of the list: with the five samples the first new one is 1205.
      // Removing entries would make ids repeat.
      const exemption = newExemption(1200 + all.length, member.user.id, lasting(day()))
      all.push(exemption)
      return exemption
    },

    // The first exemption named by the states that still lacks its proof, and only while the
    // onboarding is running.
    waitingFor: ({ capabilities, states }: Member) =>
      capabilities.exemptionOnboarding
        ? states.map(({ exemptionId }) => byId(exemptionId)).find((one) => one?.isMissingJustification)
        : undefined,

    sign(member: Member, exemption: Exemption, documentId: number) {
      exemption.exemptionSignedDocumentId = documentId
      member.user.currentExemption = exemption
      // With a justification still due, the signature alone leaves the onboarding open until prove
      // is called.
      if (exemption.requiresJustification) return
      exemption.isMissingJustification = false
      complete(member)
    },

    restart({ capabilities, user }: Member, exemption: Exemption) {
      // Proof is asked for again only where the exemption requires one.
      const isMissingJustification = exemption.requiresJustification
      Object.assign(exemption, { exemptionSignedDocumentId: null, isMissingJustification })
      Object.assign(capabilities, { exemptionOnboarding: true, activeExemption: false })
      user.exemptionOnboardingStatus = null
    },

    prove(exemption: Exemption, content: Content | undefined, fields: Partial<ExemptionDocument>) {
      if (exemption.exemptionSignedDocumentId === null) refuse(400, 400, 'EXEMPTION_IS_NOT_SIGNED')
      // Numbered by position, from 11000 on, so proofs must stay in the list.
      const id = 11_000 + proofs.length
      const document: ExemptionDocument = {
        id,
        createdAt: new Date().toISOString(),
        uri: `/exemption_justifications/view/${id}`,
        status: 'pending_validation',
        endDate: null,
        comment: null,
        rejectionReason: null,
        rejectionReasonOtherText: null,
        ...fields,
      }
      proofs.push({ exemption, document, file: content && new StoredFile(content) })
      Object.assign(exemption, { currentJustification: document, isMissingJustification: false })
      // The owner is looked up from the exemption, since a caller hands over no member.
      complete(ownerOf(exemption))
    },
  }
}
