import type { ReactNode } from 'react'
import { Screen } from '@/design-system'
import { CoverageBanner } from '../../../member/CoverageBanner'
import { useT } from '../../../typed'

const GRADIENTS = { dravo: 'orange-to-pink-header', tirvela: 'green-to-blue-header' }

export function ProductPage({ product, children }: { product: keyof typeof GRADIENTS; children: ReactNode }) {
  const t = useT()
  const title = t(`app:benefits.${product}.title`)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant={GRADIENTS[product]} />
      <Screen.Nav title={title} banner={<CoverageBanner />} leftItem={<Screen.BackButton />} />
      <Screen.ScrollView>
        <Screen.Title title={title} subtitle={t(`app:benefits.${product}.pageSubtitle`)} />
        <Screen.Wrapper>{children}</Screen.Wrapper>
      </Screen.ScrollView>
    </Screen.Container>
  )
}
