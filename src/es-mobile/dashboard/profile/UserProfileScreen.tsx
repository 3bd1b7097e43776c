import { useIsFocused } from '@react-navigation/native'
import { Button, Screen, Text, VStack } from '@/design-system'
import { device } from '@/platform/device'
import { FamilyNotices } from '@/shared/common-mobile/family/adding/FamilyNotices'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { useGetUserInsuranceProduct } from '../../member/enrollments'
import { useT, type EsScreen } from '../../typed'
import { useFamily } from './useFamily'
import { UserProfileBenefits } from './UserProfileBenefits'
import { UserProfileV2Screen } from './UserProfileV2Screen'

export default function UserProfileScreen({ navigation, route }: EsScreen<'Profile'>) {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  const { product } = useGetUserInsuranceProduct()
  const { partner } = useFamily()
  const isFocused = useIsFocused()
  const title = t('userProfile:profile.tab.title')
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="orange-to-pink-header" />
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Screen.Title title={title} />
        {product ? <UserProfileV2Screen /> : <UserProfileBenefits />}
        <VStack
          gap="$px12"
          sx={{ flexGrow: 1, alignItems: 'center', justifyContent: 'flex-end', padding: '$px24' }}
        >
          <Button variant="danger-secondary" size="sm" onPress={logout}>
            {t('app:logoutSubmit')}
          </Button>
          <Text size="size14" color="grey700">
            {t('app:appVersion', { version: device.appVersion })}
          </Text>
        </VStack>
      </Screen.ScrollView>
      <FamilyNotices
        news={isFocused ? route.params : undefined}
        partnerName={partner?.user.firstName}
        onChange={navigation.setParams}
      />
    </Screen.Container>
  )
}
