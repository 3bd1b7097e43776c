import { useState } from 'react'
import { Screen, TabList } from '@/design-system'
import { usePolicyBanner } from '../../../policy/usePolicyBanner'
import { useT } from '../../../typed'
import { KivoPaymentCardTab } from './KivoPaymentCardTab'

export default function KivoCards() {
  const t = useT()
  const [tab, setTab] = useState(0)
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={t('app:kivoCards.title')}
        leftItem={<Screen.BackButton visual="ArrowLeft" />}
        banner={usePolicyBanner()}
      />
      <Screen.ScrollView>
        <Screen.Title title={t('app:kivoCards.title')} />
        <TabList
          items={[{ title: t('app:kivoCards.kivoPaymentCard.tabTitle') }]}
          selectedIndex={tab}
          onPress={setTab}
        />
        {tab === 0 && <KivoPaymentCardTab />}
      </Screen.ScrollView>
    </Screen.Container>
  )
}
