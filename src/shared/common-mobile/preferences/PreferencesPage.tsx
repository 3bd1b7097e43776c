import type { ReactNode } from 'react'
import { Screen, Spacer } from '@/design-system'

export function PreferencesPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} title={title} alwaysShowTitle />
      <Screen.ScrollView>
        <Spacer />
        <Screen.Wrapper>{children}</Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
