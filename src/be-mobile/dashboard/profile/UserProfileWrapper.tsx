import { useScrollToTop } from '@react-navigation/native'
import { useRef, type ReactNode } from 'react'
import type { ScrollView } from 'react-native'
import { Screen } from '@/design-system'
import { LanguageSwitcher } from '@/shared/common-mobile/language/LanguageSwitcher'
import { useT } from '../../typed'

/** The tab's frame. It leaves the side margins to its children, since the family's bar runs from edge to edge. */
export function UserProfileWrapper({ children }: { children: ReactNode }) {
  const t = useT()
  const list = useRef<ScrollView>(null)
  useScrollToTop(list)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="orange-to-pink-header" />
      <Screen.Nav isRoot title={t('userProfile:profile.tab.title')} rightItem={<LanguageSwitcher />} />
      <Screen.ScrollView scrollRef={list}>{children}</Screen.ScrollView>
    </Screen.Container>
  )
}
