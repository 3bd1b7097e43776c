import type { Id } from '@/api-sdk/core'
import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'

/** As much of a refusal as its explanation needs. */
export interface Refusal {
  kivocode?: number
  type?: string
}

// The person being added is in the store.
interface Routes {
  /** A new employee comes from the onboarding, and goes back to its last screen. */
  AddBeneficiary: { isOnboarding: true } | undefined
  /** Names whoever has just been added. */
  AddBeneficiaryHome: { createdBeneficiaryFirstName?: string } | undefined
  AddDependent: undefined
  AddBeneficiaryIdentity: undefined
  AddBeneficiaryChildSSN: undefined
  AddBeneficiaryAttachedParent: undefined
  AddChildBeneficiaryProactiveCareConsent: undefined
  AddBeneficiaryPartnerStartDate: undefined
  AddBeneficiaryChildStartDate: undefined
  AddBeneficiaryPartnerConfirmation: undefined
  AddBeneficiaryChildConfirmation: undefined
  AddBeneficiaryDirectBillingSummary: undefined
  AddBeneficiaryConfirmationPayByCard: undefined
  AddBeneficiaryConfirmationUnifiedPayment: undefined
  AddBeneficiaryDirectBillingSignSepa: undefined
  AddBeneficiaryDirectBillingWaitingHellosign: undefined
  /** Whoever has just been enrolled. */
  AddBeneficiaryInvite: { userId: number; insuranceProfileId: number }
  AddBeneficiarySuccessful: undefined
  AddBeneficiaryError: { apiError?: Refusal } | undefined
  InviteBeneficiaryFromProfile: { insuranceProfileId: Id }
}

const step = (load: LoadScreen) => ({ load, in: 'AddBeneficiary' })
const startDate = step(() => import('./person/StartDateScreen'))
const confirmation = step(() => import('./confirm/ConfirmationScreen'))

export const addBeneficiary: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    AddBeneficiary: () => import('./AddBeneficiaryNavigator'),
    AddBeneficiaryHome: step(() => import('./HomeScreen')),
    AddDependent: step(() => import('./AddDependentScreen')),
    AddBeneficiaryIdentity: step(() => import('./person/IdentityScreen')),
    AddBeneficiaryChildSSN: step(() => import('./person/ChildSsnScreen')),
    AddBeneficiaryAttachedParent: step(() => import('./person/AttachedParentScreen')),
    AddChildBeneficiaryProactiveCareConsent: step(() => import('./person/ProactiveCareConsentScreen')),
    AddBeneficiaryPartnerStartDate: startDate,
    AddBeneficiaryChildStartDate: startDate,
    AddBeneficiaryPartnerConfirmation: confirmation,
    AddBeneficiaryChildConfirmation: confirmation,
    AddBeneficiaryDirectBillingSummary: step(() => import('./confirm/DirectBillingSummaryScreen')),
    AddBeneficiaryConfirmationPayByCard: step(() => import('./confirm/PayByCardScreen')),
    AddBeneficiaryConfirmationUnifiedPayment: step(() => import('./confirm/UnifiedPaymentScreen')),
    AddBeneficiaryDirectBillingSignSepa: step(() => import('./confirm/SignSepaScreen')),
    AddBeneficiaryDirectBillingWaitingHellosign: step(() => import('./confirm/WaitingForSignatureScreen')),
    AddBeneficiaryInvite: step(() => import('./invite/InviteScreen')),
    AddBeneficiarySuccessful: step(() => import('./SuccessfulScreen')),
    AddBeneficiaryError: step(() => import('./RefusalScreen')),
    InviteBeneficiaryFromProfile: {
      load: () => import('./invite/InviteFromProfileScreen'),
      getId: ({ insuranceProfileId }) => String(insuranceProfileId),
    },
  },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
