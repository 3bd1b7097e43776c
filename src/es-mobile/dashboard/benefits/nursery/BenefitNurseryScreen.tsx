import { useState } from 'react'
import { Screen, TabList } from '@/design-system'
import { useT } from '../../../typed'
import { BenefitPage } from '../about/BenefitPage'
import { BenefitUsageInformation } from '../about/BenefitUsageInformation'
import { BenefitNurseryPayments } from './BenefitNurseryPayments'

export default function BenefitNurseryScreen() {
  const t = useT()
  const [tab, setTab] = useState(0)
  const titles = [t('app:benefits.nursery.payments.tabName'), t('app:benefits.nursery.details.title')]
  return (
    <BenefitPage benefitType="nursery">
      <Screen.Wrapper unwrap>
        <TabList items={titles.map((title) => ({ title }))} selectedIndex={tab} onPress={setTab} />
      </Screen.Wrapper>
      {tab === 0 ? <BenefitNurseryPayments /> : <BenefitUsageInformation benefitType="nursery" />}
    </BenefitPage>
  )
}
