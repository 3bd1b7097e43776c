import { BaseText, Button } from '@/design-system'
import { useT } from '../../typed'
import { SplashPage } from './SplashPage'
import { useStart, type Launch } from './useStart'

/** Where a member decides to take part. Who does already sees the pages that follow again. */
export function LaunchPage({ title, ...launch }: Launch & { title: string }) {
  const t = useT()
  const { start, isStarting, hasFailed } = useStart(launch)
  return (
    <SplashPage title={title}>
      {hasFailed && (
        <BaseText role="alert" size="size14" color="negative700" align="center">
          {t('walkingChallenge:splashScreen.startFailed')}
        </BaseText>
      )}
      <Button size="lg" progress={isStarting} onPress={start}>
        {t('walkingChallenge:common.continue')}
      </Button>
      {!launch.isAlreadyStarted && (
        <BaseText size="size14" color="grey700" align="center">
          {t('walkingChallenge:splashScreen.sharedSteps')}
        </BaseText>
      )}
    </SplashPage>
  )
}
