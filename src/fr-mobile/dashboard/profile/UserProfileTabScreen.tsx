import { useScrollToTop } from '@react-navigation/native'
import { useRef } from 'react'
import type { ScrollView } from 'react-native'
import { useCurrentUserQuery } from '@/api-sdk/fr/profile/user'
import { getPlimsyForUser, ListItem, Screen, Text } from '@/design-system'
import { device } from '@/platform/device'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { CurrentEnv, DebugRows } from '../../developer/DebugRows'
import { ContactUsLink } from '../help/support-chat/ContactUsLink'
import { useT, type FrScreen } from '../../typed'
import { useIsDebugMode } from '../../developer/useIsDebugMode'

export default function UserProfileTabScreen({ navigation }: FrScreen<'UserProfileTab'>) {
  const t = useT()
  const { data: user } = useCurrentUserQuery()
  const isDebugMode = useIsDebugMode()
  const promptForLogout = usePromptForLogout()
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)

  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="orange-to-pink-header" />
      <Screen.Nav isRoot title={t('app:userProfileTabScreen.title')} />
      <Screen.ScrollView scrollRef={list}>
        <Screen.Wrapper>
          <ListItem
            title={user?.normalizedFullName ?? [user?.firstName, user?.lastName].filter(Boolean).join(' ')}
            subtitle={user?.email}
            decorProps={{ type: 'plimsy', ...getPlimsyForUser(user) }}
          />
          <ListItem
            title={t('app:userConfidentialityAndSecurityScreen.title')}
            decorProps={{ type: 'icon', visual: 'Lock', size: 'size32' }}
            onPress={() => navigation.navigate('UserConfidentialityAndSecurity')}
          />
          <ContactUsLink display="list" page="profile" title={t('app:contactUsLink.cta.default')} />
          {isDebugMode && (
            <DebugRows
              onOpenShowcase={() => navigation.navigate('OndrelShowcase')}
              onLoginAs={() => navigation.navigate('LoginAs')}
            />
          )}
          <ListItem
            title={t('app:logoutSubmit')}
            variant="negative"
            hideCaret
            decorProps={{ type: 'icon', visual: 'Lock', size: 'size32' }}
            onPress={promptForLogout}
          />
          <Text size="size12" color="grey700" textAlign="center" sx={{ marginTop: '$px24' }}>
            {`Version ${device.appVersion} (${device.buildNumber})`}
          </Text>
          {isDebugMode && <CurrentEnv />}
        </Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
