import { Screen } from '@/design-system'
import Showcase from '@/design-system/showcase/Showcase'
import VouchersShowcase from '@/features/walk/exchange/vouchers/showcase'

const ownSections = { vouchers: <VouchersShowcase /> }

export default function OndrelShowcaseScreen() {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav leftItem={<Screen.BackButton />} />
      <Showcase more={ownSections} />
    </Screen.Container>
  )
}
