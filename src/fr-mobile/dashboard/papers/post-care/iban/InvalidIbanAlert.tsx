/*
 * Warns that the owner of a settlement IBAN has to give one, and offers what the reader can do
 * about it. The household decides both the wording and the way out: a button to the form for those
 * who may edit, otherwise the name of somebody to ask, or a link to write to us. Nothing shows
 * until the household is loaded and the owner is found in it.
 */
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { Alert, Button, Text } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { keeperOf, mayEdit, nameToAsk } from '../../../../policy/mayEdit'
import { useT, type Open } from '../../../../typed'
import { useContactUs } from '../../../help/support-chat/useContactUs'

export function InvalidIbanAlert({ ibanOwnerUserId, open }: { ibanOwnerUserId: string; open: Open }) {
  const t = useT()
  const { trackEvent } = useTracking()
  const userId = useCurrentUserId()
  const family = useBeneficiariesQuery(userId).data
  const owner = family?.find((one) => String(one.userId) === ibanOwnerUserId)
  // Both ids are compared as strings, since the owner's comes as one.
  const whose = String(userId) === ibanOwnerUserId ? 'currentUser' : 'otherUser'
  const contactUs = useContactUs()
  // Only prepares the opening; `press` calls it after the click is tracked.
  const openForm = open('UpdateBeneficiarySettlementIban', { ibanOwnerUserId })
  if (!family || !owner) return null
  // Without a name to ask, the text below falls back to the contact link.
  const firstName = nameToAsk(keeperOf(owner, family))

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
          {t.rich(
            `frShared:ctaInvalidIban.alert.${firstName ? 'otherAccount' : 'writeToUs'}`,
            { contactLink: <InlineLink onPress={() => contactUs({ page: 'invalid_iban' })} /> },
            { firstName },
          )}
        </Text>
      )}
    </Alert>
  )
}
