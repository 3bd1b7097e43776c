import { isSameId, useCurrentUserId, type Id } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { BottomSheet, Button } from '@/design-system'
import { useFrNavigation, useT } from '../../typed'

/** Opens once the family's list holds the newcomer. */
export function AddBeneficiarySuccessfulModal({
  insuranceProfileId,
  onClose,
}: {
  insuranceProfileId?: Id
  onClose(): void
}) {
  const t = useT()
  const navigation = useFrNavigation()
  const family = useBeneficiariesQuery(useCurrentUserId()).data
  const person = family?.find(
    (one) => insuranceProfileId && isSameId(one.insuranceProfileId, insuranceProfileId),
  )
  if (!person?.startDate) return null

  function openProfile(id: Id) {
    onClose()
    navigation.navigate('BeneficiaryProfile', { insuranceProfileId: id })
  }

  const { firstName, startDate } = person
  return (
    <BottomSheet.Modal
      visible
      emojis={['🎉']}
      title={t('app:addBeneficiarySuccessfulModal.title', { firstName, startDate })}
      onClose={onClose}
    >
      <BottomSheet.Actions>
        <Button onPress={() => openProfile(person.insuranceProfileId)}>
          {t('app:addBeneficiarySuccessfulModal.seeProfile')}
        </Button>
        <Button variant="secondary" onPress={onClose}>
          {t('app:cta.close')}
        </Button>
      </BottomSheet.Actions>
    </BottomSheet.Modal>
  )
}
