import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useInsuranceProfileQuery } from '@/api-sdk/fr/insurance/insuranceProfile'
import { PendingSection } from '@/shared/common-mobile/screens/PendingSection'
import { getSettlementIbanOwnerForChildBeneficiary, isChild } from '../../../../identity/family'
import { isPrimary } from '../../../../policy/enrollment'
import type { Stage } from '../../../../policy/claim/stage'
import { useT } from '../../../../typed'
import { InvalidIbanAlert } from '../../../papers/post-care/iban/InvalidIbanAlert'
import { AlertButton, StatusAlert, type ClaimProps } from './StatusAlert'

const TEXTS = {
  portabilityProof: 'app:outOfPocketMissingJustifications.paragraph.second',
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
export function HeldAlert({ hold, open }: Pick<ClaimProps, 'open'> & { hold: Hold }) {
  const t = useT()
  const profile = useInsuranceProfileQuery(useCurrentUserId()).data
  return (
    <StatusAlert emoji="⏳" title={t(`app:heldClaim.${hold}.title`)} text={t.rich(TEXTS[hold])}>
      {hold === 'portabilityProof' && (
        <AlertButton onPress={open('AniDashboard', undefined, { link: 'ani_dashboard' })}>
          {t('app:outOfPocketMissingJustifications.cta')}
        </AlertButton>
      )}
      {hold === 'unpaidPremiums' && profile && isPrimary(profile) && (
        <AlertButton onPress={open('Payments')}>{t('app:heldClaim.unpaidPremiums.cta')}</AlertButton>
      )}
    </StatusAlert>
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
    <HeldAlert hold="blocked" open={open} />
  )
}
