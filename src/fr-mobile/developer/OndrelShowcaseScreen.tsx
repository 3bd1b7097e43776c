import { Screen } from '@/design-system'
import Showcase from '@/design-system/showcase/Showcase'
import VouchersShowcase from '@/features/walk/exchange/vouchers/showcase'
import RewardsShowcase from '@/features/walk/rewards/showcase'
import SpecialistsShowcase from '@/shared/clinic/team/showcase'

const ownSections = {
  vouchers: <VouchersShowcase />,
  rewards: <RewardsShowcase />,
  specialists: <SpecialistsShowcase />,
}

export default function OndrelShowcaseScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Showcase more={ownSections} />
    </Screen.Container>
  )
}
