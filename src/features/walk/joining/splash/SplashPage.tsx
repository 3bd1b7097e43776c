import type { ReactNode } from 'react'
import { Box, Emoji, Plimsy, Screen, VStack } from '@/design-system'
import { RoundedView } from '@/shared/common-mobile/screens/RoundedView'
import { RotatingStar } from '../../rewards/RotatingStar'
import { useT } from '../../typed'
import { SplashSection } from './SplashSection'

interface Props {
  title: string
  /** At the foot. */
  children?: ReactNode
}

/** What the challenge is, before a member takes part. */
export function SplashPage({ title, children }: Props) {
  const t = useT()
  return (
    <Screen.Container>
      <Screen.Gradient variant="purple-to-pink-header" />
      <RotatingStar style={{ position: 'absolute', top: -180, right: -180 }} />
      <Screen.Nav
        title={t('walkingChallenge:common.KivoWalk')}
        alwaysShowTitle
        rightItem={<Screen.BackButton visual="Close" />}
      />
      <Screen.ScrollView>
        <Greeting />
        <Box sx={{ backgroundColor: 'white', paddingTop: '$px16' }}>
          <Screen.Title centered title={title} />
          <VStack gap="$px16" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
            <SplashSection
              icon="Gift"
              iconColor="yellow-to-orange"
              title={t('walkingChallenge:splashScreen.sectionRewards.title')}
              subtitle={t('walkingChallenge:splashScreen.sectionRewards.subtitle')}
            />
            <SplashSection
              icon="People"
              iconColor="purple-to-pink"
              title={t('walkingChallenge:splashScreen.sectionChallenge.title')}
              subtitle={t('walkingChallenge:splashScreen.sectionChallenge.subtitle')}
            />
            <SplashSection
              icon="Lotus"
              iconColor="green-to-blue"
              title={t('walkingChallenge:splashScreen.sectionHealth.title')}
              subtitle={t('walkingChallenge:splashScreen.sectionHealth.subtitle')}
            />
          </VStack>
        </Box>
      </Screen.ScrollView>
      {children ? (
        <Screen.FixedActionArea>
          <VStack gap="$px12">{children}</VStack>
        </Screen.FixedActionArea>
      ) : null}
    </Screen.Container>
  )
}

/** The character waves from behind the page's arc, under the trophy. */
const Greeting = () => (
  <RoundedView aria-hidden direction="top">
    <Box sx={{ height: 200 }}>
      <Plimsy size={176} sx={{ position: 'absolute', left: 32, bottom: 4 }} />
      <Emoji visual="👋" size={56} sx={{ position: 'absolute', left: 200, bottom: 64 }} />
      <Emoji
        visual="🏆"
        size={80}
        sx={{ position: 'absolute', right: 24, top: 0 }}
        style={{ transform: [{ rotate: '10deg' }] }}
      />
    </Box>
  </RoundedView>
)
