import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { Text } from '@/design-system'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { CurrentEnv, DebugRows } from '../../developer/DebugRows'
import { useIsDebugMode } from '../../developer/useIsDebugMode'
import { VersionNumber } from '../../developer/VersionNumber'
import { isMember } from '../../policy/isMember'
import { useOpen, useT } from '../../typed'
import { ContactUsLink } from '../help/support-chat/ContactUsLink'
import { ChangeAppIconListItem } from './ChangeAppIconListItem'
import { ProfileRow } from './ProfileRow'
import { isSeptember2024 } from './referral/levels'
import { ReferralRow } from './referral/ReferralCard'

/** What a member can always reach, with or without a policy, and whatever has failed to load. */
export function AccountRows() {
  const t = useT()
  const open = useOpen()
  const email = useCurrentUserQuery().data?.email
  const userId = useCurrentUserId()
  const me = useBeneficiariesQuery(userId).data?.find((one) => isMember(one, userId))
  const isDebugMode = useIsDebugMode()
  const promptForLogout = usePromptForLogout()
  return (
    <>
      <ProfileRow
        icon="Bank"
        title={t('app:userProfileTabScreen.body.listItem.bankingInfo.title')}
        onPress={open('UpdateBankingInfo')}
      />
      <ProfileRow
        icon="Lock"
        title={t('app:userConfidentialityAndSecurityScreen.title')}
        // Relatives, such as a grown-up child, wouldn't expect that the contract holder may see their claims.
        subtitle={me && me.type !== 'primary' && t('userProfile:profile.privacySettings.description')}
        onPress={open('UserConfidentialityAndSecurity')}
      />
      <ProfileRow
        icon="World"
        title={t('commonMobile:profile.settings.language')}
        onPress={open('LanguageChoice')}
      />
      <ChangeAppIconListItem />
      {!isSeptember2024() && <ReferralRow />}
      <ContactUsLink display="list" page="profile" title={t('app:contactUsLink.cta.default')} />
      {isDebugMode && <DebugRows />}
      <ProfileRow
        icon="Lock"
        title={t('app:logoutSubmit')}
        variant="negative"
        hideCaret
        onPress={promptForLogout}
      />
      <Text size="size12" color="grey700" textAlign="center" sx={{ marginTop: '$px24' }}>
        {email}
      </Text>
      <VersionNumber />
      {isDebugMode && <CurrentEnv />}
    </>
  )
}
