// The insurer's opticians: what glasses and contact lenses have in common.
import { convertObjectKeysToSnakeCase, mutation, query, url, type Id } from '../core'

export const EYEWEAR_ELIGIBILITY_QUERY_KEY = 'EYEWEAR_ELIGIBILITY'

/** Of an order of glasses or lenses, and of each thing in it. */
export const EYEWEAR_ORDER_STATUSES = [
  'unpaid',
  'paid',
  'submitted',
  'confirmed_by_kivo',
  'confirmed_by_optician',
  'shipped',
  'delivered',
  'returned',
  'lost',
  'canceled_by_kivo',
  'canceled_by_optician',
  'canceled_by_user',
] as const
/** A newer server may know others. */
export type OpticalOrderStatus = (typeof EYEWEAR_ORDER_STATUSES)[number] | (string & {})

const ONGOING: OpticalOrderStatus[] = [
  'paid',
  'submitted',
  'confirmed_by_kivo',
  'confirmed_by_optician',
  'shipped',
]
export const isOngoing = (status: OpticalOrderStatus) => ONGOING.includes(status)

export interface OrderDeliveryAddress {
  recipientName: string
  street: string
  /** Directions for the courier. */
  info?: string | null
  postalCode: string
  city: string
  country: string
}

export interface EyewearUserEligibility {
  /** The member may buy glasses and lenses. */
  canAccessStore: boolean
  /** The member may order glasses for adults now. */
  canSubmitOrder?: boolean | null
  /** Why not. */
  problem?: string | null
  /** The day on which a used allowance for glasses renews. */
  forfaitRenewalDate?: string | null
  /** What is left of the allowance for contact lenses, in cents. */
  contactLensesRemainingForfaitAmount?: number | null
}

export const useEyewearUserEligibilityQuery = query(() => ({
  key: [EYEWEAR_ELIGIBILITY_QUERY_KEY],
  get: url<EyewearUserEligibility>`/eyewear/user_eligibility`,
  shape: {
    canAccessStore: 'boolean',
    'canSubmitOrder?': 'boolean',
    'problem?': 'string',
    'forfaitRenewalDate?': 'string',
    'contactLensesRemainingForfaitAmount?': 'number',
  },
}))

/** A remark on what a store offers. `context` names the store. */
export const useEyewearCreateRatingMutation = mutation({
  ifLost: 'unknown',
  send: ({ context, otherFeedback }: { context: string; otherFeedback: string }, { api }) =>
    api.post('/eyewear/ratings', { context, other_feedback: otherFeedback }),
})

/** What a prescription says, as far as it is known. */
export interface PrescriptionContent {
  prescriptionId?: number | string
  /** A day. */
  prescriptionDate?: string
  /** In dioptres. */
  leftEyeSphere?: number
  leftEyeCylinder?: number
  leftEyeAddition?: number
  rightEyeSphere?: number
  rightEyeCylinder?: number
  rightEyeAddition?: number
  /** In degrees. */
  leftEyeCylinderAxis?: number
  rightEyeCylinderAxis?: number
  /** Of contact lenses, in millimetres. */
  leftEyeCurve?: number
  rightEyeCurve?: number
}

export interface PrescriptionProblem {
  /** "beneficiary", "type", "date", "left-sphere"… */
  type: string
  /** The value that can't be made. */
  value?: number | string | null
}

export interface PrescriptionCheck {
  /** Who will wear it. */
  beneficiaryUserId: Id
  /** Of the paper. */
  prescriptionId?: number
  prescriptionContent: PrescriptionContent
}

/** Gives what is wrong with a prescription: nothing, when it can be ordered by. */
export const useCheckPrescriptionContentMutation = mutation({
  ifLost: 'again',
  send: async ({ beneficiaryUserId, prescriptionId, prescriptionContent }: PrescriptionCheck, { api }) =>
    (await api.post<PrescriptionProblem[] | null>('/eyewear/prescriptions/check', {
      beneficiary_user_id: beneficiaryUserId,
      prescription_id: prescriptionId,
      prescription_content: convertObjectKeysToSnakeCase(prescriptionContent),
    })) ?? [],
})
