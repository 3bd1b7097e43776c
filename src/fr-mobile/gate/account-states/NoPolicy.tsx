import { useRoute } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Screen } from '@/design-system'
import { usePreventNavigatingBack } from '@/shared/common-mobile/navigation/usePreventNavigatingBack'
import { usePromptForLogout } from '@/shared/common-mobile/session/usePromptForLogout'
import { Image } from '@/platform/Image'
import { useT } from '../../typed'
import { useLeaveOnceOver } from '../useLeaveOnceOver'

const dashboardBlur: number = require('./dashboardBlur.jpg')

/** Lies over a blurred dashboard, for an account that can't open it. Back would only uncover the gate. */
export function NoPolicy({ children }: { children: ReactNode }) {
  const t = useT()
  const logout = usePromptForLogout({ onlyIfUnsent: true })
  usePreventNavigatingBack()
  useLeaveOnceOver(useRoute().name)

  return (
    <Screen.Container backgroundColor="white">
      <Image
        source={dashboardBlur}
        accessibilityLabel=""
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <Screen.Nav
        rightItem={<Screen.NavButton text={t('app:cta.logout')} color="action700" onPress={logout} />}
      />
      <Screen.ScrollView contentContainerStyle={{ flexGrow: 1 }}>{children}</Screen.ScrollView>
    </Screen.Container>
  )
}
