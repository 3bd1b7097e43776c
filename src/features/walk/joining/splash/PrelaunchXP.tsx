import { BaseText, Button } from '@/design-system'
import { useLanguage } from '@/foundation/texts'
import { useT } from '../../typed'
import { getLaunchTitle } from './launchWords'
import { SplashPage } from './SplashPage'

interface Props {
  companyName?: string | null
  launchDay?: string | null
  /** Only for a member whose company has announced no launch. */
  onJoinWaitingList?(): void
}

/** For a member whose company hasn't opened the challenge. */
export function PrelaunchXP({ companyName, launchDay, onJoinWaitingList }: Props) {
  const t = useT()
  const language = useLanguage()
  return (
    <SplashPage title={getLaunchTitle({ company: companyName, launchDay }, language, t)}>
      {onJoinWaitingList && (
        <>
          <Button size="lg" onPress={onJoinWaitingList}>
            {t('walkingChallenge:splashScreen.waitingListCTA')}
          </Button>
          {companyName && (
            <BaseText size="size14" color="grey700" align="center">
              {t('walkingChallenge:splashScreen.waitingListInfo', { company: companyName })}
            </BaseText>
          )}
        </>
      )}
    </SplashPage>
  )
}
