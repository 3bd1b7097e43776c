import { Example } from '../showcase/Example'
import { A } from '../typography/A'
import { HeaderButton } from './HeaderButton'
import { HeaderWithEmoji } from './HeaderWithEmoji'
import { ScreenHeader } from './ScreenHeader'
import { SectionHeader } from './SectionHeader'

const onPress = () => {}

export default function HeadersShowcase() {
  return (
    <>
      <Example title="HeaderButton: the third is hidden" row>
        <HeaderButton icon="Close" aria-label="Close" onPress={onPress} />
        <HeaderButton text="Cancel" onPress={onPress} />
        <HeaderButton text="Hidden" hide />
        <HeaderButton icon="ArrowLeft" iconSize="size24" text="Back" onPress={onPress} />
      </Example>
      <Example title="SectionHeader">
        <SectionHeader label="Contact" />
        <SectionHeader label="Documents" rightItem={<A size="size14">See all</A>} onPressRight={onPress} />
      </Example>
      <Example title="HeaderWithEmoji">
        <HeaderWithEmoji emoji="👋" text="Welcome" />
      </Example>
      <Example title="ScreenHeader">
        <ScreenHeader
          navIconLeft="ArrowLeft"
          onPressNavLeft={onPress}
          navIconRight="Close"
          onPressNavRight={onPress}
          emoji="🦷"
          title="Dental care"
          titleActionIcon="Plus"
          titleActionLabel="Add an invoice"
          onPressTitleAction={onPress}
          subtitle1="Camille Moreau"
          subtitle2="Since 1 January"
          tags={['Crowns', 'Check-ups']}
        />
      </Example>
    </>
  )
}
