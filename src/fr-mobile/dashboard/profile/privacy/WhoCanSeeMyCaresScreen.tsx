import { listedSoFar, useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { BaseWhoCanSeeMyCaresScreen } from '@/shared/common-mobile/privacy/BaseWhoCanSeeMyCares'
import { isMember } from '../../../policy/isMember'
import { useReimbursedParent } from '../../../policy/useReimbursedParent'
import { useT } from '../../../typed'
import { WithPrivacySettings } from './WithPrivacySettings'

export default function WhoCanSeeMyCaresScreen() {
  const t = useT()
  const owner = useRelativeWhoIsPaid()
  const notice = owner && t('privacySettings:relativesAccount', { firstName: owner.firstName })
  return (
    <WithPrivacySettings>
      {(page) => <BaseWhoCanSeeMyCaresScreen {...page} notice={notice} />}
    </WithPrivacySettings>
  )
}

/** Whose account shows what the member would hide. Whoever adds a partner often has them paid into their own. */
function useRelativeWhoIsPaid() {
  const userId = useCurrentUserId()
  const parent = useReimbursedParent()
  const family = listedSoFar(useBeneficiariesQuery(userId).data)
  const me = family.find((one) => isMember(one, userId))
  if (me?.type !== 'partner') return parent
  const iban = me.currentSettlementIban?.iban
  return family.find((one) => one.type === 'primary' && iban && one.currentSettlementIban?.iban === iban)
}
