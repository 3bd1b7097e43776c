import { useState, type ReactNode } from 'react'
import { Button } from '../buttons/Button'
import { ListItem } from '../list/ListItem'
import { Example } from '../showcase/Example'
import { colors } from '../tokens/colors'
import { Text } from '../typography/Text'
import { Screen } from './Screen'

const care = [
  'Dentist',
  'Eye doctor',
  'Family doctor',
  'Pharmacy',
  'Physiotherapy',
  'Laboratory',
  'Radiology',
]
const rows = care.map((title) => <ListItem key={title} title={title} subtitle="13 March · Camille" />)
const nothing = () => {}

function Phone({ height, children }: { height?: number; children: ReactNode }) {
  return (
    <Screen.Container
      fullscreen={false}
      style={{ height, marginHorizontal: -16, borderBottomWidth: 1, borderColor: colors.grey200 }}
    >
      {children}
    </Screen.Container>
  )
}

function TabRoot() {
  const [refreshing, setRefreshing] = useState(false)
  function refresh() {
    setRefreshing(true)
    setTimeout(() => setRefreshing(false), 1500)
  }
  return (
    <Phone height={400}>
      <Screen.Gradient variant="green-to-blue-header" animated />
      <Screen.Nav isRoot title="Insurance" rightItem={<Screen.NavButton text="Help" color="action700" />} />
      <Screen.ScrollView refreshing={refreshing} onRefresh={refresh}>
        <Screen.Wrapper style={{ height: 128 }}>
          <Text>Pull down to refresh.</Text>
        </Screen.Wrapper>
        <Screen.Sticky style={{ padding: 16, backgroundColor: colors.white }}>
          <Text weight="medium">This month</Text>
        </Screen.Sticky>
        <Screen.Wrapper>{rows}</Screen.Wrapper>
      </Screen.ScrollView>
    </Phone>
  )
}

function Step() {
  const [step, setStep] = useState(3)
  return (
    <Phone height={420}>
      <Screen.Nav
        title="Your address"
        subtitle={`${step} / 7`}
        progress={step / 7}
        leftItem={<Screen.BackButton />}
        rightItem={<Screen.NavButton visual="RoundedHelpLine" showBadge />}
      />
      <Screen.KeyboardAwareScrollView>
        <Screen.Title
          emojis={['🏡']}
          title="What’s your address?"
          subtitle="We need it to set up our health and wellbeing services."
        />
        <Screen.Wrapper>{rows}</Screen.Wrapper>
      </Screen.KeyboardAwareScrollView>
      <Screen.FixedActionArea>
        <Button size="lg" onPress={() => setStep((step % 7) + 1)}>
          Next
        </Button>
      </Screen.FixedActionArea>
    </Phone>
  )
}

export default function ScreenShowcase() {
  return (
    <>
      <Example title="The first screen of a tab">
        <TabRoot />
      </Example>
      <Example title="A step: the bar’s title appears on scrolling">
        <Step />
      </Example>
      <Example title="Bars and banners">
        <Phone>
          <Screen.Nav
            alwaysShowTitle
            title="Documents"
            banner={
              <Screen.Banner title="Your cover starts on 1 April" icon="RoundedHelp" onPress={nothing} />
            }
            leftItem={<Screen.BackButton visual="Close" />}
            rightItem={<Screen.NavButton text="Sign out" />}
          />
          <Screen.Nav
            alwaysShowTitle
            title="A title that is much too long to fit in the bar"
            leftItem={<Screen.BackButton />}
          />
          <Screen.Banner
            color="warning"
            title="Your cover ends soon"
            icon="RoundedHelp"
            onPressIcon={nothing}
          />
          <Screen.Banner color="negative" title="Your cover has ended" leftIcon="RoundedHelp" />
        </Phone>
      </Example>
      <Example title="Dark" dark>
        <Phone>
          <Screen.Nav
            isRoot
            title="Sleep"
            progress={0.4}
            rightItem={<Screen.NavButton visual="Settings" />}
          />
        </Phone>
      </Example>
      <Example title="Gradients that take turns">
        <Phone height={480}>
          <Screen.MultiGradient variants={['indigo-to-pink-fullscreen', 'yellow-to-orange-fullscreen']} />
          <Screen.Nav />
          <Screen.Title centered emojis={['🎉', '🎈']} title="You’re covered" />
        </Phone>
      </Example>
    </>
  )
}
