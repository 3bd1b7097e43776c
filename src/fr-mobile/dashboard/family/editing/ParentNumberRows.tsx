import { useUpdateInsuranceProfileMutation } from '@/api-sdk/fr/insurance/insuranceProfile'
import { useSendGuard } from '@/foundation/useSendGuard'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { InfoRow } from '@/shared/common-mobile/personal-info/InfoRow'
import { getErrorMessage } from '../../../identity/apiErrors'
import { getNonEndedNorCancelledBeneficiaries, isChild, isUnattached } from '../../../identity/family'
import { useT } from '../../../typed'
import type { PersonProps } from '../WithPerson'

/** For a child who is covered under no number: a row for each parent who has one. */
export function ParentNumberRows({ person, family }: PersonProps) {
  const t = useT()
  const { guard } = useSendGuard()
  const { mutateAsync: updateProfile } = useUpdateInsuranceProfileMutation()
  if (!isUnattached(person)) return null

  const { insuranceProfileId } = person
  const attachTo = (ssn: string) =>
    updateProfile({ insuranceProfileId, data: { referentSsns: [ssn] } }).catch((error) =>
      tellFailure(error, getErrorMessage(error, t)),
    )
  return getNonEndedNorCancelledBeneficiaries(family).map(({ id, ssn, firstName, ...parent }) =>
    ssn && !isChild(parent) ? (
      <InfoRow
        key={id}
        label={`${t('app:beneficiaryProfileScreen.body.info.referentSsn')} (${firstName})`}
        value={t('app:updateBeneficiaryProfileScreen.body.missing')}
        editLabel={t('app:updateBeneficiaryProfileScreen.body.add')}
        onPressEdit={() => void guard(() => attachTo(ssn))}
      />
    ) : null,
  )
}
