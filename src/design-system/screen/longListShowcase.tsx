import { useWindowDimensions } from 'react-native'
import { ListItem } from '../list/ListItem'
import { Screen } from './Screen'

const claims = Array.from({ length: 1000 }, (_, index) => index + 1)

const renderClaim = ({ item }: { item: number }) => (
  <ListItem
    title={`Claim ${item}`}
    subtitle="13 March · Camille"
    decorProps={{ type: 'icon', visual: 'Tooth' }}
    onPress={() => {}}
    style={{ paddingHorizontal: 16 }}
  />
)

/** What `npm run bench -- scroll` measures. */
export default function LongListShowcase() {
  const { height } = useWindowDimensions()
  return (
    <Screen.Container fullscreen={false} style={{ height: height - 128, marginHorizontal: -16 }}>
      <Screen.Gradient variant="green-to-blue-header" />
      <Screen.Nav title="Claims" leftItem={<Screen.BackButton />} />
      <Screen.FlashList
        data={claims}
        renderItem={renderClaim}
        ListHeaderComponent={<Screen.Title title="1,000 claims" />}
      />
    </Screen.Container>
  )
}
