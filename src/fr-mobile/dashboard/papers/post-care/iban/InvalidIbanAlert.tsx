import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { Alert, Button, Text } from '@/design-system'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { keeperOf, mayEdit } from '../../../../policy/mayEdit'
import { useT, type Open } from '../../../../typed'

export function InvalidIbanAlert({ ibanOwnerUserId, open }: { ibanOwnerUserId: string; open: Open }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId).data
  const owner = family?.find((one) => String(one.userId) === ibanOwnerUserId)
  const whose = String(userId) === ibanOwnerUserId ? 'currentUser' : 'otherUser'
  const openForm = open('UpdateBeneficiarySettlementIban', { ibanOwnerUserId })
  if (!family || !owner) return null

  function press() {
    trackEvent({
      name: 'button_clicked',
      properties: { name: 'beneficiary_settlement_iban_alert', content: 'cta' },
    })
    openForm()
  }

  return (
    <Alert
      variant="warning"
      title={t(`frShared:ctaInvalidIban.alert.${whose}.title`, { firstName: owner.firstName })}
      description={t(`frShared:ctaInvalidIban.alert.${whose}.description`, { firstName: owner.firstName })}
    >
      {mayEdit(owner, family, userId) ? (
        <Button size="sm" onPress={press}>
          {t('frShared:ctaInvalidIban.alert.cta')}
        </Button>
      ) : (
        <Text>
          {t('frShared:ctaInvalidIban.alert.otherAccount', { firstName: keeperOf(owner, family)?.firstName })}
        </Text>
      )}
    </Alert>
  )
}
