import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useCurrentUserId } from '@/api-sdk/core'
import { useBeneficiariesQuery } from '@/api-sdk/fr/insurance/beneficiaries'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import { Screen } from '@/design-system'
import { useHoldBack } from '@/shared/common-mobile/screens/useHoldBack'
import { useOpen, useT, type FrScreen } from '../../typed'
import { usePolicyBanner } from '../../policy/usePolicyBanner'
import { AccountRows } from './AccountRows'
import { AddBeneficiarySuccessfulModal } from './AddBeneficiarySuccessfulModal'
import { UserProfileTabContent } from './UserProfileTabContent'

export default function UserProfileTabScreen({ navigation, route }: FrScreen<'UserProfileTab'>) {
  const t = useT()
  const open = useOpen()
  const banner = usePolicyBanner()
  const userId = useCurrentUserId()
  const needed = [useUserPolicyQuery(userId), useBeneficiariesQuery(userId)]
  const isHeldBack = useHoldBack(needed.some(({ isPending, isFetched }) => isPending && !isFetched))
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="orange-to-pink-header" />
      <Screen.Nav
        isRoot
        title={t('app:userProfileTabScreen.title')}
        banner={banner}
        rightItem={<Screen.NavButton text={t('app:title.help')} color="action700" onPress={open('Help')} />}
      />
      <Screen.ScrollView scrollRef={list}>
        <Screen.Wrapper>
          <UserProfileTabContent />
          {!isHeldBack && <AccountRows />}
        </Screen.Wrapper>
      </Screen.ScrollView>
      <AddBeneficiarySuccessfulModal
        insuranceProfileId={route.params?.newlyAddedBeneficiary?.insuranceProfileId}
        onClose={() => navigation.setParams({ newlyAddedBeneficiary: undefined })}
      />
    </Screen.Container>
  )
}
