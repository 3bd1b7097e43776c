/*
 * Thanks a member once the family upgrade is done. The scrolling part shows three figures, a
 * title, a text and a link for whoever chose by mistake; pressing that link hands a translated
 * message to the support chat's composer. The close button sits outside the scroll view, so it
 * stays in reach however long the text gets, and leads to the Profile tab.
 */
import { Box, Button, HStack, Plimsy, Screen, Text } from '@/design-system'
import { MistakeLink } from '@/shared/common-mobile/screens/MistakeLink'
import { useDisplayIntercom } from '../../../support/useDisplayIntercom'
import { useT, type BeScreen } from '../../../typed'

/**
 * The negative margin lets neighbours overlap: two figures side by side each give up 5, so they
 * move 10 closer. The sign sets the side they lean to: -15 turns counterclockwise, 15 clockwise.
 */
const tilted = (degrees: number) => ({ marginHorizontal: -5, transform: [{ rotate: `${degrees}deg` }] })

export default function UpgradeFamilyCoverageSuccessScreen({
  navigation,
}: BeScreen<'UpgradeFamilyCoverageSuccess'>) {
  const t = useT()
  const { displayIntercomComposer } = useDisplayIntercom()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Gradient variant="indigo-to-pink-header" animated />
      <Screen.ScrollView>
        <Box sx={{ height: 240, alignItems: 'center', justifyContent: 'flex-end', marginBottom: '$px24' }}>
          <Plimsy visual="eggy" color="green" size="$px80" sx={{ position: 'absolute', bottom: 32 }} />
          <HStack>
            <Plimsy visual="plimsy" color="blue" size="$px80" style={tilted(-15)} />
            <Plimsy visual="baby" color="indigo" size="$px80" style={tilted(15)} />
          </HStack>
        </Box>
        <Screen.Title title={t('app:profile.upgradeFamily.successTitle')} />
        <Screen.Wrapper>
          <Text color="grey800" sx={{ marginBottom: '$px16' }}>
            {t('app:profile.upgradeFamily.successText')}
          </Text>
          <MistakeLink
            onWrite={() => displayIntercomComposer(t('app:profile.upgradeFamily.mistakeMessage'))}
          />
        </Screen.Wrapper>
      </Screen.ScrollView>
      <Screen.FixedActionArea>
        <Button size="lg" onPress={() => navigation.navigate('Profile')}>
          {t('app:ctaClose')}
        </Button>
      </Screen.FixedActionArea>
    </Screen.Container>
  )
}
