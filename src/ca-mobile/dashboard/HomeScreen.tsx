import { Screen, Text } from '@/design-system'
import { links } from '@/platform/links'
import { useSitePages } from '@/shared/common-mobile/public-site/sitePages'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useT } from '../typed'
import { GreetingBar } from './GreetingBar'

export default function HomeScreen() {
  const t = useT()
  const { help } = useSitePages()
  return (
    <Screen.Container backgroundColor="white">
      <GreetingBar />
      <Text sx={{ padding: '$px16' }}>
        {t.rich('app:home.nothingYet', { link: <InlineLink onPress={() => void links.open(help)} /> })}
      </Text>
    </Screen.Container>
  )
}
