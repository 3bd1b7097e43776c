// The fields that the store keeps of each record, and their values when the server sends none.
import { blank } from './kit'

/**
 * Spread into the policy, the contract and the beneficiary's enrollment, so that these four flags
 * read false, not null, when the server omits them or sends null.
 */
const notStarted = { isActive: false, isEnded: false, isCancelled: false, isStarted: false }

/**
 * These names are both the state before a sync and the list of what a sync reads.
 * `formatResourceFromBackend` walks them, so `firstName` takes `first_name`, and a sent key that
 * is not named here is dropped. `createdAt` ends up as a number of seconds, because `readUser`
 * overrides it.
 */
export const defaultUser = {
  ...blank(`id firstName lastName normalizedFirstName normalizedFullName normalizedLastName guessGender
    birthDate email proEmail proUserIdForIntercom accountantEmail beneficiaryInviteEmail companyId createdAt
    beneficiaryOnboardingStatus employeeOnboardingStatus exemptionOnboardingStatus freelancerOnboardingStatus
    didStartCompanyOnboarding firstMobileAppLoginOn viewedTermsAt hasOpenedDoctorTab
    hasOpenedMobileProactiveCareConsentSettings hasConsentedSsnForTelemedicinePartnership
    hasDismissedOverlappingNotif hasDismissedMobileAppNotif hasGivenConsentForClinicAt
    isNewClinicConsentRequired hasGivenConsentForProactiveCare hasGivenConsentForProactiveCareForChildren
    hasRequestedAccessToMedicalConversation openedNewbornOnboardingAt viewedNewbornOnboardingAt
    individualReferralReward isIndividual internalizedPrevoyanceEmploymentIds overrideCanAddBeneficiaries
    referralLink segmentName settlementIbanChanges showMobileProfileTabNotificationDot showAttributionSurvey
    doctorPictureUri tpCardIdentifier kivoCareUrl`),
  isDoneAddingBeneficiaries: false,
  blockReimbursements: false,
}

export const defaultAddress = blank('id street name postalCode city country')

/**
 * The last two names are in snake_case and stay so in the state, so code that reads or merges them
 * must use that spelling.
 */
export const defaultInsuranceProfile = blank(`id ssn ntt birthRank currentAttestationId
  currentAttestationCreatedAt teletransmissionUserRequestStopOn teletransmissionStartOn
  teletransmissionRetryOn teletransmissionHistory currentEnrollmentType lastEnrollmentType tpRightsReferentSsn
  tpRightsStatusToDisplay tpRightsStartDate surcomplementaireStatusToDisplay surcomplementaireDateToDisplay
  last_invalidate_cache_queued last_invalidate_cache_done`)

/**
 * Read for the `tpCard` slice and for the chosen relative's card. `{ card_id: 'C-1' }` gives
 * `cardId: 'C-1'` and seven nulls.
 */
export const defaultTpCard = blank('id cardId startDate endDate status lastStatusUpdate sentAt shippedAt')

/**
 * The policy slice starts from an empty record, so `nChildren` is undefined before a sync, and 0
 * after one that lacks it.
 */
export const defaultPolicy = {
  ...blank(`id contractId contractType startDate endDate terminationType companyDisplayName tpCardIdentifier
    kivocareUrl tpCardValidityDates tpProviderIsAlmerys tpCardCoverages aniStartOn maxAniEndOn
    aniJustificationRequirement aniEmploymentDurationJustificationRequirement aniAcceptPartialJustification
    aniAcceptPartialJustificationUntil blockReimbursementsFrom blockReimbursementsReason`),
  ...notStarted,
  hasPartner: false,
  nChildren: 0,
  invitedAsAni: false,
  primaryIsOnAlsaceMoselleRegime: false,
  hasOption: false,
}

/**
 * `dsnStatus` is a record here, so the server's is read field by field: a lone
 * `last_received_month` gives that month and three nulls. Without one, the contract gets this very
 * object, not a copy, so it must not be changed in place. A nested object under a null default is
 * instead kept whole, with the server's own keys.
 */
export const defaultContract = {
  ...blank(`id contracteeType status issuedDate startDate endDate numberInsured numberPolicies totalCost
    companyCost priceRules alsaceMosellePriceRules hasAgeBrackets hasCadres hasNonCadres participation
    coverChildren coverPartner disabledDue currentSignedDocumentId currentPlanId currentParticipation
    currentCoverChildren currentCoverPartner currentDisabledDue currentBundleVersion currentAmendment
    deferPaymentStartDate deferPaymentEndDate debitsSuspensionDate miseEnDemeureDate benefitsSuspensionDate
    hasUnpaidInvoices isSwitchingAndOverlappingCache paymentMethod forceNextAmendmentOn tnsSiret
    dsnInitialConfigurationAcknowledgeDate dsnInitialConfigurationAcknowledgeUserFullname
    dsnRenewalAcknowledgeDate dsnRenewalAcknowledgeUserFullname dsnErroredAcknowledgeDate
    dsnErroredAcknowledgeUserFullname`),
  ...notStarted,
  hasAlsaceMoselle: false,
  dsnStatus: blank('isWorking lastReceivedMonth lastErroredMonth firstMonthOfLatestConsecutiveMonths'),
}

/**
 * Also the base of the `plans` table in normalized.ts, where null counts differently: a sync turns
 * a null `number_of_options` into 0, while the table's merge lets the null through.
 */
export const defaultPlan = {
  ...blank(`id bundleVersion product category nthChildrenFree type minPrice maxEnrollmentAge hasAgeBrackets
    hasAssistance hasAlsaceMoselle startDate contents visibility description isIsoleFamillePricing`),
  name: '',
  shortName: '',
  displayName: '',
  fullDisplayName: '',
  emojiCode: '',
  segment: '',
  hasSurco: false,
  hasMadelin: false,
  numberOfOptions: 0,
}

/**
 * A missing price stays null, distinct from a sent 0, which is kept because the fallback replaces
 * null and undefined alone.
 */
export const defaultPriceRule = blank(`id minAge maxAge primaryPrice primaryPriceSurco partnerPrice
  partnerPriceSurco childPrice childPriceSurco`)

/**
 * `address` is not named here and would be dropped, so `readInsurer` adds it separately.
 */
export const defaultInsuranceCompany = blank('id legacyContractsCount name')
export const defaultInsuranceCompanyAddress = blank('name street postalCode city')

/**
 * A sync that lacks a field puts it back to these values, whatever an earlier sync gave, so the
 * company must be sent whole.
 */
export const defaultCompany = {
  ...blank(`id name displayName adminDisplayName siren nic ape payfitDesired payfitActivated dayToSendPayInfo
    nEmployees onboardingStatus planRoleName defaultPrevoyancePlan customParticipationChoice
    employeeInviteCodeToken hubspotUrl insightsPlatformVersion insightsPlatformEnabled
    shouldCompleteOnboardingV2 account isPreOnboardable`),
  isCadres: false,
  isNonCadres: false,
}

/**
 * An event sent without a label or an emoji takes these two, so it still has something to show.
 */
export const defaultCareEvent = {
  ...blank(`id careEventDisplayId insuranceProfileId healthProfessionalId careDate processingDate
    estimatedPaymentDate estimatedSecuPaymentDate status publicStatus detailedStatusInfo isFullyReimbursedByTp
    isFullyInParcoursDeSoins reimbursementIds reimbursementDetails outOfPocket relatedInsuranceDocumentIds
    totalAmountPaidByKivo totalSpentAmount totalCoveredAmount totalReimbursedBySecu
    totalReimbursedBySecuThroughTp totalReimbursedByKivo totalReimbursedByKivoThroughTp
    totalReimbursedByOtherInsurer totalReimbursedToUser`),
  label: 'Autre',
  emoji: '🍀',
}

/**
 * The null of `careEvents` does not outlast a sync: `readDocument` puts a list there, empty if
 * none came.
 */
export const defaultDocument = {
  ...blank(`id policyScopedId type displayableType status isTerminal contentType createdAt firstName publicUri
    quoteInfoItems beneficiariesInsuranceProfileIds rejectionReason careEvents canDelete`),
  thumbnailKeys: blank('large1600 medium720 small240'),
}

/** A beneficiary's fields, by the record that the server keeps them on. */
export const defaultBeneficiary = {
  enrollment: {
    ...blank('id type insuranceProfileId createdAt startDate endDate terminationType currentSettlementIban'),
    ...notStarted,
    isOnAlsaceMoselleRegime: false,
  },
  profile: {
    ...blank(`ssn ntt currentAttestationId tpRightsReferentSsn internalisedTeletransmissionStatusesBySsn
      surcomplementaireStatusToDisplay latestTpCard hasOptedOutPhysicalTpCardOn`),
    referentSsns: [],
    canRequestPhysicalTpCard: false,
  },
  user: blank('firstName lastName birthDate email companyId beneficiaryInviteEmail guessGender'),
}
