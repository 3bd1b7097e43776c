import { Screen, Spacer, TabList } from '@/design-system'
import { WalkingChallengeBerriesCounter } from '../rewards/WalkingChallengeBerriesCounter'
import { useT, type WalkScreen } from '../typed'
import { WalkAvatarExchange } from './avatars/WalkAvatarExchange'
import { WalkCharities } from './charities/WalkCharities'
import { EXCHANGE_CATEGORIES } from './feature'
import { WalkVoucherExchange } from './vouchers/WalkVoucherExchange'

const sections = { avatar: WalkAvatarExchange, charity: WalkCharities, voucher: WalkVoucherExchange }

type Props = WalkScreen<'WalkingChallengeExchangeScreen'>

/** What the member's berries buy. */
export default function WalkingChallengeExchangeScreen({ navigation, route }: Props) {
  const t = useT()
  const title = t('walkingChallenge:exchangeScreen.title')
  // The choice lives in the route, so that a link can always change it.
  const category = EXCHANGE_CATEGORIES.find((one) => one === route.params?.category) ?? 'avatar'
  const tabs = EXCHANGE_CATEGORIES.map((type) => ({
    type,
    title: t(`walkingChallenge:exchangeScreen.tabs.${type}`),
  }))
  const Section = sections[category]
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={title}
        leftItem={<Screen.BackButton />}
        rightItem={<WalkingChallengeBerriesCounter disabled open={navigation.navigate} />}
      />
      <Screen.ScrollView>
        <Screen.Title title={title} />
        <TabList
          variant="secondary"
          aria-label={title}
          items={tabs}
          selectedIndex={EXCHANGE_CATEGORIES.indexOf(category)}
          onPress={(_, { type }) => navigation.setParams({ category: type })}
        />
        <Spacer size="$px12" />
        <Screen.Wrapper>
          <Section open={navigation.navigate} />
        </Screen.Wrapper>
        <Spacer size="$px24" />
      </Screen.ScrollView>
    </Screen.Container>
  )
}
