import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { Screen } from '@/design-system'
import { useOpen, useT, type FrScreen } from '../../typed'
import { usePolicyBanner } from '../insurance-tab/usePolicyBanner'
import { AccountRows } from './AccountRows'
import { AddBeneficiarySuccessfulModal } from './AddBeneficiarySuccessfulModal'
import { UserProfileTabContent } from './UserProfileTabContent'

export default function UserProfileTabScreen({ navigation, route }: FrScreen<'UserProfileTab'>) {
  const t = useT()
  const open = useOpen()
  const banner = usePolicyBanner(open)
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
          <AccountRows />
        </Screen.Wrapper>
      </Screen.ScrollView>
      <AddBeneficiarySuccessfulModal
        insuranceProfileId={route.params?.newlyAddedBeneficiary?.insuranceProfileId}
        onClose={() => navigation.setParams({ newlyAddedBeneficiary: undefined })}
      />
    </Screen.Container>
  )
}
