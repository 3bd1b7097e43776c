import { useCurrentUserId } from '@/api-sdk/core'
import { ContractType } from '@/api-sdk/fr/enums/contracts'
import { useDirectBillingSettingsQuery } from '@/api-sdk/fr/individual/directBilling'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import type { Policy } from '@/api-sdk/fr/records/policy'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { getSettlementIbanOwnerForChildBeneficiary, isChild } from '../../../../identity/family'
import { isBeneficiary, isPrimary } from '../../../../policy/enrollment'
import type { Stage } from '../../../../policy/claim/stage'
import { useT } from '../../../../typed'
import { InvalidIbanAlert } from '../../../papers/post-care/iban/InvalidIbanAlert'
import { AlertButton, StatusAlert, type ClaimProps } from './StatusAlert'

const TEXTS = {
  portabilityProof: 'app:heldClaim.portabilityProof.text',
  portabilityCheck: 'app:heldClaim.portabilityCheck.text',
  portabilityStart: 'app:coverageEndedHelpScreen.ani.aniEntry',
  unpaidPremiums: 'app:heldClaim.unpaidPremiums.text',
  suspended: 'app:heldClaim.suspended.text',
  blocked: 'app:heldClaim.blocked.text',
  careToCome: 'app:heldClaim.careToCome.text',
  hospital: 'app:heldClaim.hospital.text',
  checkedPayment: 'app:heldClaim.checkedPayment.text',
} as const satisfies Partial<Record<Stage, string>>
type Hold = keyof typeof TEXTS

/** Says what holds Kivo's share back and, where the member can help it, leads there. */
export function HeldAlert({ hold, careEvent, open }: ClaimProps & { hold: Hold }) {
  const t = useT()
  const profile = useInsuranceProfileQuery(useCurrentUserId()).data
  // A relative finds no premium among their payments.
  const isHoldersDebt = hold === 'unpaidPremiums' && profile && isBeneficiary(profile)
  return (
    <StatusAlert
      emoji="⏳"
      title={t(`app:heldClaim.${hold}.title`)}
      text={t.rich(isHoldersDebt ? 'app:heldClaim.unpaidPremiums.relative' : TEXTS[hold])}
    >
      {hold === 'portabilityProof' && (
        <AlertButton onPress={open('AniDashboard', undefined, { link: 'ani_dashboard' })}>
          {t('app:outOfPocketMissingJustifications.cta')}
        </AlertButton>
      )}
      {hold === 'unpaidPremiums' && profile && isPrimary(profile) && (
        <DebtButton careEvent={careEvent} policy={profile.currentPolicy} open={open} />
      )}
    </StatusAlert>
  )
}

/**
 * Leads to all that is owed on the contract that holds the claim back. In the list of payments, the member would first have
 * to find the one that has failed.
 */
function DebtButton({ careEvent, policy: present, open }: ClaimProps & { policy?: Policy | null }) {
  const t = useT()
  // Only the list of payments has the premiums of another contract, a former one or one beside a company's cover.
  const policy = careEvent.careDate.slice(0, 10) >= (present?.startDate ?? '') ? present : undefined
  // The household's own contract, or the one by which an employee pays for their family.
  const isOwn = careEvent.publicStatus === 'benefits_suspended_for_contract'
  const settings = useDirectBillingSettingsQuery(isOwn ? undefined : policy?.id)
  if (settings.isLoading) return null

  const ownContractId = policy?.contractType === 'individual' ? policy.contractId : undefined
  const contractId = isOwn ? ownContractId : settings.data?.directBillingContract?.id
  const contractType = isOwn ? ContractType.Health : ContractType.PolicyDirectBilling
  return (
    <AlertButton
      onPress={contractId ? open('BillingRecovery', { contractId, contractType }) : open('Payments')}
    >
      {t('app:heldClaim.unpaidPremiums.cta')}
    </AlertButton>
  )
}

/**
 * A child without an account is paid on the holder's. Any other child has one on file, also if it is a parent's: a new
 * account of that parent, who may have left, wouldn't change it.
 */
export function MissingIbanAlert({ careEvent, open }: ClaimProps) {
  const household = useBeneficiariesQuery(useCurrentUserId())
  if (!household.data) return <PendingSection queries={[household]} />
  const patient = household.data.find((one) => one.insuranceProfileId === careEvent.insuranceProfileId)
  const owner =
    patient && isChild(patient) && !patient.currentSettlementIban
      ? getSettlementIbanOwnerForChildBeneficiary(patient, household.data)
      : patient
  return owner ? (
    <InvalidIbanAlert ibanOwnerUserId={String(owner.userId)} open={open} />
  ) : (
    <HeldAlert hold="blocked" careEvent={careEvent} open={open} />
  )
}
